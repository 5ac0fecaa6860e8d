import type { Point } from '../../../shared/geometry/point'

/** How something is drawn. Lengths are pixels of the screen. */
interface Ink {
  readonly fill?: string
  readonly stroke?: string
  /** Of the line: 1 unless told. */
  readonly width?: number
  readonly dash?: readonly number[]
  readonly opacity?: number
}

type Line = readonly Point[]

const BADGE_PADDING = 5
const BADGE_HEIGHT = 22
const BADGE_TIP = { length: 5, half: 5 }
/** How far a halo reaches beyond each side of its line. */
const HALO_WIDTH = 1
const BADGE: Ink = { fill: 'rgba(20,20,36,0.9)' }

/**
 * Draws marks on the canvas: at places of the document, in sizes of the screen, so that they are as large and as sharp at
 * every zoom.
 */
export class Pen {
  /**
   * `scale` is how many pixels of the screen a document unit has. A `halo` lies round every line and text, and sets it off
   * from objects of its own colour.
   */
  constructor(
    readonly context: CanvasRenderingContext2D,
    readonly scale: number,
    private readonly halo?: string,
  ) {}

  /** Pixels of the screen in document units. */
  length(pixels: number): number {
    return pixels / this.scale
  }

  /** A place some pixels of the screen away. */
  beside({ x, y }: Point, right: number, down: number): Point {
    return { x: x + right / this.scale, y: y + down / this.scale }
  }

  line(points: Line, ink: Ink): void {
    if (points.length < 2) return
    this.context.beginPath()
    this.trace(points)
    this.ink(ink)
  }

  /** Closed lines; where one lies in another, there is a hole. */
  rings(rings: readonly Line[], ink: Ink): void {
    this.context.beginPath()
    for (const ring of rings) {
      if (ring.length < 2) continue
      this.trace(ring)
      this.context.closePath()
    }
    this.ink(ink)
  }

  path(path: Path2D, ink: Ink): void {
    this.ink(ink, path)
  }

  dot(at: Point, radius: number, ink: Ink): void {
    this.dots([at], radius, ink)
  }

  /** Many dots cost little more than one. */
  dots(places: readonly Point[], radius: number, ink: Ink): void {
    const { context } = this
    const r = this.length(radius)
    context.beginPath()
    for (const { x, y } of places) {
      context.moveTo(x + r, y)
      context.arc(x, y, r, 0, 2 * Math.PI)
    }
    this.ink(ink)
  }

  square(at: Point, side: number, ink: Ink): void {
    this.squares([at], side, ink)
  }

  /** Their edges lie on whole pixels. */
  squares(places: readonly Point[], side: number, { fill, stroke, width = 1 }: Ink): void {
    this.onScreen(({ context, ratio, onScreen }) => {
      const inner = Math.round(side * ratio)
      const border = stroke ? Math.max(1, Math.round(width * ratio)) : 0
      const paint = (colour: string, size: number) => {
        context.fillStyle = colour
        for (const place of places) {
          const { x, y } = onScreen(place)
          context.fillRect(
            Math.round(x - inner / 2) - size,
            Math.round(y - inner / 2) - size,
            inner + 2 * size,
            inner + 2 * size,
          )
        }
      }
      if (stroke && this.halo) paint(this.halo, border + Math.round(HALO_WIDTH * ratio))
      if (stroke) paint(stroke, border)
      if (fill) paint(fill, 0)
    })
  }

  diamond({ x, y }: Point, radius: number, ink: Ink): void {
    const r = this.length(radius)
    const corners = [
      { x, y: y - r },
      { x: x + r, y },
      { x, y: y + r },
      { x: x - r, y },
    ]
    this.rings([corners], ink)
  }

  /** A line with a filled head at its end. */
  arrow(from: Point, to: Point, ink: Ink): void {
    this.line([from, to], ink)
    const length = Math.hypot(to.x - from.x, to.y - from.y) || 1
    const along = { x: (to.x - from.x) / length, y: (to.y - from.y) / length }
    const head = this.length(8)
    const half = this.length(3.5)
    const foot = { x: to.x - along.x * head, y: to.y - along.y * head }
    const left = { x: foot.x - along.y * half, y: foot.y + along.x * half }
    const right = { x: foot.x + along.y * half, y: foot.y - along.x * half }
    this.rings([[to, left, right]], { fill: ink.stroke, opacity: ink.opacity })
  }

