// A mosaic that a program made of a photo has thousands of colours. To compare each with all others would take minutes.
import { hexToLab } from '../../threads/colour'
import type { ColourInArtwork } from './colour-contacts'

/** In Lab. The cells grow until few enough of them hold a colour. */
const SMALLEST_CELL = 2
const LARGER = 1.2

/** At most so many of the colours: each is the largest in a cell of the colour space, and stands for all others there. */
export function fewerColours(
  colours: ReadonlyMap<string, ColourInArtwork>,
  most: number,
): ReadonlyMap<string, ColourInArtwork> {
  const standIns = standInsFor(colours, most)
  const fewer = new Map([...standIns.values()].map((hex) => [hex, { share: 0, beside: new Set<string>() }]))
  for (const [hex, { share, beside }] of colours) {
    const standIn = standIns.get(hex)!
    const together = fewer.get(standIn)!
    together.share += share
    for (const other of beside) together.beside.add(standIns.get(other)!)
    together.beside.delete(standIn)
  }
  return fewer
}

function standInsFor(colours: ReadonlyMap<string, ColourInArtwork>, most: number): Map<string, string> {
  const largestFirst = [...colours]
    .sort(([, one], [, other]) => other.share - one.share)
    .map(([hex]) => ({ hex, lab: hexToLab(hex) }))
  for (let size = SMALLEST_CELL; ; size *= LARGER) {
    const largest = new Map<string, string>()
    const standIns = new Map<string, string>()
    for (const { hex, lab } of largestFirst) {
      const cell = [lab.L, lab.a, lab.b].map((value) => Math.round(value / size)).join()
      if (!largest.has(cell)) largest.set(cell, hex)
      standIns.set(hex, largest.get(cell)!)
    }
    if (largest.size <= most) return standIns
  }
}
