// The names of the faces in a font file. Only the file's directory and its table of names are read.
import { type FileHandle, open } from 'node:fs/promises'
import { TextDecoder } from 'node:util'

export interface FontName {
  family: string
  style: string
}

export interface NamedFace {
  faceIndex: number
  /** What the font list shows. */
  name: FontName
  /** All that the face is called: in other languages, and by programs that know four styles a family. */
  names: FontName[]
  /** It has signs in place of letters. */
  hasSigns: boolean
}

const MOST_FACES = 256
const MOST_NAME_BYTES = 1 << 20
const OUTLINE_TABLES = new Set(['glyf', 'CFF ', 'CFF2'])
const FONT_FORMATS = new Set(['\0\x01\0\0', 'OTTO', 'true', 'typ1'])

/** Ids in the table of names: the family and its style, and the same for programs that know more than four styles. */
const [FAMILY, STYLE, WHOLE_FAMILY, WHOLE_STYLE] = [1, 2, 16, 17]
const ENGLISH = 0x409
/** Of the table's texts in fonts whose characters are signs. */
const SIGNS_ENCODING = 0

/** Empty for a file that is no font, or that holds pictures in place of outlines. */
export async function facesInFile(path: string): Promise<NamedFace[]> {
  const file = await open(path)
  try {
    const faces: NamedFace[] = []
    for (const [faceIndex, offset] of (await faceOffsets(file)).entries()) {
      const names = await namesAt(file, offset)
      if (names) faces.push({ faceIndex, ...names })
    }
    return faces
  } finally {
    await file.close()
  }
}

/** A collection begins with a list of its faces. */
async function faceOffsets(file: FileHandle): Promise<number[]> {
  const start = await bytesAt(file, 0, 12)
  if (tag(start, 0) !== 'ttcf') return [0]
  const count = Math.min(MOST_FACES, start.getUint32(8))
  const list = await bytesAt(file, 12, count * 4)
  return Array.from({ length: count }, (_, i) => list.getUint32(i * 4))
}

async function namesAt(file: FileHandle, offset: number): Promise<Omit<NamedFace, 'faceIndex'> | null> {
  const start = await bytesAt(file, offset, 12)
  if (!FONT_FORMATS.has(tag(start, 0))) return null
  const count = start.getUint16(4)
  const directory = await bytesAt(file, offset + 12, count * 16)
  const tables = new Map(
    Array.from({ length: count }, (_, i) => [
      tag(directory, i * 16),
      { offset: directory.getUint32(i * 16 + 8), length: directory.getUint32(i * 16 + 12) },
    ]),
  )
  const table = tables.get('name')
  if (!table || ![...tables].some(([name, { length }]) => OUTLINE_TABLES.has(name) && length > 0)) return null
  return facesNames(await bytesAt(file, table.offset, Math.min(MOST_NAME_BYTES, table.length)))
}

function facesNames(table: DataView): Omit<NamedFace, 'faceIndex'> | null {
  const count = table.getUint16(2)
  const texts = table.getUint16(4)
  /** By language: the texts by their id. Those of old systems count where there is nothing else. */
  const languages = new Map<number, Map<number, string>>()
  let hasSigns = false
  for (let i = 0; i < count; i++) {
    const record = 6 + i * 12
    const [platform, encoding, language, id, length, offset] = [0, 2, 4, 6, 8, 10].map((at) =>
      table.getUint16(record + at),
    )
    const decoder = decoderOf(platform, encoding)
    if (!decoder || ![FAMILY, STYLE, WHOLE_FAMILY, WHOLE_STYLE].includes(id)) continue
    if (platform === 3 && encoding === SIGNS_ENCODING) hasSigns = true
    const known = platform === 3 ? language : ENGLISH
    const own = languages.get(known) ?? new Map<number, string>()
    languages.set(known, own)
    const text = decoder
      .decode(new Uint8Array(table.buffer, table.byteOffset + texts + offset, length))
      .replaceAll('\0', '')
      .trim()
    if (text && (platform === 3 || !own.has(id))) own.set(id, text)
  }
  const names = [...languages]
    .sort(([a], [b]) => Number(b === ENGLISH) - Number(a === ENGLISH))
    .flatMap(([, own]) => [
      nameOf(own.get(WHOLE_FAMILY) ?? own.get(FAMILY), own.get(WHOLE_STYLE) ?? own.get(STYLE)),
      nameOf(own.get(FAMILY), own.get(STYLE)),
    ])
    .filter((name) => name !== null)
  return names.length > 0 ? { name: names[0], names, hasSigns } : null
}

const nameOf = (family: string | undefined, style = 'Regular'): FontName | null =>
  family ? { family, style } : null

const wide = new TextDecoder('utf-16be')
const roman = new TextDecoder('macintosh')

function decoderOf(platform: number, encoding: number): TextDecoder | null {
  if (platform === 0 || (platform === 3 && [0, 1, 10].includes(encoding))) return wide
  return platform === 1 && encoding === 0 ? roman : null
}

const tag = (view: DataView, at: number): string =>
  String.fromCharCode(...[0, 1, 2, 3].map((i) => view.getUint8(at + i)))

/** Reading past the end of a damaged file throws. */
async function bytesAt(file: FileHandle, position: number, length: number): Promise<DataView> {
  const bytes = new Uint8Array(length)
  const { bytesRead } = await file.read(bytes, 0, length, position)
  return new DataView(bytes.buffer, 0, bytesRead)
}
