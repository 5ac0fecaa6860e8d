// The state of one open design: plain data, changed only by commands.
import type { ConnectorSettings } from './connector-settings'
import { DEFAULT_DOCUMENT_NAME } from './design-name'
import type { DesignNotes } from './design-notes'
import type { GuideImage } from './guide-image'
import { DEFAULT_HOOP_SIZE, type HoopSize } from './hoop-size'
import type { MultiHoopLayout } from './multi-hoop-layout'
import type { OverlapSettings } from './overlap-settings'
import type { MonogramRecord, PhotoStitchRecord } from './placed-records'
import type { Shape } from './shape'
import type { TextObject } from './text-object'
import type { ThreadChartSettings } from './thread-chart-settings'

export interface PlaceholderItem {
  id: string
  label: string
}

export interface DesignDocument {
  name: string
  items: PlaceholderItem[]
  /** In sewing order; a later object lies over the earlier ones. */
  shapes: Shape[]
  /** The backdrop picture as an image data URL. */
  sourceImage: string | null
  hoopSize: HoopSize
  textObjects: TextObject[]

  /** Stored only when set; absence means none, or the defaults of the settings. */
  photoStitches?: PhotoStitchRecord[]
  monograms?: MonogramRecord[]
  multiHoop?: MultiHoopLayout
  connectorSettings?: ConnectorSettings
  overlapSettings?: OverlapSettings
  threadChart?: ThreadChartSettings
  guideImage?: GuideImage
  notes?: DesignNotes
}

export const emptyDocument = (): DesignDocument => ({
  name: DEFAULT_DOCUMENT_NAME,
  items: [],
  shapes: [],
  sourceImage: null,
  hoopSize: { ...DEFAULT_HOOP_SIZE },
  textObjects: [],
})
