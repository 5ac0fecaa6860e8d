/*
 * Lets the user pick the kind of border, its width and its thread. The width shows for satin only,
 * and the thread once a sewn result offers a palette. Every change goes up as a complete new set
 * of choices, so nothing is kept here. Where the result has no outline, a note tells why no border
 * appears.
 */
import { PHOTO_BORDERS, type PhotoStitchSettings } from '../../../shared/photo-stitch/settings'
import { useTranslation } from '../../localisation'
import { ColourSpot, Row, Segments, Select } from '../../ui'
import { withSettings } from '../choices'
import { borderThreadOf } from '../placing/border'
import type { PhotoSettingsProps } from './PhotoSettings'
import styles from './PhotoSettings.module.css'
import { SettingSlider } from './SettingSlider'

/**
 * Stands for a null borderThread inside the Select, and is turned back into null on the way out.
 */
const DARKEST = ''

export function BorderRows({ choices, result, onChange }: PhotoSettingsProps) {
  const { t } = useTranslation()
  const { settings } = choices
  const { border, borderThread } = settings
  const change = (changes: Partial<PhotoStitchSettings>) => onChange(withSettings(choices, changes))
  // Passing null asks for the darkest thread whatever the user chose, since the first option names
  // it. Without a result or with an empty palette there is none, and the thread row stays away.
  const darkest = result && borderThreadOf(result, null)
  // A chosen code that the palette lacks shows as the darkest, matching what borderThreadOf would
  // sew. The stored code stays, so it counts again once a later result contains it.
  return (
    <>
      <Segments
        wide
        label={t('photoStitch.border')}
        options={PHOTO_BORDERS.map((value) => ({ value, label: t(`photoStitch.borders.${value}`) }))}
        value={border}
        onChange={(border) => change({ border })}
      />
      {border === 'satin' && <SettingSlider setting="borderWidthMm" settings={settings} onChange={change} />}
      {border !== 'none' && darkest && (
        <Row label={t('photoStitch.borderThread')} tip={t('photoStitch.borderThreadTitle')}>
          <Select
            wide
            label={t('photoStitch.borderThread')}
            tip={t('photoStitch.borderThreadTitle')}
            options={[
              {
                value: DARKEST,
                label: t('photoStitch.darkest', { name: darkest.name }),
                picture: <ColourSpot hex={darkest.rgb} />,
              },
              ...result.palette.map(({ code, name, rgb }) => ({
                value: code,
                label: `${code} ${name}`,
                picture: <ColourSpot hex={rgb} />,
              })),
            ]}
            value={result.palette.some(({ code }) => code === borderThread) ? borderThread : DARKEST}
            onChange={(code) => change({ borderThread: code === DARKEST ? null : code })}
          />
        </Row>
      )}
      {border !== 'none' && result && !result.outline && (
        <p className={styles.note}>{t('photoStitch.noBorderTransparent')}</p>
      )}
    </>
  )
}
