// The sections that are named on the command line, or all.
import { loadSections, type WrittenSection } from './library'

export async function namedSections(names: readonly string[]): Promise<WrittenSection[]> {
  const sections = await loadSections()
  const unknown = names.filter((name) => !sections.some(({ id }) => id === name))
  if (unknown.length > 0) {
    console.error(
      `No such sections: ${unknown.join(', ')}. There are: ${sections.map(({ id }) => id).join(', ')}.`,
    )
    process.exit(2)
  }
  return names.length > 0 ? sections.filter(({ id }) => names.includes(id)) : sections
}
