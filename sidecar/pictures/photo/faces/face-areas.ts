// How much of a place is an eye, a brow, lips …: told from the lines of a face's parts. Areas end softly, for lines may be a little
// off.
import { type Point, pointDistance, pointMiddle } from '../../../../src/shared/geometry/point'
import { segmentNearestShare } from '../../../../src/shared/geometry/segment'
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import { cellPlace, type PhotoRows } from '../light/photo-rows'
import { between } from './face-colours'
import type { FaceParts } from './face-parts'
import type { KnownFace } from './known-faces'

/** Answers 1 within, 0 without; places are on the cloth, in millimetres. */
type Area = (x: number, y: number) => number

export interface FaceAreas {
  /** From the eyes to the mouth, in millimetres: the measure of a face, however it is turned. */
  readonly size: number
  /** Of the whole face, from corner to corner. */
  readonly box: readonly [from: Point, to: Point]
  readonly face: Area
  /** On both sides of the forehead's line. */
  readonly crown: Area
  /** With lashes and lids. */
  readonly eyes: Area
  /** What is seen of them between the lids. */
  readonly eyeballs: Area
  /** Lids up to the brows, where people paint them. */
  readonly lids: Area
  readonly brows: Area
  readonly nostrils: Area
  /** Where their rims may run: round the eyes, but not over brows and nostrils. */
  readonly glasses: Area
  /** Its lower half, with the shade beside and beneath it. */
  readonly nose: Area
  /** Between the eyes and the nostrils: no hair grows there. */
  readonly cheeks: Area
  readonly lips: Area
  /** Between the lips. */
  readonly mouth: Area
  /** On both sides of the lower jaw's line, and less and less far below it. */
  readonly jaw: Area
  /** From the nose to the lower jaw, where beards grow. */
  readonly beard: Area
  /** Between the nose and the lips. */
  readonly moustache: Area
  /** Between the lips and the lower jaw. */
  readonly leftChin: Area
  readonly rightChin: Area
}

/** A forehead is as much higher than the jaw is low. */
const FOREHEAD = 0.95
/** How far from its lines an area is whole, and where it ends, in sizes; less than 0 is within them. */
const REACH = {
  face: [-0.2, 0],
  crown: [0.35, 0.4],
  eyes: [0.07, 0.16],
  eyeballs: [0, 0.06],
  lids: [0.2, 0.3],
  glasses: [0.45, 0.6],
  brows: [0.08, 0.15],
  nostrils: [0.03, 0.1],
  nose: [0.06, 0.18],
  cheeks: [0, 0.2],
  lips: [0.02, 0.08],
  mouth: [-0.01, 0.03],
  jaw: [0.1, 0.8],
  beard: [0.1, 0.3],
  moustache: [-0.02, 0],
  leftChin: [-0.05, 0],
  rightChin: [-0.05, 0],
} as const

const FARTHEST = Math.max(...Object.values(REACH).flat())

export function faceAreas({ jaw, brows, nose, eyes, lips, mouth }: FaceParts): FaceAreas {
  const size = pointDistance(middleOf(eyes.flat()), middleOf(lips))
  const head = headRing(jaw)
  const area = (part: keyof typeof REACH, ...lines: Line[]) => areaOf(lines, size, REACH[part])
  const roundEyes = (part: keyof typeof REACH) => area(part, ...eyes.map(closed))
  const ownBrows = area('brows', ...brows)
  const ownNose = area('nose', closed([nose[2], ...nose.slice(4)]))
  const lenses = roundEyes('glasses')
  const [xs, ys] = [head.map(({ x }) => x), head.map(({ y }) => y)]
  return {
    size,
    box: [
      { x: Math.min(...xs), y: Math.min(...ys) },
      { x: Math.max(...xs), y: Math.max(...ys) },
    ],
    face: area('face', closed(head)),
    crown: area('crown', head.slice(jaw.length)),
    eyes: roundEyes('eyes'),
    eyeballs: roundEyes('eyeballs'),
    lids: roundEyes('lids'),
    glasses: (x, y) => Math.min(lenses(x, y), 1 - Math.max(ownBrows(x, y), ownNose(x, y))),
    brows: ownBrows,
    nostrils: area('nostrils', nose.slice(4)),
    nose: ownNose,
    cheeks: area('cheeks', closed([eyes[0][0], eyes[1][3], nose[8], nose[4]])),
    lips: area('lips', closed(lips)),
    mouth: area('mouth', closed(mouth)),
    jaw: area('jaw', jaw.slice(4, 13)),
    beard: area('beard', closed([...jaw.slice(3, 14), nose[6]])),
    moustache: area('moustache', closed([nose[4], nose[8], lips[6], lips[0]])),
    leftChin: area('leftChin', closed([...jaw.slice(5, 9), middleOf(lips)])),
    rightChin: area('rightChin', closed([...jaw.slice(8, 12), middleOf(lips)])),
  }
}

type PartName = Exclude<keyof FaceAreas, 'size' | 'box'>

