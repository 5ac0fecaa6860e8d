import { type HoopSize, isRoundHoop } from '../../../src/shared/document/hoop-size'
import { defaultSewAttributes } from '../../../src/shared/document/settings/sew-attributes'
import { type Shape, sewsSomething } from '../../../src/shared/document/shape'
import { isRegionShape } from '../../../src/shared/document/shape-types'
import { boxRing } from '../../../src/shared/geometry/box'
import type { Point } from '../../../src/shared/geometry/point'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { lineStroked, regionsGrown } from '../../../src/shared/geometry/regions/offset'
import type { Region } from '../../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
  regionsUnion,
} from '../../../src/shared/geometry/regions/region-operations'
import { circleRing } from '../../../src/shared/geometry/ring'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { sewnPath } from '../../../src/shared/outlines/shape-outline'
import { areaOf, coveredArea, shapeArea } from '../../../src/shared/overlap/thread-areas'
import { isPuffShape } from '../../../src/shared/puff/eligibility'
import { remembered } from '../../../src/shared/remembered'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { shapeAreaMm2 } from '../../../src/shared/repairs/shape-measures'
import { autoDirectionDeg } from '../../../src/shared/sewing/auto-direction'
import { bodyKind } from '../../../src/shared/sewing/body-kind'
import { colourKey } from '../../../src/shared/threads/colour'
import { THREAD_WIDTH_BODY } from '../../../src/shared/threads/thread-width'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'

/** How far a mesh reaches past the design. What lies nearer than twice that gets one mesh. */
const MARGIN_MM = 2
const ROWS_PER_MM = 1
/** A denser fill under the design is no mesh but a part of it. */
const THINNEST_FILL = 1.5
const SMOOTHED = 1
/** A mesh covers what lies over it but for slips of the outline. */
const COVERED = 0.98

/** Where an object lays thread, lines and stitches of machine files too. */
const threadArea = remembered((shape: Shape): Region[] => {
  const isLine = !isRegionShape(shape.type) || shape.manualStitches
  return isLine && shape.points.length > 1
    ? lineStroked(sewnPath(shape), THREAD_WIDTH_BODY)
    : coveredArea(shape)
})

const isMesh = ({ knockdown, sewAttributes }: Shape) =>
  knockdown || (sewAttributes.sewType === 'fill' && sewAttributes.density <= THINNEST_FILL)

/** Lays a light mesh under the objects, which keeps the loops of a towel down. */
export const fleeceMeshCover: Repair = ({ targets, shapes, hoop }) => {
  const sewn = targets.filter((shape) => !shape.knockdown && shape.closed && sewsSomething(shape))
  if (!targets.some(({ knockdown }) => !knockdown)) return refused(say('selectForMesh'))
  const design = regionsUnion(sewn.flatMap(threadArea))
  if (!design.length) return refused(say(targets.some(sewsSomething) ? 'nothingForMesh' : 'selectForMesh'))
  const colour = mainColour(sewn)
  const direction = acrossGrain(sewn)
  const sewAttributes = {
    ...defaultSewAttributes('straightBlock'),
    density: ROWS_PER_MM,
    direction,
    pullCompensation: 0,
    underSew: false,
  }
  const under = new Set<Shape>()
  // A name in a wreath lies on the wreath's mesh.
  const outlines = regionsGrown(design, MARGIN_MM * UNITS_PER_MM).map(({ points }) => ({ points, holes: [] }))
  const grown = regionsUnion(outlines)
  const meshes = (hoop ? regionsIntersection(grown, [hoopArea(hoop)]) : grown).flatMap(
    ({ points }): Mesh[] => {
      const liesOver = (thread: readonly Region[]) =>
        regionsIntersection(thread, [{ points, holes: [] }]).length > 0
      const over = sewn.filter((shape) => liesOver(threadArea(shape)))
      // The thread itself lies outside of the hoop.
      if (!over.length) return []
      const thread = regionsIntersection(regionsUnion(over.flatMap(threadArea)), [{ points, holes: [] }])
      if (isCovered(thread, shapes.slice(0, shapes.indexOf(over[0])))) return []
      for (const shape of over) under.add(shape)
      // Nothing flat is sewn once the foam is laid, and no mesh over what is there already.
      const before = shapes.findIndex(
        (shape) => isPuffShape(shape) || (shape.closed && !shape.knockdown && liesOver(threadArea(shape))),
      )
      return [{ points, before }]
    },
  )
  const places = meshPlaces(meshes, shapes, colour)
  const changes = meshes.map(({ points }, i): ChangeOf<'createRegion'> => {
    const before = shapes[places[i]]
    return {
      kind: 'createRegion',
      color: colour,
      points: ringSimplified(points, SMOOTHED),
      sewAttributes,
      knockdown: true,
      beforeShapeId: before.id,
    }
  })
  if (!changes.length) return refused(say('alreadyHasMesh'))
  return applied(
    changes,
    say('laidMesh', {
      count: changes.length,
      under: say('clauses.shapes', { count: under.size }),
      apart: told(1 / ROWS_PER_MM),
      deg: direction,
      margin: told(MARGIN_MM),
      colour: nameOf(colour, sewn),
    }),
    leftNote(targets.length - under.size),
  )
}

