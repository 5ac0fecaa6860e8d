// Pictures that are taken of a stage. They are drawn anew, in the resolution that is asked for, and without the marks
// that are there for editing only.
import type Konva from 'konva'
import { type Box, boxHeight, boxWidth } from '../../../shared/geometry/box'

/** The longer side of a picture of the content alone, in pixels. */
const LONGEST_SIDE = 900
const SMALLEST_RATIO = 0.05
const LEAST_MARGIN = 14
const MARGIN_SHARE = 0.07

/** The name of groups that are there for editing: pictures go without them. */
export const EDITING_MARKS = 'editing-marks'

let isTaken = false
/** Set while parts of the stage find out what they have to paint before the picture can be taken. */
let preparations: Promise<unknown>[] | null = null

/** True while a picture is taken: what is drawn then is drawn for the picture. */
export const isCapturing = (): boolean => isTaken

/**
 * For what takes long to paint: called as it is drawn for a picture. Answers true when the picture waits for the work and
 * is drawn again after it; false when it is taken now.
 */
export function preparesPicture(work: () => Promise<unknown>): boolean {
  preparations?.push(work())
  return preparations !== null
}

type Region = NonNullable<Parameters<Konva.Stage['toDataURL']>[0]>

/** Draws the stage as it is in a picture. */
function forPicture<T>(stage: Konva.Stage, draw: () => T): T {
  isTaken = true
  // What stands in for the design while the view moves is too coarse here.
  for (const group of stage.find('Group')) group.clearCache()
  const marks = stage.find(`.${EDITING_MARKS}`)
  for (const mark of marks) mark.hide()
  try {
    return draw()
  } finally {
    for (const mark of marks) mark.show()
    isTaken = false
  }
}

async function taken(stage: Konva.Stage, region: Region): Promise<string> {
  const works: Promise<unknown>[] = []
  preparations = works
  try {
    forPicture(stage, () => stage.toCanvas(region))
  } finally {
    preparations = null
  }
  await Promise.all(works)
  return forPicture(stage, () => stage.toDataURL({ mimeType: 'image/png', ...region }))
}

export const viewPicture = (stage: Konva.Stage, pixelRatio: number): Promise<string> =>
  taken(stage, { pixelRatio })

/** Just a part of the document, so many pixels on its longer side. */
export function partPicture(stage: Konva.Stage, part: Box, longerSide: number): Promise<string> {
  const { x, y } = stage.position()
  const scale = stage.scaleX()
  const width = boxWidth(part) * scale
  const height = boxHeight(part) * scale
  return taken(stage, {
    x: x + part.minX * scale,
    y: y + part.minY * scale,
    width,
    height,
    pixelRatio: longerSide / Math.max(width, height),
  })
}

/** A part of the document with a little room round it, wherever it lies. */
export function boxPicture(stage: Konva.Stage, box: Box, pixelRatio: number): Promise<string> {
  const { x, y } = stage.position()
  const scale = stage.scaleX()
  const width = Math.max(1, boxWidth(box)) * scale
  const height = Math.max(1, boxHeight(box)) * scale
  const margin = Math.max(LEAST_MARGIN, MARGIN_SHARE * Math.max(width, height))
  const longest = Math.max(width, height) + 2 * margin
  return taken(stage, {
    x: x + box.minX * scale - margin,
    y: y + box.minY * scale - margin,
    width: width + 2 * margin,
    height: height + 2 * margin,
    pixelRatio: Math.max(SMALLEST_RATIO, Math.min(pixelRatio, LONGEST_SIDE / longest)),
  })
}
