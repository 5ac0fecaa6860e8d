// The texts of a catalogue with the place where each is written.
import { CTRL_KEYS } from '../../shared/ctrl-keys'
import { type Node, place, propertyName, type SourceFile, walk } from './syntax'

export interface CatalogueEntry {
  key: string
  text: string
  place: string
  /** The compiler checks the keys of its group against a table of the code. */
  isTyped?: boolean
}

/** Reads the modules of one language: a section, or in "app" a group, is a constant of that name. */
export function catalogueEntries(files: readonly SourceFile[]): CatalogueEntry[] {
  const entries: CatalogueEntry[] = []
  for (const file of files) {
    const collect = (value: Node, key: string, isTyped: boolean) => {
      if (value.type === 'Literal' && typeof value.value === 'string') {
        entries.push({ key, text: value.value, place: place(file, value), isTyped })
      }
      for (const property of value.properties ?? []) {
        const name = `${propertyName(property)}`
        if (property.value) collect(property.value, key ? `${key}.${name}` : name, isTyped)
      }
    }
    const section = file.path.includes('/app/') ? 'app.' : ''
    walk(file.tree, ({ type, declaration }) => {
      if (type !== 'ExportNamedDeclaration' || declaration?.type !== 'VariableDeclaration') return
      for (const { id, init } of declaration.declarations) {
        const texts = init?.type === 'TSAsExpression' ? init.expression : init
        if (texts?.type === 'ObjectExpression')
          collect(texts, file.path.endsWith('/index.ts') ? '' : section + id.name, !!id.typeAnnotation)
      }
    })
  }
  return entries
}

/** These stand in for the keys of commands, as in "Ctrl+{{key.save}}", and the lookup fills them. */
const KEYS = new Set(Object.keys(CTRL_KEYS).map((command) => `key.${command}`))

/** What a text leaves for its caller to fill. */
export const placeholders = (text: string): string[] =>
  [...text.matchAll(/\{\{([^}]+)\}\}/g)].map(([, name]) => name.trim()).filter((name) => !KEYS.has(name))

/** The name of a placeholder without its format: "count, number" is filled by `count`. */
export const placeholderNames = (text: string): string[] =>
  placeholders(text).map((one) => one.split(',')[0].trim())
