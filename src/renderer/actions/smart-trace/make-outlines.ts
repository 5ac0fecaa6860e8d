// Makes the outlines round a design, and all that fabric needs: its place is shown and it is laid before what is sewn on it, and it
// is cut back before its edge is covered.
import type { Command } from '../../../shared/document/commands'
import { haveSameMiddle, holdsOutline } from '../../../shared/document/edits/fabric-lines'
import { isBastingBox } from '../../../shared/document/edits/smart-trace'
import { type LineTask, laysFabric } from '../../../shared/document/halt-record'
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { oneStep } from '../run-action'
import { outlinesInTurn, outlinesWith } from './outline-order'
import { type OutlineSettings, outlineObjects, type TracedOutline } from './outlines'

interface Outlines {
  readonly settings: OutlineSettings
  readonly contours: readonly (readonly Point[])[]
  readonly color: string
  readonly placementColor: string
  readonly stamp: number
  /** The objects that were outlined. */
  readonly design: readonly Shape[]
  /** Outlines of these that were made before. */
  readonly earlier: readonly Shape[]
  /** Answers whether the design takes it. */
  readonly send: (command: Command) => Promise<boolean>
  /** What the design holds by now. */
  readonly readShapes: () => Promise<readonly Shape[]>
}

/** Answers the ids of the outlines, and of the lines that show where fabric lies. */
export async function makeOutlines(outlines: Outlines): Promise<{ made: string[]; places: string[] }> {
  const { settings, contours, color, placementColor, stamp, design, earlier, send, readShapes } = outlines
  const { kinds, isOnFabric } = settings
  // The border rounds corners: those of fabric that was cut more sharply would look out of it.
  const style = { ...settings, coversLines: isOnFabric && kinds.includes('border') }
  // All contours come at once: the window draws the design anew after each command.
  const make = async (kind: TracedOutline, colour: string, haltAfter?: LineTask) => {
    const commands = outlineObjects(contours, kind, style, colour, stamp).map((outline) => ({
      type: 'CreateShapeWithPoints' as const,
      payload: { ...outline, ...(haltAfter && { haltAfter }) },
    }))
    const isMade = commands.length > 0 && (await send(oneStep(commands[0].payload.name!, commands)))
    return isMade ? commands.map(({ payload }) => payload.id) : []
  }
  /** The first line that holds the fabric. */
  const cutKind = isOnFabric ? kinds.find((kind) => kind !== 'border') : undefined
  const made: string[] = []
  for (const kind of kinds)
    made.push(...(await make(kind, color, kind === cutKind ? 'cutFabric' : undefined)))
  let places: string[] = []
  if (!made.length) return { made, places }

  const shapes = await readShapes()
  // The machine waits behind the newest cut-line, and not behind an older one as well.
  const isOlderCut = ({ points, haltAfter }: Shape) =>
    haltAfter === 'cutFabric' && contours.some((contour) => haveSameMiddle({ points: contour }, { points }))
  const older = cutKind ? earlier.filter(isOlderCut).map(({ id }) => id) : []
  if (older.length) await send({ type: 'SetHalt', payload: { shapeIds: older, haltAfter: null } })
  const ids = shapes.map(({ id }) => id)
  // Flat outlines of raised objects sew before these, but together.
  const place = ids.findIndex((id) => made.includes(id))
  const others = ids.filter((id) => !made.includes(id))
  const order = outlinesInTurn(others.toSpliced(place, 0, ...made), made)
  const first = design.find((shape) => !isBastingBox(shape))!
  const laid = uncutFabric(shapes.slice(0, ids.indexOf(first.id)))
  if (isOnFabric && !contours.every((contour) => laid.some((line) => holdsOutline(line, contour)))) {
    const around = new Set(outlinesWith(order, made[0]))
    const isCut = shapes.some(({ id, haltAfter }) => haltAfter === 'cutFabric' && around.has(id))
    places = await make('placement', placementColor, isCut ? 'layFabric' : 'layCutFabric')
    const start = order.findIndex((id) => id === first.id || made.includes(id))
    order.splice(start, 0, ...places)
  }
  if (order.some((id, place) => id !== ids[place])) await send({ type: 'ReorderShapes', payload: { order } })
  return { made, places }
}

/** The lines on which fabric lies that these objects don't cut back. */
const uncutFabric = (shapes: readonly Shape[]): Shape[] =>
  shapes.filter(
    (line) =>
      laysFabric(line.haltAfter) &&
      !shapes.some((cut) => cut.haltAfter === 'cutFabric' && haveSameMiddle(cut, line)),
  )
