// Finds every place in the code that looks up a text, through whatever function it goes.
//
// A function that passes its own parameter on as a key, such as `(key) => sharedT(`corners.${key}`)`, is a
// lookup too, with a prefix: its calls are found like those of the lookups that it is made from.
import { type Node, place, propertyName, type SourceFile, walk } from './syntax'

export interface TextUse {
  /** The key; "*" stands for a part that is only known when the program runs. */
  key: string
  /** The names of the values that are filled in, or null where the code does not show them. */
  values: readonly string[] | null
  place: string
}

interface Lookup {
  before: string
  after: string
  keyAt: number
  valuesAt: number | null
  values?: readonly string[] | null
}

const LOOKUPS: Record<string, Lookup> = {
  sharedT: { before: '', after: '', keyAt: 0, valuesAt: 1 },
  mainT: { before: '', after: '', keyAt: 0, valuesAt: 1 },
  quotedText: { before: '', after: '', keyAt: 0, valuesAt: 1 },
  mt: { before: 'menu.', after: '', keyAt: 0, valuesAt: 1 },
  t: { before: '', after: '', keyAt: 0, valuesAt: 1 },
}

interface NamedFunction {
  name: string
  exported: boolean
  node: Node
}

/** What matters of a file, found in one walk. */
interface FileIndex {
  calls: Node[]
  functions: NamedFunction[]
  imports: Node[]
  strings: Node[]
  textKeys: Node[]
}

function indexFile({ tree }: SourceFile): FileIndex {
  const index: FileIndex = { calls: [], functions: [], imports: [], strings: [], textKeys: [] }
  const exported = new Set<Node>()
  walk(tree, (node) => {
    if (node.type === 'ExportNamedDeclaration' && node.declaration) {
      for (const one of node.declaration.declarations ?? [node.declaration]) exported.add(one)
    }
    if (node.type === 'CallExpression' && node.callee.type === 'Identifier') index.calls.push(node)
    if (node.type === 'ImportSpecifier') index.imports.push(node)
    if (node.type === 'Literal' && typeof node.value === 'string') index.strings.push(node)
    if (node.type === 'JSXAttribute' && node.name.name === 'textKey') index.textKeys.push(node)
    if (node.type === 'FunctionDeclaration' && node.id) {
      index.functions.push({ name: node.id.name, exported: exported.has(node), node })
    }
    if (node.type === 'VariableDeclarator' && /Function/.test(node.init?.type)) {
      index.functions.push({ name: node.id.name, exported: exported.has(node), node: node.init })
    }
  })
  return index
}

const parameterName = (parameter: Node): string | undefined => parameter.name ?? parameter.left?.name

/** The texts that an expression can be; parts that are not written in the code become "*" or `{parameter}`. */
function writtenTexts(node: Node, parameters: readonly string[] = []): string[] {
  switch (node?.type) {
    case 'Literal':
      return typeof node.value === 'string' ? [node.value] : ['*']
    case 'TemplateLiteral':
      return node.quasis.reduce(
        (texts: string[], quasi: Node, index: number) => {
          const inserted = index ? writtenTexts(node.expressions[index - 1], parameters) : ['']
          return texts.flatMap((text) => inserted.map((part) => text + part + quasi.value.cooked))
        },
        [''],
      )
    case 'BinaryExpression':
      return writtenTexts(node.left, parameters).flatMap((left) =>
        writtenTexts(node.right, parameters).map((right) => left + right),
      )
    case 'ConditionalExpression':
      return [...writtenTexts(node.consequent, parameters), ...writtenTexts(node.alternate, parameters)]
    case 'TSAsExpression':
    case 'TSNonNullExpression':
      return writtenTexts(node.expression, parameters)
    case 'Identifier':
      return parameters.includes(node.name) ? [`{${node.name}}`] : ['*']
    default:
      return ['*']
  }
}

function valueNames(node: Node | undefined): readonly string[] | null {
  if (!node) return []
  if (node.type !== 'ObjectExpression') return null
  const names = node.properties.map(
    (property: Node) => property.type !== 'SpreadElement' && propertyName(property),
  )
  return names.every(Boolean) ? names : null
}

function lookupOf(call: Node, lookups: Record<string, Lookup>): Lookup | null {
  const lookup = Object.hasOwn(lookups, call.callee.name) ? lookups[call.callee.name] : null
  return lookup && call.arguments[lookup.keyAt] ? lookup : null
}

