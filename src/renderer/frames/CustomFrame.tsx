/*
 * Builds a frame from a typed shape, size and optional name, and hands it to onChoose, either
 * directly or after adding it to the stored library. Both buttons go through press, which checks
 * the sides first and runs its action only when they pass. A refusal is kept as text, shown under
 * the fields, and lets the sides that are out of range be marked.
 */
import { useState } from 'react'
import { HOOP_SHAPES, type HoopShape, type HoopSize } from '../../shared/document/hoop-size'
import { sameFrame } from '../../shared/frames/frame'
import { FRAME_SIDE_MAX_MM, FRAME_SIDE_MIN_MM, isFrameSide } from '../../shared/preferences/new-design-frame'
import { useTranslation } from '../localisation'
import { Button, EnterForm, LengthField, Row, Segments, TextField } from '../ui'
import { FrameGlyph, KIND_SAMPLES } from './FrameGlyph'
import styles from './FramePicker.module.css'
import { addOwnFrame, OWN_FRAME_NAME_MAX_CHARS } from './frame-library'
import { frameLibrary } from './stored-frames'

/**
 * From the shape that a hoop stores to the name of its kind, which picks both the label's text and
 * the sample picture. The literal types let the names index KIND_SAMPLES.
 */
const KINDS = { rect: 'rectangle', circle: 'round', oval: 'oval' } as const

interface CustomFrameProps {
  /** Whose size the fields begin with. */
  hoop: HoopSize
  onChoose: (frame: HoopSize) => void
}

/** A frame of any size, used once or kept among the user's own. */
export function CustomFrame({ hoop, onChoose }: CustomFrameProps) {
  const { t } = useTranslation()
  const [shape, setShape] = useState<HoopShape>('rect')
  // The hoop gives only the first value: if it changes while the form stands, the fields keep what
  // they hold.
  const [width, setWidth] = useState(hoop.width)
  const [height, setHeight] = useState(hoop.height)
  const [name, setName] = useState('')
  // Already translated, and replaced only at the next press of a button.
  const [problem, setProblem] = useState<string | null>(null)
  const isRound = shape === 'circle'
  // For a circle the width is the diameter. The height stays in state unseen, so it must not be
  // checked, and it is there again when another outline is picked.
  const sides = isRound ? [width] : [width, height]
  /** What can't be read as a length counts as none. */
  const side = (label: string, mm: number, set: (mm: number) => void) => (
    <LengthField
      showLabel
      label={t(label)}
      minMm={0}
      valueMm={mm || null}
      invalid={problem !== null && !isFrameSide(mm)}
      onCommit={set}
      onUnread={() => set(0)}
    />
  )

  const problemNow = () => {
    // Too small is told before too large, so a frame with one side of each gets this message
    // first.
    if (Math.min(...sides) < FRAME_SIDE_MIN_MM)
      return t(isRound ? 'framePicker.errDiameter' : 'framePicker.errWidthHeight')
    return Math.max(...sides) > FRAME_SIDE_MAX_MM ? t('framePicker.errTooLarge') : null
  }
  /** Does what a button is for with the frame that was typed; one that no machine holds is refused. */
  const press = (use: (frame: HoopSize) => void) => () => {
    const found = problemNow()
    setProblem(found)
    if (found) return
    // Kept to a tenth of a millimetre: 129.96 becomes 130. A circle gets its width for both sides,
    // whatever the hidden height holds.
    const [across, down] = [width, isRound ? width : height].map((mm) => Math.round(mm * 10) / 10)
    // A blank name is left out rather than passed as an empty string, because frameName falls back
    // to the known frame only when the name is missing.
    use({ width: across, height: down, shape, ...(name.trim() && { name: name.trim() }) })
  }
  const keep = (frame: HoopSize) => {
    // Reads the library at the moment of the press. The id is used only if the frame is new: for
    // one with the same name and field, addOwnFrame returns the library as it was.
    const library = addOwnFrame(frameLibrary.get(), frame, `custom-${Date.now()}`)
    frameLibrary.set(library)
    // Looked up by field and name, not by the new id, which is not in the library if the frame was
    // there before. Without a typed name the field alone decides, as addOwnFrame made up the name.
    // The choice then carries the name that was kept.
    const kept = library.custom.find((own) => sameFrame(own, frame) && own.name === (frame.name ?? own.name))
    onChoose(kept ?? frame)
  }
  return (
    <EnterForm className={styles.custom}>
      <h3>{t('framePicker.customFrame')}</h3>
      <Segments
        wide
        label={t('framePicker.customOutline')}
        options={HOOP_SHAPES.map((value) => ({
          value,
          label: t(`framePicker.kind.${KINDS[value]}`),
          picture: <FrameGlyph frame={KIND_SAMPLES[KINDS[value]]} size={14} />,
        }))}
        value={shape}
        onChange={setShape}
      />
      <div className={styles.fields}>
        {side(isRound ? 'framePicker.diameter' : 'framePicker.width', width, setWidth)}
        {!isRound && side('framePicker.height', height, setHeight)}
      </div>
      {problem && (
        <p className={styles.error} role="alert">
          {problem}
        </p>
      )}
      <Row label={t('framePicker.name')}>
        <TextField
          className={styles.name}
          label={t('framePicker.name')}
          placeholder={t('framePicker.optional')}
          maxLength={OWN_FRAME_NAME_MAX_CHARS}
          value={name}
          onChange={setName}
        />
      </Row>
      <div className={styles.foot}>
        <Button type="submit" tip={t('framePicker.useTip')} onClick={press(onChoose)}>
          {t('framePicker.use')}
        </Button>
        <Button look="primary" tip={t('framePicker.saveTip')} onClick={press(keep)}>
          {t('framePicker.save')}
        </Button>
      </div>
    </EnterForm>
  )
}
