// The engine method "multiHoopSplit": a design and the fields of its hoopings in, what each of them sews out.
import { boxExpanded, boxUnion } from '../../src/shared/geometry/box'
import { flatPointsBox } from '../../src/shared/geometry/flat-points'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { TIE_REACH_UNITS } from '../../src/shared/multi-hoop/layout'
import type {
  SplitObject,
  SplitOutcome,
  SplitProblem,
  SplitReply,
  SplitRequest,
} from '../../src/shared/multi-hoop/split'
import { listParam, numberParam } from '../protocol/params'
import { BlockCutter } from './cutting/block-pieces'
import { ObjectCutter } from './cutting/cut-object'
import { Ground } from './cutting/ground'
import { hoopingGrid } from './hooping-grid'
import { joinLine } from './joins/join'
import { joinPlans, routedJoins, straightJoins } from './joins/lay-joins'
import { designParts } from './layering/parts'
import { SewnBy } from './layering/sewn-by'
import { shareOut } from './layering/share-out'
import { ClearCloth } from './marks/clear-cloth'
import { placeMarks } from './marks/place-marks'
import { territoryAt } from './territories'
import { threadMap } from './thread-map'

/**
 * Joins are laid first, then parts are shared out among the hoopings, and only then is each object
 * kept whole or cut. Problems gather along the way and are returned beside the outcomes, so a
 * refused object doesn't stop the others.
 */
export function multiHoopSplit(params: Readonly<Record<string, unknown>>): SplitReply {
  const request = splitRequest(params)
  const grid = hoopingGrid(request.cells, { x: request.joinX.length, y: request.joinY.length })
  const objects = request.objects.map(sewnObject)
  // The widest pull compensation of any object is added to the overlap for all joins. The leading
  // 0 keeps the maximum finite when there are no objects.
  const pull = Math.max(0, ...request.objects.map(({ shape }) => shape?.sewAttributes.pullCompensation ?? 0))
  const plans = joinPlans(request, grid, request.pieceOverlap + pull * UNITS_PER_MM)
  const map = threadMap(objects)
  const joins = map && request.route ? routedJoins(plans, map, objects) : straightJoins(plans)
  const layout = boxUnion(grid.hoopings.map(({ field }) => field))!
  const joinLines = {
    joinsX: joins.x.map((join) => joinLine(join, 'x', layout.minY, layout.maxY)),
    joinsY: joins.y.map((join) => joinLine(join, 'y', layout.minX, layout.maxX)),
  }
  // Without a thread map there is nothing to share out: the join lines are still returned, and
  // every object counts as whole, with no cell named.
  if (!map)
    return {
      ...joinLines,
      marks: [],
      sewn: [],
      problems: [],
      objects: objects.map(({ id }) => ({ id, fate: 'whole' })),
    }

  const parts = designParts(map, joins)
  const usable = grid.hoopings.map((hooping) => hooping.usable)
  const sewnBy = new SewnBy(parts, objects, usable, grid.sewnBy)
  const refusals = shareOut(objects, sewnBy, grid.hoopings.length)
  // Refusals are keyed by the object's index, which is how the loop below finds them again.
  const problems: SplitProblem[] = [...refusals.values()]
  const ground = new Ground(map, parts, sewnBy.hooping, usable)
  const blocks = new BlockCutter(joins, boxUnion([map.box, layout])!, usable, request.pieceOverlap)
  const cutter = new ObjectCutter(ground, blocks, request.pieceOverlap)
  const sewn = new Set<number>()
  // This pass also fills `sewn` and `problems`, so both may be read only after it has run over all
  // objects.
  const outcomes = objects.map((object, index): SplitOutcome => {
    const { id, box } = object
    // An object pinned to -1 is reported and returned with no runs, and it adds no hooping to
    // `sewn`.
    if (object.leftOut) {
      problems.push({ message: 'sewn by a position the layout leaves out', id })
      return { id, fate: 'stitches', runs: [] }
    }
    const hoopings = sewnBy.hoopingsOf(index)
    for (const hooping of hoopings) sewn.add(hooping)
    if (hoopings.length < 2) {
      // An object that no hooping sews falls back to cell 0, though that doesn't mark hooping 0 as
      // sewn.
      const [cell = 0] = hoopings
      const { field } = grid.hoopings[cell]
      // The box already includes the reach of the ties, so an object can stick out by its ties
      // alone. A refused object has its problem already and gets no second one.
      const reachesOut =
        box.minX < field.minX || box.minY < field.minY || box.maxX > field.maxX || box.maxY > field.maxY
      if (reachesOut && !refusals.has(index))
        problems.push({ message: 'outside its hooping', id, hooping: cell })
      return { id, fate: refusals.has(index) ? 'refused' : 'whole', cell }
    }
    // The same parts are indexed both ways: the territories of each hooping for the cutter, and
    // the hooping of each territory for looking up single points.
    const territories = new Map<number, number[]>()
    const hoopingOf: number[] = []
    for (const part of parts.ofObject[index]) {
      const { territory } = parts.parts[part]
      const hooping = sewnBy.hooping[part]
      hoopingOf[territory] = hooping
      territories.set(hooping, [...(territories.get(hooping) ?? []), territory])
    }
    // A point may lie in a territory where this object has no part; then the hooping that the grid
    // gives that territory is used. Hooping 0 is a valid answer, hence `??`.
    const homeOf = (x: number, y: number) => {
      const territory = territoryAt(joins, x, y)
      return hoopingOf[territory] ?? grid.sewnBy[territory]
    }
    // The cutter holds this same ground, so it has to be turned to the object before each cut.
    ground.turnTo(index)
    return cutter.cut(object, territories, homeOf)
  })
  // Compared as numbers, since the default sort would put 10 before 2. Marks are placed only for
  // hoopings that sew something.
  const inOrder = [...sewn].sort((a, b) => a - b)
  const placed = request.marks
    ? placeMarks(inOrder, usable, new ClearCloth(map), request.markSize)
    : { marks: [], problems: [] }
  return {
    ...joinLines,
    marks: placed.marks,
    sewn: inOrder,
    problems: [...problems, ...placed.problems],
    objects: outcomes,
  }
}

