// The preferences of the whole application. The main process keeps them; the window shows them and asks for changes.
import { DEFAULT_HOOP_SIZE, type HoopSize } from '../document/hoop-size'
import { isRecord } from '../document/is-record'
import { LANGUAGE_IDS, type LanguageId } from '../localisation'
import { EXPORT_FORMATS } from '../machine-files/formats'
import { DEFAULT_GRID_SIZE, type GridSize, sanitizeGridSize } from './grid-size'
import { sanitizeFrame } from './new-design-frame'

export const START_VIEW_MODES = ['solid', 'stitch', 'realistic', 'wireframe'] as const
export type StartViewMode = (typeof START_VIEW_MODES)[number]

const MACHINE_TYPES = ['single', 'multi'] as const
export type MachineType = (typeof MACHINE_TYPES)[number]

/** What a design can be exported as at once. The layout of "csd" is unknown, but preferences may still name it. */
export const EXPORT_FORMAT_IDS = [
  'qndl',
  ...EXPORT_FORMATS.map(({ id }) => id),
  'csd',
  'realisticPng',
] as const
export type ExportFormatId = (typeof EXPORT_FORMAT_IDS)[number]

export const UNDO_STEPS_MIN = 10
export const UNDO_STEPS_MAX = 1000
export const NUDGE_STEPS_MM = [0.1, 0.25, 0.5, 1, 2] as const
export const MACHINE_SPM_MIN = 400
export const MACHINE_SPM_MAX = 1500
export const DEFAULT_FABRIC_COLOR = '#e9e4d8'
const CHART_ID_MAX_CHARS = 80

export interface AppPreferences {
  /** How many steps each open design can be undone. */
  undoSteps: number
  /** The tips under the canvas toolbar. */
  toolTips: boolean
  /** How far an arrow key moves the selected objects; ten times as far with Shift. */
  nudgeMm: number
  /** How the canvas looks at start. */
  startView: StartViewMode
  showEntryExit: boolean
  /** The hoop of a new design, in millimetres. */
  newDesignFrame: HoopSize
  newDesignThreadChart: string
  /** What is ticked when a design is exported in several formats. */
  exportFormats: ExportFormatId[]

  // For estimates of the sewing time.
  /** Stitches per minute. */
  machineSpm: number
  machineType: MachineType
  /** Estimates use the pace of real work, not the machine's full speed. */
  machineVariance: boolean

  fabricColor: string
  gridSize: GridSize
  /** Usage events are sent. */
  telemetryEnabled: boolean
  /** The designs that were open when the application ended are opened at its next start. */
  restoreSession: boolean
  language: LanguageId
}

export const DEFAULT_PREFERENCES: Readonly<AppPreferences> = {
  undoSteps: 100,
  toolTips: true,
  nudgeMm: 0.1,
  startView: 'solid',
  showEntryExit: true,
  newDesignFrame: DEFAULT_HOOP_SIZE,
  newDesignThreadChart: 'quendleUniversal',
  exportFormats: ['qndl', 'pes', 'dst'],
  machineSpm: 500,
  machineType: 'single',
  machineVariance: true,
  fabricColor: DEFAULT_FABRIC_COLOR,
  gridSize: DEFAULT_GRID_SIZE,
  telemetryEnabled: true,
  restoreSession: false,
  language: 'en',
}

/** Each makes a valid value of anything; of what it can't use, the usual one. */
const SANITIZERS: {
  readonly [K in keyof AppPreferences]: (raw: unknown, usual: AppPreferences[K]) => AppPreferences[K]
} = {
  undoSteps: wholeNumber(UNDO_STEPS_MIN, UNDO_STEPS_MAX),
  toolTips: flag,
  nudgeMm: oneOf<number>(NUDGE_STEPS_MM),
  startView: oneOf(START_VIEW_MODES),
  showEntryExit: flag,
  newDesignFrame: sanitizeFrame,
  newDesignThreadChart(raw, usual) {
    const id = typeof raw === 'string' ? raw.trim() : ''
    return id && id.length <= CHART_ID_MAX_CHARS ? id : usual
  },
  // An empty list is a choice, too.
  exportFormats: (raw, usual) =>
    Array.isArray(raw) ? EXPORT_FORMAT_IDS.filter((id) => raw.includes(id)) : [...usual],
  machineSpm: wholeNumber(MACHINE_SPM_MIN, MACHINE_SPM_MAX),
  machineType: oneOf(MACHINE_TYPES),
  machineVariance: flag,
  fabricColor: (raw, usual) =>
    typeof raw === 'string' && /^#[0-9a-f]{6}$/i.test(raw) ? raw.toLowerCase() : usual,
  gridSize: sanitizeGridSize,
  telemetryEnabled: flag,
  restoreSession: flag,
  language: oneOf(LANGUAGE_IDS),
}

function flag(raw: unknown, usual: boolean): boolean {
  return typeof raw === 'boolean' ? raw : usual
}

function oneOf<T>(choices: readonly T[]) {
  return (raw: unknown, usual: T): T => choices.find((choice) => choice === raw) ?? usual
}

function wholeNumber(least: number, most: number) {
  return (raw: unknown, usual: number): number =>
    typeof raw === 'number' && Number.isFinite(raw) ? Math.min(most, Math.max(least, Math.round(raw))) : usual
}

/** Valid preferences of anything: each field on its own, with its default in place of what it can't be. */
export function sanitizePreferences(raw: unknown): AppPreferences {
  const stored = isRecord(raw) ? raw : {}
  const valid = <K extends keyof AppPreferences>(key: K) =>
    SANITIZERS[key](stored[key], DEFAULT_PREFERENCES[key])
  const keys = Object.keys(SANITIZERS) as (keyof AppPreferences)[]
  return Object.fromEntries(keys.map((key) => [key, valid(key)])) as unknown as AppPreferences
}

/** The preferences with the fields of the patch in place of theirs, each field as a whole. */
export const applyPreferencesPatch = (current: AppPreferences, patch: unknown): AppPreferences =>
  sanitizePreferences({ ...current, ...(isRecord(patch) ? patch : {}) })
