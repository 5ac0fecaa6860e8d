import { designBox, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { plainName } from '../bytes/plain-text'
import type { NamedStitches } from '../needle'

/** What such fields say of the stitches. */
export function namedIn(fields: Uint8Array): NamedStitches {
  const text = String.fromCharCode(...fields)
  const numbers = (field: RegExp) => Array.from(text.matchAll(field), ([, digits]) => Number(digits))
  return { named: numbers(/ST:\s*(\d+)/g)[0], sides: numbers(/[+-][XY]:\s*(\d+)/g) }
}

/**
 * The text fields by which Tajima machines show a design and check it against the hoop: name, counts, how far it
 * reaches from its start, and where it ends. 94 characters.
 */
export function designFields(design: MachineDesign, name: string, records: number, changes: number): string {
  const { minX, minY, maxX, maxY } = designBox(design)
  const last = design.count - 1
  const reach = (value: number) => `${Math.max(0, value)}`.padStart(5)
  const place = (value: number) => (value < 0 ? '-' : '+') + `${Math.abs(value)}`.padStart(5)
  return [
    `LA:${plainName(name, 16)}`,
    `ST:${`${records}`.padStart(7)}`,
    `CO:${`${Math.min(changes, 999)}`.padStart(3)}`,
    `+X:${reach(maxX)}`,
    `-X:${reach(-minX)}`,
    `+Y:${reach(-minY)}`,
    `-Y:${reach(maxY)}`,
    `AX:${place(design.x[last])}`,
    `AY:${place(-design.y[last])}`,
    '',
  ].join('\r')
}
