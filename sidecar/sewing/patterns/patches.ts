// Cuts a region into the tiles of a grid, as patches that can be sewn one by one. Slivers at the edge belong to the patch
// beside them.
import {
  type Box,
  boxCentre,
  boxHeight,
  boxRing,
  boxWidth,
  pointsBox,
} from '../../../src/shared/geometry/box'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { type Region, regionArea, regionRings } from '../../../src/shared/geometry/regions/region'
import { regionsIntersection, regionsUnion } from '../../../src/shared/geometry/regions/region-operations'
import { ringLength } from '../../../src/shared/geometry/ring'
import { type FlatRegion, flatRegionParts, regionOfParts, ringPoints } from '../flat-region'
import { StraightRows } from '../rows/row-space'
import { regionInRows } from '../rows/rows'
import { regionBox } from './pattern-middle'

export interface Tiling {
  /** Of the rows of tiles, clockwise on screen. */
  direction: number
  width: number
  height: number
  /** All tiles of a column are sewn as one. */
  strips?: true
  /** The angle between the stitches of a tile and the rows of tiles. */
  turn(column: number, row: number): number
}

export interface Patch {
  region: FlatRegion
  /** Of its stitches. */
  direction: number
  links: PatchLink[]
}

/** An edge between two patches, from end to end. */
export type Gate = readonly [Point, Point]

export interface PatchLink {
  patch: number
  /** The edges that the two share. */
  gates: Gate[]
  /** The two lie in the same row of tiles. */
  along: boolean
  /** They share no edge: their only gate leads over from the place in this patch to that in the other. */
  apart?: true
}

/** Tiles keep this far from each other, so that no two become one area. */
const SEAM = 0.01
/** Patches that hang together by less than this have no way between them. */
const NARROWEST_GATE = 3
/** A patch thinner than this share of a tile is a sliver. */
const SLIVER = 0.2
/** What is smaller and hangs on nothing is left out. In square units. */
const CRUMB = 30

interface Piece {
  column: number
  row: number
  area: Region
  /** The piece that it is sewn with; its own number when it has none. */
  owner: number
}

interface Joint {
  pieces: [number, number]
  gate: readonly [Point, Point]
  length: number
  along: boolean
}

export function cutPatches(region: FlatRegion, tiling: Tiling): Patch[] {
  const space = new StraightRows(tiling.direction)
  const onCloth = ({ x, y }: Point): Point => {
    space.place(x, y)
    return { x: space.x, y: space.y }
  }
  const box = regionBox(region, tiling.direction)
  const columns = Math.max(1, Math.round(boxWidth(box) / tiling.width))
  const rows = Math.max(1, Math.round(boxHeight(box) / tiling.height))
  const width = boxWidth(box) / columns
  const height = boxHeight(box) / rows
  const pieces = cutPieces(region, space, box, { columns, rows, width, height })
  const joints = piecesJoints(pieces, box, width, height)
  giveAway(pieces, joints, SLIVER * Math.min(width, height))
  if (tiling.strips) joinColumns(pieces, joints)

  const members = new Map<number, Region[]>()
  pieces.forEach(({ area }, piece) => {
    const owner = ownerOf(pieces, piece)
    if (!members.has(owner)) members.set(owner, [])
    if (owner !== piece) members.get(owner)!.push(widened(area))
  })
  for (const [owner, taken] of members) {
    if (members.size > 1 && taken.length === 0 && regionArea(pieces[owner].area) < CRUMB)
      members.delete(owner)
  }
  const numbers = new Map([...members.keys()].map((owner, number) => [owner, number]))
  const patches = [...members].map(([owner, taken]): Patch => {
    const { column, row, area } = pieces[owner]
    const parts = taken.length > 0 ? regionsUnion([area, ...taken]) : [area]
    return {
      region: regionOfParts(
        parts.map(({ points, holes }) => ({
          points: points.map(onCloth),
          holes: holes.map((hole) => hole.map(onCloth)),
        })),
      ),
      direction: tiling.direction + tiling.turn(column, row),
      links: [],
    }
  })
  for (const { pieces: both, gate, along } of joints) {
    const [a, b] = both.map((piece) => numbers.get(ownerOf(pieces, piece)))
    if (a === undefined || b === undefined || a === b) continue
    const gates = [[onCloth(gate[0]), onCloth(gate[1])]] as const
    const known = patches[a].links.find((link) => link.patch === b)
    if (known) known.gates.push(...gates)
    else link(patches, a, b, [...gates], along)
  }
  linkParts(patches)
  return patches
}

