/*
 * Offers a colour field for those parts of the resolved monogram that have something to colour.
 * The parts are worked out anew from the resolved monogram at each render, and a committed colour
 * goes up through onChange merged with the colours set before.
 */
import type { ResolvedMonogram } from '../../../shared/monogram/resolved-monogram'
import { LAYOUT_LETTERS, type MonogramColour } from '../../../shared/monogram/template'
import { useTranslation } from '../../localisation'
import { ColourField, Row } from '../../ui'
import type { MonogramSettingsProps } from './MonogramSettingsPanel'
import styles from './MonogramSettingsPanel.module.css'

/** What has a colour of its own, by the texts that name it. */
function colouredParts({ letters, frame, name, ornaments }: ResolvedMonogram) {
  // One colour, 'frame', serves several kinds of ground, and the first match names it: a frame
  // wins over a banner behind the name. With none of them the result is false, and the row is
  // dropped below.
  const ground = frame
    ? 'frame'
    : name?.mode === 'banner'
      ? 'ribbon'
      : name?.mode === 'plate'
        ? 'plate'
        : letters.style === 'split' && 'bars'
  const parts: [MonogramColour, string | false][] = [
    ['letters', LAYOUT_LETTERS[letters.layout] > 0 && 'letters'],
    ['frame', ground],
    ['name', !!name && 'name'],
    ['ornament', ornaments.length > 0 && 'ornament'],
  ]
  return parts.filter(([, text]) => text)
}

export function ColourRows({ settings, resolved, onChange }: MonogramSettingsProps) {
  const { t } = useTranslation()
  return (
    <>
      {colouredParts(resolved).map(([part, text]) => {
        const label = t(`monogram.colour.${text}`)
        // The field shows the resolved colour, but a commit spreads settings.colors, so resolved
        // colours of other parts aren't written into the settings.
        const value = resolved.colors[part]
        return (
          <Row key={part} label={label}>
            <ColourField
              label={t('monogram.swatchLabel', { label })}
              tip={t('monogram.swatchTitle', { label, value })}
              value={value}
              onCommit={(colour) => onChange({ colors: { ...settings.colors, [part]: colour } })}
            />
          </Row>
        )
      })}
      <p className={styles.hint}>{t('monogram.coloursHint')}</p>
    </>
  )
}
