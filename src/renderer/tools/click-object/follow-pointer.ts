// Shows what a click would take up, while the pointer is over the artwork.
import type { Point } from '../../../shared/geometry/point'
import { newestOnly } from '../../../shared/newest-only'
import type { StrokePieces } from '../../../shared/tracing/traced/region-columns'
import { getDesign, openDesigns } from '../../document/open-designs'
import { getHover, onHover, setHover } from '../../tool-kit/hover'
import type { CanvasPointer, PointerKeys } from '../../tool-kit/pointer'
import type { ClickIntent } from '../backdrop/areas/tinted-pixels'
import type { SeenArea } from '../backdrop/picture-worker'
import { showClickPreview } from './click-preview'
import { type ClickSettings, clickSettings } from './click-settings'
import { leavePicture, type PlacedPicture, placedPicture, placeOnPicture } from './placed-picture'
import { pieceOutline, strokePieceAt, strokePieces } from './stroke-pick'
import { strokesOf } from './strokes'

/** The pointer rests so long on an area before the engine is asked for its strokes. */
const REST_MS = 180

/**
 * The last tinted bitmap with the source, intent and key it was made for. look() compares source
 * and intent before it offers the key again, and refresh() draws the bitmap.
 */
interface Tinted {
  readonly source: string
  readonly intent: ClickIntent
  readonly key: string
  readonly picture: ImageBitmap
}

/**
 * Stroke mode ignores the keys, so Shift and Alt don't change its tint. In area mode Alt is tested
 * first: with both held, the intent is 'cut'.
 */
function clickIntent({ mode }: ClickSettings, { shift, alt }: PointerKeys): ClickIntent {
  if (mode === 'stroke') return 'new'
  if (alt) return 'cut'
  return shift ? 'add' : 'new'
}

/** The strokes that a click would make. */
function clickedOutlines(strokes: StrokePieces, { point, shift }: CanvasPointer) {
  const pieces = strokePieces(strokes)
  const piece = strokePieceAt(pieces, point)
  // With Shift all pieces are outlined, wherever on the area the pointer is. Without it, a point
  // that hits no piece gives no outline.
  return (shift ? pieces : piece ? [piece] : []).map(pieceOutline)
}

/** Works for as long as the tool is in hand. */
export function followArtwork(): () => void {
  // True once the tool has been put down; it says nothing about where the pointer is. Work that
  // was waiting meanwhile checks it.
  let isOver = false
  let tinted: Tinted | null = null
  let resting: ReturnType<typeof setTimeout> | undefined

  const look = async (picture: PlacedPicture, pointer: CanvasPointer): Promise<SeenArea | null> => {
    const place = placeOnPicture(pointer.point, picture)
    if (!place) return null
    const { source } = picture
    const settings = clickSettings.get()
    const { tolerance } = settings
    const intent = clickIntent(settings, pointer)
    const shown = tinted?.source === source && tinted.intent === intent ? tinted.key : null
    const seen = await picture.thread.look({ ...place, tolerance, intent, shown })
    // An answer without a bitmap leaves the last one in place, and refresh() draws that one again.
    if (seen?.tinted) tinted = { source, intent, key: seen.key, picture: seen.tinted }
    return seen
  }

  const askForStrokes = async (picture: PlacedPicture, place: Point) => {
    const taken = await picture.thread.take({ ...place, tolerance: clickSettings.get().tolerance })
    // A failure is told when somebody clicks there, and the next move of the pointer asks anew.
    if (taken)
      strokesOf(picture, taken).asked.then(
        () => refresh(),
        () => {},
      )
  }

  const refresh = newestOnly<void>(async () => {
    // Each run drops the waiting request, so strokes are asked for only when 180 ms pass without
    // another refresh.
    clearTimeout(resting)
    if (isOver) return
    const picture = placedPicture(getDesign())
    const pointer = getHover()
    const seen = picture && pointer && (await look(picture, pointer))
    // The tool may have been put down during the wait. Its preview is cleared by then, and drawing
    // here would bring it back.
    if (isOver) return
    if (!seen || !tinted || !getHover()) return showClickPreview(null)
    const { place } = picture
    const size = (await picture.thread.size)!
    // Document units for one picture pixel. A picture 1000 pixels wide, placed at x 10 with width
    // 200, has 0.2: a box at pixel 50, 100 wide, is shown at x 20 with width 20.
    const [unitsX, unitsY] = [place.width / size.width, place.height / size.height]
    const { x, y, w, h } = seen.box
    const wantsStrokes = clickSettings.get().mode === 'stroke'
    const strokes = wantsStrokes ? picture.strokes.get(seen.key) : undefined
    // An entry that still waits for its answer starts no second timer; the rings stay empty until
    // an answer is ok.
    if (wantsStrokes && !strokes)
      resting = setTimeout(askForStrokes, REST_MS, picture, placeOnPicture(pointer.point, picture))
    showClickPreview({
      area: {
        picture: tinted.picture,
        x: place.x + x * unitsX,
        y: place.y + y * unitsY,
        width: w * unitsX,
        height: h * unitsY,
      },
      rings: strokes?.answer?.ok ? clickedOutlines(strokes.answer, pointer) : [],
    })
  })

  /** The preview tells what Shift and Alt would do, without the pointer having to move. */
  const keyChanged = ({ shiftKey: shift, altKey: alt, ctrlKey, metaKey }: KeyboardEvent) => {
    const pointer = getHover()
    // A held key repeats keydown with the same state, which ends here. Ctrl alone doesn't count,
    // as neither tint nor rings depend on it.
    if (pointer && (pointer.shift !== shift || pointer.alt !== alt))
      setHover({ pointer: { ...pointer, shift, alt, ctrl: ctrlKey || metaKey } })
  }

  addEventListener('keydown', keyChanged)
  addEventListener('keyup', keyChanged)
  const stops = [onHover, clickSettings.subscribe, openDesigns.subscribe].map((follow) =>
    follow(() => refresh()),
  )
  // The subscriptions report changes only, so the pointer's present place needs a first look.
  refresh()
  return () => {
    isOver = true
    clearTimeout(resting)
    for (const stop of stops) stop()
    removeEventListener('keydown', keyChanged)
    removeEventListener('keyup', keyChanged)
    showClickPreview(null)
    // Ends the picture's thread and forgets its strokes, so it comes after everything that could
    // still start a refresh has been stopped.
    leavePicture()
  }
}
