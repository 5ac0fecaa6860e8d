// The machines that the first setup asks about, by the formats that they read.
import {
  type AppPreferences,
  DEFAULT_PREFERENCES,
  type ExportFormatId,
} from '../../shared/preferences/preferences'

type MachinePreferences = Pick<AppPreferences, 'exportFormats' | 'machineType'>

interface Machine extends MachinePreferences {
  readonly id: string
  /** Names of makers aren't translated. */
  readonly name: string
  readonly detail: string
}

const machine = (
  id: string,
  name: string,
  format: ExportFormatId,
  machineType: 'single' | 'multi' = 'single',
): Machine => ({
  id,
  name,
  detail: format.toUpperCase(),
  // The design itself is kept beside what the machine reads.
  exportFormats: ['qndl', format],
  machineType,
})

export const UNSURE = 'unsure'

export const MACHINES: readonly Machine[] = [
  machine('brother', 'Brother, Baby Lock', 'pes'),
  machine('janome', 'Janome, Elna', 'jef'),
  machine('husqvarna', 'Husqvarna Viking, Pfaff', 'vp3'),
  machine('bernina', 'Bernina, Melco', 'exp'),
  machine('singer', 'Singer', 'xxx'),
  machine('tajima', 'Tajima', 'dst', 'multi'),
  machine('barudan', 'Barudan', 'u01', 'multi'),
  machine('happy', 'Happy', 'tap', 'multi'),
  machine('toyota', 'Toyota', '10o', 'multi'),
]

/** The machine whose formats are ticked for exports; "unsure" for any other choice. */
export const machineOfFormats = (formats: readonly ExportFormatId[]): string =>
  MACHINES.find(
    ({ exportFormats }) =>
      exportFormats.length === formats.length && exportFormats.every((format) => formats.includes(format)),
  )?.id ?? UNSURE

export function preferencesOfMachine(id: string): MachinePreferences {
  const { exportFormats, machineType } = MACHINES.find((one) => one.id === id) ?? DEFAULT_PREFERENCES
  return { exportFormats, machineType }
}
