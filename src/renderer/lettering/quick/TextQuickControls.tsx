/*
 * Draws a short row of controls for one word: font family, letter height, bold, italic and a
 * button that opens the full panel. The word's own face is looked up in the font list to learn its
 * look, and from that look the faces behind the bold and italic buttons are worked out on each
 * render. A new family, height or look goes through changeWord, so the row keeps no state of its
 * own and shows what the word holds.
 */
import type { TextObject } from '../../../shared/document/text-object'
import type { FontFace } from '../../../shared/lettering/font-face'
import { findFace, fontOf, wordFaceKey } from '../../fonts/face-key'
import { fontFamilies } from '../../fonts/families'
import { useFontList } from '../../fonts/font-list'
import { useTranslation } from '../../localisation'
import { showLetteringPanel } from '../../tools/text-place/show-lettering'
import { Button, NumberField, Select } from '../../ui'
import { changeWord } from '../word/word-edits'
import { faceWithLook, type Look, lookOf } from './other-faces'
import styles from './TextQuickControls.module.css'

/** What is changed most often about a word, without the panel. */
export function TextQuickControls({ word }: { word: TextObject }) {
  const { t } = useTranslation()
  const text = (key: string) => t(`app.textQuickControls.${key}`)
  const { fonts } = useFontList()
  const families = fontFamilies(fonts)
  // Undefined when the word's family is not in the font list. The two look buttons are then
  // disabled, because there is no family to take another face from.
  const family = families.find(({ name }) => name === word.fontFamily)
  // A face that is not found counts as neither bold nor italic.
  const look = lookOf(findFace(fonts, wordFaceKey(word)))
  // Takes undefined as well, so callers can pass on a search that found nothing, and the word then
  // stays as it is.
  const setFace = (face: FontFace | undefined) => face && changeWord(word, fontOf(face))

  const names = families.map(({ name }) => name).toSorted((a, b) => a.localeCompare(b))
  const options = names.map((name) => ({ value: name, label: name }))
  // The select needs an option for its current value, so a family that is not in the list gets one
  // at the top, after the sorting. The label says that it is not installed only once there are
  // fonts to compare with; with an empty list the bare name is shown.
  if (!family) {
    const label = fonts.length
      ? t('app.textTab.nameNotInstalled', { name: word.fontFamily })
      : word.fontFamily
    options.unshift({ value: word.fontFamily, label })
  }
  const choose = (name: string) => {
    const chosen = families.find((one) => one.name === name)
    // The look is kept across families where possible. A bold italic word moves to the new
    // family's bold italic face, or to that family's first face if it has none.
    setFace(chosen && (faceWithLook(chosen, look) ?? chosen.faces[0]))
  }
  // Gives the face in the same family that differs from the current look only in what is passed,
  // or undefined if the family has none.
  const other = (change: Partial<Look>) => family && faceWithLook(family, { ...look, ...change })
  // This is where a press leads, not the present state. For a word that is bold and upright it is
  // the face with bold false and italic false, so the same button switches bold off again. Without
  // such a face the button is disabled.
  const bold = other({ bold: !look.bold })
  const italic = other({ italic: !look.italic })

  return (
    <div className={styles.controls}>
      <span className={styles.family}>
        <Select
          wide
          size="small"
          label={text('fontFamilyRegeneratesLetteringUndoable')}
          tip={text('fontFamilyRegeneratesLetteringUndoable')}
          options={options}
          value={word.fontFamily}
          disabled={!fonts.length}
          onChange={choose}
        />
      </span>
      <span className={styles.height}>
        <NumberField
          leaves
          size="small"
          label={text('letterHeightMmEnterApply')}
          tip={text('letterHeightMmEnterApply')}
          unit="mm"
          step={0.1}
          decimals={1}
          value={word.heightMm}
          onCommit={(heightMm) => heightMm > 0 && changeWord(word, { heightMm })}
        />
      </span>
      <LookButton
        letter="B"
        isOn={look.bold}
        tip={text(bold ? 'boldSwitchFamilySBold' : 'bold')}
        reason={text('fontFamilyHasNoBold')}
        disabled={!bold}
        onClick={() => setFace(bold)}
      />
      <LookButton
        letter="I"
        isOn={look.italic}
        tip={text(italic ? 'italicSwitchFamilySItalic' : 'italic')}
        reason={text('fontFamilyHasNoItalic')}
        disabled={!italic}
        onClick={() => setFace(italic)}
      />
      <Button
        keepFocus
        look="quiet"
        size="small"
        icon="textPlace"
        className={styles.panel}
        aria-label={text('textPanel')}
        tip={text('showLetteringTextPanelWording')}
        onClick={showLetteringPanel}
      >
        {text('textPanel')}
      </Button>
    </div>
  )
}

interface LookButtonProps {
  letter: 'B' | 'I'
  isOn: boolean
  tip: string
  reason: string
  disabled: boolean
  onClick: () => void
}

/**
 * What is left in press is reason, disabled and onClick, handed to the button unchanged. A new
 * prop that the button should not get has to be taken out here.
 */
const LookButton = ({ letter, isOn, tip, ...press }: LookButtonProps) => (
  <Button
    {...press}
    keepFocus
    look="quiet"
    size="small"
    className={letter === 'B' ? styles.bold : styles.italic}
    aria-pressed={isOn}
    aria-label={tip}
    tip={tip}
  >
    {letter}
  </Button>
)
