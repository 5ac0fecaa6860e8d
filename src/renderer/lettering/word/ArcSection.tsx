/*
 * Sets a word on the arc of a circle and edits that arc: centre, radius, side, and the angles
 * where the wording starts and ends. The fields are built from two tables, and each commit merges
 * one value into the current arc and hands the whole arc to change. The first arc of a word is not
 * typed in but worked out from where its letters and the hoop are, and goes through bend instead.
 * Vertical lettering and lettering on a line can't be switched to an arc here.
 */
import { sameRecord } from '../../../shared/document/edits/same-record'
import type { TextArc } from '../../../shared/document/text-object'
import { hoopBox } from '../../../shared/multi-hoop/design-frame'
import { getDesign } from '../../document/open-designs'
import { type TextValues, useTranslation, withDecimals } from '../../localisation'
import { Note } from '../../sewing/controls/Note'
import { shapesBox } from '../../stage/objects/boxes'
import { Segments, Toggle } from '../../ui'
import styles from '../Lettering.module.css'
import { LetteringSection } from '../LetteringSection'
import { LetteringNumber, Titled } from '../Measure'
import { arcFromLetters } from './arc-from-letters'
import type { EditedWord } from './use-word-edits'

/** Shorter overruns can't be seen. */
const SEEN_DEG = 0.05

/** The numbers of an arc, with their texts and units: its circle, and what of it the wording takes. */
const CIRCLE = [
  { field: 'centerX', label: 'centreX', tip: 'circleSCentreFrameS', unit: 'mm' },
  { field: 'centerY', label: 'centreY', tip: 'circleSCentreFrameS2', unit: 'mm' },
  { field: 'radiusMm', label: 'radius', tip: 'centreLettersBaseline', unit: 'mm', min: 1 },
] as const
/**
 * No min here, unlike the radius above, so the fields themselves set no lower limit for an angle.
 */
const SPAN = [
  { field: 'startDeg', label: 'start', tip: 'whereWordingStartsDegreesClockwise', unit: '°' },
  { field: 'endDeg', label: 'end', tip: 'whereWordingEndsDegreesClockwise', unit: '°' },
] as const

/**
 * Two arcs are in play: settings.arc is the one being edited, word.arc the one that the word
 * itself has. The toggle uses both. Switching on makes a new arc only if the word has none;
 * otherwise the word's own arc is put back, with its numbers. Switching off sets null.
 */
export function ArcSection({ word, settings, change, bend, arcOverrunDeg }: EditedWord) {
  const { t } = useTranslation()
  const text = (key: string, values?: TextValues) => t(`app.textTab.${key}`, values)
  const { arc, path, direction } = settings
  const isVertical = direction === 'vertical'
  // Does nothing without an arc. The rest of the arc is carried along, so committing a start of 30
  // leaves centre, radius, side and end as they were.
  const setArc = (next: Partial<TextArc>) => arc && change({ arc: { ...arc, ...next } })
  // Whatever a table row has beyond the named fields lands in range and goes to the number field,
  // which is how the radius gets its min of 1. Millimetres show two decimals, degrees one.
  const measures = (fields: typeof CIRCLE | typeof SPAN) =>
    fields.map(({ field, label, tip, unit, ...range }) => (
      <LetteringNumber
        key={field}
        label={text(label)}
        tip={text(tip)}
        unit={unit}
        step={0.5}
        decimals={unit === 'mm' ? 2 : 1}
        {...range}
        value={arc?.[field] ?? null}
        onCommit={(value) => setArc({ [field]: value })}
      />
    ))
  // The overrun is reported only while the edited arc equals the word's own, since it was measured
  // on that one and says nothing about numbers just changed. An overrun of 0.04 degrees stays
  // silent, one of 0.1 is shown.
  return (
    <LetteringSection id="arc" label={text('arc')}>
      <Toggle
        row
        label={text('setArcRadiusAngles')}
        tip={text(isVertical ? 'notVerticalLettering' : 'fitWordingBetweenTwoAngles')}
        reason={path && !isVertical ? text('offWhileLetteringLine') : undefined}
        disabled={isVertical || !!path}
        checked={!!arc}
        onChange={(isOn) =>
          isOn && !word.arc ? bend(arcOf(word.id)) : change({ arc: isOn ? word.arc : null })
        }
      />
      {arc && !isVertical && (
        <>
          <div className={styles.numbers}>
            {measures(CIRCLE)}
            <Titled label={text('side')}>
              <Segments
                wide
                label={text('side')}
                options={[
                  { value: 'outside', label: '⌒', tip: text('outsideLettersStandCircleRead') },
                  { value: 'inside', label: '⌣', tip: text('insideLettersHangInsideCircle') },
                ]}
                value={arc.side}
                onChange={(side) => setArc({ side })}
              />
            </Titled>
            {measures(SPAN)}
          </div>
          <Note>{text('fittedBetweenAngles')}</Note>
          {arcOverrunDeg > SEEN_DEG && sameRecord(arc, word.arc) && (
            <Note kind="warning">{text('longerThanArc', { degrees: withDecimals(arcOverrunDeg, 1) })}</Note>
          )}
        </>
      )}
    </LetteringSection>
  )
}

/**
 * Starting arc for a word that has none, taken from the box around its letters and the box of the
 * hoop. The letters are looked up in the current design, so the word must belong to that one.
 */
function arcOf(textId: string): TextArc {
  const design = getDesign()
  const letters = design.shapes.filter(({ textGroupId }) => textGroupId === textId)
  return arcFromLetters(shapesBox(letters), hoopBox(design))
}
