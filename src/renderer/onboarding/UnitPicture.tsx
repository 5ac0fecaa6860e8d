/*
 * Draws a ruler across a hoop 100 mm wide, in the unit given. Stroke positions are counted in that
 * unit and turned back into millimetres for drawing, so the hoop keeps its size while the strokes
 * and numbers change.
 */
import { fromMm, toMm, type UnitSystem } from '../units/lengths'
import flower from './pictures/welcome.webp'
import styles from './UnitPicture.module.css'

const HOOP_MM = 100
/** What a long stroke of the ruler is worth, in its unit. */
const LONG_STROKE: Record<UnitSystem, number> = { mm: 20, cm: 2, in: 1 }
const SHORT_STROKES = 4

/** A hoop under the ruler of a unit. */
export function UnitPicture({ unit }: { unit: UnitSystem }) {
  const step = LONG_STROKE[unit] / SHORT_STROKES
  // The extra one is the stroke at zero. Millimetres give 100 / 5 + 1 = 21 strokes; inches give
  // 3.94 / 0.25, rounded down to 15, plus 1, so the last stands at 3.75 in.
  const strokes = Array.from({ length: Math.floor(fromMm(HOOP_MM, unit) / step) + 1 }, (_, i) => i)
  return (
    <span className={styles.picture} aria-hidden="true">
      <svg viewBox="-25 0 150 19" aria-hidden="true">
        {strokes.map((stroke) => {
          const x = toMm(stroke * step, unit)
          const isLong = stroke % SHORT_STROKES === 0
          return (
            <g key={stroke}>
              <path d={`M${x} 19V${isLong ? 13 : 16}`} />
              {isLong && (
                <text x={x} y="10">
                  {stroke * step}
                </text>
              )}
            </g>
          )
        })}
      </svg>
      <span className={styles.hoop}>
        <img src={flower} alt="" />
      </span>
    </span>
  )
}
