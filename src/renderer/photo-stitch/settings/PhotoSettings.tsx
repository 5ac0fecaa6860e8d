/*
 * Builds the rail where the user sets up a photo stitch, from style and size to threads and
 * stitching. It holds no state: the choices come in as props, and each control answers with a
 * changed copy through onChange. The grouped rows get the same props passed on whole, while the
 * plain sliders are made here by one helper. The chosen style decides which stitching controls
 * appear.
 */
import type { HoopSize } from '../../../shared/document/hoop-size'
import type { Size } from '../../../shared/geometry/size'
import type { PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import { PHOTO_STYLES, type PhotoStitchSettings } from '../../../shared/photo-stitch/settings'
import { useTranslation } from '../../localisation'
import { AttrGroup, Checkbox, RadioCards, ScreenRail } from '../../ui'
import { type PhotoChoices, withSettings } from '../choices'
import { BorderRows } from './BorderRows'
import { FabricRows } from './FabricRows'
import styles from './PhotoSettings.module.css'
import { SettingSlider } from './SettingSlider'
import { SizeRows } from './SizeRows'

/**
 * Shared by the rows of this rail, so a new prop reaches them through the spread without further
 * wiring.
 */
export interface PhotoSettingsProps {
  /**
   * Only the measurements, not the picture itself.
   */
  photo: Size
  choices: PhotoChoices
  /** The photo as it was last sewn. */
  result: PhotoStitchResult | null
  hoop: HoopSize
  /**
   * Gets the complete choices, not just the part that changed.
   */
  onChange: (choices: PhotoChoices) => void
}

/**
 * Shown in this order. The names have to stay literal types, or the slider helper would not accept
 * them.
 */
const ADJUSTMENTS = ['brightness', 'contrast', 'midtones', 'saturation', 'sharpen'] as const

/** What the user chooses about the photo and how it is sewn. */
export function PhotoSettings(props: PhotoSettingsProps) {
  const { choices, onChange } = props
  const { t } = useTranslation()
  const { settings } = choices
  const isMono = settings.style === 'mono'
  const change = (changes: Partial<PhotoStitchSettings>) => onChange(withSettings(choices, changes))
  // The type is borrowed from SettingSlider, so a name that it does not know fails to compile. The
  // key is needed because the adjustments are rendered as a list.
  const slider = (setting: Parameters<typeof SettingSlider>[0]['setting']) => (
    <SettingSlider key={setting} setting={setting} settings={settings} onChange={change} />
  )
  // Mono swaps the row distance for lineMm and has no underlay box. While the fabric shows, that
  // box is unticked and locked, but the stored underlay is left alone: a user who had it on sees
  // the tick return once fabricShows is off again.
  return (
    <ScreenRail className={styles.rail} label={t('photoStitch.settingsLabel')}>
      <RadioCards
        columns={2}
        label={t('photoStitch.style')}
        options={PHOTO_STYLES.map((style) => ({
          value: style,
          title: t(`photoStitch.styles.${style}`),
          detail: t(`photoStitch.styles.${style}Blurb`),
        }))}
        value={settings.style}
        onChange={(style) => change({ style })}
      />
      <AttrGroup title={t('photoStitch.sections.sizeShape')}>
        <SizeRows {...props} />
        <BorderRows {...props} />
      </AttrGroup>
      <AttrGroup title={t('photoStitch.sections.photo')}>
        <Checkbox
          label={t('photoStitch.autoLevels')}
          tip={t('photoStitch.autoLevelsTitle')}
          checked={settings.autoLevels}
          onChange={(autoLevels) => change({ autoLevels })}
        />
        {ADJUSTMENTS.map(slider)}
      </AttrGroup>
      <AttrGroup title={t('photoStitch.sections.threadsFabric')}>
        <FabricRows {...props} />
      </AttrGroup>
      <AttrGroup title={t('photoStitch.sections.stitching')}>
        {slider('detail')}
        {slider('angleDeg')}
        {slider(isMono ? 'lineMm' : 'rowMm')}
        {slider('stitchMm')}
        {!isMono && (
          <Checkbox
            label={t('photoStitch.underlay')}
            tip={t('photoStitch.underlayTitle')}
            checked={settings.underlay && !settings.fabricShows}
            disabled={settings.fabricShows}
            onChange={(underlay) => change({ underlay })}
          />
        )}
      </AttrGroup>
    </ScreenRail>
  )
}
