// Closed fills of circles round the middle of a region, and of one spiral that grows out from it.
import type { Body } from '../body'
import { type RowBreaks, type RowStyle, sewCell } from '../rows/back-and-forth'
import type { Cell, CellEnd } from '../rows/cells'
import { joinCells } from '../rows/joined-cells'
import { rowReach, widenedEnds } from '../rows/row-ends'
import type { RowPlace } from '../rows/row-space'
import { cutRows, type RowEnds, type Rows, regionInRows } from '../rows/rows'
import { tatamiBreaks } from '../rows/tatami-breaks'
import { SHORTEST_STITCH, type Thread } from '../thread'
import { edgeGround, sewEdgeRun } from './edge-run'
import { roomyPitch } from './roomy-pitch'
import { RoundRows, regionAround, regionCentre } from './round-rows'
import { CLOSED_PITCH, closedPitch, sewTurns } from './round-turns'

export const sewConcentric = (body: Body): void => sewRound(body, false)
export const sewSpiral = (body: Body): void => sewRound(body, true)

/** Stitches run beside their circle as far as thread this wide still covers the cloth, but no less than a little. */
const COVERED = 3
const LEAST_BESIDE = 0.5
/** The shortest stitches of the innermost circles. */
const SHORTEST_ROUND = 11
/** Shorter stitches than this divide their arc evenly. */
const SHORT_ROUND = 20
/** So much cloth has a needle point to itself, in square document units. */
const ROOM = 50
/** The innermost circle has room for three of them. */
const INNERMOST = 5
/** Where the centre lies outside or on the edge, there is no circle but bits of one, and smaller ones are left out. */
const OUTSIDE_CENTRE = 7
/** Where circles are cut, neighbours share their ends two by two; further apart than this the edge would gape. */
const CUT_PITCH = 3
/** Regions that reach less far from their middle need the room for their needle points. */
const SMALL = 100
/** So far does the way from one whole circle to the next stretch: in one stitch it would leave slits. */
const PASSAGE = 100
/** They do so as long as the ends lie this near. */
const FOLDED_TURN = 12

function sewRound(body: Body, spiral: boolean): void {
  if (!body.settings.feathered && sewTurns(body, spiral)) return
  const { region, settings, thread, ground, exit } = body
  const centre = regionCentre(region)
  const { inside, reach, gap } = regionAround(region, centre)
  const isOpen = settings.pitch > CLOSED_PITCH
  const pitch = isOpen ? settings.pitch : roomyPitch(region, closedPitch(settings.pitch))
  const beside = Math.max(LEAST_BESIDE, COVERED - pitch)
  const stitchAt = (radius: number) =>
    Math.max(SHORTEST_ROUND, Math.min(settings.fillStitch, Math.sqrt(8 * beside * radius)))
  /** The way from a circle to the next one. */
  const pitchAt = (radius: number): number => {
    const isCut = radius + pitch >= inside
    const closest = isCut && reach > SMALL ? Math.min(pitch, CUT_PITCH) : pitch
    if (isOpen || (spiral && !isCut)) return pitch
    // The short stitches of small circles need more room between them.
    return Math.max(closest, Math.min(CUT_PITCH, ROOM / stitchAt(radius)))
  }
  const innermost = inside < INNERMOST ? OUTSIDE_CENTRE : INNERMOST
  const radii = [innermost]
  while (radii[radii.length - 1] + pitch < reach)
    radii.push(radii[radii.length - 1] + pitchAt(radii[radii.length - 1]))
  // Stretched a little, so that the outermost circle lies right inside the edge.
  const stretch = (reach - pitch / 2 - innermost) / Math.max(1, radii[radii.length - 1] - innermost)
  const v = Float64Array.from(radii, (radius) => innermost + (radius - innermost) * stretch)
  const space = new RoundRows(centre, gap, spiral ? pitch * stretch : 0)
  const rows = cutRows(regionInRows(region, space), v)
  const breaks: RowBreaks = (row, from, to, into) => {
    const stitch = stitchAt(v[row])
    if (stitch >= SHORT_ROUND) return tatamiBreaks(stitch, settings.longest)(row, from, to, into)
    const most = ((to - from) * pitchAt(v[row])) / ROOM
    const parts = Math.max(1, Math.round(Math.min(most, (to - from) / stitch)))
    for (let part = 1; part < parts; part++) into[part - 1] = from + ((to - from) * part) / parts
    return parts - 1
  }
  const ends = widenedEnds(rows, settings.pull)
  const style: RowStyle = {
    ends,
    breaks,
    foldedTurn: FOLDED_TURN,
    turnLength(from, to) {
      space.place(from.u, from.v)
      const { x, y } = space
      space.place(to.u, to.v)
      return Math.hypot(space.x - x, space.y - y)
    },
    edgeStitch: settings.fillStitch,
    reach: rowReach(body, rows),
  }
  const isWhole = (span: number, row: number) => rows.to[span] - rows.from[span] > 2 * Math.PI * v[row] - 0.5

  sewEdgeRun(body, pitch / 2)
  joinCells(
    thread,
    rows,
    {
      ground: isOpen ? edgeGround(body, pitch / 2) : ground,
      sparse: isOpen,
      wanted: () => true,
      begin(cell, start, at) {
        const index = start === 'first' ? 0 : cell.spans.length - 1
        const span = cell.spans[index]
        const low = isWhole(span, cell.row + index)
          ? start === 'first'
          : !at || Math.abs(ends.from[span] - at.u) <= Math.abs(ends.to[span] - at.u)
        return { u: low ? ends.from[span] : ends.to[span], v: v[cell.row + index] }
      },
      sew(cell, start, begin) {
        let at = begin
        for (const part of wholeAndOpen(cell, start, isWhole)) {
          at = part.whole
            ? sewWhole(thread, rows, part.cell, start, stitchAt, spiral ? 0 : PASSAGE)
            : sewCell(thread, rows, part.cell, start, isLow(ends, part.cell, start, at), style)
        }
        return at
      },
    },
    exit,
  )
}

