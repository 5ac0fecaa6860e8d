// The machines that the first setup asks about, by the formats that they read.
import { DEFAULT_PREFERENCES, type ExportFormatId } from '../../shared/preferences/preferences'

export interface Machine {
  readonly id: string
  /** Names of makers aren't translated. */
  readonly name: string
  readonly detail: string
  readonly formats: readonly ExportFormatId[]
}

const machine = (id: string, name: string, format: ExportFormatId): Machine => ({
  id,
  name,
  detail: format.toUpperCase(),
  // The design itself is kept beside what the machine reads.
  formats: ['qndl', format],
})

export const UNSURE = 'unsure'

export const MACHINES: readonly Machine[] = [
  machine('brother', 'Brother, Baby Lock', 'pes'),
  machine('janome', 'Janome, Elna', 'jef'),
  machine('husqvarna', 'Husqvarna Viking, Pfaff', 'vp3'),
  machine('bernina', 'Bernina, Melco', 'exp'),
  machine('singer', 'Singer', 'xxx'),
  machine('tajima', 'Tajima', 'dst'),
  machine('barudan', 'Barudan', 'u01'),
  machine('happy', 'Happy', 'tap'),
  machine('toyota', 'Toyota', '10o'),
]

/** The machine whose formats are ticked for exports; "unsure" for any other choice. */
export const machineOfFormats = (formats: readonly ExportFormatId[]): string =>
  MACHINES.find(
    (machine) =>
      machine.formats.length === formats.length &&
      machine.formats.every((format) => formats.includes(format)),
  )?.id ?? UNSURE

export const formatsOfMachine = (id: string): ExportFormatId[] => [
  ...(MACHINES.find((machine) => machine.id === id)?.formats ?? DEFAULT_PREFERENCES.exportFormats),
]
