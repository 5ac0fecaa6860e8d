/*
 * Ranks the other threads of a chart by their distance in Lab colour from a given thread and
 * offers the first 24 as swatches. A click hands the code of a swatch to onPick, and a pointer
 * that leaves the list calls onLeave; what follows is up to the owner.
 */
import { useMemo } from 'react'
import type { PhotoThread } from '../../../shared/photo-stitch/photo-stitch'
import { type ThreadChart, threadName } from '../../../shared/threads/chart'
import { hexToLab, labDistance, rgbToHex, rgbToLab } from '../../../shared/threads/colour'
import { Swatch } from '../../ui'
import styles from './ThreadChips.module.css'

const MOST = 24

interface NearThreadsProps {
  entry: PhotoThread
  chart: ThreadChart
  onPick: (code: string) => void
  onLeave: () => void
}

/** The threads of the chart that look most like one of them, the nearest first. */
export function NearThreads({ entry: { code, rgb }, chart, onPick, onLeave }: NearThreadsProps) {
  const near = useMemo(() => {
    const colour = hexToLab(rgb)
    // The filter makes a new array, so sorting leaves the order of the chart itself alone.
    return chart.entries
      .filter((other) => other.code !== code)
      .map((other) => ({ other, distance: labDistance(colour, rgbToLab(other)) }))
      .sort((a, b) => a.distance - b.distance)
      .slice(0, MOST)
  }, [chart, code, rgb])
  return (
    <div className={styles.near} onPointerLeave={onLeave}>
      {near.map(({ other }) => (
        <Swatch
          key={other.code}
          size={26}
          color={rgbToHex(other)}
          label={`${other.code} ${threadName(other)}`}
          onClick={() => onPick(other.code)}
        />
      ))}
    </div>
  )
}
