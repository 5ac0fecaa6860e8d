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

const UNDO_STEPS_DEFAULT = 100
export const UNDO_STEPS_MIN = 10
export const UNDO_STEPS_MAX = 1000
export const NUDGE_STEPS_MM = [0.1, 0.25, 0.5, 1, 2] as const
const MACHINE_SPM_DEFAULT = 500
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
  undoSteps: UNDO_STEPS_DEFAULT,
  toolTips: true,
  nudgeMm: 0.1,
  startView: 'solid',
  showEntryExit: true,
  newDesignFrame: DEFAULT_HOOP_SIZE,
  newDesignThreadChart: 'quendleUniversal',
  exportFormats: ['qndl', 'pes', 'dst'],
  machineSpm: MACHINE_SPM_DEFAULT,
  machineType: 'single',
  machineVariance: true,
  fabricColor: DEFAULT_FABRIC_COLOR,
  gridSize: DEFAULT_GRID_SIZE,
  telemetryEnabled: true,
  restoreSession: false,
  language: 'en',
}

const SANITIZERS: { readonly [K in keyof AppPreferences]: (raw: unknown) => AppPreferences[K] } = {
  undoSteps: wholeNumber(UNDO_STEPS_DEFAULT, UNDO_STEPS_MIN, UNDO_STEPS_MAX),
  toolTips: flag(DEFAULT_PREFERENCES.toolTips),
  nudgeMm: oneOf(NUDGE_STEPS_MM, DEFAULT_PREFERENCES.nudgeMm),
  startView: oneOf(START_VIEW_MODES, DEFAULT_PREFERENCES.startView),
  showEntryExit: flag(DEFAULT_PREFERENCES.showEntryExit),
  newDesignFrame: sanitizeFrame,
  newDesignThreadChart(raw) {
    const id = typeof raw === 'string' ? raw.trim() : ''
    return id && id.length <= CHART_ID_MAX_CHARS ? id : DEFAULT_PREFERENCES.newDesignThreadChart
  },
  // An empty list is a choice, too.
  exportFormats: (raw) =>
    Array.isArray(raw)
      ? EXPORT_FORMAT_IDS.filter((id) => raw.includes(id))
      : [...DEFAULT_PREFERENCES.exportFormats],
  machineSpm: wholeNumber(MACHINE_SPM_DEFAULT, MACHINE_SPM_MIN, MACHINE_SPM_MAX),
  machineType: oneOf(MACHINE_TYPES, DEFAULT_PREFERENCES.machineType),
  machineVariance: flag(DEFAULT_PREFERENCES.machineVariance),
  fabricColor: (raw) =>
    typeof raw === 'string' && /^#[0-9a-f]{6}$/i.test(raw) ? raw.toLowerCase() : DEFAULT_FABRIC_COLOR,
  gridSize: sanitizeGridSize,
  telemetryEnabled: flag(DEFAULT_PREFERENCES.telemetryEnabled),
  restoreSession: flag(DEFAULT_PREFERENCES.restoreSession),
  language: oneOf(LANGUAGE_IDS, DEFAULT_PREFERENCES.language),
}

function flag(fallback: boolean) {
  return (raw: unknown) => (typeof raw === 'boolean' ? raw : fallback)
}

function oneOf<T>(choices: readonly T[], fallback: T) {
  return (raw: unknown): T => choices.find((choice) => choice === raw) ?? fallback
}

function wholeNumber(fallback: number, least: number, most: number) {
  return (raw: unknown) =>
    typeof raw === 'number' && Number.isFinite(raw)
      ? Math.min(most, Math.max(least, Math.round(raw)))
      : fallback
}

/** Valid preferences of anything: each field on its own, with its default in place of what it can't be. */
export function sanitizePreferences(raw: unknown): AppPreferences {
  const stored = isRecord(raw) ? raw : {}
  return Object.fromEntries(
    Object.entries(SANITIZERS).map(([key, sanitize]) => [key, sanitize(stored[key])]),
  ) as unknown as AppPreferences
}

/** The preferences with the fields of the patch in place of theirs, each field as a whole. */
export const applyPreferencesPatch = (current: AppPreferences, patch: unknown): AppPreferences =>
  sanitizePreferences({ ...current, ...(isRecord(patch) ? patch : {}) })
