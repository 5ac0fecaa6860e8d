// Whether the parts of a drawing lie on one another so densely that they can't be sewn as they were painted.
import type { Shape } from '../document/shape'
import { CORPUS } from '../preflight/limits'
import { ColourBoard } from '../sewing-order/colour-board'
import { coverageConstraints } from '../sewing-order/coverage'
import { FILL_SEWING } from './suggested-sewing'
import type { TracedRegion } from './traced-picture'

/** Emoji and logos have fewer parts: their strokes look best whole, whatever lies over them. */
const MANY_PARTS = 48
/** An engraving: very many small parts in few colours, of which each lies on others. */
const ENGRAVED = { parts: 70, ofEachColour: 18 }
/** More are a texture, and would take long to be cut. */
const MOST_PARTS = 1000
/** With more changes of thread than this for each colour, layers of one colour lie between those of others. */
const MOST_CHANGES = 1

/** Such parts ask for many changes of thread, and for more thread on one another than a needle gets through. */
export function isCrowded(shapes: readonly TracedRegion[]): boolean {
  const areas = shapes.filter(({ role }) => role === 'fill')
  if (areas.length < MANY_PARTS || areas.length > MOST_PARTS) return false
  const colours = new Set(areas.map(({ hex }) => hex)).size
  const isEngraved = areas.length >= ENGRAVED.parts && areas.length >= ENGRAVED.ofEachColour * colours
  return (isEngraved && colours > 1) || changesPerColour(areas) > MOST_CHANGES
}

/** So often nobody would thread a machine: each change is a trim, and professional designs have fewer for each colour. */
export function changesColoursTooOften(shapes: readonly TracedRegion[]): boolean {
  return shapes.length <= MOST_PARTS && changesPerColour(shapes) > CORPUS.trimsPerColour.p75
}

/** As the order of sewing goes by what covers what. */
function changesPerColour(parts: readonly TracedRegion[]): number {
  if (parts.length < 2) return 0
  const names = [...new Set(parts.map(({ hex }) => hex))]
  const painted = parts.map(
    ({ role, points, holes = [], hex }, i): Shape => ({
      id: `${i}`,
      type: role === 'fill' ? 'curvedBlock' : 'runningPattern',
      color: hex,
      points: [...points],
      holes: holes.map((hole) => [...hole]),
      closed: true,
      sewAttributes: FILL_SEWING,
      borderAttributes: null,
      provenance: 'auto',
    }),
  )
  const board = new ColourBoard(
    parts.map(({ hex }) => names.indexOf(hex)),
    coverageConstraints(painted),
  )
  board.goTo('')
  let changes = -1
  while (board.coloursLeft) {
    board.sewRun(board.openColours()[0])
    changes++
  }
  return changes / names.length
}
