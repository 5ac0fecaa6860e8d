/*
 * Offers the transform kinds as a group of small drawings, with a slider for the intensity above
 * them once a kind other than none is chosen. Picking a drawing goes through change at once, while
 * the slider goes through settle with a wait, so that a drag does not become a row of edits.
 * Lettering on an arc or a line can't be transformed here: the drawings stay visible but do
 * nothing, and their tips say why.
 */
import { TEXT_TRANSFORM_KINDS, type TextTransformKind } from '../../../shared/document/text-object'
import { useTranslation } from '../../localisation'
import { Note } from '../../sewing/controls/Note'
import { Row, roveChoices, Slider, tipAttributes } from '../../ui'
import { LetteringSection } from '../LetteringSection'
import type { EditedWord } from '../word/use-word-edits'
import { PREVIEW, transformPreviewPaths } from './preview-paths'
import styles from './TransformSection.module.css'

/** The slider has come to rest. */
const INTENSITY_MS = 350
/**
 * The slider runs from here in steps of 5 up to 100, so it can't reach 0; the flat state is the
 * kind none instead.
 */
const LEAST_INTENSITY = 5

/** Bends straight lettering into one of the ready-made shapes. */
export function TransformSection({ word, settings, change, settle }: EditedWord) {
  const { t } = useTranslation()
  const { transform, arc, path } = settings
  // An arc or a line takes precedence over the transform. The chosen kind stays in the settings
  // and stays marked, but the slider and the warning are hidden.
  const isOnCurve = !!(arc || path)
  const isBent = transform.kind !== 'none' && !isOnCurve
  // Each pair is split after its first item and the rest is joined again, so A and V give A as
  // first and V as second, and a second letter made of several parts stays whole. No touches at
  // all gives an empty list and no warning.
  const pairs = (word.envelopeTouches ?? []).map((pair) => {
    const [first, ...second] = pair
    return t('app.textTab.pairOfLetters', { first, second: second.join('') })
  })
  // False when the lettering is on no curve, so that the tips below fall back to the name of the
  // kind. If there is both a line and an arc, the line is named.
  const off = isOnCurve && t(`app.textTab.${path ? 'offWhileLetteringLine' : 'offWhileLetteringArc'}`)
  return (
    <LetteringSection id="transform" label={t('app.textTab.transform')}>
      {isBent && (
        <Row label={t('app.textTab.intensity')}>
          <Slider
            label={t('app.textTab.intensity')}
            min={LEAST_INTENSITY}
            max={100}
            step={5}
            value={transform.intensity}
            onMove={(intensity) => settle({ transform: { ...transform, intensity } }, INTENSITY_MS)}
          />
          <span className={styles.intensity}>{transform.intensity}</span>
        </Row>
      )}
      <div
        className={styles.kinds}
        data-unavailable={isOnCurve || undefined}
        role="radiogroup"
        aria-label={t('app.textTab.transform')}
        onKeyDown={roveChoices}
      >
        {TEXT_TRANSFORM_KINDS.map((kind) => {
          const label = t(`app.textTransform.${kind}`)
          // Only the chosen kind can be reached with Tab, and roveChoices on the group handles the
          // keys from there.
          const isChosen = kind === transform.kind
          // The button is marked with aria-disabled rather than disabled, so it can still be
          // focused and show its tip. For that reason onClick has to check isOnCurve itself. A new
          // kind is spread over the old transform, which keeps the intensity.
          return (
            // biome-ignore lint/a11y/useSemanticElements: a drawing to press
            <button
              key={kind}
              type="button"
              role="radio"
              className={styles.kind}
              aria-checked={isChosen}
              aria-disabled={isOnCurve || undefined}
              aria-label={label}
              tabIndex={isChosen ? 0 : -1}
              onClick={() => !isOnCurve && change({ transform: { ...transform, kind } })}
              {...tipAttributes({ tip: off || label })}
            >
              <Preview kind={kind} />
            </button>
          )
        })}
      </div>
      {isBent && pairs.length > 0 && (
        <Note kind="warning">{t('app.textTab.bendBringsTogether', { pairs: pairs.join(', ') })}</Note>
      )}
    </LetteringSection>
  )
}

/**
 * The kind none has no paths, and transformPreviewPaths does not accept it, so sample letters are
 * drawn instead, centred at 20, half of the width of 40. The path text serves as key, which
 * requires the paths within one drawing to differ.
 */
function Preview({ kind }: { kind: TextTransformKind }) {
  const { t } = useTranslation()
  return (
    <svg viewBox={`0 0 ${PREVIEW.width} ${PREVIEW.height}`} aria-hidden>
      {kind === 'none' ? (
        <text x={20} y={16} textAnchor="middle">
          {t('app.textTab.abc')}
        </text>
      ) : (
        transformPreviewPaths(kind).map((path) => <path key={path} d={path} />)
      )}
    </svg>
  )
}