/** How much of each cell is any of these parts. Faces whose parts aren't known have none. */
export function partCells(photo: PhotoRows, faces: readonly KnownFace[], ...names: PartName[]): Float32Array {
  const all = new Float32Array(photo.inside.length)
  for (const { parts } of faces) {
    if (!parts) continue
    for (const name of names) {
      const { cells, shares } = cellsOfPart(photo, parts, name)
      for (let i = 0; i < cells.length; i++) {
        if (shares[i] > all[cells[i]] && photo.inside[cells[i]]) all[cells[i]] = shares[i]
      }
    }
  }
  return all
}

/** The cells that are at least a little of a part, and how much. */
interface PartCells {
  readonly cells: Int32Array
  readonly shares: Float32Array
}

/** Each step changes the light of a photo, and its rows lie where they lay: they are known by their way to the cloth. */
const knownParts = rememberedOfTwo(
  (_rows: PhotoRows['onCloth'], _parts: FaceParts) => new Map<PartName, PartCells>(),
)

function cellsOfPart(photo: PhotoRows, parts: FaceParts, name: PartName): PartCells {
  const known = knownParts(photo.onCloth, parts)
  let own = known.get(name)
  if (!own) {
    const areas = faceAreas(parts)
    const cells: number[] = []
    const shares: number[] = []
    for (const cell of cellsRound(photo, areas)) {
      const { x, y } = cellPlace(photo, cell)
      const share = areas[name](x, y)
      if (share === 0) continue
      cells.push(cell)
      shares.push(share)
    }
    own = { cells: Int32Array.from(cells), shares: Float32Array.from(shares) }
    known.set(name, own)
  }
  return own
}

/** All that the areas of a face may reach, and little else: a photo has many more. */
function* cellsRound(
  { columns, rows, cellMm, rowMm, inRows }: PhotoRows,
  { size, box: [from, to] }: FaceAreas,
): Generator<number> {
  const far = FARTHEST * size
  const corners = [from.x - far, to.x + far].flatMap((x) =>
    [from.y - far, to.y + far].map((y) => inRows(x, y)),
  )
  const reach = (places: readonly number[], length: number, count: number) => [
    Math.max(0, Math.floor(Math.min(...places) / length)),
    Math.min(count, Math.ceil(Math.max(...places) / length)),
  ]
  const [firstRow, endRow] = reach(
    corners.map(({ y }) => y),
    rowMm,
    rows,
  )
  const [first, end] = reach(
    corners.map(({ x }) => x),
    cellMm,
    columns,
  )
  for (let row = firstRow; row < endRow; row++) {
    for (let column = first; column < end; column++) yield row * columns + column
  }
}

type Line = readonly Point[]

const closed = (line: Line): Line => [...line, line[0]]

const middleOf = (points: Line): Point => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
})

/** The jaw, and a forehead as wide. */
function headRing(jaw: Line): Point[] {
  const last = jaw[jaw.length - 1]
  const middle = pointMiddle(jaw[0], last)
  const chin = jaw[Math.floor(jaw.length / 2)]
  const forehead = Array.from({ length: 9 }, (_, i) => {
    const angle = ((i + 1) * Math.PI) / 10
    const [side, up] = [Math.cos(angle), FOREHEAD * Math.sin(angle)]
    return {
      x: middle.x + side * (last.x - middle.x) + up * (middle.x - chin.x),
      y: middle.y + side * (last.y - middle.y) + up * (middle.y - chin.y),
    }
  })
  return [...jaw, ...forehead]
}

function areaOf(lines: readonly Line[], size: number, [whole, end]: readonly [number, number]): Area {
  const far = Math.max(0, end) * size
  const boxes = lines.map((line) => ({
    line,
    left: Math.min(...line.map(({ x }) => x)) - far,
    right: Math.max(...line.map(({ x }) => x)) + far,
    top: Math.min(...line.map(({ y }) => y)) - far,
    bottom: Math.max(...line.map(({ y }) => y)) + far,
  }))
  return (x, y) => {
    let share = 0
    for (const { line, left, right, top, bottom } of boxes) {
      if (x < left || x > right || y < top || y > bottom) continue
      share = Math.max(share, between(distanceFrom(line, { x, y }) / size, end, whole))
    }
    return share
  }
}

/** Less than 0 within a closed line. */
function distanceFrom(line: Line, place: Point): number {
  let nearest = Infinity
  let isWithin = false
  for (let i = 1; i < line.length; i++) {
    const [a, b] = [line[i - 1], line[i]]
    const along = segmentNearestShare(a, b, place)
    const [right, down] = [a.x + along * (b.x - a.x) - place.x, a.y + along * (b.y - a.y) - place.y]
    nearest = Math.min(nearest, right * right + down * down)
    const crosses = a.y > place.y !== b.y > place.y
    if (crosses && place.x < a.x + ((place.y - a.y) / (b.y - a.y)) * (b.x - a.x)) isWithin = !isWithin
  }
  return isWithin && line[0] === line[line.length - 1] ? -Math.sqrt(nearest) : Math.sqrt(nearest)
}
