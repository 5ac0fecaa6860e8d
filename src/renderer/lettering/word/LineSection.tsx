/*
 * Edits how lettering sits on a line of the design: the side, where along the line it starts, and
 * its direction. It draws nothing for a word without a line. Each control hands a whole new path
 * to change, and taking the lettering off the line hands over null, after which the section
 * disappears.
 */
import type { TextPath } from '../../../shared/document/text-object'
import { type TextValues, useTranslation, withDecimals } from '../../localisation'
import { Note } from '../../sewing/controls/Note'
import { Button, Segments } from '../../ui'
import styles from '../Lettering.module.css'
import { LetteringSection } from '../LetteringSection'
import { Titled } from '../Measure'
import { reversedPath } from './reversed-path'
import type { EditedWord } from './use-word-edits'

/**
 * In millimetres. The warning gives one decimal, so a smaller overrun would read as 0.0.
 */
const SEEN_MM = 0.05

/** How the letters lie on the line that they were put on. */
export function LineSection({ settings: { path }, change, pathOverrunMm }: EditedWord) {
  // The hook has to stay above the early return: React needs the same hooks in the same order on
  // every render, and the path can come and go while the section is mounted.
  const { t } = useTranslation()
  // From here on the path is known to exist, so set can spread it without a check.
  if (!path) return null
  const text = (key: string, values?: TextValues) => t(`app.textTab.${key}`, values)
  // Replaces only what is passed. Choosing the side below keeps the alignment and the line itself.
  // Reversing does not go through here, because reversedPath already returns a full path.
  const set = (next: Partial<TextPath>) => change({ path: { ...path, ...next } })
  return (
    <LetteringSection id="line" label={text('line')}>
      <Titled label={text('letters')}>
        <Segments
          wide
          label={text('letters')}
          options={[
            { value: 'above', label: t('app.backdropBar.onTop'), tip: text('lettersStandLine') },
            { value: 'on', label: text('centred'), tip: text('lineRunsThroughMiddleLetters') },
            { value: 'below', label: text('below'), tip: text('lettersHangBelowLine') },
          ]}
          value={path.side}
          onChange={(side) => set({ side })}
        />
      </Titled>
      <Titled label={text('starts')}>
        <Segments
          wide
          label={text('starts')}
          options={[
            { value: 'start', label: text('start'), tip: text('wordingStartsStartLine') },
            { value: 'center', label: text('centre'), tip: text('wordingCentredLine') },
            { value: 'end', label: text('end'), tip: text('wordingEndsEndLine') },
          ]}
          value={path.align}
          onChange={(align) => set({ align })}
        />
      </Titled>
      <div className={styles.buttons}>
        <Button
          size="small"
          tip={text('reverseLetteringAlongLineMoves')}
          onClick={() => change({ path: reversedPath(path) })}
        >
          {text('reverseLine')}
        </Button>
        <Button
          size="small"
          tip={text('takeLetteringOffLineStraight')}
          onClick={() => change({ path: null })}
        >
          {text('takeOffLine')}
        </Button>
      </div>
      <Note>{text('lineIsGuide')}</Note>
      {pathOverrunMm > SEEN_MM && (
        <Note kind="warning">{text('longerThanLine', { mm: withDecimals(pathOverrunMm, 1) })}</Note>
      )}
    </LetteringSection>
  )
}
