import { enAtStart } from './en'
import { enLater } from './en/later'

export const en = { ...enAtStart, ...enLater }
