import type { AppPreferences, MachineType } from '../preferences/preferences'

/** How fast the user's machine sews. */
export interface MachinePace {
  /** Stitches per minute. */
  spm: number
  /** Counts in that machines slow down at corners and short stitches. */
  variance: boolean
  machineType: MachineType
}

export const machinePaceOf = ({
  machineSpm,
  machineVariance,
  machineType,
}: Pick<AppPreferences, 'machineSpm' | 'machineVariance' | 'machineType'>): MachinePace => ({
  spm: machineSpm,
  variance: machineVariance,
  machineType,
})

const REAL_SHARE = 0.8
const TRIM_SECONDS = 6
/** With one needle somebody threads the new colour; a machine with several changes over by itself. */
const COLOUR_CHANGE_SECONDS: Record<MachineType, number> = { single: 60, multi: 8 }

export const sewTimeSeconds = (
  stitches: number,
  colourChanges: number,
  trims: number,
  { spm, variance, machineType }: MachinePace,
): number =>
  (stitches / (spm * (variance ? REAL_SHARE : 1))) * 60 +
  colourChanges * COLOUR_CHANGE_SECONDS[machineType] +
  trims * TRIM_SECONDS

/** "12 min" or "2 h 6 min", for printed sheets. */
export function printedDuration(seconds: number): string {
  const minutes = Math.max(1, Math.round(seconds / 60))
  return minutes < 60 ? `${minutes} min` : `${Math.floor(minutes / 60)} h ${minutes % 60} min`
}
