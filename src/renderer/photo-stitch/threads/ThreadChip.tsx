/*
 * Shows a palette thread with its share, and opens a popover of similar threads when its swatch is
 * clicked. The only state is the element that the popover hangs on; swaps and locks are passed to
 * the owner through callbacks. A pick, a pointer that leaves the list, and the popover's own
 * onClose all end in the same close function. In mono the lock is left out and the share is
 * labelled as cover instead of area.
 */
import { useState } from 'react'
import { percentText } from '../../../shared/localisation'
import type { PhotoPaletteEntry } from '../../../shared/photo-stitch/photo-stitch'
import type { ThreadChart } from '../../../shared/threads/chart'
import { useTranslation } from '../../localisation'
import { IconButton, Popover, Swatch } from '../../ui'
import { NearThreads } from './NearThreads'
import styles from './ThreadChips.module.css'

/** A thread that is sewn never has 0 %. */
const shareText = (share: number): string =>
  share > 0 && share < 0.005 ? `<${percentText(0.01)}` : percentText(share)

interface ThreadChipProps {
  entry: PhotoPaletteEntry
  chart: ThreadChart
  isMono: boolean
  /** The code of the thread that takes its place. */
  onSwap: (code: string) => void
  /**
   * Carries no value: the owner works out the new state from the entry.
   */
  onKeep: () => void
}

/** One thread of the photo: it can be swapped for one like it, and kept when threads are picked again. */
export function ThreadChip({ entry, chart, isMono, onSwap, onKeep }: ThreadChipProps) {
  const { t } = useTranslation()
  // Doubles as the open state: null means closed, and a second click on the swatch sets it back to
  // null.
  const [anchor, setAnchor] = useState<Element | null>(null)
  // The share is a fraction of 1. One of 0.003 is above 0 but under 0.005, so shareText writes it
  // as less than one percent instead of rounding it down to none.
  const { code, name, rgb, share, locked } = entry
  const close = () => setAnchor(null)
  return (
    <div className={styles.chip}>
      <Swatch
        color={rgb}
        size={26}
        className={styles.thread}
        label={`${code} ${name}`}
        tip={t('photoStitch.threadTitle', { code, name })}
        aria-expanded={!!anchor}
        onClick={({ currentTarget }) => setAnchor(anchor ? null : currentTarget)}
      />
      <span className={styles.words}>
        <strong>{code}</strong> {name}
        <small>
          {t(isMono ? 'photoStitch.cover' : 'photoStitch.area')} {shareText(share)}
        </small>
      </span>
      {!isMono && (
        <IconButton
          icon={locked ? 'lock' : 'lockOpen'}
          size="small"
          pressed={locked}
          label={t(locked ? 'photoStitch.lockedTitle' : 'photoStitch.unlockedTitle')}
          aria-description={`${code} ${name}`}
          onClick={onKeep}
        />
      )}
      {anchor && (
        <Popover anchor={anchor} side="above" takesFocus label={`${code} ${name}`} onClose={close}>
          <NearThreads
            entry={entry}
            chart={chart}
            onPick={(chosen) => {
              // The chip stays in place until a new palette arrives, so the popover has to be
              // closed here.
              onSwap(chosen)
              close()
            }}
            onLeave={close}
          />
        </Popover>
      )}
    </div>
  )
}
