import { classes } from '../ui'
import styles from './HintText.module.css'
import { hintSegments } from './hint-segments'

/** A line with the keys that it names drawn as keys. */
export const HintText = ({ text, className }: { text: string; className?: string }) => (
  <span className={classes(styles.hint, className)}>
    {hintSegments(text).map(({ text: part, isKey }, i) => {
      const key = `${i}${part}`
      return isKey ? <kbd key={key}>{part}</kbd> : <span key={key}>{part}</span>
    })}
  </span>
)
