import { type Hints, hint } from '../../tool-kit/hints'

export const cornerHints: Hints = ({ selected }) =>
  selected
    ? [
        hint(selected === 1 ? 'cornersIts' : 'cornersTheir'),
        hint('cornerClickOwn'),
        hint('cornerDragRadius'),
        hint('cornerClickAnother'),
      ]
    : [hint('cornerClickObject'), hint('cornerShapeRadius')]
