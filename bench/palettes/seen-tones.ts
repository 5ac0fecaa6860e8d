// What becomes of the flat colours of an artwork: how far each moves, and whether those that touch stay two, the lighter one on
// the same side.
import type { Canvas } from '@napi-rs/canvas'
import { hexToLab, seenDistance } from '../../src/shared/threads/colour'

export interface SeenTone {
  readonly drawn: string
  /** What most of it is sewn in. */
  readonly sewn: string
  /** Of all that is drawn flat, 0 to 1. */
  readonly share: number
  readonly distance: number
}

export interface LostContact {
  readonly colours: readonly [SeenTone, SeenTone]
  readonly loss: 'one thread' | 'turned round' | 'another tint'
}

export interface SeenTones {
  readonly tones: readonly SeenTone[]
  readonly contacts: number
  readonly lost: readonly LostContact[]
}

/** Of the artwork; what is smaller isn't judged by its colour. */
const SMALLEST = 0.003
/** Colours that are more alike are one to the eye. */
const TWO_COLOURS = 3.5
/** Between colours that differ more nobody asks which one is lighter. */
const SHADES = 25
/** So much lighter is seen. */
const LIGHTER = 1.5
/** So much redder or greyer than the other, as it wasn't drawn, one of two shades looks of another stuff. */
const OTHER_TINT = 3
/** Pixels across a soft edge. */
const EDGE = 4
const LEAST_CONTACT = 8

const distance = (one: string, other: string) => seenDistance(hexToLab(one), hexToLab(other))

/** Both pictures show the same place at the same size. */
export function seenTones(drawn: Canvas, sewn: Canvas): SeenTones {
  const { width, height } = drawn
  const [before, after] = [drawn, sewn].map((canvas) => {
    const { data } = canvas.getContext('2d').getImageData(0, 0, width, height)
    return Uint32Array.from({ length: width * height }, (_, i) => {
      return (data[i * 4] << 16) | (data[i * 4 + 1] << 8) | data[i * 4 + 2]
    })
  })
  const isFlat = (of: Uint32Array, at: number) =>
    [1, -1, width, -width].every((step) => of[at + step] === of[at])
  const found = new Map<number, Map<number, number>>()
  const contacts = new Map<string, number>()
  const flat = new Uint8Array(width * height).map((_, at) => (isFlat(before, at) ? 1 : 0))
  let all = 0
  flat.forEach((own, at) => {
    if (!own) return
    all++
    for (const step of [1, width]) {
      const beyond = at + EDGE * step
      if (!flat[beyond] || before[beyond] === before[at] || flat[at + step]) continue
      const pair = [before[at], before[beyond]].sort((a, b) => a - b).join()
      contacts.set(pair, (contacts.get(pair) ?? 0) + 1)
    }
    if (!isFlat(after, at)) return
    const threads = found.get(before[at]) ?? new Map<number, number>()
    found.set(before[at], threads.set(after[at], (threads.get(after[at]) ?? 0) + 1))
  })
  const tones = new Map<number, SeenTone>()
  for (const [colour, threads] of found) {
    const share = [...threads.values()].reduce((sum, count) => sum + count, 0) / all
    if (share < SMALLEST) continue
    const [[thread]] = [...threads].sort((a, b) => b[1] - a[1])
    const [own, its] = [colour, thread].map((value) => `#${value.toString(16).padStart(6, '0')}`)
    tones.set(colour, { drawn: own, sewn: its, share, distance: distance(own, its) })
  }
  const lost: LostContact[] = []
  let counted = 0
  for (const [pair, count] of contacts) {
    const [one, other] = pair.split(',').map((colour) => tones.get(Number(colour)))
    if (!one || !other || count < LEAST_CONTACT || distance(one.drawn, other.drawn) < TWO_COLOURS) continue
    counted++
    const loss = lossOf(one, other)
    if (loss) lost.push({ colours: [one, other], loss })
  }
  return { tones: [...tones.values()], contacts: counted, lost }
}

function lossOf(one: SeenTone, other: SeenTone): LostContact['loss'] | null {
  if (distance(one.sewn, other.sewn) < TWO_COLOURS / 2) return 'one thread'
  if (distance(one.drawn, other.drawn) > SHADES) return null
  const lighter = (a: string, b: string) => hexToLab(a).L - hexToLab(b).L
  const drawn = lighter(one.drawn, other.drawn)
  const sewn = lighter(one.sewn, other.sewn)
  if (Math.abs(drawn) > LIGHTER && Math.abs(sewn) > LIGHTER / 2 && drawn * sewn < 0) return 'turned round'
  return tintGained(one, other) > OTHER_TINT ? 'another tint' : null
}

/** How much the step in hue and strength between two tones has changed; that of a strong colour is seen less. */
function tintGained(one: SeenTone, other: SeenTone): number {
  const [p, q, threadOfP, threadOfQ] = [one.drawn, other.drawn, one.sewn, other.sewn].map(hexToLab)
  const strength = (Math.hypot(p.a, p.b) + Math.hypot(q.a, q.b)) / 2
  const gained = Math.hypot(threadOfP.a - threadOfQ.a - p.a + q.a, threadOfP.b - threadOfQ.b - p.b + q.b)
  return gained / (1 + 0.045 * strength)
}
