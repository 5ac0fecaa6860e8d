import styles from './ThreadSwatches.module.css'

const SHOWN = 6
const NONE = 'none'

/** The first colours of a design, for the eye only. */
export const ThreadSwatches = ({ colours }: { colours: readonly string[] }) => (
  <span className={styles.swatches} aria-hidden="true">
    {(colours.length ? colours : [NONE]).slice(0, SHOWN).map((color) => (
      <i key={color} style={{ background: color }} />
    ))}
  </span>
)
