import type { HTMLAttributes } from 'react'
import { type TipProps, tipAttributes } from './tip'

/**
 * What the mouse can press in a row that is one control to everybody else: nobody who listens reaches into an option or a tab. The
 * row's keys and its menu do the same.
 */
export const RowIcon = ({ tip, keys, ...native }: HTMLAttributes<HTMLSpanElement> & TipProps) => (
  // biome-ignore lint/a11y/noStaticElementInteractions: it is for the mouse alone
  <span
    data-row-icon
    // The focus stays where it is.
    onMouseDown={(event) => event.preventDefault()}
    {...native}
    {...tipAttributes({ tip, keys })}
  />
)
