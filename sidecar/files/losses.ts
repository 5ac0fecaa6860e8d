// What a file can't hold of a design, in sentences for the user.
import { designBox, lead, type MachineDesign } from '../../src/shared/machine-files/machine-design'
import type { StitchFormat } from './stitch-format'

type NamedFormat = StitchFormat & { name: string }

/** What will be other at the machine than the user has reason to expect of the format. */
export function surprisesOf(design: MachineDesign, format: NamedFormat): string[] {
  const { name, colours, largestHoop, knownInPart } = format
  const surprises: string[] = []
  if (knownInPart) surprises.push(`${name} files are experimental: some machines may not take them.`)
  if (colours === 'first' && design.threads.length > 1) {
    surprises.push(
      'The machine will show other thread colours after the first. The stitches are not affected.',
    )
  }
  if (largestHoop) {
    const { width, height } = largestHoop
    const { minX, minY, maxX, maxY } = designBox(design)
    if (Math.max(-minX, maxX) > width * 5 || Math.max(-minY, maxY) > height * 5) {
      surprises.push(`The design is larger than the largest hoop of ${name} files, ${width} × ${height} mm.`)
    }
  }
  return surprises
}

/** What is lost when a file of another format becomes one of this. */
export function lossesOf(design: MachineDesign, format: NamedFormat): string[] {
  const { name } = format
  const losses = surprisesOf(design, format)
  if (format.colours === 'none' && design.threads.length > 1) {
    losses.push(`${name} files hold no thread colours.`)
  }
  if (!format.holdsThreadNames && design.threads.some((thread) => thread.name)) {
    losses.push(`${name} files hold no thread names.`)
  }
  const leads = design.leads.subarray(0, design.count)
  if (format.cuts === false && leads.some((how) => how & lead.trim)) {
    losses.push(`${name} files have no cuts: trim the threads between the parts by hand.`)
  }
  const stops = leads.filter((how) => how & lead.stop).length
  if (stops && !format.hasStops) {
    const changes = stops === 1 ? 'a change' : `${stops} changes`
    losses.push(`${name} files have no stops: the machine gets ${changes} to the same thread instead.`)
  }
  return losses
}
