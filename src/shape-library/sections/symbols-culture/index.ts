import type { SectionLoaders } from '../loaders'

export const symbolsCulture: SectionLoaders = {}
