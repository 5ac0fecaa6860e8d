import { lead, type MachineDesign } from '../../src/shared/machine-files/machine-design'

/** A design for tests, written as a list of needle points and how each is come to. */
export const designOf = (
  points: [x: number, y: number, how?: number][],
  colors: string[],
): MachineDesign => ({
  count: points.length,
  x: Int32Array.from(points, ([x]) => x),
  y: Int32Array.from(points, ([, y]) => y),
  leads: Uint8Array.from(points, ([, , how]) => how ?? lead.sewn),
  threads: colors.map((color) => ({ color })),
})