/** The lookup that a function is, when it passes one of its parameters on as a key. */
function asLookup(
  { node }: NamedFunction,
  calls: readonly Node[],
  lookups: Record<string, Lookup>,
): Lookup | null {
  const parameters: string[] = node.params.map(parameterName)
  for (const call of calls) {
    if (call.start < node.start || call.end > node.end) continue
    const lookup = lookupOf(call, lookups)
    if (!lookup) continue
    for (const text of writtenTexts(call.arguments[lookup.keyAt], parameters)) {
      const [, before, parameter, after] = /^([^{*]*)\{(\w+)\}([^{*]*)$/.exec(text) ?? []
      if (!parameter) continue
      const values = lookup.valuesAt === null ? undefined : call.arguments[lookup.valuesAt]
      const valuesAt = values?.type === 'Identifier' ? parameters.indexOf(values.name) : -1
      return {
        before: lookup.before + before,
        after: after + lookup.after,
        keyAt: parameters.indexOf(parameter),
        valuesAt: valuesAt < 0 ? null : valuesAt,
        values: valuesAt < 0 ? (lookup.values ?? valueNames(values)) : undefined,
      }
    }
  }
  return null
}

/** The lookups of each file: those that every file knows, its own, and those that it imports. */
function lookupsByFile(files: readonly FileIndex[]): Record<string, Lookup>[] {
  const byFile = files.map(() => ({ ...LOOKUPS }))
  const exported: Record<string, Lookup> = {}
  // Lookups can be made from one another: go round until no new one turns up.
  for (let found = true; found; ) {
    found = false
    for (const [at, { calls, functions, imports }] of files.entries()) {
      const known = byFile[at]
      for (const { imported, local } of imports) {
        if (Object.hasOwn(exported, imported.name)) known[local.name] ??= exported[imported.name]
      }
      for (const named of functions) {
        const lookup = Object.hasOwn(known, named.name) ? null : asLookup(named, calls, known)
        if (!lookup) continue
        found = true
        known[named.name] = lookup
        if (named.exported) exported[named.name] = lookup
      }
    }
  }
  return byFile
}

/** The calls in each file that answer a text. */
export function lookupCalls(files: readonly SourceFile[]): ReadonlySet<Node>[] {
  const indexes = files.map(indexFile)
  const lookups = lookupsByFile(indexes)
  return indexes.map(({ calls }, at) => new Set(calls.filter((call) => lookupOf(call, lookups[at]))))
}

/** Every text that is written in the code, keys in tables among them. */
export const writtenStrings = (files: readonly SourceFile[]): ReadonlySet<string> =>
  new Set(files.flatMap((file) => indexFile(file).strings.map(({ value }) => value as string)))

/** Finds the keys in lookups, and those that wait in tables: "app.viewModes.solidLabel" can only be a key. */
export function textUses(files: readonly SourceFile[], sections: readonly string[]): TextUse[] {
  const indexes = files.map(indexFile)
  const lookups = lookupsByFile(indexes)
  const inTable = new RegExp(`^(${sections.join('|')})(\\.[\\w-]+){2,}$`)

  return files.flatMap((file, at) => {
    const uses: TextUse[] = []
    const add = (keys: string[], values: readonly string[] | null, node: Node) => {
      for (const key of keys) uses.push({ key, values, place: place(file, node) })
    }
    for (const call of indexes[at].calls) {
      const lookup = lookupOf(call, lookups[at])
      if (!lookup) continue
      const { before, after, keyAt, valuesAt } = lookup
      const texts = writtenTexts(call.arguments[keyAt]).filter((text) => text !== '*')
      add(
        texts.map((text) => before + text + after),
        valuesAt === null ? (lookup.values ?? null) : valueNames(call.arguments[valuesAt]),
        call,
      )
    }
    for (const { value } of indexes[at].textKeys) add(writtenTexts(value.expression ?? value), null, value)
    const found = new Set(uses.map(({ key }) => key))
    for (const one of indexes[at].strings) {
      // It may still be joined with the rest of the key.
      if (inTable.test(one.value) && !found.has(one.value)) add([`${one.value}*`], null, one)
    }
    return uses
  })
}
