/*
 * Chooses the hints by the mode at the time of the call, with the note always in front.
 */
import { type Hints, hint } from '../../tool-kit/hints'
import { clickSettings } from './click-settings'

export const clickHints: Hints = ({ note, swap }) =>
  clickSettings.get().mode === 'stroke'
    ? [note, hint('clickStroke'), swap, hint('shiftClickStrokes')]
    : [note, hint('clickArea'), swap, hint('shiftClickArea'), hint('ctrlClickEsc')]
