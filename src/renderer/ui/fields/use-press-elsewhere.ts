import { type RefObject, useEffect } from 'react'
import { useLatest } from '../use-latest'

/**
 * Takes over what was typed as soon as anything else is pressed. Many buttons leave the focus where it is, and the click
 * may bring other objects, or another design, before the field.
 */
export function usePressElsewhere(
  field: RefObject<HTMLElement | null>,
  isEdited: boolean,
  take: () => void,
): void {
  const latest = useLatest(take)
  useEffect(() => {
    if (!isEdited) return
    const press = ({ target }: Event) => target !== field.current && latest.current()
    window.addEventListener('pointerdown', press, true)
    return () => window.removeEventListener('pointerdown', press, true)
  }, [field, isEdited, latest])
}
