import type { TextTree } from '../shared/localisation'
import { en } from './en'

/** Every language's catalogue. What one lacks is shown in English. */
export const CATALOGUES: Record<string, TextTree> = { en }
