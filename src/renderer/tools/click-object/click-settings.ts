// What a click on the artwork makes, as the user chose it.
import { storedChoice } from '../../preferences/stored-choice'

export interface ClickSettings {
  /** A block of the area, or satin columns of a stroke. */
  readonly mode: 'area' | 'stroke'
  /** How far a colour may lie from the clicked one and still belong to its area. */
  readonly tolerance: number
  /** The thread nearest to the clicked colour, or the one that is set for new objects. */
  readonly thread: 'artwork' | 'strip'
}

export const TOLERANCE_RANGE = { min: 1, max: 100 } as const
const USUAL_TOLERANCE = 20

/** Each field falls back by itself. */
export function parseClickSettings(text: string | null): ClickSettings {
  const { mode, tolerance, thread } = (JSON.parse(text ?? '{}') ?? {}) as Record<string, unknown>
  const { min, max } = TOLERANCE_RANGE
  return {
    mode: mode === 'stroke' ? 'stroke' : 'area',
    tolerance: typeof tolerance === 'number' ? Math.min(max, Math.max(min, tolerance)) : USUAL_TOLERANCE,
    thread: thread === 'strip' ? 'strip' : 'artwork',
  }
}

export const clickSettings = storedChoice('korvex.clickObject', parseClickSettings, JSON.stringify)

export const changeClickSettings = (change: Partial<ClickSettings>): void =>
  clickSettings.set({ ...clickSettings.get(), ...change })
