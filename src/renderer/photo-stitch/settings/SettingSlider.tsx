/*
 * Looks up a setting in a table of ranges, text keys and units, and shows it as one translated
 * slider row. It keeps no state: the value is read from the settings prop, and a moved slider
 * calls onChange with an object that holds just the one changed setting. The new position
 * therefore shows once the owner passes the changed settings back in.
 */
import type { SettingRange } from '../../../shared/document/settings/setting-ranges'
import {
  type PhotoStitchSettings,
  PHOTO_STITCH_RANGES as ranges,
} from '../../../shared/photo-stitch/settings'
import { useTranslation } from '../../localisation'
import { SliderRow } from '../../ui'

interface Slider {
  readonly range: SettingRange
  /** Keys of texts. */
  readonly label: string
  readonly tip?: string
  readonly unit?: string
}

/**
 * The check by satisfies ties each key to a real setting but keeps the exact keys, and
 * SettingSliderProps takes its names from them. A setting without an entry here can't be passed.
 */
const SLIDERS = {
  borderWidthMm: { range: ranges.borderWidthMm, label: 'borderWidth', unit: 'mm' },
  brightness: { range: ranges.adjust, label: 'brightness' },
  contrast: { range: ranges.adjust, label: 'contrast' },
  midtones: { range: ranges.adjust, label: 'midtones' },
  saturation: { range: ranges.adjust, label: 'saturation' },
  sharpen: { range: ranges.sharpen, label: 'sharpen' },
  threadCount: { range: ranges.threadCount, label: 'threads', tip: 'threadsTitle' },
  detail: { range: ranges.detail, label: 'detail', tip: 'detailTitle' },
  angleDeg: { range: ranges.angleDeg, label: 'angle', unit: '°' },
  lineMm: { range: ranges.lineMm, label: 'lineSpacing', unit: 'mm' },
  rowMm: { range: ranges.rowMm, label: 'rowSpacing', tip: 'rowSpacingTitle', unit: 'mm' },
  stitchMm: { range: ranges.stitchMm, label: 'stitchLength', unit: 'mm' },
} satisfies Partial<Record<keyof PhotoStitchSettings, Slider>>

interface SettingSliderProps {
  setting: keyof typeof SLIDERS
  settings: PhotoStitchSettings
  onChange: (changes: Partial<PhotoStitchSettings>) => void
}

/** The slider of one setting, within its range. */
export function SettingSlider({ setting, settings, onChange }: SettingSliderProps) {
  const { t } = useTranslation()
  // Widened to Slider because some entries have no tip or unit, which could not be taken out of
  // their exact types.
  const { range, label, tip, unit }: Slider = SLIDERS[setting]
  return (
    <SliderRow
      label={t(`photoStitch.${label}`)}
      unit={unit}
      tip={tip && t(`photoStitch.${tip}`)}
      limits={range}
      step={range.step}
      value={settings[setting]}
      onChange={(value) => onChange({ [setting]: value })}
    />
  )
}
