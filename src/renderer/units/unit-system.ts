// The unit that the user has chosen for lengths, kept in local storage.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { isUnitSystem, type UnitSystem } from './lengths'

const UNITS_LS_KEY = 'korvex.units'

function readUnitSystem(): UnitSystem {
  try {
    const stored = localStorage.getItem(UNITS_LS_KEY)
    return isUnitSystem(stored) ? stored : 'mm'
  } catch {
    return 'mm'
  }
}

const store = createStore<{ unit: UnitSystem }>(() => ({ unit: readUnitSystem() }))

export const getUnitSystem = (): UnitSystem => store.getState().unit
export const useUnitSystem = (): UnitSystem => useStore(store, ({ unit }) => unit)

export function setUnitSystem(unit: UnitSystem): void {
  if (unit === getUnitSystem()) return
  try {
    localStorage.setItem(UNITS_LS_KEY, unit)
  } catch {
    // The choice then lasts until the window closes.
  }
  store.setState({ unit })
}
