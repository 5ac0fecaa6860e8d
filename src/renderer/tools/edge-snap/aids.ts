// Keeps what is drawn on the edges of the picture that lies under the design.
import { type GuideImage, guidePicture } from '../../../shared/document/guide-image'
import { getDesign, openDesigns } from '../../document/open-designs'
import { storedSwitch } from '../../preferences/stored-choice'
import type { PixelMap } from '../backdrop/picture-edges'
import { pictureEdges } from '../backdrop/picture-thread'
import { type EdgeSnapAids, edgeSnapAids } from './edge-snap-aids'

/** Whether the user wants it. */
export const edgeSnap = storedSwitch('korvex.snapEdges')
export const toggleEdgeSnap = (): void => edgeSnap.set(!edgeSnap.get())

let edges: { readonly source: string; readonly map: PixelMap } | null = null
let aids: { readonly of: GuideImage; readonly value: EdgeSnapAids } | null = null

/** Null without a picture, or while its edges are still being looked for. */
export function getEdgeSnapAids(): EdgeSnapAids | null {
  const { sourceImage, guideImage } = getDesign()
  if (!edgeSnap.get() || !edges || edges.source !== sourceImage) return null
  if (!guideImage?.width || !guideImage.height) return null
  const isPlaced = ({ x, y, width, height }: GuideImage) =>
    x === guideImage.x && y === guideImage.y && width === guideImage.width && height === guideImage.height
  if (!aids || !isPlaced(aids.of)) aids = { of: guideImage, value: edgeSnapAids(edges.map, guideImage) }
  return aids.value
}

/** Has the edges at hand while they are wanted. */
export function followBackdrop(): () => void {
  let wanted: string | null = null
  const follow = async () => {
    const source = edgeSnap.get() ? guidePicture(getDesign()) : null
    if (source === wanted) return
    wanted = source
    edges = null
    aids = null
    const map = source && (await pictureEdges(source))
    if (map && source === wanted) edges = { source, map }
  }
  void follow()
  const stops = [openDesigns.subscribe(follow), edgeSnap.subscribe(follow)]
  return () => {
    for (const stop of stops) stop()
  }
}
