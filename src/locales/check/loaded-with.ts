import path from 'node:path'
import type { Node, SourceFile } from './syntax'

/** The paths of the files that a program starts with: all that its first one imports, and not what is loaded later. */
export function loadedWith(first: string, files: readonly SourceFile[]): ReadonlySet<string> {
  const byName = new Map(files.map((file) => [file.path.replace(/(\/index)?\.tsx?$/, ''), file]))
  const loaded = new Set<string>()
  const load = (name: string) => {
    const file = byName.get(name)
    if (!file || loaded.has(file.path)) return
    loaded.add(file.path)
    for (const { source, importKind, exportKind } of file.tree.body as Node[]) {
      const isOfTypes = importKind === 'type' || exportKind === 'type'
      if (source && !isOfTypes) load(path.posix.join(path.posix.dirname(file.path), source.value))
    }
  }
  load(first)
  return loaded
}
