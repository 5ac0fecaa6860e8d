// What happens to objects on their way through programs and hands.
import { defaultSewAttributes } from '../../src/shared/document/settings/sew-attributes'
import type { Shape } from '../../src/shared/document/shape'
import { isBlockType } from '../../src/shared/document/shape-types'
import { boxCentre, pointsBox } from '../../src/shared/geometry/box'
import { type Point, pointBetween } from '../../src/shared/geometry/point'
import { sewnOutline } from '../../src/shared/outlines/shape-outline'

type Damage = (shape: Shape, chance: () => number) => Partial<Shape>

/** The outline as corners, none of them farther from the next than so many document units. */
const finely = (shape: Shape, step: number): Point[] => {
  const ring = sewnOutline(shape)
  return ring.flatMap((point, i) => {
    const next = ring[(i + 1) % ring.length]
    const count = Math.max(1, Math.round(Math.hypot(next.x - point.x, next.y - point.y) / step))
    return Array.from({ length: count }, (_, k) => pointBetween(point, next, k / count))
  })
}
const CORNERS = {
  type: 'straightBlock',
  cornerNodes: undefined,
  cornersExplicit: undefined,
  holeCornerNodes: undefined,
} as const

const shaky: Damage = ({ points }, chance) => ({
  points: points.map(({ x, y }) => ({ x: x + 8 * (chance() - 0.5), y: y + 8 * (chance() - 0.5) })),
})
const stairs: Damage = (shape) => ({
  ...CORNERS,
  points: finely(shape, 5).map(({ x, y }) => ({ x: Math.round(x / 6) * 6, y: Math.round(y / 6) * 6 })),
})
const manyNodes: Damage = (shape) => ({ ...CORNERS, points: finely(shape, 4) })
const crossed: Damage = ({ points }, chance) => {
  const at = Math.floor(chance() * (points.length - 1))
  const [a, b] = points.slice(at)
  return { points: [...points.slice(0, at), b, a, ...points.slice(at + 2)] }
}
const squeezed: Damage = ({ points, holes }, chance) => {
  const middle = boxCentre(pointsBox(points)!)
  const share = 0.05 + 0.3 * chance()
  const squeeze = ({ x, y }: Point) => ({ x: middle.x + (x - middle.x) * share, y })
  return { points: points.map(squeeze), ...(holes && { holes: holes.map((hole) => hole.map(squeeze)) }) }
}
const pinholes: Damage = (shape, chance) => {
  const { x, y } = boxCentre(pointsBox(shape.points)!)
  const radius = 1 + 5 * chance()
  const hole = Array.from({ length: 8 }, (_, i) => ({
    x: x + radius * Math.cos((i * Math.PI) / 4),
    y: y + radius * Math.sin((i * Math.PI) / 4),
  }))
  return { ...CORNERS, points: finely(shape, 20), holes: [...(shape.holes ?? []), hole] }
}
const dense: Damage = ({ sewAttributes }, chance) => ({
  sewAttributes: { ...sewAttributes, density: sewAttributes.density * (0.4 + 2 * chance()) },
})
const satin: Damage = () => ({
  sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType: 'satin', density: 3 },
})
const halfDrawn: Damage = () => ({ closed: false })
const dragged: Damage = ({ points, holes }, chance) => {
  const [dx, dy] = [30 * (chance() - 0.5), 30 * (chance() - 0.5)]
  const moved = ({ x, y }: Point) => ({ x: x + dx, y: y + dy })
  return { points: points.map(moved), ...(holes && { holes: holes.map((hole) => hole.map(moved)) }) }
}

const OF_ALL = [shaky, shaky, dense, dragged, halfDrawn]
const OF_AREAS = [
  shaky,
  stairs,
  manyNodes,
  crossed,
  squeezed,
  pinholes,
  dense,
  satin,
  satin,
  dragged,
  halfDrawn,
]

export function damaged(shape: Shape, chance: () => number): Shape {
  const kinds = isBlockType(shape.type) ? OF_AREAS : OF_ALL
  return { ...shape, ...kinds[Math.floor(chance() * kinds.length)](shape, chance) }
}
