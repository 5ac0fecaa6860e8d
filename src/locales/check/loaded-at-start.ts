import path from 'node:path'
import type { Node, SourceFile } from './syntax'

const isOnlyTypes = ({ importKind, exportKind, specifiers = [] }: Node): boolean =>
  importKind === 'type' ||
  exportKind === 'type' ||
  (specifiers.length > 0 && specifiers.every((one: Node) => one.importKind === 'type'))

/** The paths of all files that come with one of them: what it imports, but not what it only loads later. */
export function loadedWith(first: string, files: readonly SourceFile[]): ReadonlySet<string> {
  const byPath = new Map(files.map((file) => [file.path.replace(/(\/index)?\.tsx?$/, ''), file]))
  const loaded = new Set<string>()
  const load = (name: string) => {
    const file = byPath.get(name)
    if (!file || loaded.has(file.path)) return
    loaded.add(file.path)
    for (const node of file.tree.body as Node[])
      if (node.source && !isOnlyTypes(node)) load(path.posix.join(path.dirname(file.path), node.source.value))
  }
  load(first)
  return loaded
}
