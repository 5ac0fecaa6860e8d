// The design file, ".qndl": a zip archive with a manifest, the design's pictures and a thumbnail.
import { type Zippable, zipSync } from 'fflate'
import type { DesignDocument } from '../../shared/document/design-document'
import { writeWholeFile } from './write-file'

export const QNDL_FORMAT_VERSION = 2

/** Writes the design beside the file that is there, and then in its place. */
export async function saveQndl(filePath: string, design: DesignDocument): Promise<void> {
  const manifest = { formatVersion: QNDL_FORMAT_VERSION, savedAt: new Date().toISOString(), document: design }
  const entries: Zippable = {
    'manifest.json': [new TextEncoder().encode(JSON.stringify(manifest, null, 2)), { level: 0 }],
  }
  await writeWholeFile(filePath, zipSync(entries))
}
