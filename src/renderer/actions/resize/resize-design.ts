import { gesture } from '../../tools/gesture'

/** Scales everything about the middle of its nodes. */
export const resizeDesign = (scaleFactor: number): void =>
  gesture().send({ type: 'ResizeDesign', payload: { scaleFactor } })