/** Both sides share one list of gates. */
function link(patches: readonly Patch[], a: number, b: number, gates: Gate[], along: boolean): void {
  patches[a].links.push({ patch: b, gates, along })
  patches[b].links.push({ patch: a, gates, along })
}

/** Links patches that hang apart where they come nearest, until one way leads to all of them. */
function linkParts(patches: readonly Patch[]): void {
  if (patches.length === 0) return
  const joined = new Uint8Array(patches.length)
  const partFrom = (first: number): number[] => {
    const part = [first]
    joined[first] = 1
    joined[first] = 1
    for (const member of part) {
      for (const { patch } of patches[member].links) {
        if (!joined[patch]) part.push(patch)
        joined[patch] = 1
      }
    }
    return part
  }
  let part = partFrom(0)
  if (part.length === patches.length) return

  const places = patches.map(({ region }) => region.outlines.flatMap(ringPoints))
  const boxes = places.map((points) => pointsBox(points)!)
  // For each patch that is still apart the nearest one that isn't.
  const nearest = new Int32Array(patches.length)
  const distances = new Float64Array(patches.length).fill(Infinity)
  while (joined.includes(0)) {
    let next = -1
    for (let other = 0; other < patches.length; other++) {
      if (joined[other]) continue
      for (const member of part) {
        const distance = boxesApart(boxes[member], boxes[other])
        if (distance >= distances[other]) continue
        distances[other] = distance
        nearest[other] = member
      }
      if (next < 0 || distances[other] < distances[next]) next = other
    }
    let gate: [Point, Point] = [places[nearest[next]][0], places[next][0]]
    for (const from of places[nearest[next]]) {
      for (const to of places[next]) {
        if (pointDistance(from, to) < pointDistance(...gate)) gate = [from, to]
      }
    }
    const [here, there] = gate
    patches[nearest[next]].links.push({ patch: next, gates: [[here, there]], along: false, apart: true })
    patches[next].links.push({ patch: nearest[next], gates: [[there, here]], along: false, apart: true })
    part = partFrom(next)
  }
}

const boxesApart = (a: Box, b: Box): number =>
  Math.hypot(Math.max(0, a.minX - b.maxX, b.minX - a.maxX), Math.max(0, a.minY - b.maxY, b.minY - a.maxY))

interface Grid {
  columns: number
  rows: number
  width: number
  height: number
}

function cutPieces(
  region: FlatRegion,
  space: StraightRows,
  box: Box,
  { columns, rows, width, height }: Grid,
): Piece[] {
  const strips = Array.from({ length: columns }, (_, column) =>
    tileArea({
      minX: box.minX + column * width,
      maxX: box.minX + (column + 1) * width,
      minY: box.minY - 1,
      maxY: box.maxY + 1,
    }),
  )
  const pieces: Piece[] = []
  for (const strip of regionsIntersection(flatRegionParts(regionInRows(region, space)), strips)) {
    const { minX, maxX, minY, maxY } = pointsBox(strip.points)!
    const column = Math.floor(((minX + maxX) / 2 - box.minX) / width)
    const first = Math.max(0, Math.floor((minY - box.minY) / height))
    const last = Math.min(rows - 1, Math.floor((maxY - box.minY) / height))
    const tiles = Array.from({ length: last - first + 1 }, (_, i) =>
      tileArea({
        minX: minX - 1,
        maxX: maxX + 1,
        minY: box.minY + (first + i) * height,
        maxY: box.minY + (first + i + 1) * height,
      }),
    )
    for (const area of regionsIntersection([strip], tiles)) {
      const row = Math.floor((boxCentre(pointsBox(area.points)!).y - box.minY) / height)
      pieces.push({ column, row, area, owner: pieces.length })
    }
  }
  return pieces
}

const tileArea = ({ minX, minY, maxX, maxY }: Box): Region => ({
  points: boxRing({ minX: minX + SEAM, minY: minY + SEAM, maxX: maxX - SEAM, maxY: maxY - SEAM }),
  holes: [],
})

