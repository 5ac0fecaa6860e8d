// Skin in soft shades of one tone, with folds that are fainter than they are. Beards, glasses and paint stay, and so does the nose:
// it is known by its shades alone.
import { filled, levelled } from './extremes'
import { between } from './face-colours'
import { type FaceView, mean, softly, toneOf } from './face-view'
import { colouredHair, strandsOf } from './hair'

/** How far skin is made even, in sizes of a face, and by how many steps of lightness an edge differs that stays. */
const SOFT = 0.1
const EDGE = 6
/** How much darker than skin dark hair is: none, and all of it. */
const BEARD = [2, 9]
/** By how much more: thread would turn a thin beard into skin. */
const DARKER = 0.25
/** Half as wide as the widest fold or shining place, and how much of them goes. */
const FOLD = 0.07
const FADED = 0.5
/** A fold is up to so many steps darker than skin, and hair from the second on. */
const HAIR = [18, 32]
/** So many steps below the usual skin begins the shaded side of a face, and hair. */
const SHADE = [15, 30]
/** Tones are told where skin is no darker than that. */
const LIT = [0, 15]
/** How far all skin takes the tone that it has on the whole. From the first distance on it's paint, in shares of lightness. */
const ONE_TONE = 0.8
const PAINT = [0.25, 0.45]
/** Lids have the tone of skin, too, but not irises. */
const IRIS = [0.1, 0.2]
/** Thread is duller than skin. */
const FRESHER = 1.07
/** Skin in purple light gets at least so much yellow for its red. */
const YELLOWNESS = 0.4

/** Answers how much of each place is skin in the usual light of the face. */
export function softSkin(view: FaceView): Float32Array {
  const skin = withoutHair(view)
  fadeFolds(view, skin)
  soften(view, skin)
  const usual = mean(view.L, inFace(view, skin))
  const lit = inFace(view, skin).map((share, at) => share * between(usual - view.L[at], LIT[1], LIT[0]))
  evenTone(view, skin, lit)
  return lit
}

const inFace = ({ face }: FaceView, skin: Float32Array) => skin.map((share, at) => share * face[at])

/** Hair has another colour than skin, or is darker and has strands. */
function withoutHair(view: FaceView): Float32Array {
  const { L, face, skin, reach } = view
  const soft = softly(view, reach(SOFT), skin)
  const near = soft(L)
  const strands = strandsOf(view, soft)
  const coloured = colouredHair(view)
  const usual = mean(near, inFace(view, skin))
  return skin.map((share, at) => {
    const off = usual - near[at]
    const dark = strands[at] * between(off, BEARD[0], BEARD[1])
    L[at] -= DARKER * dark * share * face[at] * off
    return share * (1 - Math.max(dark, coloured[at]))
  })
}

/** Folds and shining places come nearer to the skin beside them. */
function fadeFolds(view: FaceView, skin: Float32Array): void {
  const { L, face, nose, glasses, width, height, reach } = view
  const near = softly(view, reach(SOFT), skin)(L)
  const withoutDark = filled(L, width, height, [reach(FOLD), reach(FOLD)])
  const withoutLight = levelled(L, width, height, [reach(FOLD), reach(FOLD)])
  const usual = mean(near, face)
  L.forEach((own, at) => {
    const darker = Math.max(0, Math.min(withoutDark[at], near[at]) - own)
    const lighter = Math.max(0, own - Math.max(withoutLight[at], near[at]))
    const fold = darker * between(darker, HAIR[1], HAIR[0])
    const share =
      face[at] *
      skin[at] *
      (1 - Math.max(nose[at], glasses[at])) *
      between(usual - near[at], SHADE[1], SHADE[0])
    L[at] += FADED * share * (fold - lighter)
  })
}

/** Even within areas, and sharp where two of them meet. */
function soften(view: FaceView, skin: Float32Array): void {
  const { L, a, b, face, nose, reach } = view
  const soft = softly(view, reach(SOFT), skin)
  const planes = [L, a, b]
  const means = planes.map(soft)
  const squares = soft(L.map((own, at) => own ** 2 + a[at] ** 2 + b[at] ** 2))
  const edges = squares.map((square, at) => {
    const variance = Math.max(0, square - means.reduce((sum, near) => sum + near[at] ** 2, 0))
    return variance / (variance + EDGE ** 2)
  })
  const kept = soft(edges)
  planes.forEach((plane, i) => {
    const added = soft(means[i].map((value, at) => value * (1 - edges[at])))
    plane.forEach((own, at) => {
      plane[at] += face[at] * skin[at] * (1 - nose[at]) * (kept[at] * own + added[at] - own)
    })
  })
}

/** A little redder here and greyer there, skin would take threads of several colours. */
function evenTone(view: FaceView, skin: Float32Array, lit: Float32Array): void {
  const { L, a, b, face, eyes, lips } = view
  const [red, yellow] = [toneOf(a, view), toneOf(b, view)]
  const usualRed = mean(red, lit)
  const usualYellow = Math.max(mean(yellow, lit), YELLOWNESS * usualRed)
  face.forEach((share, at) => {
    const off = Math.hypot(red[at] - usualRed, yellow[at] - usualYellow)
    const [alike, strange] = eyes[at] > skin[at] ? IRIS : PAINT
    const even = ONE_TONE * share * Math.max(skin[at], eyes[at]) * between(off, strange, alike)
    const fresh = (1 + (FRESHER - 1) * share * Math.max(skin[at], lips[at])) * (L[at] + 16)
    a[at] = fresh * (red[at] + even * (usualRed - red[at]))
    b[at] = fresh * (yellow[at] + even * (usualYellow - yellow[at]))
  })
}
