import type { SectionLoaders } from '../loaders'

export const seasons: SectionLoaders = {}
