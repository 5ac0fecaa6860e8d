// What new lettering and a word that is there have in common: direction, colour and the way of sewing.
import { TEXT_SEW_STYLES, type TextSewStyle } from '../../shared/document/text-object'
import { useTranslation } from '../localisation'
import { Note } from '../sewing/controls/Note'
import { Row, Segments, Select } from '../ui'
import { LetteringColour } from './LetteringColour'

interface DirectionRowProps {
  value: 'horizontal' | 'vertical'
  onChange: (direction: 'horizontal' | 'vertical') => void
}

/**
 * Keeps no state: the caller owns the direction and has to pass the new value back. The name is
 * given twice, to the row for the eye and to the segments as the name of the group.
 */
export function DirectionRow({ value, onChange }: DirectionRowProps) {
  const { t } = useTranslation()
  // Shortens the keys of one group of texts; the direction label comes from another group and uses
  // t directly.
  const text = (key: string) => t(`app.newLetteringBlock.${key}`)
  return (
    <Row label={t('app.sewAttributePanel.direction')}>
      <Segments
        label={t('app.sewAttributePanel.direction')}
        options={[
          { value: 'horizontal', label: text('ab'), tip: text('horizontalLettersRunLeftRight') },
          { value: 'vertical', label: 'A↓B', tip: text('verticalOneLetterPerLine') },
        ]}
        {...{ value, onChange }}
      />
    </Row>
  )
}

/**
 * Hands its props on unchanged, so onChange is called for every movement in the colour picker, not
 * once at the end.
 */
export function LetteringColourRow(props: { color: string; onChange: (color: string) => void }) {
  const { t } = useTranslation()
  return (
    <Row label={t('app.multiSewAttributePanel.colour')}>
      <LetteringColour {...props} />
    </Row>
  )
}

interface SewStyleSelectProps {
  value: TextSewStyle
  onChange: (style: TextSewStyle) => void
}

/**
 * Every style in TEXT_SEW_STYLES needs two texts, its name with "Label" and with "Hint" added. The
 * list shows the labels, and the note below it explains the chosen style only.
 */
export function SewStyleSelect({ value, onChange }: SewStyleSelectProps) {
  const { t } = useTranslation()
  return (
    <>
      <Select
        wide
        label={t('app.newLetteringBlock.sewStyle')}
        tip={t('app.newLetteringBlock.sewStyle')}
        options={TEXT_SEW_STYLES.map((style) => ({
          value: style,
          label: t(`app.textSewStyles.${style}Label`),
        }))}
        {...{ value, onChange }}
      />
      <Note>{t(`app.textSewStyles.${value}Hint`)}</Note>
    </>
  )
}
