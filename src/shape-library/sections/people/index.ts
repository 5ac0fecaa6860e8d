import type { SectionLoaders } from '../loaders'

export const people: SectionLoaders = {}