function isLow({ from, to }: RowEnds, { spans }: Cell, start: CellEnd, { u }: RowPlace): boolean {
  const span = spans[start === 'first' ? 0 : spans.length - 1]
  return Math.abs(from[span] - u) <= Math.abs(to[span] - u)
}

/** The parts of a cell in which the rows run all the way round, and those between, in sewing order. */
function wholeAndOpen(
  { row, spans }: Cell,
  start: CellEnd,
  isWhole: (span: number, row: number) => boolean,
): { whole: boolean; cell: Cell }[] {
  const parts: { whole: boolean; cell: Cell }[] = []
  let begin = 0
  for (let i = 1; i <= spans.length; i++) {
    const whole = isWhole(spans[begin], row + begin)
    if (i < spans.length && isWhole(spans[i], row + i) === whole) continue
    parts.push({ whole, cell: { row: row + begin, spans: spans.slice(begin, i), links: [] } })
    begin = i
  }
  return start === 'first' ? parts : parts.reverse()
}

/**
 * Rows that run all the way round are sewn one after another in the same direction, with no turn between them.
 * @param passage how long before its end a row begins to lead over to the one outside of it
 */
function sewWhole(
  thread: Thread,
  { space, v }: Rows,
  { row, spans }: Cell,
  start: CellEnd,
  stitchAt: (radius: number) => number,
  passage: number,
): RowPlace {
  const last = row + spans.length - 1
  const outwards = start === 'first'
  const toCentre = () => {
    if (row > 0) return
    space.place(0, 0)
    thread.to(space.x, space.y)
  }
  if (outwards) toCentre()
  let at = outwards ? row : last
  let turn = outwards ? -Math.PI : Math.PI
  const step = outwards ? 1 : -1
  const radiusAt = (): number => {
    const share = 1 - ((Math.PI - turn) * v[at]) / Math.min(passage, 2 * Math.PI * v[at])
    return at < last && share > 0 ? v[at] + share * (v[at + 1] - v[at]) : v[at]
  }
  for (;;) {
    const radius = radiusAt()
    space.place(turn * radius, radius)
    thread.to(space.x, space.y)
    turn += (step * stitchAt(v[at])) / v[at]
    if (Math.abs(turn) > Math.PI) {
      if (at === (outwards ? last : row)) break
      turn -= step * 2 * Math.PI
      at += step
    }
  }
  space.place(step * Math.PI * v[at], v[at])
  if (Math.hypot(space.x - thread.x, space.y - thread.y) >= SHORTEST_STITCH) thread.to(space.x, space.y)
  if (!outwards) toCentre()
  return { u: step * Math.PI * v[at], v: v[at] }
}
