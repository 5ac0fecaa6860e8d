import { IS_MAC } from '../localisation'

/** The button of the mouse that a press means. On a Mac, the main one with Ctrl is the right one: it opens a menu, and clicks nothing. */
export const pressedButton = ({ button, ctrlKey }: Pick<MouseEvent, 'button' | 'ctrlKey'>): number =>
  IS_MAC && ctrlKey && button === 0 ? 2 : button
