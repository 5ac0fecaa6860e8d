import type { SectionLoaders } from '../loaders'

export const objects: SectionLoaders = {}
