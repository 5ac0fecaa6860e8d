/*
 * Shows up to two lines under a font choice: the face's size note, marked when the height is
 * outside its range, and its stitch quality. Both are worked out anew on each render from the face
 * and the height, and each line is left out when its hint is missing.
 */
import type { FontFace } from '../../shared/lettering/font-face'
import { useTranslation } from '../localisation'
import { classes } from '../ui'
import styles from './FontPicker.module.css'
import { fontScreenHint, fontSizeHint, type ScreenHint } from './font-hints'

interface FontHintsProps {
  face: FontFace | undefined
  heightMm: number
}

/** At what sizes a face is at its best, and how cleanly it sews at the one that is chosen. */
export function FontHints({ face, heightMm }: FontHintsProps) {
  const size = face && fontSizeHint(face, heightMm)
  const quality = face && fontScreenHint(face, heightMm)
  return (
    <>
      {size && <p className={classes(styles.hint, size.isOutOfRange && styles.outOfRange)}>{size.text}</p>}
      {quality && <StitchQuality {...quality} />}
    </>
  )
}

/**
 * `at` is null when the height lies between the two judged sizes; then both scores are told, each
 * with its size, instead of one.
 */
function StitchQuality({ text: verdict, level, at, small, large }: ScreenHint) {
  const { t } = useTranslation()
  return (
    <p className={classes(styles.hint, styles.quality)} data-level={level}>
      {at
        ? t('fonts.stitchQuality', { verdict, score: Math.round(at.score), mm: at.mm })
        : t('fonts.stitchQualityBetween', {
            verdict,
            smallScore: Math.round(small.score),
            smallMm: small.mm,
            largeScore: Math.round(large.score),
            largeMm: large.mm,
          })}
    </p>
  )
}
