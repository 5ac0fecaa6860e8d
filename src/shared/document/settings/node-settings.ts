// The settings of single corner nodes, and how they and other lists of nodes follow an edited outline.
import { type Point, pointDistance } from '../../geometry/point'
import type { Immutable } from '../immutable'
import type { CornerSettings, NodeCornerSettings } from './corner-settings'

type NodeSettings = Immutable<NodeCornerSettings[]> | undefined

/** How far a node may have moved, in document units, and still be the same node. */
export const NODE_FOLLOWS_WITHIN = 0.5

/** How many nodes a setting can name: of a satin column only the stations of rail A. */
export const cornerNodeCount = (shape: {
  readonly type: string
  readonly points: readonly unknown[]
  readonly railSplit?: number
}): number => (shape.type === 'satinColumn' && shape.railSplit) || shape.points.length

/** The list with one setting for all given nodes; without a setting they go back to the shape's own. */
export function cornersAtSet(
  list: NodeSettings,
  nodes: readonly number[],
  settings: Immutable<CornerSettings> | null,
): NodeCornerSettings[] | undefined {
  const given = new Set(nodes)
  const others = (list ?? []).filter(({ node }) => !given.has(node))
  if (!settings) return sortedSettings(others)
  const { shape, radiusMm, style } = settings
  return sortedSettings([
    ...others,
    ...[...given].map((node) => ({ node, shape, radiusMm, ...(style && { style }) })),
  ])
}

export const cornersAtInserted = (list: NodeSettings, at: number): NodeCornerSettings[] | undefined =>
  list?.map((entry) => (entry.node >= at ? { ...entry, node: entry.node + 1 } : entry))

export const cornersAtDeleted = (list: NodeSettings, at: number): NodeCornerSettings[] | undefined =>
  sortedSettings(
    (list ?? [])
      .filter(({ node }) => node !== at)
      .map((entry) => (entry.node > at ? { ...entry, node: entry.node - 1 } : entry)),
  )

/** Each setting goes to the nearest node of the new outline that lies where its old node was, or is dropped. */
export function cornersAtMoved(
  list: NodeSettings,
  before: readonly Point[],
  after: readonly Point[],
): NodeCornerSettings[] | undefined {
  const taken = new Set<number>()
  const moved: NodeCornerSettings[] = []
  for (const entry of list ?? []) {
    const old = before[entry.node]
    if (!old) continue
    let nearest = -1
    let distance = NODE_FOLLOWS_WITHIN
    after.forEach((point, node) => {
      const off = pointDistance(old, point)
      if (off > distance) return
      distance = off
      nearest = node
    })
    if (nearest < 0 || taken.has(nearest)) continue
    taken.add(nearest)
    moved.push({ ...entry, node: nearest })
  }
  return sortedSettings(moved)
}

const sortedSettings = (list: readonly Immutable<NodeCornerSettings>[]): NodeCornerSettings[] | undefined =>
  list.length > 0 ? [...list].sort((a, b) => a.node - b.node) : undefined

/** A list of node indices after a node was put in at `at`. */
export const nodesInserted = (nodes: readonly number[], at: number): number[] =>
  nodes.map((node) => (node >= at ? node + 1 : node))

/** A list of node indices after the node at `at` was deleted. */
export const nodesDeleted = (nodes: readonly number[], at: number): number[] =>
  nodes.filter((node) => node !== at).map((node) => (node > at ? node - 1 : node))
