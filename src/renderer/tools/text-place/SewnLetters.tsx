import type { PreviewShape, TextPreview } from '../../../bridge/lettering'
import type { Point } from '../../../shared/geometry/point'
import { useSize, useStageView, useTransform } from '../../stage/pan-and-zoom/use-view'
import { caretPlace, markedStretches } from './carets'
import styles from './TypedTextField.module.css'

/** How far the caret reaches from the baseline, in letter heights. */
const ABOVE = 0.8
const BELOW = 0.15
/** Of a run of stitches, in document units. */
const RUN_WIDTH = 4

interface SewnLettersProps {
  preview: TextPreview
  value: string
  /** What of the text is marked; the caret where that is nothing. */
  marked: { readonly from: number; readonly to: number }
  em: number
  color: string
}

/** The letters as they will sew, with the caret among them. */
export function SewnLetters({ preview, value, marked, em, color }: SewnLettersProps) {
  const view = useStageView()
  const { scale, x, y } = useTransform(view)
  const caret = marked.from === marked.to && caretPlace(preview.carets, value, marked.from)
  return (
    <svg className={styles.letters} {...useSize(view)} aria-hidden>
      <g transform={`translate(${x} ${y}) scale(${scale})`}>
        {markedStretches(preview.carets, value, marked.from, marked.to).map((stretch) => (
          <rect
            key={stretch.y}
            className={styles.marked}
            x={stretch.x}
            y={stretch.y - ABOVE * em}
            width={stretch.width}
            height={(ABOVE + BELOW) * em}
          />
        ))}
        {preview.shapes.map((shape, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: letters have no names, and all are drawn anew
          <Letter key={place} shape={shape} color={color} />
        ))}
        {caret && (
          <line
            // Blinks from the start wherever it comes to.
            key={`${caret.x} ${caret.y}`}
            className={styles.caret}
            x1={caret.x}
            x2={caret.x}
            y1={caret.y - ABOVE * em}
            y2={caret.y + BELOW * em}
          />
        )}
      </g>
    </svg>
  )
}

/** A column that loops over itself in a sharp turn covers the cloth there; the hole of an O stays open. */
function Letter({ shape: { points, holes = [], open }, color }: { shape: PreviewShape; color: string }) {
  if (open) return <path d={line(points)} className={styles.run} stroke={color} strokeWidth={RUN_WIDTH} />
  const rings = [points, ...holes].filter((ring) => ring.length)
  return (
    <path
      d={rings.map((ring) => `${line(ring)}Z`).join('')}
      fill={color}
      fillRule={holes.length ? 'evenodd' : 'nonzero'}
    />
  )
}

const line = (points: readonly Point[]) => `M${points.map(({ x, y }) => `${x} ${y}`).join('L')}`
