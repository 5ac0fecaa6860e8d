/*
 * Shows the output formats as chips that are pressed or not, in groups for common, rarer and drawn
 * formats. The choice lives in the preferences, which a press changes; only the folding of the
 * rarer group is kept here.
 */
import { useState } from 'react'
import { COMMON_FORMATS, type FileFormat, RARER_FORMATS } from '../../shared/machine-files/formats'
import { useTranslation } from '../localisation'
import { Button, tipAttributes } from '../ui'
import styles from './ConvertRail.module.css'
import { DRAWN_FORMATS } from './convert-formats'
import { convertPreferences, toggleConvertFormat } from './convert-preferences'

/** The formats that every file is converted to. */
export function FormatChips({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation()
  const { formats } = convertPreferences.use()
  // Worked out once, when the chips first appear: the group starts open if a rarer format is
  // chosen, so that choice isn't hidden. Later presses don't fold or unfold it.
  const [showsAll, setShowsAll] = useState(() => RARER_FORMATS.some(({ id }) => formats.includes(id)))
  // The zero-width space after each slash lets a maker such as "A/B" wrap there without showing a
  // gap.
  const chips = (group: readonly FileFormat[]) => (
    <div className={styles.chips}>
      {group.map(({ id, name, maker, machine }) => (
        <button
          key={id}
          type="button"
          className={styles.chip}
          aria-label={name}
          aria-pressed={formats.includes(id)}
          disabled={disabled}
          onClick={() => toggleConvertFormat(id)}
          {...tipAttributes({ tip: name })}
        >
          <strong>.{id}</strong>
          {/* Two makers may stand on two lines. */}
          <span>{machine ? maker.replaceAll('/', '/\u200b') : t(`app.convertScreen.drawn.${id}`)}</span>
        </button>
      ))}
    </div>
  )
  // The disabled flag reaches the chips but not the folding button, so the rarer formats can still
  // be looked at during a run.
  return (
    <>
      {chips(COMMON_FORMATS)}
      <Button
        look="quiet"
        size="small"
        icon={showsAll ? 'chevronDown' : 'chevronRight'}
        aria-expanded={showsAll}
        onClick={() => setShowsAll(!showsAll)}
      >
        {showsAll
          ? t('app.convertScreen.fewerFormats')
          : t('app.convertScreen.lengthMoreMachineFormats', { length: RARER_FORMATS.length })}
      </Button>
      {showsAll && chips(RARER_FORMATS)}
      <h3 className={styles.sub}>{t('app.convertScreen.notMachineFiles')}</h3>
      {chips(DRAWN_FORMATS)}
    </>
  )
}
