// The ordinary fill and its relatives: straight rows of running stitches.
import { regionsDifference, ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import { autoRowDirectionDeg } from '../../../src/shared/sewing/auto-direction'
import type { Body } from '../body'
import { type FlatRegion, flatRegionParts, regionOfParts } from '../flat-region'
import { CLOSED_ROWS, isLightBody } from '../light-cover'
import { FOLDED_TURN } from './back-and-forth'
import { bendBreaks } from './bend-breaks'
import { borderEnds } from './border-ends'
import { type CoverRows, coverRows } from './cover-rows'
import { widenedEnds } from './row-ends'
import { gradientRows, LIGHTEST } from './row-positions'
import { StraightRows } from './row-space'
import { regionInRows } from './rows'
import { sewRows } from './sew-rows'
import { tatamiBreaks } from './tatami-breaks'

export const fillDirection = ({ shape, settings }: Pick<Body, 'shape' | 'settings'>): number =>
  settings.direction ?? autoRowDirectionDeg(shape)

/** Rows that lie no farther apart know the edge between them. */
export const KNOWN_EDGE = 5

/**
 * Between rows that are far apart the thread would cut across the notches of an edge: it follows those that are left out.
 * `wanted` are the rows that the pitch asks for.
 */
function knownRows(body: Body): { cover: CoverRows; wanted: number[] } {
  const { settings } = body
  const half = isLightBody(settings) ? Math.ceil((settings.pitch / KNOWN_EDGE - 1) / 2) : 0
  const finer = 2 * half + 1
  const cover = coverRows(
    { ...body, settings: { ...settings, pitch: settings.pitch / finer } },
    fillDirection(body),
  )
  const { v } = cover.rows
  // The smallest area has one.
  const first = Math.min(half, v.length >> 1)
  const count = Math.ceil((v.length - first) / finer)
  return { cover, wanted: Array.from({ length: count }, (_, row) => first + row * finer) }
}

function pickedRows({ rows }: CoverRows, wanted: readonly number[]): Uint8Array {
  const picked = new Uint8Array(rows.v.length)
  for (const row of wanted) picked[row] = 1
  return picked
}

export function sewFill(body: Body): void {
  const { cover, wanted } = knownRows(body)
  const isAll = wanted.length === cover.rows.v.length
  sewTatami(body, cover, isAll ? undefined : pickedRows(cover, wanted))
}

export function sewGradientFill(body: Body): void {
  const { cover, wanted } = knownRows(body)
  const { gradientStart, gradientEnd } = body.settings
  const isSewn = gradientRows(wanted.length, gradientStart, gradientEnd)
  sewTatami(
    body,
    cover,
    pickedRows(
      cover,
      wanted.filter((_, row) => isSewn[row]),
    ),
  )
}

/** Sews rows back and forth in running stitches, all of them or those that are picked. */
export function sewTatami(
  body: Body,
  { rows, reach, leastApart, isCalm, guided }: CoverRows,
  picked?: Uint8Array,
  breaks = tatamiBreaks(body.settings.fillStitch, body.settings.longest),
): void {
  const { settings, thread, exit } = body
  sewRows(
    thread,
    rows,
    {
      ends: widenedEnds(rows, settings.pull),
      breaks: guided ? bendBreaks(rows, breaks) : breaks,
      foldedTurn: FOLDED_TURN,
      edgeStitch: settings.fillStitch,
      reach,
      leastApart,
      isCalm,
      picked,
      open: picked !== undefined || settings.gradation || isLightBody(settings),
      grooved: settings.sewType === 'corduroy',
      isCover: true,
      ground: body.ground,
      borderEnds: borderEnds(body, rows),
    },
    exit,
  )
}

/** Rows that lie in pairs, joined at their ends, cover the cloth when they are no further apart than this, in document units. */
const CLOSED_PAIRS = 3
/** A smaller change of density makes no part of its own. */
const LEAST_CLOSED = 0.05

/**
 * The part of a region whose rows lie close enough to hide an under-sew; null when there is none.
 * @param direction of the rows, and how far apart they lie where they are densest
 */
export function closedPart({ region, settings }: Body, direction: number, pitch: number): FlatRegion | null {
  if (isLightBody(settings)) return null
  const isGradient = settings.sewType === 'gradientFill'
  if (!isGradient && !settings.gradation) return region
  const [start, end] = isGradient ? [settings.gradientStart, settings.gradientEnd] : [1, LIGHTEST]
  // Of a gradient rows are left out one by one, so that the widest gaps are whole pitches.
  const least = isGradient ? 1 / Math.max(1, Math.floor(CLOSED_ROWS / pitch)) : pitch / CLOSED_PAIRS
  if (start >= least && end >= least) return region
  if (Math.max(start, end) - least < LEAST_CLOSED) return null
  const space = new StraightRows(direction)
  const { outlines, lowest, highest } = regionInRows(region, space)
  const edge = lowest + ((least - start) / (end - start)) * (highest - lowest)
  const [from, to] = start < end ? [lowest - 1, edge] : [edge, highest + 1]
  let left = Infinity
  let right = -Infinity
  for (const ring of outlines) {
    for (let i = 0; i < ring.length; i += 2) {
      left = Math.min(left, ring[i] - 1)
      right = Math.max(right, ring[i] + 1)
    }
  }
  const light = [
    [left, from],
    [right, from],
    [right, to],
    [left, to],
  ].flatMap(([u, v]) => {
    space.place(u, v)
    return { x: space.x, y: space.y }
  })
  const parts = regionsDifference(flatRegionParts(region), ringRegions(light))
  return parts.length ? regionOfParts(parts) : null
}