/**
 * Routing is on unless switched off with false, while marks need an explicit true.
 */
function splitRequest(params: Readonly<Record<string, unknown>>): SplitRequest {
  return {
    cells: listParam(params, 'cells'),
    joinX: listParam(params, 'joinX', []),
    joinY: listParam(params, 'joinY', []),
    bandsX: listParam(params, 'bandsX', []),
    bandsY: listParam(params, 'bandsY', []),
    route: params.route !== false,
    pieceOverlap: numberParam(params, 'pieceOverlap', 10),
    marks: params.marks === true,
    markSize: numberParam(params, 'markSize', 80),
    objects: listParam(params, 'objects'),
  }
}

/**
 * No pin leaves the object free to be cut unless its kind is 'whole'; 0 or more ties it to that
 * hooping, and -1 leaves it out. Without any points the box is a spot at the origin, grown by the
 * tie reach.
 */
function sewnObject({ id, kind, shape, body, border, borderBreaks = [], breaks = [], pin }: SplitObject) {
  const needles = { body: Float64Array.from(body), border: Float64Array.from(border) }
  const runs = [needles.body, needles.border]
  const untied = kind !== 'stitches'
  return {
    id,
    runs,
    box: boxExpanded(flatPointsBox(runs) ?? { minX: 0, minY: 0, maxX: 0, maxY: 0 }, TIE_REACH_UNITS),
    mayBeCut: kind !== 'whole' && pin === undefined,
    ...(pin !== undefined && pin >= 0 && { pinnedTo: pin }),
    leftOut: pin === -1,
    ...(kind === 'native' && shape && { shape }),
    body: { needles: needles.body, breaks, untied },
    border: {
      needles: needles.border,
      breaks: borderBreaks.map((index) => ({ index, kind: 'trim' as const })),
      untied,
    },
  }
}
