// Whether the parts of a drawing lie on one another so densely that they can't be sewn as they were painted.
import type { Shape } from '../../document/shape'
import { CORPUS } from '../../preflight/limits'
import { remembered } from '../../remembered'
import { ColourBoard } from '../../sewing-order/colour-board'
import { type CoverConstraint, coverageConstraints } from '../../sewing-order/coverage'
import { fewestColourRunSequences } from '../../sewing-order/fewest-colours'
import { FILL_SEWING } from '../regions/suggested-sewing'
import type { TracedRegion } from '../traced/traced-picture'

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
  const lines = shapes.some(({ role }) => role === 'outline')
  const areas = lines ? shapes.filter(({ role }) => role === 'fill') : shapes
  if (areas.length < MANY_PARTS || areas.length > MOST_PARTS) return false
  const colours = new Set(areas.map(({ hex }) => hex)).size
  const isEngraved = areas.length >= ENGRAVED.parts && areas.length >= ENGRAVED.ofEachColour * colours
  if (isEngraved && colours > 1) return true
  const { hexes, covers } = paintedOver(areas)
  return changesAsTheyCome(hexes, covers) > MOST_CHANGES * colours
}

/** Each change is a trim, and there are others: professional designs have so many for each colour, all in all. */
const TRIMS_BY_CHANGES = CORPUS.trimsPerColour.p75 / 1.2

/** So often nobody would thread a machine. */
export function changesColoursTooOften(shapes: readonly TracedRegion[]): boolean {
  if (shapes.length > MOST_PARTS) return false
  const { hexes, covers } = paintedOver(shapes)
  const most = Math.floor(TRIMS_BY_CHANGES * new Set(hexes).size)
  return changesAsTheyCome(hexes, covers) > most && !fewestColourRunSequences(hexes, covers, most + 2, 1)
}

const paintedOver = remembered((shapes: readonly TracedRegion[]) => {
  const painted = shapes.map(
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
  return { hexes: shapes.map(({ hex }) => hex), covers: coverageConstraints(painted) }
})

/** Each time in the colour of the lowest part that is left. */
function changesAsTheyCome(hexes: readonly string[], covers: readonly CoverConstraint[]): number {
  if (!hexes.length) return 0
  const names = [...new Set(hexes)]
  const board = new ColourBoard(
    hexes.map((hex) => names.indexOf(hex)),
    covers,
  )
  board.goTo('')
  let changes = -1
  while (board.coloursLeft) {
    board.sewRun(board.openColours()[0])
    changes++
  }
  return changes
}
