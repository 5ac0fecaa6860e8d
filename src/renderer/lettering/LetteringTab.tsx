/*
 * Chooses what the lettering tab shows and connects the words of the design with the selection on
 * the canvas. Typing comes first and brings up the panel for new lettering; a design without words
 * gets an invitation to start; otherwise the words are listed, with an editor for the one that
 * editedWord finds. Choosing a word selects its letters, and the changed selection in turn decides
 * which word is edited. The sections of the editor all work on the one result of useWordEdits.
 */
import type { TextObject } from '../../shared/document/text-object'
import { getDesign, useDesign, useShownTabId } from '../document/open-designs'
import { chooseObjects, getSelection, setSelection, useSelection } from '../document/selection'
import { useFontsRead } from '../fonts/font-list'
import { useHelpContext } from '../help/context-help'
import { RichText, useTranslation } from '../localisation'
import { Note } from '../sewing/controls/Note'
import { useWindowRoom } from '../theme/window-room'
import { letterIds } from '../tools/text-place/letters'
import { startLettering } from '../tools/text-place/show-lettering'
import { useIsTyping } from '../tools/text-place/typed-text'
import { writtenKeys } from '../tools/written-keys'
import { Button, Chip, classes, EmptyState, ScrollArea } from '../ui'
import styles from './Lettering.module.css'
import { NewLetteringPanel } from './NewLetteringPanel'
import { TransformSection } from './transform/TransformSection'
import { ArcSection } from './word/ArcSection'
import { editedWord } from './word/chosen-word'
import { FontSection } from './word/FontSection'
import { LayoutSection, StitchingSection } from './word/LayoutSection'
import { LineSection } from './word/LineSection'
import { SizeSection } from './word/SizeSection'
import { StatusLine } from './word/StatusLine'
import { useWordEdits } from './word/use-word-edits'
import { WordingSection } from './word/WordingSection'

/** The lettering of the design in front: the word that is being typed, or the one that is selected. */
export function LetteringTab() {
  const tabId = useShownTabId()
  const words = useDesign((design) => design.textObjects)
  const shapes = useDesign((design) => design.shapes)
  const selection = useSelection()
  const isTyping = useIsTyping()
  useHelpContext('textPanel')
  useFontsRead()
  // Worked out from words, shapes and selection at each render, not stored, so it can't lag behind
  // them. It may be undefined while there are words; then only the list and its note appear.
  const word = editedWord(words, shapes, selection)
  // The early returns have to stay below all the hooks, since React needs the same hooks in the
  // same order at every render.
  if (isTyping) {
    return (
      <ScrollArea data-tip-side="left">
        <NewLetteringPanel />
      </ScrollArea>
    )
  }
  if (!words.length) return <NoLettering />
  return (
    <ScrollArea data-tip-side="left">
      <Words words={words} edited={word} />
      {word && <WordEditor key={`${tabId} ${word.id}`} word={word} />}
    </ScrollArea>
  )
}

function NewButton() {
  const { t } = useTranslation()
  return (
    <Button wide className={styles.new} onClick={startLettering}>
      {t('app.textTab.newLettering', { keys: writtenKeys('textPlace') })}
    </Button>
  )
}

/** Letters of several strokes keep their strokes together in a group of this name when their word is dissolved. */
const LOOSE_LETTER = /^text-.*:g\d+$/

function NoLettering() {
  const { t } = useTranslation()
  // Looks for traces of a dissolved word: a group named like "text-a:g0" matches, one named
  // "text-a" doesn't. Shapes without a group are passed over. If one matches, the title gives way
  // to the explanation and the hint about undoing.
  const wasUngrouped = useDesign(({ shapes }) =>
    shapes.some(({ groupId }) => groupId && LOOSE_LETTER.test(groupId)),
  )
  return (
    <EmptyState
      icon="textPlace"
      title={wasUngrouped ? '' : t('app.textTab.noLetteringDesignYet')}
      actions={
        <Button look="primary" onClick={startLettering}>
          {t('app.textTab.newLettering', { keys: writtenKeys('textPlace') })}
        </Button>
      }
    >
      {wasUngrouped && (
        <>
          <RichText textKey="app.textTab.letteringWasUngrouped" components={{ strong: <strong /> }} />
          <br />
          {t('app.textTab.ctrlZRestores')}
          <br />
        </>
      )}
      {t('app.textTab.clickWhereYouWant')}
    </EmptyState>
  )
}

interface WordsProps {
  words: readonly TextObject[]
  edited: TextObject | undefined
}

/** All words of the design, to choose the one to edit. */
function Words({ words, edited }: WordsProps) {
  const { t } = useTranslation()
  // Needed because a word is chosen through its letters: a chip selects the shapes that letterIds
  // finds for that word.
  const shapes = useDesign((design) => design.shapes)
  const { isShallow } = useWindowRoom()
  // Only in a window of little height, and only for a single word that is being edited. Then
  // neither chips nor note are shown and the button stands alone, so it can share the room of the
  // heading.
  const isOnHeading = isShallow && words.length === 1 && edited
  // A chip shows the first line of its word and the tip the whole text: "Anna\nRose" becomes
  // "Anna". If the first line is blank, a text for missing wording takes its place.
  return (
    <div className={classes(styles.top, isOnHeading && styles.onHeading)}>
      <NewButton />
      {words.length > 1 && (
        <div className={styles.words}>
          {words.map(({ id, text }) => (
            <Chip
              key={id}
              tip={text}
              isOn={id === edited?.id}
              onClick={() => chooseObjects(letterIds(shapes, id))}
            >
              {text.split('\n')[0].trim() || t('app.textTab.noWording')}
            </Chip>
          ))}
        </div>
      )}
      {!edited && <Note>{t('app.textTab.selectOneOfSeveral', { count: words.length })}</Note>}
    </div>
  )
}

/**
 * The caller's key joins tab and word, so another word, or the same id in another tab, mounts a
 * new editor and no half-made entry is carried over.
 */
function WordEditor({ word }: { word: TextObject }) {
  const { t } = useTranslation()
  const edited = useWordEdits(word)
  /** The only word of a design is edited whatever is selected: the canvas shows then which one changes. */
  const showOnCanvas = () => {
    // Reads design and selection at the moment of focus, not from the last render. One selected
    // letter of the word is enough to leave the selection as it is; only if there is none are all
    // its letters selected. React's onFocus bubbles, so one handler hears every field within.
    const letters = letterIds(getDesign().shapes, word.id)
    if (!getSelection().some((id) => letters.includes(id))) setSelection(letters)
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears of the fields within
    <div onFocus={showOnCanvas}>
      <WordingSection {...edited} />
      <FontSection {...edited} />
      <SizeSection {...edited} />
      <LayoutSection {...edited} />
      <StitchingSection {...edited} />
      <ArcSection {...edited} />
      <LineSection {...edited} />
      <TransformSection {...edited} />
      <div className={styles.advice}>
        <Note>{t('app.textTab.rebuiltLettersLoseFixes')}</Note>
      </div>
      <StatusLine {...edited} />
    </div>
  )
}
