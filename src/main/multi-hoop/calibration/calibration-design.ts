// The sew-out that measures a frame: each position sews its number, and neighbours sew crosses at the same places. Where they
// land on each other, the frame moves as far as it should.
import { type DesignDocument, emptyDocument } from '../../../shared/document/design-document'
import { cleanDesignName } from '../../../shared/document/design-name'
import type { MultiHoopCalibration, MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import type { TextValues } from '../../../shared/localisation'
import { hoopingRect } from '../../../shared/multi-hoop/layout'
import { multiPositionLayout } from '../../../shared/multi-hoop/positions'
import { MARK_STITCH_UNITS, markStitches } from '../../../shared/multi-hoop/stitches'
import { layoutFrame } from '../../../shared/multi-hoop/summary'
import { mainT } from '../../localisation'
import { numberStitches } from './digits'
import { CROSS_UNITS, sharedCrosses } from './shared-crosses'

const NUMBER_UNITS = 20 * UNITS_PER_MM

/** Easy to tell apart, for the positions in turn. The names are those of the catalogue. */
const THREADS = [
  { colour: '#d62828', name: 'red' },
  { colour: '#1d4ed8', name: 'blue' },
  { colour: '#15803d', name: 'green' },
  { colour: '#f97316', name: 'orange' },
  { colour: '#7e22ce', name: 'purple' },
  { colour: '#0f9a8c', name: 'teal' },
  { colour: '#78350f', name: 'brown' },
  { colour: '#ec4899', name: 'pink' },
  { colour: '#6b7a1a', name: 'olive' },
  { colour: '#312e81', name: 'indigo' },
]

const text = (key: string, values: TextValues) => mainT(`multiHoopCalibration.${key}`, values)

export function calibrationDesign(wish: MultiHoopCalibration): DesignDocument {
  const { spec, name, frameId, corrections, frame } = wish
  const points = new Float64Array()
  const layout: MultiHoopLayout = {
    ...multiPositionLayout({ spec, points, name, frameId, corrections, settings: { basting: true } }),
    calibration: true,
    previousFrame: { ...frame, shape: 'rect', name },
  }
  return {
    ...emptyDocument(),
    name: cleanDesignName(text('designName', { name })),
    multiHoop: layout,
    hoopSize: layoutFrame(layout),
    shapes: layout.hoopings.flatMap((_, index) => positionShapes(layout, index)),
  }
}

/** What one position sews: its number, then the crosses that it shares with the position before it and the one after. */
function positionShapes(layout: MultiHoopLayout, index: number): Shape[] {
  const hooping = layout.hoopings[index]
  const place = hooping.position ?? index
  const position = place + 1
  const { x, y, w, h } = hoopingRect(layout, hooping)
  const digits = numberStitches(position, { x: x + w / 2, y: y + h / 2 }, NUMBER_UNITS)
  const number = digits.map((run, i) =>
    rawShape(`calibration-${position}-number-${i + 1}`, text('positionNumber', { position }), run, place),
  )
  const crosses = [index - 1, index + 1].flatMap((neighbour) => {
    const beside = layout.hoopings[neighbour]
    if (!beside) return []
    const other = (beside.position ?? neighbour) + 1
    // In the same order for both, whichever of them comes first.
    return sharedCrosses(layout, hooping, beside).map((centre, i) =>
      rawShape(
        `calibration-${position}-with-${other}-${i + 1}`,
        text('positionCross', { position, index: i + 1, other }),
        markStitches(centre, CROSS_UNITS, MARK_STITCH_UNITS),
        place,
      ),
    )
  })
  return [...number, ...crosses]
}

function rawShape(id: string, name: string, points: readonly Point[], place: number): Shape {
  const { colour, name: colourName } = THREADS[place % THREADS.length]
  const position = place + 1
  return {
    id,
    type: 'runningPattern',
    name,
    points,
    closed: true,
    manualStitches: true,
    color: colour,
    thread: {
      chart: 'calibration',
      code: String(position),
      name: text('threadName', { position, colour: text(`colours.${colourName}`, {}) }),
      rgb: colour,
    },
    sewAttributes: defaultSewAttributes('runningPattern'),
    borderAttributes: null,
    provenance: 'auto',
    multiHoopPosition: place,
  }
}
