// An object as the tools for the sewing path see it: its stitches, and the ways in which it can be sewn.
import { innerJoinIsHop } from '../connectors/plan'
import { isReversibleBlock, type SewEnds, type SewnBlock, sewnEnds } from '../connectors/sewn-block'
import type { ConnectorSettings } from '../document/settings/connector-settings'
import { isAppliqueShape, type Shape } from '../document/shape'
import { flatPointAt } from '../geometry/flat-points'
import { type Point, pointDistance } from '../geometry/point'
import { sewnBlock } from '../stitches/sewn-together'
import type { OtherWay } from '../stitches/stitch-answer'
import type { StitchedObject } from '../stitches/stitched-object'

/** The nodes at which an object is made to start and end; null where the engine may choose. */
export interface EndPins {
  readonly entryPointIndex: number | null
  readonly exitPointIndex: number | null
}

/** One way to sew an object. */
export interface SewWay extends SewEnds {
  readonly pins: EndPins
  /** From its body to its border, when the thread is cut there. */
  readonly innerJump: number
}

/** What the engine tells of the other ways to sew an object: the nodes to pin for each, and the places that they lead to. */
export interface OtherWays {
  readonly ways: readonly OtherWay[]
  /** The closed run that the object sews last, or as its only one: where it passes each node. */
  readonly loop?: readonly Point[]
}

export interface PathObject extends StitchedObject {
  readonly otherWays?: OtherWays
  /** The tools may choose its ends. */
  readonly isFree: boolean
}

const NO_PINS: EndPins = { entryPointIndex: null, exitPointIndex: null }

/** A closed run that begins and ends at any of its nodes is tried at so many of them. */
const LOOP_STARTS = 8

/** Ends that lie nearer to one another than this are the same, in document units. */
const SAME_PLACE = 0.5

/** The first is the object as it was sewn; the second may be the same stitches backwards. */
export function waysToSew(
  { shape, stitches, isFree, otherWays }: PathObject,
  settings: ConnectorSettings,
): SewWay[] {
  const block = sewnBlock({ shape: isFree ? withoutToolPins(shape) : shape, stitches })
  const { entry, exit } = sewnEnds(block)
  const asSewn = { entry, exit, pins: NO_PINS, innerJump: innerJump(innerGap(block), settings) }
  const ways: SewWay[] = [asSewn]
  if (isReversibleBlock(block)) ways.push({ ...asSewn, entry: exit, exit: entry })
  for (const way of isFree && otherWays ? pinnedWays(otherWays, settings) : []) {
    if (!ways.some((other) => isSameWay(other, way))) ways.push(way)
  }
  return ways
}

/** The number of the way in which an object is sewn as it stands. */
export function wayNow({ shape, isFree }: PathObject, ways: readonly SewWay[]): number {
  const { entryPointIndex = null, exitPointIndex = null } = shape
  const way = ways.findIndex(
    ({ pins }) => pins.entryPointIndex === entryPointIndex && pins.exitPointIndex === exitPointIndex,
  )
  return isFree && way > 0 ? way : 0
}

/** Ends that a person chose are never touched, and neither are letters, which are written as they are sewn. */
export const endsAreFree = (shape: Shape): boolean =>
  shape.closed &&
  !shape.manualStitches &&
  !isAppliqueShape(shape) &&
  !shape.textGroupId &&
  (shape.autoEnds === true || (shape.entryPointIndex === undefined && shape.exitPointIndex === undefined))

/** As the engine would sew it if no tool had chosen its ends. */
export function withoutToolPins(shape: Shape): Shape {
  if (!shape.autoEnds) return shape
  const { entryPointIndex, exitPointIndex, autoEnds, ...free } = shape
  return free
}

const isSameWay = (a: SewWay, b: SewWay): boolean =>
  pointDistance(a.entry, b.entry) < SAME_PLACE && pointDistance(a.exit, b.exit) < SAME_PLACE

function innerGap({ body, border }: SewnBlock): number {
  if (body.length === 0 || border.length === 0) return 0
  return pointDistance(flatPointAt(body, body.length / 2 - 1), flatPointAt(border, 0))
}

const innerJump = (gap: number, settings: ConnectorSettings): number =>
  innerJoinIsHop(gap, settings) ? 0 : gap

function pinnedWays({ ways, loop = [] }: OtherWays, settings: ConnectorSettings): SewWay[] {
  const step = Math.max(1, Math.floor(loop.length / LOOP_STARTS))
  const starts = loop.flatMap((place, node) => (node % step === 0 ? { place, node } : []))
  const loopWays = (entry: Point | undefined, entryPointIndex: number | null, bodyEnd: Point | undefined) =>
    starts.map(({ place, node }) => ({
      entry: entry ?? place,
      exit: place,
      pins: { entryPointIndex, exitPointIndex: node },
      innerJump: bodyEnd ? innerJump(pointDistance(bodyEnd, place), settings) : 0,
    }))

  return ways.flatMap(({ entry, exit, entryPointIndex = null, exitPointIndex = null, ...way }): SewWay[] => {
    if (way.loopOnly) return loopWays(undefined, null, undefined)
    if (way.loop) return loopWays(entry, entryPointIndex, way.bodyEnd)
    return entry && exit ? [{ entry, exit, pins: { entryPointIndex, exitPointIndex }, innerJump: 0 }] : []
  })
}
