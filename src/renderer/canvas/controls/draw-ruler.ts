// A ruler along an edge of the canvas. Its 0 is the corner of the hoop.
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { tickLabel, tickStepMm, type UnitSystem } from '../../units/lengths'

const RULER_PX = 22
/** Labels need so much room, and ticks at least so much. */
const LABEL_PX = 55
const TICK_PX = 5

export interface Tick {
  readonly mm: number
  /** In pixels from the start of the ruler. */
  readonly at: number
  readonly isMajor: boolean
}

/** What a ruler of that length shows; `offset` is where its 0 lies. */
export function rulerTicks(unit: UnitSystem, scale: number, offset: number, length: number): Tick[] {
  const pxPerMm = scale * UNITS_PER_MM
  const major = tickStepMm(unit, pxPerMm, LABEL_PX)
  const parts = (major / 5) * pxPerMm >= TICK_PX ? 5 : 2
  const step = major / parts
  const first = Math.floor(-offset / pxPerMm / step)
  const last = Math.ceil((length - offset) / pxPerMm / step)
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, i) => {
    const mm = (first + i) * step
    return { mm, at: mm * pxPerMm + offset, isMajor: (first + i) % parts === 0 }
  }).filter(({ at }) => at >= -1 && at <= length + 1)
}

interface Ruler {
  readonly isLevel: boolean
  readonly length: number
  readonly pixelRatio: number
  readonly unit: UnitSystem
  readonly ticks: readonly Tick[]
  /** Of the numbers, in pixels. */
  readonly textSize: number
}

export function drawRuler(canvas: HTMLCanvasElement, ruler: Ruler): void {
  const { isLevel, length, pixelRatio, unit, ticks, textSize } = ruler
  const [width, height] = isLevel ? [length, RULER_PX] : [RULER_PX, length]
  canvas.width = Math.max(1, Math.round(width * pixelRatio))
  canvas.height = Math.max(1, Math.round(height * pixelRatio))
  canvas.style.width = `${width}px`
  canvas.style.height = `${height}px`
  const context = canvas.getContext('2d')
  if (!context || length <= 1) return

  context.scale(pixelRatio, pixelRatio)
  context.fillStyle = getComputedStyle(canvas).color
  context.font = `${textSize}px "Inter Variable", system-ui, sans-serif`
  for (const { mm, at, isMajor } of ticks) {
    const place = Math.round(at * pixelRatio) / pixelRatio
    const tick = RULER_PX * (isMajor ? 0.55 : 0.28)
    context.globalAlpha = isMajor ? 0.85 : 0.4
    if (isLevel) context.fillRect(place, RULER_PX - tick, 1, tick)
    else context.fillRect(RULER_PX - tick, place, tick, 1)
    const label = tickLabel(mm, unit)
    const labelStart = isLevel ? place + 3 : place - 3 - context.measureText(label).width
    // The corner between the rulers would cut the number.
    if (!isMajor || labelStart < RULER_PX) continue
    context.save()
    if (isLevel) context.translate(place + 3, textSize)
    else {
      context.translate(textSize, place - 3)
      context.rotate(-Math.PI / 2)
    }
    context.fillText(label, 0, 0)
    context.restore()
  }
}
