/*
 * Lays out the rail of settings beside the monogram: letters, frame, size and colours. The same
 * props go down to each group of rows, and changes come back up through onChange as partial
 * settings, so nothing is held in state here. What is shown follows the resolved monogram, while
 * the typed texts come from the settings.
 */
import { FRAME_SHAPES, type FrameShapeId } from '../../../shared/monogram/frames/frame-shapes'
import type { ResolvedMonogram } from '../../../shared/monogram/resolved-monogram'
import type { MonogramSettings } from '../../../shared/monogram/settings'
import { FRAME_STYLES, type FrameStyle, LAYOUT_LETTERS } from '../../../shared/monogram/template'
import { useTranslation } from '../../localisation'
import { AttrGroup, Row, ScreenRail, Segments, Select, TextField } from '../../ui'
import { ColourRows } from './ColourRows'
import { FontChoice } from './FontChoice'
import styles from './MonogramSettingsPanel.module.css'
import { SizeRows } from './SizeRows'

/**
 * The settings are what the user has set; resolved is what the rows read to learn which letters,
 * name, frame and fonts there are. onChange gets the changed fields alone, so the owner has to
 * merge them into the rest.
 */
export interface MonogramSettingsProps {
  settings: MonogramSettings
  resolved: ResolvedMonogram
  onChange: (changes: Partial<MonogramSettings>) => void
}

/**
 * These bound what can be typed into the two text fields.
 */
const MOST_INITIALS = 6
const MOST_NAME_CHARACTERS = 40

/** What the user chooses about the monogram; what its template doesn't have is not shown. */
export function MonogramSettingsPanel(props: MonogramSettingsProps) {
  const { t } = useTranslation()
  const { letters, ornaments } = props.resolved
  // A frame is offered for satin letters without a laurel. Split letters, a layout of 'none' or a
  // laurel among the ornaments hide the whole section, so FrameRows needn't check for them.
  const takesFrame = letters.style === 'satin' && letters.layout !== 'none' && !ornaments.includes('laurel')
  return (
    <ScreenRail className={styles.rail} label={t('monogram.settingsLabel')}>
      <AttrGroup title={t('monogram.sections.letters')}>
        <LetterRows {...props} />
      </AttrGroup>
      {takesFrame && (
        <AttrGroup title={t('monogram.sections.frame')}>
          <FrameRows {...props} />
        </AttrGroup>
      )}
      <AttrGroup title={t('monogram.sections.size')}>
        <SizeRows {...props} />
      </AttrGroup>
      <AttrGroup title={t('monogram.sections.colours')}>
        <ColourRows {...props} />
      </AttrGroup>
    </ScreenRail>
  )
}

/**
 * The rows depend on the layout and the name separately: a layout that takes no letters shows
 * neither initials nor their font, and a monogram without a name shows neither name nor its font.
 */
function LetterRows({ settings, resolved: { letters, name }, onChange }: MonogramSettingsProps) {
  const { t } = useTranslation()
  const { layout } = letters
  // The conditions are asked twice to keep the order: with both letters and a name, the two texts
  // come first and the two fonts after them.
  return (
    <>
      {LAYOUT_LETTERS[layout] > 0 && (
        <>
          <Row label={t('monogram.initials')} stacked>
            <TextField
              label={t('monogram.initials')}
              size="large"
              className={styles.field}
              data-first-focus
              maxLength={MOST_INITIALS}
              value={settings.initials}
              onChange={(initials) => onChange({ initials })}
            />
          </Row>
          <p className={styles.hint}>{t(`monogram.initialsHint.${layout}`)}</p>
        </>
      )}
      {name && (
        <Row label={t('monogram.name')} stacked>
          <TextField
            label={t('monogram.name')}
            size="large"
            className={styles.field}
            maxLength={MOST_NAME_CHARACTERS}
            value={settings.name}
            onChange={(name) => onChange({ name })}
          />
        </Row>
      )}
      {LAYOUT_LETTERS[layout] > 0 && (
        <FontChoice
          label={t('monogram.letterFont')}
          font={letters.font}
          onChange={(letterFont) => onChange({ letterFont })}
        />
      )}
      {name && (
        <FontChoice
          label={t('monogram.nameFont')}
          font={name.font}
          onChange={(nameFont) => onChange({ nameFont })}
        />
      )}
    </>
  )
}

function FrameRows({ resolved: { frame }, onChange }: MonogramSettingsProps) {
  const { t } = useTranslation()
  // The banner is taken out, so it can't be picked as a frame here; any other shape added to
  // FRAME_SHAPES turns up in the list by itself.
  const { banner, ...shapes } = FRAME_SHAPES
  const options = [
    { value: 'none' as const, label: t('monogram.noFrame') },
    ...(Object.keys(shapes) as Exclude<FrameShapeId, 'banner'>[]).map((value) => ({
      value,
      label: t(`monogramGallery.shapes.${value}`),
    })),
  ]
  // A resolved monogram without a frame selects 'none', and the choice of style goes away with it,
  // since there is no frame whose style could be read.
  return (
    <>
      <Row label={t('monogram.shape')}>
        <Select
          wide
          label={t('monogram.frameShape')}
          options={options}
          value={frame?.shape ?? 'none'}
          onChange={(frameShape) => onChange({ frameShape })}
        />
      </Row>
      {frame && (
        <Segments<FrameStyle>
          wide
          label={t('monogram.frameStyle')}
          options={FRAME_STYLES.map((style) => ({
            value: style,
            label: t(`monogram.frameStyles.${style}`),
            tip: t(`monogram.frameStyles.${style}Title`),
          }))}
          value={frame.style}
          onChange={(frameStyle) => onChange({ frameStyle })}
        />
      )}
    </>
  )
}
