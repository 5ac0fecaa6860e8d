// The faces of a photo with their parts. What is hardly like a face at a glance may be one all the same, in a hat, with a hand at its
// chin or behind dark glasses: it counts when its parts are made out clearly. Of those that lie over one another, larger and smaller,
// the clearest stays.

import type { Point } from '../../../../src/shared/geometry/point'
import type { PhotoRows } from '../light/photo-rows'
import { type FaceParts, faceParts, type SeemingFace, seemingFace } from './face-parts'
import { type Face, type LikelyFace, likelyFaces } from './faces'
import { hasColours, missing, usualSkin } from './usual-skin'

export interface KnownFace extends Face {
  /** Null when they can't be told. */
  readonly parts: FaceParts | null
  /** Where they seem to be: near enough to tell hair and skin. */
  readonly seeming?: FaceParts | undefined
}

/** Where a face is made out already, what is less likely than this is none. */
const LEAST_BESIDE = -0.9
/** Faces nearer to one another than this share of their heights are one. */
const APART = 0.536
/** Up to here looks at a sure face may differ and still tell its hair and skin. */
const ROUGH_SPREAD = 0.108
/** People stand in the same light. What lacks so much of the tint of a surer face's skin is a suit with a tie, or a poster. */
const GREY = 0.8

/** Parts that were made out at first stay, though a second look differs, unless a clearer face lies over them. */
type FoundFace = SeemingFace & { readonly hasParts?: boolean }

export function knownFaces(photo: PhotoRows): KnownFace[] {
  let known: FoundFace[] = []
  for (const face of likelyFaces(photo)) {
    if (face.score < LEAST_BESIDE && known.some(isClear)) break
    const before = known.filter((other) => isSame(face, other))
    if (before.some(isClear)) continue
    const isSure = face.score >= 0 && !before.length
    const found = isSure ? sureFace(photo, face) : seemingFace(photo, face, face.lean)
    const same = known.filter((other) => before.includes(other) || isSame(found, other))
    if (!isSure && found.spread > (same.length > 0 ? ROUGH_SPREAD : 0)) continue
    if (same.some(({ spread }) => spread <= found.spread)) continue
    known = [...known.filter((other) => !same.includes(other)), found]
  }
  const faces = known.map(({ x, y, height, parts, spread, hasParts }) => ({
    x,
    y,
    height,
    parts: spread === 0 || hasParts ? parts : null,
    seeming: spread <= ROUGH_SPREAD ? parts : undefined,
  }))
  return faces.length > 1 ? withoutGreyOnes(photo, faces) : faces
}

/** What is something like a face, though none is known: landscapes hardly ever show any. */
export const faintFaces = (photo: PhotoRows): readonly Face[] =>
  likelyFaces(photo).filter(({ score }) => score >= LEAST_BESIDE)

function withoutGreyOnes(photo: PhotoRows, faces: readonly KnownFace[]): KnownFace[] {
  const skins = faces.map((face) => usualSkin(photo, face))
  return faces.filter((_, at) => {
    const own = skins[at]
    return (
      !own || !skins.slice(0, at).some((surer) => surer && hasColours(surer) && missing(own, surer) > GREY)
    )
  })
}

/** The same face in a photo that is so many times as large. */
export function scaledFace({ x, y, height, parts, seeming }: KnownFace, scale: number): KnownFace {
  return {
    x: x * scale,
    y: y * scale,
    height: height * scale,
    parts: parts && scaledParts(parts, scale),
    seeming: seeming && scaledParts(seeming, scale),
  }
}

function scaledParts({ jaw, brows, nose, eyes, lips, mouth }: FaceParts, scale: number): FaceParts {
  const line = (points: readonly Point[]) => points.map(({ x, y }) => ({ x: x * scale, y: y * scale }))
  return {
    jaw: line(jaw),
    brows: [line(brows[0]), line(brows[1])],
    nose: line(nose),
    eyes: [line(eyes[0]), line(eyes[1])],
    lips: line(lips),
    mouth: line(mouth),
  }
}

/** Where it was found, unless its parts tell better. */
function sureFace(photo: PhotoRows, { x, y, height, lean }: LikelyFace): FoundFace {
  const face = { x, y, height }
  const parts = faceParts(photo, face)
  const seeming = seemingFace(photo, face, lean)
  if (parts) return { ...face, parts, spread: seeming.spread, hasParts: true }
  return seeming.spread > ROUGH_SPREAD ? { ...seeming, ...face } : seeming
}

const isClear = ({ spread }: SeemingFace) => spread === 0

function isSame(one: Face, other: Face): boolean {
  return Math.hypot(one.x - other.x, one.y - other.y) <= APART * (one.height + other.height)
}
