// Opens font files and keeps the ones used last.
import { readFileSync, statSync } from 'node:fs'
import { create, type Font, registerFormat } from 'fontkit/core'
import { DFont } from 'fontkit/formats/DFont'
import { TrueTypeCollection } from 'fontkit/formats/TrueTypeCollection'
import { TTFFont } from 'fontkit/formats/TTFFont'
import { WOFF2Font } from 'fontkit/formats/WOFF2Font'
import { WOFFFont } from 'fontkit/formats/WOFFFont'
import { EngineError } from '../../protocol/engine-error'
import type { LetterFace } from '../letter'
import { fontFace } from './font-face'
import { hasTable, unpackedBytes } from './font-tables'

// The package's own way of shaping scripts is left out: with a damaged table it may never end. The shaper has a package made for it.
for (const format of [TTFFont, WOFFFont, WOFF2Font, TrueTypeCollection]) registerFormat(format)
registerFormat(
  class extends DFont {
    static override probe = (file: Uint8Array) => mayBeSuitcase(file as Buffer) && DFont.probe(file)
  },
)

/** Any file may look like one of several fonts for old Macs, which begin with no mark. Those hold a few things in a list. */
function mayBeSuitcase(file: Buffer): boolean {
  const map = file.readUInt32BE(4)
  const list = map + file.readUInt16BE(map + 24)
  const kinds = file.readUInt16BE(list) + 1
  let things = 0
  for (let kind = 0; kind < kinds && things <= MOST_IN_SUITCASE; kind++)
    things += file.readUInt16BE(list + 6 + 8 * kind) + 1
  return things <= MOST_IN_SUITCASE
}

/** Fonts have one of these tables, unless their letters are pictures. */
const OUTLINES = ['glyf', 'CFF ', 'CFF2']
const MOST_IN_SUITCASE = 5000
/** Several times what the largest fonts hold. The library takes the memory that a file asks for, whatever is in it. */
const MOST_UNPACKED_BYTES = 128 * 1024 * 1024
const MOST_KEPT = 24
const kept = new Map<string, LetterFace>()

export function openFont(path: string, faceIndex: number): LetterFace {
  const file = statSync(path, { throwIfNoEntry: false })
  if (!file?.isFile()) throw new EngineError('fontMissing')
  const key = `${path}\n${faceIndex}\n${file.mtimeMs}\n${file.size}`
  const face = kept.get(key) ?? fontFace(readFont(path, faceIndex))
  kept.delete(key)
  kept.set(key, face)
  if (kept.size > MOST_KEPT) kept.delete(kept.keys().next().value!)
  return face
}

export function readFont(path: string, faceIndex: number): Font {
  const opened = readable(() => create(readFileSync(path)))
  const font = 'fonts' in opened ? readable(() => opened.fonts[faceIndex]) : opened
  if (!font) throw new EngineError('fontWithoutFace')
  if (!OUTLINES.some((table) => hasTable(font, table))) throw new EngineError('fontWithoutOutlines')
  if (unpackedBytes(font) > MOST_UNPACKED_BYTES) throw new EngineError('fontDamaged')
  // Tables are read when they are first asked for: a damaged one shows now.
  readable(() => font.glyphForCodePoint(0x20).advanceWidth)
  if (!(readable(() => font.unitsPerEm) > 0)) throw new EngineError('fontDamaged')
  return font
}

function readable<T>(read: () => T): T {
  try {
    return read()
  } catch {
    throw new EngineError('fontDamaged')
  }
}
