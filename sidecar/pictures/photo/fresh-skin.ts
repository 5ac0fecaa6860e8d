// Skin keeps to the thread that most of a face is sewn with. Its shades lie between two threads, and would become dark patches that
// add years: only what is clearly darker, such as eyes, nostrils and beards, takes the darker one.
import type { SewnThread } from './chosen-threads'
import { skinLikeness } from './face-colours'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** The way from one thread to the next one, from 0 to 1, is raised to these powers. */
const SHADE = 2.5
const SHINE = 2
/** What a face may be sewn with: skin, dark things and greys. Its ground's blue is no step from light skin to dark. */
const SKIN = 0.2
const DARK = 30
const GREY = 8

interface SkinCell {
  readonly at: number
  readonly L: number
  readonly share: number
}

/** `faces` tells how much each cell belongs to a face. */
export function freshSkin(photo: PhotoRows, threads: readonly SewnThread[], faces: Float32Array): PhotoRows {
  const steps = threads
    .filter(({ lab }) => skinLikeness(lab) > SKIN || lab.L < DARK || Math.hypot(lab.a, lab.b) < GREY)
    .map(({ lab }) => lab.L)
    .sort((one, other) => other - one)
  const skin = skinCells(photo, faces)
  const usual = mostSewn(steps, skin)
  const light = Float32Array.from(photo.light)
  for (const { at, L, share } of skin) {
    const next = steps.findIndex((step) => step < L)
    if (next < 1) continue
    const [lighter, darker] = [steps[next - 1], steps[next]]
    const [from, to, power] = lighter <= usual ? [lighter, darker, SHADE] : [darker, lighter, SHINE]
    const calm = from + ((L - from) / (to - from)) ** power * (to - from)
    const gain = ((L + share * (calm - L) + 16) / (L + 16)) ** 3
    for (let channel = at; channel < at + 3; channel++) light[channel] = Math.min(1, light[channel] * gain)
  }
  return { ...photo, light }
}

function skinCells({ inside, light }: PhotoRows, faces: Float32Array): SkinCell[] {
  const cells: SkinCell[] = []
  for (let cell = 0, at = 0; cell < faces.length; cell++, at += 3) {
    if (!inside[cell] || faces[cell] === 0) continue
    const lab = labOfLight(light[at], light[at + 1], light[at + 2])
    const share = faces[cell] * skinLikeness(lab)
    if (share > 0) cells.push({ at, L: lab.L, share })
  }
  return cells
}

function mostSewn(steps: readonly number[], skin: readonly SkinCell[]): number {
  const amounts = steps.map(() => 0)
  for (const { L, share } of skin) {
    const distances = steps.map((step) => Math.abs(step - L))
    amounts[distances.indexOf(Math.min(...distances))] += share
  }
  return steps[amounts.indexOf(Math.max(...amounts))]
}
