// Strokes, slots and dots of a drawing.
import { type Cap, swell, type Width } from '../lines/stroke'
import type { Node } from '../node'
import { Piece } from '../piece'
import { FINISHED, strokeTrace } from '../trace'
import { oval } from './polygons'

/** What a pen leaves on its way: a limb, a stalk, a string. */
export const stroke = (width: Width, way: Iterable<Node>, start: Cap = 'round', end = start): Piece =>
  new Piece(way, { trace: strokeTrace(width, start, end) })

/** A slot that swells in its middle: the fold of an ear, a smile, a thigh. */
export const crease = (way: Iterable<Node>, width = 3.4): Piece =>
  stroke(swell(0.6 * width, width, 0.6 * width), way)

interface PenSettings {
  /** Narrower slots would close when they are sewn. */
  readonly narrowest: number
  readonly slot: number
  readonly ends: Cap
  readonly dotNodes: number
}

export interface Pen {
  /** A line cut into a piece: along a jaw, between fingers, a vein. */
  readonly slot: (way: Iterable<Node>, width?: number) => Piece
  /** A smooth oval: an eye, a button, a berry. */
  readonly dot: (x: number, y: number, across: number, down?: number, degrees?: number) => Piece
}

/** The slots and dots of a family of drawings. */
export function pen(settings: Partial<PenSettings> = {}): Pen {
  const { narrowest, slot, ends, dotNodes } = { ...USUAL, ...settings }
  return {
    slot: (way, width = slot) => new Piece(way, { trace: strokeTrace(width, ends, ends, narrowest) }),
    dot: (x, y, across, down = across, degrees = 0) =>
      new Piece(oval(across, down, dotNodes), { trace: FINISHED }).at(x, y, degrees),
  }
}

const USUAL: PenSettings = { narrowest: 2.2, slot: 2.6, ends: 'butt', dotNodes: 18 }

export const { slot, dot } = pen()
