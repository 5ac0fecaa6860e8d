import { getHiddenShapes, setHiddenShapes } from '../../document/selection'

/** Shows objects on the canvas again, or leaves them out there. They are sewn all the same. */
export function setHidden(ids: readonly string[], isHidden: boolean): void {
  const others = [...getHiddenShapes()].filter((id) => !ids.includes(id))
  setHiddenShapes(new Set(isHidden ? [...others, ...ids] : others))
}

export const areHidden = (ids: readonly string[], hidden = getHiddenShapes()): boolean =>
  ids.length > 0 && ids.every((id) => hidden.has(id))

export const toggleHidden = (ids: readonly string[]): void => setHidden(ids, !areHidden(ids))
