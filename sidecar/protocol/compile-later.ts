import { setFlagsFromString } from 'node:v8'

/**
 * Node 20 makes a function fast as soon as it has run for a moment. An engine that had just started spent more processor time on
 * that than on sewing. Now a function has to run six times as long first, which those that take the time soon do. Later
 * versions of Node judge by other measures, and don't know this one.
 */
export function compileLater(): void {
  if (process.version.startsWith('v20.')) setFlagsFromString('--interrupt-budget=400000')
}
