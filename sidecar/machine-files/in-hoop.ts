import { boxCentre } from '../../src/shared/geometry/box'
import { designBox, type MachineDesign } from '../../src/shared/machine-files/machine-design'
import { hasHoop } from './stitch-file'

/**
 * The design of a file where it lies in its machine's hoop. A file for machines without a hoop of their own that begins with its
 * first stitch says nothing of that, and in a hoop it would reach out on two sides: it comes into the middle. One that only goes
 * down there, and moves on to its first stitch, does say it.
 */
export function inHoop<T extends MachineDesign>(file: string, design: T): T {
  if (hasHoop(file) || design.x[0] || design.y[0] || design.leads[1]) return design
  const { x, y } = boxCentre(designBox(design))
  return {
    ...design,
    x: design.x.map((place) => place - Math.round(x)),
    y: design.y.map((place) => place - Math.round(y)),
  }
}
