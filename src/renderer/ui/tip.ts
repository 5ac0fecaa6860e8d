// Every element may carry a tip. One drawer for the whole window (Tips) shows the tip of what is pointed at or focused.

export interface TipProps {
  /** What the control is for. */
  tip?: string
  /** Its keys as an accelerator, such as "CmdOrCtrl+Shift+S". */
  keys?: string
  /** Why it can't be used now: stands under the tip on a line of its own. */
  reason?: string
  /** The picture on the control is shown large beside the tip. */
  showsPicture?: boolean
}

/** For an element that is no control of the kit: `<span {...tipAttributes({ tip: 'Stitches per millimetre' })}>`. */
export const tipAttributes = ({ tip, keys, reason, showsPicture }: TipProps) => ({
  'data-tip': tip ? withReason(tip, reason) : undefined,
  'data-tip-keys': keys || undefined,
  'data-tip-picture': showsPicture || undefined,
})

export const withReason = (tip: string, reason?: string): string => (reason ? `${tip}\n${reason}` : tip)
