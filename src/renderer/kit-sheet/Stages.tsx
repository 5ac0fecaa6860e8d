// A flower as objects, and beside it as thread: two stages, each with a zoom of its own.
import { defaultSewAttributes } from '../../shared/document/settings/sew-attributes'
import type { Shape } from '../../shared/document/shape'
import { angleVector } from '../../shared/geometry/angle'
import type { Point } from '../../shared/geometry/point'
import { DEFAULT_PREFERENCES } from '../../shared/preferences/preferences'
import { Cloth } from '../stage/ground/Cloth'
import { Grid } from '../stage/ground/Grid'
import { Layer } from '../stage/konva'
import { shapesBox } from '../stage/objects/boxes'
import { Objects } from '../stage/objects/Objects'
import { sewnObjects } from '../stage/objects/sewn-objects'
import { useOwnView } from '../stage/pan-and-zoom/use-view'
import { Stage } from '../stage/Stage'
import { Thread } from '../stage/thread/Thread'
import styles from './KitSheet.module.css'

/**
 * One petal for each colour. Six petals at 60 degrees close the circle, so another number of
 * colours needs another angle in onPetal.
 */
const COLOURS = ['#c92a45', '#f2b11c', '#16884a', '#1f6fe0', '#7044d4', '#e8590c']
/**
 * Needle points in each petal.
 */
const STITCHES = 100

/** A place on the edge of a petal: `along` runs from its foot to its tip, and `side` is −1 or 1. */
function onPetal(petal: number, along: number, side: number): Point {
  const angle = petal * 60
  // The middle line starts 20 from the centre of the flower and ends at 200.
  const middle = angleVector(angle, 20 + 180 * along)
  // The sine is 0 at foot and tip and 1 halfway, where the petal is 45 wide to each side.
  const across = angleVector(angle + 90, side * 45 * Math.sin(Math.PI * along))
  return { x: middle.x + across.x, y: middle.y + across.y }
}

const shapes = COLOURS.map((color, petal): Shape => {
  const edge = [0, 0.2, 0.4, 0.6, 0.8, 1]
  // Six points lead out along one side and four back along the other. The ends are left out on the
  // way back because both sides meet there, and 1 - share turns the order round: 0.8, 0.6, 0.4,
  // 0.2.
  const points = [
    ...edge.map((along) => onPetal(petal, along, 1)),
    ...edge.slice(1, -1).map((share) => onPetal(petal, 1 - share, -1)),
  ]
  return {
    id: `petal-${petal}`,
    type: 'curvedBlock',
    points,
    closed: true,
    color,
    sewAttributes: defaultSewAttributes('curvedBlock'),
    borderAttributes: null,
    provenance: 'user',
  }
})

/** Satin from side to side. */
const stitchesOf = ({ id }: Shape) => {
  const petal = shapes.findIndex((shape) => shape.id === id)
  // Even needles land on side −1 and odd ones on side 1, while `along` creeps from 0 to 0.99.
  const needles = Array.from({ length: STITCHES }, (_, i) => onPetal(petal, i / STITCHES, i % 2 ? 1 : -1))
  // x and y alternate in one flat array, so 100 needles make 200 numbers.
  const stitches = Float64Array.from(needles.flatMap(({ x, y }) => [x, y]))
  return { stitches, underlayCount: 0, borderStitches: new Float64Array(0) }
}
const sewn = sewnObjects(shapes, stitchesOf)

export function Stages() {
  const objects = useOwnView(shapesBox(shapes))
  // Takes the box of the first petal only, for a closer view, though all six are sewn.
  const thread = useOwnView(shapesBox(shapes.slice(0, 1)))
  return (
    <div className={styles.stages}>
      <div>
        <Stage view={objects}>
          <Layer>
            <Cloth />
            <Grid step={100} />
            <Objects shapes={shapes} mode="solid" />
          </Layer>
        </Stage>
      </div>
      <div>
        <Stage view={thread}>
          <Layer>
            <Cloth fabric={DEFAULT_PREFERENCES.fabricColor} />
            <Thread objects={sewn} look="realistic" />
          </Layer>
        </Stage>
      </div>
    </div>
  )
}
