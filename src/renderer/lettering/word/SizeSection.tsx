/*
 * Edits the measures of a word: height, width, spacings and rotation, each handed to change as it
 * is committed. The height can be entered in two ways, as the em height that is stored, or as the
 * height of the capitals, which is converted to an em height first. Fields that make no sense for
 * the current layout are disabled rather than hidden, so the grid keeps its shape.
 */
import { TEXT_WIDTH_PCT_MAX, TEXT_WIDTH_PCT_MIN } from '../../../shared/document/text-object'
import { type TextValues, useTranslation, withDecimals } from '../../localisation'
import { Note } from '../../sewing/controls/Note'
import { roundTo } from '../../ui/fields/number-text'
import styles from '../Lettering.module.css'
import { LetteringSection } from '../LetteringSection'
import { LetteringNumber } from '../Measure'
import { heightForCapitals, useCapHeight } from './use-cap-height'
import type { EditedWord } from './use-word-edits'

/** From here on the thread of neighbouring letters overlaps. */
const TOUCHING_MM = -0.6

/**
 * Everything shown comes from the edited settings, not from the word itself, so notes and disabled
 * fields follow a change straight away.
 */
export function SizeSection({ settings, change }: EditedWord) {
  const { t } = useTranslation()
  const { heightMm, letterSpacingMm, direction, arc, path } = settings
  // May have no value, for which the capitals field is disabled and shows a dash, and the note
  // about the em height is left out.
  const capHeight = useCapHeight(settings, heightMm)
  const text = (key: string, values?: TextValues) => t(`app.textTab.${key}`, values)
  // Word spacing is disabled for vertical lettering, with the reason in its tip.
  const isVertical = direction === 'vertical'
  // Vertical lettering counts as not on a curve even if an arc or a line is set, so it can still
  // be rotated. On a curve the rotation is disabled, and the tip names what sets the angle
  // instead: the line if there is one, otherwise the arc. The value can be an arc or path object,
  // hence the double negation where a boolean is needed.
  const isOnCurve = !isVertical && (arc || path)
  // The touching note includes its limit: a letter spacing of -0.6 mm shows it, while -0.55, one
  // step of the field higher, does not.
  return (
    <LetteringSection id="size" label={text('sizeSpacing')}>
      <div className={styles.numbers}>
        <LetteringNumber
          label={t('app.newLetteringBlock.height')}
          tip={text('letteringSEmHeightCapitals')}
          unit="mm"
          step={0.5}
          min={1}
          max={500}
          value={heightMm}
          onCommit={(height) => change({ heightMm: height })}
        />
        <LetteringNumber
          label={text('capitals')}
          tip={text('heightFontSCapitalsSew')}
          unit="mm"
          step={0.5}
          min={0.5}
          max={500}
          decimals={1}
          placeholder="—"
          disabled={!capHeight}
          value={capHeight}
          onCommit={async (wanted) => {
            // The field is disabled without a cap height, but the check is still needed for the
            // types, as the conversion requires a number.
            if (!capHeight) return
            // Only the em height is stored; the capitals are never written themselves. The
            // conversion starts from the present pair of em and capital height and is waited for,
            // so the change comes a moment after the commit. It uses the settings of the render in
            // which the value was entered.
            change({ heightMm: await heightForCapitals(settings, { heightMm, capHeight, wanted }) })
          }}
        />
        <LetteringNumber
          label={text('width')}
          tip={text('letterWidthAsFontS')}
          unit="%"
          min={TEXT_WIDTH_PCT_MIN}
          max={TEXT_WIDTH_PCT_MAX}
          decimals={1}
          value={settings.widthPct}
          onCommit={(widthPct) => change({ widthPct })}
        />
        <LetteringNumber
          label={t('app.newLetteringBlock.spacing')}
          tip={t('app.newLetteringBlock.extraSpaceBetweenLettersTop')}
          unit="mm"
          step={0.05}
          value={letterSpacingMm}
          onCommit={(spacing) => change({ letterSpacingMm: spacing })}
        />
        <LetteringNumber
          label={text('word')}
          tip={text('addedEveryWordSpaceTop')}
          reason={text('notVerticalLettering')}
          unit="mm"
          step={0.1}
          disabled={isVertical}
          value={settings.wordSpacingMm}
          onCommit={(wordSpacingMm) => change({ wordSpacingMm })}
        />
        <LetteringNumber
          label={text('lineSpacing')}
          tip={text('baselineSpacingBetweenLinesLetter')}
          unit="%"
          step={5}
          min={50}
          max={400}
          decimals={0}
          value={settings.lineSpacingPct}
          onCommit={(lineSpacingPct) => change({ lineSpacingPct })}
        />
        <LetteringNumber
          label={text('rotate')}
          tip={text(isOnCurve ? (path ? 'setLineSits' : 'setArcSits') : 'rotationWholeLetteringClockwise')}
          unit="°"
          step={0.5}
          min={-360}
          max={360}
          decimals={1}
          disabled={!!isOnCurve}
          value={settings.rotateDeg}
          onCommit={(rotateDeg) => change({ rotateDeg })}
        />
      </div>
      {capHeight && (
        <Note>
          {text('heightIsEm', { height: roundTo(heightMm, 2), capitals: withDecimals(capHeight, 1) })}
        </Note>
      )}
      {letterSpacingMm <= TOUCHING_MM && (
        <Note kind="warning">{text('lettersTouch', { spacing: letterSpacingMm })}</Note>
      )}
    </LetteringSection>
  )
}
