import { commandSeries } from '../../document/command-series'

/** Scales everything about the middle of its box. */
export const resizeDesign = (scaleFactor: number): void =>
  commandSeries().send({ type: 'ResizeDesign', payload: { scaleFactor } })
