// Pictures of the design for sheets and exports. The canvas takes them, so a capture borrows it: the selection marks go,
// the design is fitted, the looks change, and then everything is as the user had it.
import { everythingHandedIn } from '../document/edits-in-turn'
import { getKindFilter, setKindFilter } from '../document/kind-filter'
import { getDesign, shownTabId } from '../document/open-designs'
import { getHiddenShapes, getSelection, setHiddenShapes, setSelection } from '../document/selection'
import { t } from '../localisation'
import { armPlayer } from '../player/shown-sequence'
import { areStitchesReady, onStitchesChanged } from '../stitches/stitch-cache'
import { needStitches } from '../stitches/stitch-wishes'
import { type CanvasHandle, getCanvas } from '../view/canvas-handle'
import { type Paper, setPaper } from '../view/paper'
import { getViewMode, setViewMode, type ViewMode } from '../view/view-mode'
import { besideFile } from '../view/viewed-file'
import { printedPart } from './printed-part'

const PIXEL_RATIO = 2
/** The longer side of printed pictures in pixels: across a sheet of paper, every thread shows. */
const PRINTED_SIDE = 2000
const STITCHES_TIMEOUT_MS = 120_000
/** What the canvas takes to draw a new look. */
const SETTLE_MS = 350

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms))
const frame = () => new Promise((resolve) => requestAnimationFrame(resolve))

async function borrowed<T>(work: (canvas: CanvasHandle) => Promise<T>): Promise<T> {
  await everythingHandedIn()
  const canvas = getCanvas()
  if (!canvas) throw new Error(t('app.app.canvasNotReady'))
  const tabId = shownTabId()
  const selection = getSelection()
  const view = canvas.getView()
  const mode = getViewMode()
  setSelection([])
  try {
    return await work(canvas)
  } finally {
    setPaper(null)
    setViewMode(mode)
    setSelection(selection, tabId)
    if (tabId === shownTabId()) canvas.setView(view)
  }
}

/** Hidden objects are sewn all the same. Answers the function that hides them again. */
function showEverything(): () => void {
  const tabId = shownTabId()
  const hidden = getHiddenShapes()
  const kind = getKindFilter()
  setHiddenShapes(new Set())
  setKindFilter(null)
  return () => {
    setHiddenShapes(hidden, tabId)
    setKindFilter(kind, tabId)
  }
}

export interface WantedLook {
  readonly look: ViewMode
  /** For a sheet of paper. */
  readonly paper?: Paper
  /** The width of a printed picture for each of its height; without one it is as wide as what it shows. */
  readonly ratio?: number
}

export interface LookPicture {
  readonly look: ViewMode
  /** A PNG as a data URL; null when the canvas gave none. */
  readonly picture: string | null
}

interface Wishes {
  /** Said when the stitches don't come. */
  timedOut: string
  onLook?: (look: ViewMode) => void
}

/**
 * The design in each look, without a machine file that lies over it: what the user wants of one is a part of the design by
 * then. Rejects when the stitches don't come; an object that can't be sewn is not waited for.
 */
export const captureLooks = (looks: readonly WantedLook[], wishes: Wishes): Promise<LookPicture[]> =>
  besideFile(() => designLooks(looks, wishes))

const designLooks = (looks: readonly WantedLook[], { timedOut, onLook }: Wishes): Promise<LookPicture[]> =>
  borrowed(async (canvas) => {
    // It would show the design half sewn.
    armPlayer(false)
    const hideAgain = showEverything()
    try {
      const pictures: LookPicture[] = []
      for (const { look, paper = null, ratio } of looks) {
        onLook?.(look)
        setViewMode(look)
        setPaper(paper)
        if (look === 'stitch' || look === 'realistic') await stitchesCome(timedOut)
        const part = paper && printedPart(getDesign(), paper, ratio)
        if (part) canvas.fitToPart(part)
        else canvas.fitToView({ capture: true })
        await pause(SETTLE_MS)
        const picture = part ? canvas.toPartPngDataUrl(part, PRINTED_SIDE) : canvas.toPngDataUrl(PIXEL_RATIO)
        pictures.push({ look, picture: await picture })
      }
      return pictures
    } finally {
      hideAgain()
    }
  })

/** The canvas as it stands, without the marks of the selection. */
export const captureView = (): Promise<string | null> =>
  borrowed(async (canvas) => {
    await frame()
    await frame()
    return canvas.toPngDataUrl(PIXEL_RATIO)
  })

async function stitchesCome(timedOut: string): Promise<void> {
  const endNeed = needStitches()
  let stop = () => {}
  let timer: ReturnType<typeof setTimeout> | undefined
  try {
    await new Promise<void>((resolve, reject) => {
      const look = () => areStitchesReady() && resolve()
      stop = onStitchesChanged(look)
      timer = setTimeout(() => reject(new Error(timedOut)), STITCHES_TIMEOUT_MS)
      look()
    })
  } finally {
    clearTimeout(timer)
    stop()
    endNeed()
  }
}
