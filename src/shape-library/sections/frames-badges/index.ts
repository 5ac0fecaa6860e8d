import type { SectionLoaders } from '../loaders'

export const framesBadges: SectionLoaders = {}
