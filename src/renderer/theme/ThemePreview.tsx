/*
 * Builds a miniature window from empty elements, with a flower drawn on its canvas. The theme's id
 * is passed on in `data-preview-theme`, and the whole picture is hidden from screen readers.
 */
import styles from './ThemePreview.module.css'
import type { ThemeId } from './themes'

/** A small picture of the window in a theme's own colours. */
export function ThemePreview({ id }: { id: ThemeId }) {
  return (
    <span className={styles.window} data-preview-theme={id} aria-hidden="true">
      <span className={styles.bar}>
        <i />
        <i />
        <i />
      </span>
      <span className={styles.tools}>
        <b />
        <em />
        <i />
        <i />
      </span>
      <span className={styles.canvas}>
        <PreviewFlower />
      </span>
      <span className={styles.panel}>
        <i />
        <i />
        <i />
      </span>
    </span>
  )
}

/**
 * One petal for each entry, so the list's length also sets the spacing.
 */
const FLOWER_PETALS = ['#e0607e', '#f2909f', '#e0607e', '#f2909f', '#c9456a', '#f2909f']

function PreviewFlower() {
  return (
    <svg viewBox="0 0 24 24" aria-hidden="true">
      {FLOWER_PETALS.map((colour, petal) => {
        // Starts at the top and goes clockwise in steps of 60 degrees: petal 0 is centred at (12,
        // 5.8), petal 3 at (12, 18.2).
        const angle = (petal / FLOWER_PETALS.length) * 2 * Math.PI - Math.PI / 2
        return (
          <circle
            // biome-ignore lint/suspicious/noArrayIndexKey: a petal is its place
            key={petal}
            cx={12 + 6.2 * Math.cos(angle)}
            cy={12 + 6.2 * Math.sin(angle)}
            r="4.6"
            fill={colour}
          />
        )
      })}
      <circle cx="12" cy="12" r="3.2" fill="#f6e7b0" />
    </svg>
  )
}
