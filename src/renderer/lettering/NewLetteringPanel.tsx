/*
 * Sets how the lettering being typed will look, while the text itself is typed on the canvas. All
 * values live in the shared state behind useNewLettering; each control writes only its own field
 * through setNewLettering, and the panel redraws from there. The panel makes no letters: its last
 * button ends the typing through finishTyping. The rows for direction, colour and way of sewing
 * are drawn by shared components that know nothing of this state.
 */
import { FontHints } from '../fonts/FontHints'
import { FontPicker } from '../fonts/FontPicker'
import { faceKey } from '../fonts/face-key'
import { useFontList } from '../fonts/font-list'
import { useTranslation } from '../localisation'
import { newFace, setNewLettering, useNewLettering } from '../tools/text-place/new-lettering'
import { finishTyping } from '../tools/text-place/typed-text'
import { Button } from '../ui'
import { DirectionRow, LetteringColourRow, SewStyleSelect } from './LayoutRows'
import styles from './Lettering.module.css'
import { LetteringSection } from './LetteringSection'
import { LetteringNumber } from './Measure'

/** How the word will be made that is being typed on the canvas. */
export function NewLetteringPanel() {
  const { t } = useTranslation()
  const { fonts } = useFontList()
  const lettering = useNewLettering()
  const { heightMm, letterSpacingMm, direction, color, sewStyle } = lettering
  // Found from the stored settings and the list of fonts. There may be none, and then the picker
  // gets null instead of a key. Picking works the other way round: only the key of the face is
  // stored, never the face itself.
  const face = newFace(lettering, fonts)
  const text = (key: string) => t(`app.newLetteringBlock.${key}`)
  // Height is held between 1 and 500 mm, but the spacing is given no limits here, as it is an
  // addition that may also be negative. The void before finishTyping says that its result isn't
  // waited for.
  return (
    <div data-new-lettering tabIndex={-1}>
      <p className={styles.typing}>{text('typingOnCanvas')}</p>
      <LetteringSection id="font" label={text('font')}>
        <FontPicker
          value={face ? faceKey(face) : null}
          onPick={(picked) => setNewLettering({ fontKey: faceKey(picked) })}
        />
        <FontHints face={face} heightMm={heightMm} />
      </LetteringSection>
      <LetteringSection id="size" label={t('app.designInfoBar.size')}>
        <div className={styles.numbers}>
          <LetteringNumber
            label={text('height')}
            tip={text('letteringSEmHeight')}
            unit="mm"
            step={0.5}
            min={1}
            max={500}
            value={heightMm}
            onCommit={(height) => setNewLettering({ heightMm: height })}
          />
          <LetteringNumber
            label={text('spacing')}
            tip={text('extraSpaceBetweenLettersTop')}
            unit="mm"
            step={0.05}
            value={letterSpacingMm}
            onCommit={(spacing) => setNewLettering({ letterSpacingMm: spacing })}
          />
        </div>
      </LetteringSection>
      <LetteringSection id="layout" label={text('layout')}>
        <DirectionRow value={direction} onChange={(next) => setNewLettering({ direction: next })} />
        <LetteringColourRow color={color} onChange={(next) => setNewLettering({ color: next })} />
      </LetteringSection>
      <LetteringSection id="stitching" label={t('app.sewAttributePanel.stitching')}>
        <SewStyleSelect value={sewStyle} onChange={(style) => setNewLettering({ sewStyle: style })} />
      </LetteringSection>
      <div className={styles.done}>
        <Button wide look="primary" size="large" onClick={() => void finishTyping()}>
          {text('doneCtrlEnter')}
        </Button>
      </div>
    </div>
  )
}
