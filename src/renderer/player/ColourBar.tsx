/*
 * Draws the colour blocks as spans that grow with their stitch counts, and lays a range input over
 * the same stitches for scrubbing. The only state kept here is the stitch under the pointer, which
 * picks the tip. The sewn count comes from the parent and a drag goes back to it through onScrub,
 * so the needle moves once the parent renders again.
 */
import { useState } from 'react'
import { formatNumber, type TextValues, useTranslation } from '../localisation'
import { classes, tipAttributes } from '../ui'
import styles from './ColourBar.module.css'
import { blockAt, type PlaybackSequence } from './playback-sequence'

interface ColourBarProps {
  sequence: PlaybackSequence | null
  /** How many stitches are sewn. */
  sewn: number
  disabled: boolean
  /**
   * Gets at most the total of the sequence: the input keeps a maximum of 1 even when the total is
   * 0, and the bar then reports 0.
   */
  onScrub: (sewn: number) => void
}

/** The colours of the design in the order in which they are sewn, and how far the needle has come. */
export function ColourBar({ sequence, sewn, disabled, onScrub }: ColourBarProps) {
  const { t } = useTranslation()
  /** The stitch under the pointer. */
  const [pointed, setPointed] = useState(0)
  const { blocks = [], total = 0 } = sequence ?? {}
  // For a total of 0 this is no usable length, so the spans that use it are drawn only above 0.
  const share = `${(sewn / total) * 100}%`
  const text = (key: string, values?: TextValues) => t(`app.stitchPlayerSection.${key}`, values)

  const block = sequence && blockAt(sequence, pointed)
  const tip = block
    ? text('colourStitches', {
        v: blocks.indexOf(block) + 1,
        color: block.color,
        count: block.count,
      })
    : text('dragMoveThroughStitchSequence')
  return (
    <div
      className={classes(styles.bar, !total && styles.empty)}
      onPointerMove={({ clientX, currentTarget }) => {
        const { left, width } = currentTarget.getBoundingClientRect()
        // On a bar 200 pixels wide with 50 stitches, a pointer 30 pixels in gives 7.5 and so
        // stitch 7.
        setPointed(Math.floor(((clientX - left) / width) * total))
      }}
      {...tipAttributes({ tip })}
    >
      {blocks.map(({ color, start, count }) => (
        <span key={start} style={{ flexGrow: count, background: color }} />
      ))}
      {total > 0 && (
        <>
          <span className={styles.unsewn} style={{ left: share }} />
          <span className={styles.needle} style={{ left: share }} />
        </>
      )}
      <input
        type="range"
        aria-label={text('dragMoveThroughStitchSequence')}
        min={0}
        max={Math.max(1, total)}
        aria-valuetext={`${formatNumber(sewn)} / ${formatNumber(total)}`}
        value={sewn}
        disabled={disabled}
        onChange={(event) => onScrub(Math.min(total, event.target.valueAsNumber))}
      />
    </div>
  )
}
