// Pictures of the files in the list: drawn by the engine, two at a time, and none while it converts.
import { appBridge } from '../bridge'
import { conversion } from './conversion'

const AT_ONCE = 2

const pictures = new Map<string, Promise<string | null>>()
const waiting: (() => void)[] = []
let drawing = 0

function drawNext() {
  while (drawing < AT_ONCE && waiting.length && !conversion.getState().isRunning) {
    drawing++
    // What came into sight last is what the user looks at.
    waiting.pop()!()
  }
}
conversion.subscribe(drawNext)

/** A data URL; null for a file that can't be drawn. */
export function convertThumbnail(filePath: string): Promise<string | null> {
  let picture = pictures.get(filePath)
  if (!picture) {
    picture = new Promise<void>((begin) => waiting.push(begin))
      .then(() => appBridge.userLibraryThumbnail(filePath))
      .catch(() => null)
      .finally(() => {
        drawing--
        drawNext()
      })
    pictures.set(filePath, picture)
    drawNext()
  }
  return picture
}
