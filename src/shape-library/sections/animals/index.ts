import type { SectionLoaders } from '../loaders'

export const animals: SectionLoaders = {}
