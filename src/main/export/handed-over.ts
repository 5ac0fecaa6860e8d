// Files that the window makes and the main process writes: pictures, sheets and drawings.
import path from 'node:path'
import type { FileAnswer } from '../../bridge/export'
import { writeWholeFile } from '../../node/write-file'
import { cleanBaseName, cleanFileName } from '../../shared/export/file-names'
import { desktop } from '../desktop'
import { about } from '../dialogs/subjects'
import { fileErrorText } from '../disk/file-error'
import { writeFreeFile } from '../disk/free-file'
import { mainT } from '../localisation'
import { log } from '../log'
import { outputConfig } from './output-folder'

interface HandedOver {
  /** The file's content; null when the window sent something else. */
  read(sent: string): Uint8Array | string | null
  refusal: string
  usualName: string
  extension: string
  title: () => string
  filter: () => string
  logged: string
}

const decoded = (base64: string | undefined) =>
  base64 && /^[a-z\d+/=]+$/i.test(base64) ? Buffer.from(base64, 'base64') : null

const PNG_START = 'data:image/png;base64,'

export const PNG: HandedOver = {
  read: (url) => (url.startsWith(PNG_START) ? decoded(url.slice(PNG_START.length)) : null),
  refusal: 'Not a PNG data URL',
  usualName: 'design.png',
  extension: 'png',
  title: () => mainT('files.titleExportPng'),
  filter: () => mainT('files.filterPngImage'),
  logged: 'PNG screenshot',
}

export const PDF: HandedOver = {
  read: decoded,
  refusal: 'Not a base64 PDF body',
  usualName: 'design-info.pdf',
  extension: 'pdf',
  title: () => mainT('files.titleExportPdf'),
  filter: () => mainT('files.filterPdfDocument'),
  logged: 'design-info PDF',
}

export const SVG: HandedOver = {
  read: (text) => (/^\s*<(svg|\?xml)/.test(text) && text.includes('<svg') ? text : null),
  refusal: 'Not an SVG document',
  usualName: 'traced.svg',
  extension: 'svg',
  title: () => mainT('files.titleExportVectorSvg'),
  filter: () => mainT('files.filterSvgVector'),
  logged: 'traced vector',
}

/** Asks where the file goes, and writes it there. */
export async function exportHandedOver(
  { read, refusal, usualName, extension, title, filter, logged }: HandedOver,
  sent: string,
  suggestedName?: string,
): Promise<FileAnswer> {
  const content = read(sent)
  if (!content) return { ok: false, error: refusal }
  const name = cleanFileName(suggestedName || usualName)
  const { outputFolder } = outputConfig
  const file = await desktop.chooseSavePath({
    ...(await about('exports')),
    title: title(),
    defaultPath: outputFolder ? path.join(outputFolder, name) : name,
    filters: [{ name: filter(), extensions: [extension] }],
  })
  if (!file) return { ok: false, canceled: true }
  return written(logged, async () => {
    await writeWholeFile(file, content)
    return file
  })
}

/** Writes a picture of the design beside the other files of an export. */
export async function exportPngToFolder(
  dataUrl: string,
  outputFolder: string,
  baseName: string,
): Promise<FileAnswer> {
  const picture = PNG.read(dataUrl)
  if (!picture) return { ok: false, error: PNG.refusal }
  return written('realistic PNG', async () => {
    const write = (file: string) => writeWholeFile(file, picture)
    return (await writeFreeFile(outputFolder, cleanBaseName(baseName), '.png', write)).path
  })
}

async function written(what: string, write: () => Promise<string>): Promise<FileAnswer> {
  try {
    const file = await write()
    log.info(`[file] Exported ${what}: ${file}`)
    return { ok: true, path: file }
  } catch (error) {
    const { message } = error as Error
    log.error(`[file] Export of a ${what} failed: ${message}`)
    return { ok: false, error: fileErrorText(error) }
  }
}
