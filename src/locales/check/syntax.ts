// Source files as syntax trees, and what the checks of texts ask of them.
import { parseAst } from 'vite'

export interface Node {
  type: string
  start: number
  end: number
  // biome-ignore lint/suspicious/noExplicitAny: every kind of node has fields of its own.
  [field: string]: any
}

export interface SourceFile {
  path: string
  code: string
  tree: Node
}

export const parseSource = (path: string, code: string): SourceFile => ({
  path,
  code,
  tree: parseAst(code, { lang: path.endsWith('x') ? 'tsx' : 'ts' }) as unknown as Node,
})

/** "src/main/menu.ts:12", as editors open it. */
export const place = (file: SourceFile, node: Node): string =>
  `${file.path}:${file.code.slice(0, node.start).split('\n').length}`

/** Visits a node and everything in it. */
export function walk(node: unknown, visit: (node: Node) => void): void {
  if (Array.isArray(node)) {
    for (const one of node) walk(one, visit)
  } else if (node && typeof node === 'object' && 'type' in node) {
    visit(node as Node)
    for (const field of Object.values(node)) if (field && typeof field === 'object') walk(field, visit)
  }
}

/** The name of a property, whether or not it stands in quotes. */
export const propertyName = (property: Node): string | undefined => property.key?.name ?? property.key?.value
