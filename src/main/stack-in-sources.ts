import { readFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import path from 'node:path'
import { fileURLToPath } from 'node:url'

const PLACE = /(file:\/\/[^\s)]+):(\d+):(\d+)/g

/**
 * The lines of an error's stack with their places in the sources, not in the bundles. Node can do so by itself, but then reads
 * the maps of all bundles at every start, whether or not anything goes wrong.
 */
export function stackInSources(stack: string): string {
  const maps = new Map<string, SourceMap>()
  return stack.replace(PLACE, (place, address, line, column) => {
    try {
      const file = fileURLToPath(address)
      const map = maps.get(file) ?? new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')))
      maps.set(file, map)
      const origin = map.findOrigin(Number(line), Number(column))
      if (!('fileName' in origin)) return place
      return `${path.resolve(path.dirname(file), origin.fileName)}:${origin.lineNumber}:${origin.columnNumber}`
    } catch {
      // What has no map stands in its source.
      return place
    }
  })
}
