// One picture on its way to becoming objects: its colours, and what the user wants done with them. It outlives the screen that
// shows it, until objects are made of it or another picture comes.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { ChosenPicture } from '../../bridge/pictures'
import type { Box } from '../../shared/geometry/box'
import type { ColorStyle, ColorStyles } from '../../shared/tracing/traced/colour-styles'
import type { DroppedPath } from '../../shared/tracing/traced/dropped-paths'
import { DEFAULT_PIPELINE_PARAMS } from '../../shared/tracing/traced/pipeline-params'
import type { Segmentation } from '../../shared/tracing/traced/traced-picture'
import { appBridge } from '../bridge'
import { plainMessage } from '../notices/plain-message'
import { type FinishedSize, fittedToHoop, type Side, sizeFor } from './finished-size'
import { importFrame } from './import-frame'
import { keptMerges, seedColorStyles, seedMerges, withMerge } from './session-colours'
import type { FabricChoice, Merges } from './trace-roles'
import { DEFAULT_TRACE_SETTINGS, type TraceSettings } from './trace-settings'

export interface ImportSession extends FinishedSize {
  readonly picture: ChosenPicture
  /** Asked for when the colours are found again. */
  readonly maxColors: number
  /** Null until the colours are known. */
  readonly segmentation: Segmentation | null
  readonly isSegmenting: boolean
  /** Why the colours could not be found. */
  readonly error: string | null
  readonly colorStyles: ColorStyles
  readonly merges: Merges
  readonly trace: TraceSettings
  /** The part of the picture that the finished size measures. */
  readonly sizeBox: Box | null
  /** The one that the user set; null fits the design to the hoop. */
  readonly typedSide: Side | null
  readonly droppedPaths: readonly DroppedPath[]
  readonly fabric: FabricChoice
}

export const importSession = createStore<{ readonly session: ImportSession | null }>(() => ({
  session: null,
}))

export const getSession = (): ImportSession | null => importSession.getState().session
export const useSession = (): ImportSession | null => useStore(importSession, ({ session }) => session)

export const endSession = (): void => importSession.setState({ session: null })

export function changeSession(change: Partial<ImportSession>): void {
  const { session } = importSession.getState()
  if (session) importSession.setState({ session: { ...session, ...change } })
}

/** Not the finished size, which may follow the paths by itself. */
const CHOICES = [
  'segmentation',
  'colorStyles',
  'merges',
  'trace',
  'typedSide',
  'droppedPaths',
  'fabric',
] as const

/** Whether the user has changed nothing about what is to be sewn. */
export const isAsChosen = (session: ImportSession, before: ImportSession): boolean =>
  CHOICES.every((choice) => session[choice] === before[choice])

/** The whole picture, before it is known what of it will be sewn. */
export const pictureBox = ({ picture, segmentation }: ImportSession): Box => ({
  minX: 0,
  minY: 0,
  maxX: segmentation?.image_width ?? picture.width,
  maxY: segmentation?.image_height ?? picture.height,
})

/** A picture that was put aside and is chosen again goes on as it was left, fitted to the hoop that there is now. */
export function beginSession(picture: ChosenPicture): void {
  const before = getSession()
  const isSame =
    before?.picture.imagePath === picture.imagePath && before.picture.imageData === picture.imageData
  if (isSame && before.segmentation) {
    // Its copy may lie elsewhere by now.
    changeSession({
      picture,
      ...sizeFor(before.sizeBox ?? pictureBox(before), before, importFrame().hoop),
    })
    return
  }
  importSession.setState({
    session: {
      picture,
      maxColors: DEFAULT_PIPELINE_PARAMS.maxColors,
      segmentation: null,
      isSegmenting: false,
      error: null,
      colorStyles: {},
      merges: {},
      trace: DEFAULT_TRACE_SETTINGS,
      targetWidthMm: 0,
      targetHeightMm: 0,
      sizeBox: null,
      typedSide: null,
      droppedPaths: [],
      fabric: 'page',
    },
  })
  void findColours()
}

/** What the user has changed while the colours were looked for stays. */
export async function findColours(): Promise<void> {
  const asked = getSession()
  if (!asked || asked.isSegmenting) return
  const { picture, maxColors } = asked
  changeSession({ isSegmenting: true, error: null })
  let found: Partial<ImportSession>
  try {
    const segmentation = await appBridge.segmentImage(picture.copyPath, maxColors)
    const session = getSession()
    if (session?.picture !== picture) return
    found = withColours(session, segmentation)
  } catch (error) {
    console.error('[ImportSession] segmentation failed:', error)
    found = { error: plainMessage(error) }
  }
  if (getSession()?.picture === picture) changeSession({ isSegmenting: false, ...found })
}

function withColours(session: ImportSession, segmentation: Segmentation): Partial<ImportSession> {
  const { colors } = segmentation
  const { segmentation: before, colorStyles, merges, targetWidthMm, targetHeightMm } = session
  const fitted = fittedToHoop(pictureBox({ ...session, segmentation }), importFrame().hoop)
  return {
    segmentation,
    colorStyles: seedColorStyles(colors, colorStyles),
    merges: before ? keptMerges(colors, before.colors, merges) : { ...seedMerges(colors), ...merges },
    // Other colours have other paths.
    droppedPaths: [],
    targetWidthMm: targetWidthMm || fitted.targetWidthMm,
    targetHeightMm: targetHeightMm || fitted.targetHeightMm,
  }
}

export function changeStyle(hex: string, style: ColorStyle): void {
  const session = getSession()
  if (session) changeSession({ colorStyles: { ...session.colorStyles, [hex]: style } })
}

/** Null sews the colour with its own thread again. */
export function changeMerge(hex: string, target: string | null): void {
  const session = getSession()
  if (session) changeSession({ merges: withMerge(session.merges, hex, target) })
}

export function changeTrace(change: Partial<TraceSettings>): void {
  const session = getSession()
  if (session) changeSession({ trace: { ...session.trace, ...change } })
}