/** Where the needle can go. */
function hoopArea(hoop: HoopSize): Region {
  const [width, height] = [hoop.width * UNITS_PER_MM, hoop.height * UNITS_PER_MM]
  const points = isRoundHoop(hoop)
    ? circleRing({ x: 0, y: 0 }, 1, 96).map(({ x, y }) => ({
        x: ((1 + x) * width) / 2,
        y: ((1 + y) * height) / 2,
      }))
    : boxRing({ minX: 0, minY: 0, maxX: width, maxY: height })
  return { points, holes: [] }
}

interface Mesh {
  readonly points: readonly Point[]
  /** The place in the sewing order that it has to come before. */
  readonly before: number
}

/** Where each mesh is sewn: with thread of its colour where that is in time, and all others together. */
function meshPlaces(meshes: readonly Mesh[], shapes: readonly Shape[], colour: string): number[] {
  const colours = shapes.map(({ color }) => colourKey(color))
  const joins = (place: number) => colours[place] === colour || colours[place - 1] === colour
  const isSeam = (place: number) => place === 0 || colours[place] !== colours[place - 1]
  const last = (before: number, suits: (place: number) => boolean) => {
    let place = before
    while (place >= 0 && !suits(place)) place--
    return place
  }
  const own = meshes.map(({ before }) => last(before, joins))
  const others = meshes.filter((_, i) => own[i] < 0).map(({ before }) => before)
  const together = last(Math.min(shapes.length, ...others), isSeam)
  return own.map((place) => (place < 0 ? together : place))
}

/** Whether the meshes among some objects lie under all of the thread. */
function isCovered(thread: readonly Region[], earlier: readonly Shape[]): boolean {
  const meshes = earlier.filter((shape) => isRegionShape(shape.type) && shape.closed && isMesh(shape))
  if (!meshes.length) return false
  const bare = regionsDifference(thread, regionsUnion(meshes.flatMap(shapeArea)))
  return areaOf(bare) < (1 - COVERED) * areaOf(thread)
}

function mainColour(shapes: readonly Shape[]): string {
  const areas = new Map<string, number>()
  for (const shape of shapes) {
    const key = colourKey(shape.color)
    areas.set(key, (areas.get(key) ?? 0) + areaOf(threadArea(shape)))
  }
  return [...areas].reduce((best, one) => (one[1] > best[1] ? one : best))[0]
}

/** The thread as it stands on its spool; the colour itself where no thread was chosen. */
function nameOf(colour: string, shapes: readonly Shape[]): string {
  const thread = shapes.find(({ color, thread }) => thread && colourKey(color) === colour)?.thread
  return thread ? `${thread.name} ${thread.code}` : colour
}

/** A quarter turn from the rows of the largest fill, so that they don't sink between those of the mesh. */
function acrossGrain(shapes: readonly Shape[]): number {
  const fills = shapes.filter(bodyKind)
  if (!fills.length) return 0
  const largest = fills.reduce((best, shape) => (shapeAreaMm2(shape) > shapeAreaMm2(best) ? shape : best))
  return ((largest.sewAttributes.direction ?? autoDirectionDeg(largest)) + 90) % 180
}
