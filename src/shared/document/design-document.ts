// The state of one open design: plain data that only commands replace.
import { DEFAULT_DOCUMENT_NAME } from './design-name'
import type { DesignNotes } from './design-notes'
import type { GuideImage } from './guide-image'
import { DEFAULT_HOOP_SIZE, type HoopSize } from './hoop-size'
import type { LaterRecord } from './later-records'
import type { MultiHoopLayout } from './multi-hoop-layout'
import type { MonogramRecord, PhotoStitchRecord } from './placed-records'
import type { ConnectorSettings } from './settings/connector-settings'
import type { OverlapSettings } from './settings/overlap-settings'
import type { ThreadChartSettings } from './settings/thread-chart-settings'
import type { Shape } from './shape'
import type { TextObject } from './text-object'

export interface PlaceholderItem {
  readonly id: string
  readonly label: string
}

export interface DesignDocument {
  readonly name: string
  readonly items: readonly PlaceholderItem[]
  /** In sewing order; a later object lies over the earlier ones. */
  readonly shapes: readonly Shape[]
  /** The backdrop picture as an image data URL. */
  readonly sourceImage: string | null
  readonly hoopSize: HoopSize
  readonly textObjects: readonly TextObject[]

  /** Stored only when set; absence means none, or the defaults of the settings. */
  readonly photoStitches?: readonly PhotoStitchRecord[]
  readonly monograms?: readonly MonogramRecord[]
  readonly multiHoop?: MultiHoopLayout
  readonly connectorSettings?: ConnectorSettings
  readonly overlapSettings?: OverlapSettings
  readonly threadChart?: ThreadChartSettings
  readonly guideImage?: GuideImage
  readonly notes?: DesignNotes
  readonly laterRecords?: readonly LaterRecord[]
  /**
   * For its file alone: whether it is kept to begin others with. From the library, it opens as a new design then, and stays as it
   * is. Files of older versions don't tell.
   */
  readonly isTemplate?: boolean
}

export const emptyDocument = (): DesignDocument => ({
  name: DEFAULT_DOCUMENT_NAME,
  items: [],
  shapes: [],
  sourceImage: null,
  hoopSize: { ...DEFAULT_HOOP_SIZE },
  textObjects: [],
})
