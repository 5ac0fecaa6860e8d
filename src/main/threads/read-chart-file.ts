// Reads the thread chart in a file, whatever its encoding and layout.
import path from 'node:path'
import { readWholeFile } from '../../node/read-file'
import { withDecimals } from '../../shared/localisation'
import { fileErrorText } from '../disk/file-error'
import { mainT } from '../localisation'
import { parseDelimited } from './delimited-chart'
import { GIMP_PALETTE, parseGpl } from './gimp-palette'
import { type ChartAnswer, refused } from './parsed-chart'

const MEBIBYTE = 1024 * 1024
const MAX_IMPORT_BYTES = MEBIBYTE

export async function readThreadChartFile(file: string): Promise<ChartAnswer> {
  let size = 0
  const refuseLarge = (stats: { size: number }) => {
    size = stats.size
    if (size > MAX_IMPORT_BYTES) throw new Error('too large')
  }
  let bytes: Uint8Array
  try {
    bytes = await readWholeFile(file, { check: refuseLarge })
  } catch (error) {
    if (size > MAX_IMPORT_BYTES) {
      return refused(mainT('settings.threadCharts.tooLarge', { megabytes: withDecimals(size / MEBIBYTE, 1) }))
    }
    return refused(mainT('settings.threadCharts.notOpened', { reason: fileErrorText(error) }))
  }
  return parseThreadChart(decodeChartBytes(bytes), path.basename(file))
}

/** UTF-16 tells itself by its first bytes; what is no UTF-8 comes from an old Windows program. */
export function decodeChartBytes(bytes: Uint8Array): string {
  const [first, second] = bytes
  if (first === 0xff && second === 0xfe) return new TextDecoder('utf-16le').decode(bytes)
  if (first === 0xfe && second === 0xff) return new TextDecoder('utf-16be').decode(bytes)
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes)
  } catch {
    return new TextDecoder('windows-1252').decode(bytes)
  }
}

export function parseThreadChart(text: string, fileName: string): ChartAnswer {
  if (text.slice(0, 4096).includes('\0')) {
    return refused(mainT('settings.threadCharts.notText'))
  }
  const lines = text.split(/\r\n|\r|\n/).map((line, i) => ({ number: i + 1, text: line.trim() }))
  const first = lines.find((line) => line.text)
  if (!first) return refused(mainT('settings.threadCharts.emptyFile'))
  return GIMP_PALETTE.test(first.text) ? parseGpl(lines, fileName) : parseDelimited(lines, fileName)
}