/** Where pieces lie edge to edge. */
function piecesJoints(pieces: readonly Piece[], box: Box, width: number, height: number): Joint[] {
  /** The edges of pieces on each line of the grid. */
  const lines = new Map<string, { piece: number; from: number; to: number; side: number }[]>()
  const addEdge = (piece: number, along: boolean, line: number, a: number, b: number) => {
    const nearest = Math.round(line)
    const unit = along ? width : height
    if (Math.abs(line - nearest) * unit > 3 * SEAM || Math.abs(a - b) < 1e-6) return
    const centre = along ? pieces[piece].column : pieces[piece].row
    const key = `${along} ${nearest}`
    const edge = { piece, from: Math.min(a, b), to: Math.max(a, b), side: centre < nearest ? -1 : 1 }
    const others = lines.get(key)
    if (others) others.push(edge)
    else lines.set(key, [edge])
  }
  pieces.forEach(({ area }, piece) => {
    for (const ring of regionRings(area)) {
      ring.forEach((a, i) => {
        const b = ring[(i + 1) % ring.length]
        if (Math.abs(a.x - b.x) < SEAM) addEdge(piece, true, (a.x - box.minX) / width, a.y, b.y)
        if (Math.abs(a.y - b.y) < SEAM) addEdge(piece, false, (a.y - box.minY) / height, a.x, b.x)
      })
    }
  })
  const joints: Joint[] = []
  for (const [key, edges] of lines) {
    const [along, line] = [key.startsWith('true'), Number(key.split(' ')[1])]
    edges.sort((a, b) => a.from - b.from)
    edges.forEach((edge, i) => {
      for (let k = i + 1; k < edges.length && edges[k].from < edge.to; k++) {
        const from = edges[k].from
        const to = Math.min(edge.to, edges[k].to)
        if (edges[k].side === edge.side || to - from < NARROWEST_GATE) continue
        const place = (at: number): Point =>
          along ? { x: box.minX + line * width, y: at } : { x: at, y: box.minY + line * height }
        joints.push({
          pieces: [edge.piece, edges[k].piece],
          gate: [place(from), place(to)],
          length: to - from,
          along,
        })
      }
    })
  }
  return joints
}

/** Gives slivers to the neighbours that they share the longest edge with, the thinnest first. */
function giveAway(pieces: readonly Piece[], joints: readonly Joint[], thinnest: number): void {
  const thickness = pieces.map(({ area }) => {
    const edge = regionRings(area).reduce((length, ring) => length + ringLength(ring), 0)
    return (2 * regionArea(area)) / edge
  })
  const jointsOf: Joint[][] = pieces.map(() => [])
  for (const joint of joints) for (const piece of joint.pieces) jointsOf[piece].push(joint)
  const slivers = pieces
    .flatMap((_, i) => (thickness[i] < thinnest ? [i] : []))
    .sort((a, b) => thickness[a] - thickness[b])
  for (const sliver of slivers) {
    let longest = 0
    let owner = sliver
    for (const { pieces: both, length } of jointsOf[sliver]) {
      const other = ownerOf(pieces, both[0] === sliver ? both[1] : both[0])
      if (length <= longest || other === ownerOf(pieces, sliver)) continue
      longest = length
      owner = other
    }
    if (ownerOf(pieces, sliver) === sliver) pieces[sliver].owner = owner
  }
}

function ownerOf(pieces: readonly Piece[], piece: number): number {
  let owner = piece
  while (pieces[owner].owner !== owner) {
    pieces[owner].owner = pieces[pieces[owner].owner].owner
    owner = pieces[owner].owner
  }
  return owner
}

function joinColumns(pieces: readonly Piece[], joints: readonly Joint[]): void {
  for (const { pieces: both, along } of joints) {
    const [a, b] = both.map((piece) => ownerOf(pieces, piece))
    if (!along && pieces[a].column === pieces[b].column) pieces[b].owner = a
  }
}

/** So much larger that it overlaps what it lay beside. */
function widened({ points, holes }: Region): Region {
  const { x, y } = boxCentre(pointsBox(points)!)
  const reach = 4 * SEAM
  return {
    points: points.map((point) => ({
      x: point.x + Math.sign(point.x - x) * reach,
      y: point.y + Math.sign(point.y - y) * reach,
    })),
    holes,
  }
}
