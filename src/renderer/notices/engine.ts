import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { appBridge } from '../bridge'

const engine = createStore(() => ({ hasStopped: false, restarts: 0 }))

export const useHasEngineStopped = (): boolean => useStore(engine, ({ hasStopped }) => hasStopped)

/** Changes when the engine was started anew: what it failed to answer can be asked again. */
export const useEngineRestarts = (): number => useStore(engine, ({ restarts }) => restarts)

export function followEngine(): () => void {
  const ends = [
    appBridge.onSidecarCrashed(() => engine.setState({ hasStopped: true })),
    appBridge.onSidecarRestarted(() =>
      engine.setState(({ restarts }) => ({ hasStopped: false, restarts: restarts + 1 })),
    ),
  ]
  return () => {
    for (const end of ends) end()
  }
}
