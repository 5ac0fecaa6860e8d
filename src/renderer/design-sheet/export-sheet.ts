// Makes the design's printed sheet: pictures of it in three looks, its figures, and a file where the user wants it.
import type { FileAnswer } from '../../bridge/export'
import { designDisplayName } from '../../shared/document/file-stem'
import { layoutSummary } from '../../shared/multi-hoop/summary'
import { learnLetters } from '../../shared/pdf/own-letters'
import { unprintedCharacters } from '../../shared/pdf/pdf-text'
import { puffInstructions } from '../../shared/puff/instructions'
import { machinePaceOf } from '../../shared/sewing/sewing-time'
import { appBridge } from '../bridge'
import { captureLooks } from '../captures/capture'
import { openDesigns, shownTabId } from '../document/open-designs'
import { exportStem } from '../export/use-export'
import { formatDate, t } from '../localisation'
import { getPreferences } from '../preferences/preferences'
import { sewnCount } from '../stitches/sewn-hoopings'
import type { ViewMode } from '../view/view-mode'
import type { PdfBranding } from './branding'
import { designStats } from './design-stats'
import { dataUrlToJpegBytes } from './jpeg-picture'
import { buildDesignInfoPdf, type DesignSheet, strangeSigns } from './sheet-pdf'
import { PICTURE_RATIO, type SheetPicture } from './sheet-pictures'

const LONGEST_PICTURE = 2000
const LONGEST_LOGO = 600

/** The looks on the sheet: what each is called, and what it shows. In the first one sees where in the hoop the design lies. */
const LOOKS = [
  { look: 'solid', paper: 'inHoop', label: 'app.app.solid', caption: 'app.app.solidPreviewColourRegionsAs' },
  {
    look: 'stitch',
    paper: 'alone',
    label: 'app.app.stitch',
    caption: 'app.app.stitchPreviewEveryStitchUnderlay',
  },
  {
    look: 'realistic',
    paper: 'alone',
    label: 'app.app.realistic',
    caption: 'app.app.realisticPreviewThreadRenderingFabric',
  },
] as const

/** `unprinted` are the characters that no font here has. */
type SheetAnswer = FileAnswer & { readonly unprinted?: readonly string[] }

/** `tell` hears what is being done. Rejects when the sheet can't be made. */
export async function exportDesignSheet(
  branding: PdfBranding,
  tell: (status: string) => void,
): Promise<SheetAnswer> {
  // A refusal here ends the export as cancelled, before any picture is taken.
  if (!(await appBridge.bringInStitchFile(shownTabId()))) return { ok: false, canceled: true }
  const previews = await capturePreviews(tell)
  tell(t('app.app.buildingPDF'))
  // Read once, after the captures: the shapes, name, notes and tab used from here on belong to the
  // same moment, even if the state changes during the later waits.
  const { tabs, tabId, design } = openDesigns.getState()
  const { shapes, name, hoopSize, multiHoop, notes } = design
  // A tab that isn't found gives no path and no `knownAs`; the name then falls back to the general
  // one if the design has none.
  const { filePath = null, knownAs } = tabs.find(({ id }) => id === tabId) ?? {}
  const figures = await appBridge.designFigures(tabId)
  // Without figures the sheet is still made: the steps are empty, `puff` is null, and the stats
  // hold null for what isn't known. Notes go in only if they are switched on.
  const sheet: DesignSheet = {
    designName: designDisplayName(name, filePath) ?? knownAs ?? t('app.app.untitledDesign'),
    hoopLabel: multiHoop
      ? layoutSummary(multiHoop, sewnCount())
      : t('app.app.widthHeightMm', { width: hoopSize.width, height: hoopSize.height }),
    stats: designStats(shapes, figures, machinePaceOf(getPreferences())),
    steps: figures?.steps ?? [],
    previews,
    branding,
    logoJpeg: branding.logoDataUrl ? await dataUrlToJpegBytes(branding.logoDataUrl, LONGEST_LOGO) : null,
    dateText: formatDate(new Date(), 'long'),
    notes: notes?.inPdf ? notes.text : null,
    puff: figures && puffInstructions(shapes, figures),
  }
  const signs = strangeSigns(sheet)
  // Must be done before the sheet is built, since building is what prints the letters. The signs
  // come from the filled sheet, so the brand and the notes are in it by then.
  learnLetters(await appBridge.printedLetters(signs))
  const pdf = buildDesignInfoPdf(sheet)
  tell(t('app.app.saving'))
  const answer = await appBridge.exportPdf(base64(pdf), `${exportStem()}-spec.pdf`)
  // Looked up after the letters were learnt, and added to the answer whatever its outcome.
  return { ...answer, unprinted: unprintedCharacters(signs) }
}

/**
 * A look without a picture gives an empty list, which `flat` drops, so the sheet can have fewer
 * than three. The order of the pictures is kept, though they are converted side by side. If one
 * conversion fails, the whole export rejects.
 */
async function capturePreviews(tell: (status: string) => void): Promise<SheetPicture[]> {
  // The looks asked for are taken from `LOOKS` itself, so one is found for each of them.
  const textsOf = (look: ViewMode) => LOOKS.find((one) => one.look === look)!
  const looks = LOOKS.map(({ look, paper }) => ({ look, paper, ratio: PICTURE_RATIO }))
  const pictures = await captureLooks(looks, {
    timedOut: t('app.app.stitchGenerationTimedOutTry'),
    onLook: (look) => tell(t('app.app.capturingLabelView', { label: t(textsOf(look).label) })),
  })
  const previews = pictures.map(async ({ look, picture }) =>
    picture
      ? [{ caption: t(textsOf(look).caption), jpeg: await dataUrlToJpegBytes(picture, LONGEST_PICTURE) }]
      : [],
  )
  return (await Promise.all(previews)).flat()
}

/** In pieces: a call takes only so many arguments. */
function base64(bytes: Uint8Array): string {
  // 70,000 bytes go in three pieces: 32,768, 32,768 and 4,464. `subarray` stops at the end by
  // itself.
  const PIECE = 0x8000
  let text = ''
  for (let at = 0; at < bytes.length; at += PIECE) {
    text += String.fromCharCode(...bytes.subarray(at, at + PIECE))
  }
  // Encoded in one go at the end: a piece's length is no multiple of three, so pieces encoded
  // singly would leave padding in the middle.
  return btoa(text)
}