  /** In the middle of the place. */
  text(
    text: string,
    at: Point,
    { fill, size = 12, bold = false }: { fill: string; size?: number; bold?: boolean },
  ): void {
    this.onScreen(({ context, ratio, onScreen }) => {
      const { x, y } = onScreen(at)
      context.font = `${bold ? 600 : 400} ${size * ratio}px "Inter Variable", system-ui, sans-serif`
      context.textAlign = 'center'
      context.textBaseline = 'middle'
      if (this.halo) {
        context.strokeStyle = this.halo
        context.lineWidth = 2 * HALO_WIDTH * ratio
        context.lineJoin = 'round'
        context.strokeText(text, x, y)
      }
      context.fillStyle = fill
      context.fillText(text, x, y)
    })
  }

  /** A text on a dark tag whose tip points to the place; the tag lies under it or to its right. */
  badge(text: string, at: Point, side: 'under' | 'right'): void {
    this.onScreen(({ context, ratio, onScreen }) => {
      const { x, y } = onScreen(at)
      context.translate(x, y)
      context.scale(ratio, ratio)
      context.font = '500 12px "Inter Variable", system-ui, sans-serif'
      context.textBaseline = 'middle'
      const width = context.measureText(text).width + 2 * BADGE_PADDING + 2
      const left = side === 'under' ? -width / 2 : BADGE_TIP.length
      const top = side === 'under' ? BADGE_TIP.length : -BADGE_HEIGHT / 2
      context.fillStyle = BADGE.fill!
      context.beginPath()
      context.roundRect(left, top, width, BADGE_HEIGHT, 4)
      const { length, half } = BADGE_TIP
      context.moveTo(0, 0)
      if (side === 'under') {
        context.lineTo(half, length)
        context.lineTo(-half, length)
      } else {
        context.lineTo(length, -half)
        context.lineTo(length, half)
      }
      context.closePath()
      context.fill()
      context.fillStyle = '#ffffff'
      context.fillText(text, left + BADGE_PADDING + 1, top + BADGE_HEIGHT / 2 + 0.5)
    })
  }

  /** Draws in pixels of the canvas element, for what must fall on them exactly; `ratio` is how many one of the screen has. */
  private onScreen(
    draw: (screen: {
      context: CanvasRenderingContext2D
      ratio: number
      onScreen(place: Point): Point
    }) => void,
  ): void {
    const { context, scale } = this
    const { a, e, f } = context.getTransform()
    context.save()
    context.resetTransform()
    draw({ context, ratio: a / scale, onScreen: ({ x, y }) => ({ x: x * a + e, y: y * a + f }) })
    context.restore()
  }

  private trace(points: Line): void {
    const { context } = this
    context.moveTo(points[0].x, points[0].y)
    for (let i = 1; i < points.length; i++) context.lineTo(points[i].x, points[i].y)
  }

  /** Draws what was traced, or a path that was made before. */
  private ink({ fill, stroke, width = 1, dash, opacity = 1 }: Ink, path?: Path2D): void {
    const { context } = this
    const draw = (colour: string, pixels: number) => {
      context.strokeStyle = colour
      context.lineWidth = this.length(pixels)
      if (path) context.stroke(path)
      else context.stroke()
    }
    context.globalAlpha = opacity
    context.lineJoin = 'round'
    context.setLineDash(dash?.map((pixels) => this.length(pixels)) ?? [])
    if (stroke && this.halo) draw(this.halo, width + 2 * HALO_WIDTH)
    if (fill) {
      context.fillStyle = fill
      if (path) context.fill(path, 'evenodd')
      else context.fill('evenodd')
    }
    if (stroke) draw(stroke, width)
    context.globalAlpha = 1
  }
}
