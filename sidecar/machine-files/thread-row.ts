import type { MachineThread } from '../../src/shared/machine-files/machine-design'

/** Colours that are easy to tell apart, for files that name no threads. */
const ROW = [
  '#d7263d',
  '#1b65c4',
  '#2e9e4f',
  '#f49d1a',
  '#7b3fa0',
  '#12a5a8',
  '#e85d9b',
  '#7a4a24',
  '#c9b400',
  '#24316e',
  '#8bc34a',
  '#e4572e',
  '#5c6670',
  '#5aa9e6',
  '#8c1c4a',
  '#3c5a14',
]

export const threadOfRow = (number: number): MachineThread => ({ color: ROW[number % ROW.length] })
