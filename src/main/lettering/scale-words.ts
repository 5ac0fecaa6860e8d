// Scaled words are built from their font in the new size, not stretched.
import type { Command, CommandPayload } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import { sameRecord } from '../../shared/document/edits/same-record'
import { type Box, boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import {
  pointsTransformed,
  pointTransformed,
  transformMove,
  transformScale,
  transformSequence,
} from '../../shared/geometry/transform'
import { inOrder } from '../../shared/in-order'
import type { TextSettings } from '../../shared/lettering/text-request'
import type { CommandBus } from '../document/command-bus'
import { designMiddle } from '../document/commands/hoop-commands'
import { stitchRequestsInFlight } from '../engine'
import { type BuiltWord, buildWord, lettersBox } from './build-word'
import { fitWord, MIDDLE, placedAt, placeInBox, sizeError } from './fit-word'
import { withLetterColours } from './letter-colours'
import { failure, type TextFailure } from './plan-lines'
import { hasArea, isEven, shareOfBox, sizeAfter, sizeOf } from './scaled-size'
import { type Factors, isUpright, wordScaled } from './scaled-word'
import { smallLetteringNote } from './small-lettering'
import { stretchAslant } from './stretch-aslant'
import { type WholeWord, wholeWords, wordsUnchanged } from './whole-words'

type Step = CommandPayload<'CompositeEdit'>['commands'][number]
type Move = CommandPayload<'TranslateShapes'>

interface Scaling {
  label: string
  steps: readonly Step[]
  shapeIds: readonly string[]
  anchor: Point
  factors: Factors
  /** What the objects are moved by afterwards. */
  moves: readonly Move[]
}

/** Null for a command that does more than to scale objects and move them. */
export function scalingOf(command: Command, design: DesignDocument): Scaling | null {
  const isComposite = command.type === 'CompositeEdit'
  // A single command is treated like a composite of one step: the first must scale, and whatever
  // follows may only move.
  const [scale, ...others]: readonly Step[] = isComposite ? command.payload.commands : [command]
  if (others.some(({ type }) => type !== 'TranslateShapes')) return null
  const moves = others.map(({ payload }) => payload as Move)
  const steps = [scale, ...others].map(({ type, payload }) => ({ type, payload }))
  if (scale.type === 'ScaleShapes') {
    const { shapeIds, anchorX, anchorY, scaleX, scaleY } = scale.payload as CommandPayload<'ScaleShapes'>
    const label = isComposite ? command.payload.label : 'Scale'
    return {
      label,
      steps,
      shapeIds,
      anchor: { x: anchorX, y: anchorY },
      factors: { x: scaleX, y: scaleY },
      moves,
    }
  }
  // A resize names no shapes, so it counts as a scaling of the whole design about its middle, by
  // the same factor both ways.
  const anchor = designMiddle(design)
  if (scale.type !== 'ResizeDesign' || !anchor) return null
  const { scaleFactor } = scale.payload as CommandPayload<'ResizeDesign'>
  return {
    label: isComposite ? command.payload.label : 'Resize Design',
    steps,
    shapeIds: design.shapes.map(({ id }) => id),
    anchor,
    factors: { x: scaleFactor, y: scaleFactor },
    moves,
  }
}

/** Sizes that differ by less than this share are the same. */
const PLAIN_TOLERANCE = 0.001

export type ScaledCommand = { command: Command; note?: string } | { refused: string }

/** Null when a word was changed meanwhile. */
export async function scaleWithWords(
  bus: CommandBus,
  command: Command,
  scaling: Scaling,
): Promise<ScaledCommand | null> {
  const words = wholeWords(bus.getState(), scaling.shapeIds)
  // Without a whole word among the shapes, the command goes on just as it came.
  if (words.length === 0) return { command }
  const built = await inOrder(words, stitchRequestsInFlight(), (word) => buildScaled(word, scaling))
  const failed = built.find((word): word is TextFailure => !word.ok)
  // Without its font, a word would be stretched now and jump back with the next edit.
  if (failed?.fontMissing) return { refused: failure('scaleNeedsFont', { font: failed.fontMissing }).error }
  // After any other failure the plain command is used, which scales the letters as the shapes they
  // are.
  if (failed) return { command }
  // The engine was awaited above, and the design may have changed by now. Edits made from the old
  // words would undo such a change.
  if (!wordsUnchanged(bus.getState(), words)) return null

  const rebuilt = built as BuiltWord[]
  // Only a scaling that lowers the height can give a note.
  const note = scaling.factors.y < 1 && smallLetteringNote(words, rebuilt)
  // These edits run after the scaling steps, so the rebuilt letters have the last word over the
  // stretched ones. `built` and `words` are matched by index and must stay in the same order.
  const edits = rebuilt.map((built, i) => {
    const shapes = withLetterColours(built, words[i].word, words[i].letters)
    return { type: 'EditText', payload: { ...built.word, shapes } }
  })
  return {
    command: {
      type: 'CompositeEdit',
      payload: { label: scaling.label, commands: [...scaling.steps, ...edits] },
      undoGroup: command.undoGroup,
    },
    ...(note && { note }),
  }
}

async function buildScaled(whole: WholeWord, scaling: Scaling): Promise<BuiltWord | TextFailure> {
  const { word, letters } = whole
  const { anchor, factors, moves, shapeIds } = scaling
  // A move counts for this word only if it takes along every one of its letters. Several add up: 5
  // and then -2 to the right come to 3.
  const own = moves.filter(({ shapeIds }) => letters.every(({ id }) => shapeIds.includes(id)))
  const move = {
    x: own.reduce((sum, { dx }) => sum + dx, 0),
    y: own.reduce((sum, { dy }) => sum + dy, 0),
  }
  const build = (settings: TextSettings) => buildWord(word.id, settings)
  // Only a word scaled by itself hands on the anchor, from which `sizeAfter` tells whether it was
  // pulled at an edge.
  const isAlone = shapeIds.length === letters.length
  const size = await sizeAfter(whole, factors, build, isAlone ? anchor : null)
  const scaled = wordScaled(word, anchor, size?.factors ?? factors, move)
  // The old `scaledFrom` is cleared first, and `size.settings` must be spread last so that its
  // height, width and origin win over those of `scaled`.
  const first = await build({ ...scaled, scaledFrom: undefined, ...size?.settings })
  const box = first.ok && lettersBox(first.shapes)
  // A failure is handed back as it is, and so is a word whose letters span no area, as it has no
  // box to fit.
  if (!box || !hasArea(box)) return first
  // Scaling comes before moving, as in the command's own steps; the other way round, the move
  // would be scaled too.
  const place = transformSequence(transformScale(factors.x, factors.y, anchor), transformMove(move.x, move.y))
  if (size) {
    const { before, held, sides } = size
    // The held point of the old box is carried through the scaling, and the new box is laid around
    // it. Where `sides` is null the word has its former size back, and the box just measured gives
    // the sides.
    const at = pointTransformed(placeInBox(before, held), place)
    const target = boxAround(at, held, sides ?? { x: boxWidth(box), y: boxHeight(box) })
    return withoutPlainOrigin(await fitWord(target, first, build, held), target)
  }
  // Without a size from `sizeAfter`, the letters' own points are scaled and moved, and their box
  // is the one to reach.
  const target = pointsBox(letters.flatMap(({ points }) => pointsTransformed(points, place)))
  if (!hasArea(target)) return first
  if (isUpright(word) || isEven(factors)) return fitWord(target, first, build)
  // A word that stands aslant and is stretched unevenly changes in more than width and height, so
  // fitting its box alone won't do. The callback rebuilds the word for each pair of factors that
  // is tried.
  const stretched = await stretchAslant(lettersBox(letters)!, factors, first, (factors) =>
    build({ ...wordScaled(word, anchor, factors, move), scaledFrom: undefined }),
  )
  const held = isAlone ? shareOfBox(anchor, lettersBox(letters)!) : MIDDLE
  return placedAt(stretched, placeInBox(target, held), held)
}

/**
 * `held` is a share of the box from 0 to 1. With x 100, a held share of 0.25 and a width of 40,
 * the box runs from 90 to 130.
 */
const boxAround = ({ x, y }: Point, held: Point, sides: Factors): Box => ({
  minX: x - held.x * sides.x,
  minY: y - held.y * sides.y,
  maxX: x + (1 - held.x) * sides.x,
  maxY: y + (1 - held.y) * sides.y,
})

/** Letters that come out as large as their settings say need no other size to go back to. */
function withoutPlainOrigin(built: BuiltWord, target: Box): BuiltWord {
  const { scaledFrom, ...word } = built.word
  // The origin is dropped only if all of this holds: no excess length, the same height and width
  // as the word's own settings, and letters that really came out at the target size. Otherwise a
  // later scaling still needs it.
  const isPlain =
    scaledFrom &&
    Math.abs(scaledFrom.excess - 1) < PLAIN_TOLERANCE &&
    sameRecord(sizeOf(scaledFrom), { heightMm: word.heightMm, widthPct: word.widthPct }) &&
    sizeError(target, built) < PLAIN_TOLERANCE
  return isPlain ? { ...built, word } : built
}
