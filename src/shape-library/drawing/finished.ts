// Pieces as the pen has drawn them: their nodes, few as a rule, become the nodes of the finished outline.
import type { Area } from './lines/areas'
import { roundSteps } from './lines/round-steps'
import type { Node } from './node'
import { Piece } from './piece'
import { CURVE, FINISHED, POLYGON, SPLINE, type Trace } from './trace'

export interface FinishedPiece {
  readonly area: Area
  readonly trace: Trace
  readonly role?: Piece['role']
}

/** @param usual how the pen follows a piece that doesn't say it */
export function finishedPiece(piece: Piece, usual: Trace): FinishedPiece {
  const trace = piece.trace ?? (usual === CURVE && isPolygon(piece) ? POLYGON : usual)
  // a hole is drawn like the outline round it, unless that was a single stroke of the pen
  const hole = trace === FINISHED || trace.open ? SPLINE : trace
  const ring = (drawn: Piece, otherwise: Trace) =>
    (drawn.trace ?? otherwise).ring(drawn.nodes, drawn.size) as Node[]
  return {
    area: { outline: ring(piece, trace), holes: piece.holes.map((each) => ring(each, hole)) },
    trace,
    role: piece.role,
  }
}

/** All its nodes are corners, so there is nothing to curve. */
const isPolygon = (piece: Piece): boolean =>
  [piece, ...piece.holes].every(({ nodes, trace }) => !trace?.curved && nodes.every((node) => node.corner))

/** Polygons with a curve where they bend in many steps, through the same nodes. */
export function curvedAtBends(piece: FinishedPiece): FinishedPiece {
  const softened = (ring: readonly Node[]) => {
    if (ring.some((node) => !node.corner)) return ring
    const round = roundSteps(ring)
    return ring.map((node, i): Node => (round[i] ? { x: node.x, y: node.y } : node))
  }
  const area = { outline: softened(piece.area.outline), holes: piece.area.holes.map(softened) }
  const hasBends = [area.outline, ...area.holes].flat().some((node) => !node.corner)
  return hasBends ? { ...piece, area, trace: FINISHED } : piece
}

/** The area that a piece covers, as a drawing of curves has it. */
export const drawnArea = (piece: Piece): Area => finishedPiece(piece, SPLINE).area

/** The area that a piece covers among polygons. */
export const straightArea = (piece: Piece): Area => finishedPiece(piece, POLYGON).area

export const areaPiece = ({ outline, holes }: Area, trace: Trace): Piece =>
  new Piece(outline, { trace, holes: holes.map((hole) => new Piece(hole, { trace })) })
