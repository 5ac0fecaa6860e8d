// Behind people, a wall that grows darker little by little would be sewn in bands, and a grey shirt before it would vanish. Grounds
// and clothes get one colour each, as far as they are of a piece, and colours that can be told from one another.
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { blurred } from '../light/blurred'
import { lightOfLab } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import { type ChosenThread, nearestThread } from '../threads/chosen-threads'
import { groundBehindHeads } from './lost-heads'
import { type PhotoRegion, photoRegions } from './photo-regions'

/** What is smaller keeps its shades. */
const LEAST_MM2 = 150
/** Clothes whose colour is nearer than this to the ground's get so far from it: they need a thread of their own. */
const APART = 15
/** What is nearer still can't be told apart in the photo either: black clothes before a black ground. */
export const SAME = 3
/** How much of a ground may have been taken for people. */
const MOST_PERSON = 0.35
/** Dark hair fades into a dark ground, and stays hair: so dark are both at most. */
const DARK = { hair: 35, ground: 50 }
/** But a narrow beam behind a head isn't hair, which has as much of people as of ground in this reach. */
const HAIR_MM = 4

/** A photo with calm grounds and clothes. */
export interface CalmPhoto {
  readonly photo: PhotoRows
  /** The people without what turned out to be ground. */
  readonly portrait: Portrait
  /** 1 in the cells that got such a colour. */
  readonly calm: Float32Array
  /** Their colours, the largest first. */
  readonly grounds: readonly Lab[]
  readonly clothes: readonly Lab[]
  /** What has the colours of `grounds`, in their order. */
  readonly groundRegions: readonly PhotoRegion[]
  readonly regions: readonly PhotoRegion[]
  /** Whether the largest ground got another colour than its own, since heads have that. */
  readonly givesWay: boolean
  /** Whether hair might be sewn like it all the same. */
  readonly mayHideHeads: boolean
}

export const calmGrounds = rememberedOfTwo((photo: PhotoRows, portrait: Portrait): CalmPhoto => {
  const all = photoRegions(photo, portrait)
  const regions = all.filter((region) => {
    const { kind, places } = region
    const cells = places.flatMap((place) => place.cells)
    const people = cells.reduce((sum, cell) => sum + portrait.person[cell], 0)
    return isLarge(photo, region) && kind !== 'face' && people < MOST_PERSON * cells.length
  })
  regions.sort(bySize)
  const ground = regions.find(({ kind }) => kind === 'ground')
  const behindHeads = ground && groundBehindHeads(photo, portrait, all, ground)
  const colourOf = (region: PhotoRegion) => (region === ground && behindHeads?.lab) || region.lab
  const groundRegions = regions.filter(({ kind }) => kind === 'ground')
  const grounds = groundRegions.map(colourOf)
  const clothes: Lab[] = []
  const light = photo.light.slice()
  const calm = new Float32Array(photo.inside.length)
  const reach = [photo.cellMm, photo.rowMm].map((mm) => Math.round(HAIR_MM / mm))
  const hair = blurred(portrait.person, photo.columns, photo.rows, reach[0], reach[1])
  for (const region of regions) {
    const { kind, lab: own, places } = region
    const lab = kind === 'clothes' ? toldFrom(grounds, own) : colourOf(region)
    if (kind === 'clothes') clothes.push(lab)
    const colour = lightOfLab(lab)
    for (const { cells, lab: seen } of places) {
      const isHair = Math.min(portrait.person[cells[0]], hair[cells[0]]) > 0.5
      if (isHair && seen.L < DARK.hair && own.L < DARK.ground) continue
      for (const cell of cells) {
        light.set(colour, cell * 3)
        calm[cell] = 1
      }
    }
  }
  return {
    photo: { ...photo, light },
    portrait: withoutCalm(portrait, calm),
    calm,
    grounds,
    clothes,
    groundRegions,
    regions: all,
    givesWay: behindHeads?.lab !== ground?.lab,
    mayHideHeads: !!behindHeads?.mayHideHeads,
  }
})

const bySize = (a: PhotoRegion, b: PhotoRegion) => b.places.length - a.places.length

export function isLarge({ cellMm, rowMm }: PhotoRows, { places }: PhotoRegion): boolean {
  return places.reduce((sum, { cells }) => sum + cells.length, 0) * cellMm * rowMm >= LEAST_MM2
}

/** Calm cells are no people any more. */
export function withoutCalm(portrait: Portrait, calm: Float32Array): Portrait {
  const without = (shares: Float32Array) => shares.map((share, cell) => share * (1 - calm[cell]))
  const [faces, body, person] = [portrait.faces, portrait.body, portrait.person].map(without)
  return { ...portrait, faces, body, person }
}

export const calmOrPlain = ({ calm }: CalmPhoto, plain: Float32Array): Float32Array =>
  plain.map((share, cell) => Math.max(share, calm[cell]))

/** Whether most clothes get the thread of most of the ground, as near as there are threads for both. */
export function hidesClothes(
  { grounds: [ground], clothes: [most] }: CalmPhoto,
  threads: readonly ChosenThread[],
): boolean {
  return !!ground && !!most && nearestThread(threads, ground) === nearestThread(threads, most)
}

/** Lighter or darker where a ground has nearly the same colour. */
function toldFrom(grounds: readonly Lab[], lab: Lab): Lab {
  const distances = grounds.map((ground) => labDistance(ground, lab))
  const off = Math.min(...distances)
  if (off < SAME || off >= APART) return lab
  const isLighter = lab.L > grounds[distances.indexOf(off)].L
  return { ...lab, L: Math.max(0, Math.min(100, lab.L + (isLighter ? 1 : -1) * (APART - off))) }
}
