/*
 * Lets the user pick a font face and tells how well the picked one suits the height of a
 * monogram's letters. The stored font and the listed faces are matched through the same key, which
 * ties the selected value, the options and the hint together. A font that isn't in the list still
 * appears as an option.
 */
import type { FontFace } from '../../../shared/lettering/font-face'
import { capitalised } from '../../../shared/localisation/capitalised'
import type { FontRef } from '../../../shared/monogram/template'
import { faceKey, findFace } from '../../fonts/face-key'
import { fontScreenHint } from '../../fonts/font-hints'
import { useFontList } from '../../fonts/font-list'
import { styleName } from '../../fonts/style-name'
import { type Translate, useTextMemo, useTranslation } from '../../localisation'
import { Row, Select, type SelectOption } from '../../ui'
import styles from './MonogramSettingsPanel.module.css'

interface FontChoiceProps {
  label: string
  font: FontRef
  onChange: (font: FontRef) => void
}

/** Faces are judged at the height that letters of a monogram have. */
const JUDGED_AT_MM = 40

/** Our own faces first. */
const faceOptions = (fonts: readonly FontFace[], t: Translate): SelectOption<string>[] =>
  (['builtin', 'installed'] as const).flatMap((origin) => {
    const group = t(`monogram.fonts.${origin}`)
    // A face without the builtin flag counts as installed, so it lands in one group and not in
    // neither.
    return fonts
      .filter(({ builtin = false }) => builtin === (origin === 'builtin'))
      .map((face) => ({
        value: faceKey(face),
        label: `${face.family} ${styleName(face.style, t)}`.trim(),
        group,
      }))
  })

export function FontChoice({ label, font, onChange }: FontChoiceProps) {
  const { t } = useTranslation()
  const { fonts } = useFontList()
  const key = faceKey(font)
  const face = findFace(fonts, key)
  // Stays undefined for a font that isn't in the list, and then no hint is shown.
  const quality = face && fontScreenHint(face, JUDGED_AT_MM)
  const options = useTextMemo(() => faceOptions(fonts, t), [fonts])
  // Without this option the select would have no entry for its current value. A path that ends in
  // '#Bold' gives the family followed by 'Bold'; a path without '#' gives the family alone.
  const missing = { value: key, label: `${font.family} ${font.path.split('#')[1] ?? ''}`.trim() }
  return (
    <>
      <Row label={label} stacked>
        <Select
          wide
          label={label}
          options={face ? options : [missing, ...options]}
          value={key}
          onChange={(chosen) => {
            // Three fields are picked out so that the settings hold a plain font reference and not
            // the whole listed face.
            const { family, path, faceIndex } = findFace(fonts, chosen)!
            onChange({ family, path, faceIndex })
          }}
        />
      </Row>
      {quality && (
        <p className={styles.hint}>
          {quality.at && `${t('monogram.stitchQuality', { score: Math.round(quality.at.score) })} `}
          {capitalised(quality.text)}
        </p>
      )}
    </>
  )
}
