// Drop shadows. A shadow is an object of its own, but its id names the object that throws it: it goes where that one goes, and is
// drawn anew with it, so that no name is sewn over the shadow of another.
import { gathered } from '../../gathered'
import { boxCentre, pointsBox } from '../../geometry/box'
import { vectorBetween } from '../../geometry/vector'
import type { Shape } from '../shape'
import { shapeMoved } from './moved'
import { outlineId } from './smart-trace'

/** Objects whose shadows were made together have the same stamp. */
export const shadowId = (stamp: string | number, throwerId: string): string => `shadow-${stamp}-${throwerId}`

const throwerOf = (id: string): string | undefined => /^shadow-\d+-(.+)/.exec(id)?.[1]

/** The ids with those of their shadows. */
export function withShadows(shapes: readonly Shape[], ids: Iterable<string>): string[] {
  const listed = new Set(ids)
  const goes = (id = ''): boolean => listed.has(id) || (id !== '' && goes(throwerOf(id)))
  return shapes.flatMap(({ id }) => (goes(id) ? id : []))
}

/** Leaves out the shadows that go along with others of the objects anyway. */
export function withoutShadows<T extends Pick<Shape, 'id'>>(shapes: readonly T[]): T[] {
  const left = new Set(idsWithoutShadows(shapes.map(({ id }) => id)))
  return shapes.filter(({ id }) => left.has(id))
}

export function idsWithoutShadows(ids: readonly string[]): string[] {
  const all = new Set(ids)
  return ids.filter((id) => !all.has(throwerOf(id) ?? ''))
}

/** The ids of copies. Where an object is copied with its shadow, the copy of the one throws that of the other. Those of outlines tell what they are. */
export function copyIds(ids: readonly string[], stamp: number): string[] {
  const places = new Map(ids.map((id, i) => [id, i]))
  const copyId = (id: string): string => {
    const thrower = throwerOf(id)
    return thrower && places.has(thrower)
      ? id.slice(0, -thrower.length) + copyId(thrower)
      : ['dup', stamp, places.get(id), outlineId(id) ?? []].flat().join('-')
  }
  return ids.map(copyId)
}

/** The id of a word's copy, given those of the words that are copied. The letters of its shadow stay letters, of no word. */
export function copyWordId(id = '', words: ReadonlyMap<string, string>): string | undefined {
  const [, shadow, thrower] = /^(shadowtext-\d+-)(.+)/.exec(id) ?? []
  const copy = thrower && copyWordId(thrower, words)
  return copy ? shadow + copy : words.get(id)
}

/** The word that letters belong to, or whose shadow they are. */
export const wordShown = (id: string): string => id.replace(/^(shadowtext-\d+-)+/, '')

/** The objects with new ones where the first of the old ones was, or at the end. */
function replaced(shapes: readonly Shape[], old: readonly Shape[], drawn: readonly Shape[]): Shape[] {
  if (!old.length) return [...shapes, ...drawn]
  const gone = new Set(old)
  return shapes.flatMap((shape) => (shape === old[0] ? drawn : gone.has(shape) ? [] : shape))
}

/** Its first node may be another one than that of its shadow. */
const middleOf = ({ points }: Shape) => boxCentre(pointsBox(points)!)

/** Objects drawn anew, and their shadows with them, and the shadows of these. `draw` is given the old objects, or their shadows, and makes the new ones. */
export function redrawn(
  shapes: readonly Shape[],
  old: readonly Shape[],
  draw: (old: readonly Shape[]) => readonly Shape[],
): Shape[] {
  const throwers = new Map(old.map((shape) => [shape.id, shape]))
  const drawn = draw(old)
  // Of a letter that was deleted, the shadow is still there, and a new letter gets its id.
  const names = new Set([...old, ...drawn].map(({ id }) => id))
  const byStamp = gathered(shapes, ({ id }) =>
    names.has(throwerOf(id) ?? '') ? id.split('-')[1] : undefined,
  )
  return [...byStamp].reduce(
    (all, [stamp, before]) => {
      const shadow = before.find(({ id }) => throwers.has(throwerOf(id)!))
      if (!shadow) return all
      const { color, thread, groupId } = shadow
      const { x, y } = vectorBetween(middleOf(throwers.get(throwerOf(shadow.id)!)!), middleOf(shadow))
      const shadowOf = (shape: Shape): Shape => ({
        ...shapeMoved(shape, x, y),
        id: shadowId(stamp, shape.id),
        color,
        thread,
        groupId,
        textGroupId: shape.textGroupId && `shadowtext-${stamp}-${shape.textGroupId}`,
        puffAttributes: undefined,
      })
      return redrawn(all, before, (old) => draw(old).map(shadowOf))
    },
    replaced(shapes, old, drawn),
  )
}
