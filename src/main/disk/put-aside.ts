import path from 'node:path'
import { renamePatiently } from '../../node/write-file'

/** Keeps a damaged file beside itself, for whoever may mend it, before it is written anew. Answers its new name. */
export async function putAside(file: string): Promise<string> {
  const { dir, name, ext } = path.parse(file)
  const aside = `${name}.damaged-${new Date().toISOString().replace(/\D/g, '').slice(0, 14)}${ext}`
  await renamePatiently(file, path.join(dir, aside))
  return aside
}
