import type { HTMLAttributes, Ref } from 'react'
import { classes } from './classes'
import styles from './ScrollArea.module.css'

interface ScrollAreaProps extends HTMLAttributes<HTMLDivElement> {
  ref?: Ref<HTMLDivElement>
}

/** Fills the room that is left and scrolls what doesn't fit; a soft shadow shows where there is more. */
export function ScrollArea({ className, ...native }: ScrollAreaProps) {
  return <div {...native} className={classes(styles.area, className)} />
}
