import type { CubicCurve } from '../../../shared/geometry/cubic-curve'
import type { Point } from '../../../shared/geometry/point'
import { remembered } from '../../../shared/remembered'
import { strokeSide } from '../../../shared/tracing/traced/dropped-paths'
import type { TracedRegion } from '../../../shared/tracing/traced/traced-picture'
import { tracedCurves } from '../traced-curves'

interface PathsPicture {
  readonly paths: readonly TracedRegion[]
  readonly dropped: ReadonlySet<TracedRegion>
  readonly showsNodes: boolean
  /** A pixel of the screen, in pixels of the picture. */
  readonly hairline: number
}

/** In pixels of the picture. */
export function drawPaths(
  context: CanvasRenderingContext2D,
  { paths, dropped, showsNodes, hairline }: PathsPicture,
): void {
  context.lineJoin = 'round'
  for (const path of paths) {
    const figure = figureOf(path)
    context.setLineDash([])
    context.lineWidth = hairline
    if (dropped.has(path)) {
      context.strokeStyle = '#8a8a8a'
      context.setLineDash([6 * hairline, 4 * hairline])
      context.stroke(figure)
      continue
    }
    if (path.role === 'outline') {
      context.strokeStyle = path.hex
      context.lineWidth = 2 * hairline
    } else {
      context.globalAlpha = 0.5
      context.fillStyle = path.hex
      context.fill(figure, 'evenodd')
      context.globalAlpha = 1
      context.strokeStyle = 'rgb(20 20 20 / 75%)'
    }
    context.stroke(figure)
    if (showsNodes) drawNodes(context, path, hairline)
  }
}

/** All that a path covers, and so far beyond it. */
export function drawArea(context: CanvasRenderingContext2D, path: TracedRegion, hex: string, beyond: number) {
  context.fillStyle = context.strokeStyle = hex
  context.lineWidth = 2 * (strokeSide(path) + beyond)
  context.stroke(figureOf(path))
  if (path.role === 'fill') context.fill(figureOf(path), 'evenodd')
}

function drawNodes(context: CanvasRenderingContext2D, { points }: TracedRegion, hairline: number) {
  context.fillStyle = '#e02424'
  for (const { x, y } of points) {
    context.beginPath()
    context.arc(x, y, 1.6 * hairline, 0, 2 * Math.PI)
    context.fill()
  }
}

/** A ring round each place, red on white so that it is seen on any colour. */
export function drawLeftOut(
  context: CanvasRenderingContext2D,
  places: readonly Point[],
  hairline: number,
): void {
  context.setLineDash([])
  for (const [colour, width] of [
    ['#ffffff', 4],
    ['#e02424', 2],
  ] as const) {
    context.strokeStyle = colour
    context.lineWidth = width * hairline
    for (const { x, y } of places) {
      context.beginPath()
      context.arc(x, y, 7 * hairline, 0, 2 * Math.PI)
      context.stroke()
    }
  }
}

const figureOf = remembered((path: TracedRegion): Path2D => {
  const figure = new Path2D()
  for (const ring of tracedCurves(path)) addRing(figure, ring)
  return figure
})

function addRing(figure: Path2D, ring: readonly CubicCurve[]) {
  figure.moveTo(ring[0].start.x, ring[0].start.y)
  for (const { control1, control2, end } of ring) {
    figure.bezierCurveTo(control1.x, control1.y, control2.x, control2.y, end.x, end.y)
  }
  figure.closePath()
}
