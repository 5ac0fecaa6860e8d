// Space turns every tool into a hand that moves the view, for as long as it is held.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { onEditorKey } from '../../ui'

const space = createStore<{ isHeld: boolean }>(() => ({ isHeld: false }))

export const isSpaceHeld = (): boolean => space.getState().isHeld
export const useIsSpaceHeld = (): boolean => useStore(space, ({ isHeld }) => isHeld)

/** A button that was reached with the keyboard is pressed with Space; one that was clicked only kept the focus. */
const isForControl = ({ target }: KeyboardEvent) =>
  target instanceof Element && target.matches(':focus-visible')

export function followSpaceKey(): () => void {
  const letGo = () => space.setState({ isHeld: false })
  const release = ({ code }: KeyboardEvent) => code === 'Space' && letGo()
  const stop = onEditorKey((event) => {
    if (event.code !== 'Space' || isForControl(event)) return
    event.preventDefault()
    if (!event.repeat) space.setState({ isHeld: true })
  })
  window.addEventListener('keyup', release)
  window.addEventListener('blur', letGo)
  return () => {
    stop()
    window.removeEventListener('keyup', release)
    window.removeEventListener('blur', letGo)
    letGo()
  }
}
