// Closed fills whose texture comes from their rows: these wave, lie in pairs or break at changing places.
import type { Body } from '../body'
import type { BodySettings } from '../body-settings'
import { isLightBody } from '../light-cover'
import type { RowBreaks } from '../rows/back-and-forth'
import { fillDirection, KNOWN_EDGE, sewTatami } from '../rows/fill'
import { rowReach } from '../rows/row-ends'
import { rowPositions } from '../rows/row-positions'
import { BentRows, type RowBend, type RowSpace, StraightRows } from '../rows/row-space'
import { cutRows, type RegionInRows, regionInRows } from '../rows/rows'
import { tatamiBreaks } from '../rows/tatami-breaks'
import { outlineSeed, seededNoise } from '../seeded-noise'
import { patternMiddle } from './pattern-middle'
import { withRoomyRows } from './roomy-pitch'

/** Sews rows of a form of their own, closed and from edge to edge. */
function sewTexture(
  body: Body,
  space: RowSpace,
  breaks: RowBreaks,
  positions: (region: RegionInRows) => Float64Array = (region) => rowPositions(region, body.settings),
): void {
  const inRows = regionInRows(body.region, space)
  const wanted = positions(inRows)
  const known = isLightBody(body.settings) ? rowsBetween(inRows, wanted) : null
  const rows = cutRows(inRows, known?.v ?? wanted)
  sewTatami(
    body,
    { rows, reach: rowReach(body, rows) },
    known?.picked,
    known ? (row, ...place) => breaks(known.number[row], ...place) : breaks,
  )
}

/** Rows that are far apart, and so many others that the thread finds its way round the notches of an edge between them. */
function rowsBetween({ lowest, highest }: RegionInRows, wanted: Float64Array) {
  const v: number[] = []
  const picked: number[] = []
  const number: number[] = []
  let from = lowest
  ;[...wanted, highest].forEach((to, row) => {
    const steps = Math.max(1, Math.ceil((to - from) / KNOWN_EDGE))
    for (let step = 1; step <= steps; step++) {
      const isWanted = step === steps
      if (isWanted && row === wanted.length) break
      v.push(from + ((to - from) * step) / steps)
      picked.push(isWanted ? 1 : 0)
      number.push(row)
    }
    from = to
  })
  return { v: Float64Array.from(v), picked: Uint8Array.from(picked), number }
}

const WAVE_LENGTH = 130
const WAVE_HEIGHT = 13
/** So many stitches make a wave: fewer would cut its crests. */
const WAVE_STITCHES = 6

export function sewWaves(body: Body): void {
  // A crest in the middle: the waves stay where they are when the object is moved or turned, and tiny ones lie level.
  const middle = patternMiddle(body.region, fillDirection(body))
  const wave = (u: number) => WAVE_HEIGHT * Math.cos(((u - middle.u) * 2 * Math.PI) / WAVE_LENGTH)
  const stitch = WAVE_LENGTH / WAVE_STITCHES
  sewTexture(
    withRoomyRows(body),
    bentRows(body, wave),
    tatamiBreaks(stitch, body.settings.longest, (row) => (row % 2) / 2),
  )
}

function bentRows(body: Body, height: (u: number) => number): BentRows {
  const bend: RowBend = {
    toRow: (u, across) => across - height(u),
    toCloth: (u, v) => v + height(u),
  }
  return new BentRows(fillDirection(body), bend, 16)
}

/** Ribs of so many rows, which lie closer than the others by this share: the rest is a groove between two ribs. */
const RIB_ROWS = 6
const IN_RIB = 0.8

export function sewCorduroy(body: Body): void {
  const space = new StraightRows(fillDirection(body))
  const { fillStitch, longest } = body.settings
  sewTexture(body, space, tatamiBreaks(fillStitch, longest), (region) => {
    const v = rowPositions(region, body.settings)
    return v.map((at, row) => {
      const middle = ribMiddle(v, Math.floor(row / RIB_ROWS))
      return middle + (at - middle) * IN_RIB
    })
  })
}

/** Where the middles of the ribs lie across the rows. */
export function corduroyRibs(region: RegionInRows, settings: BodySettings): number[] {
  const v = rowPositions(region, settings)
  return Array.from({ length: Math.ceil(v.length / RIB_ROWS) }, (_, rib) => ribMiddle(v, rib))
}

function ribMiddle(v: Float64Array, rib: number): number {
  const last = Math.min(v.length, (rib + 1) * RIB_ROWS) - 1
  return (v[rib * RIB_ROWS] + v[last]) / 2
}

/** The shortest and the longest stitch of long and short rows, in fill stitches. */
const UNEVEN = 0.4

export function sewLongShort(body: Body): void {
  const { region, settings } = body
  const noise = seededNoise(outlineSeed(region.outlines[0]))
  const stitch = Math.min(settings.fillStitch, settings.longest / (1 + UNEVEN))
  const margin = 5
  const breaks: RowBreaks = (row, from, to, into) => {
    let count = 0
    const at = (k: number) =>
      (k + (row % 2) / 2 + row * 0.191 + (noise(row * 977 + k) - 0.5) * UNEVEN) * stitch
    for (let k = Math.floor(from / stitch - row * 0.191) - 2; at(k) <= to - margin; k++) {
      if (at(k) >= from + margin) into[count++] = at(k)
    }
    return count
  }
  sewTexture(body, new StraightRows(fillDirection(body)), breaks)
}
