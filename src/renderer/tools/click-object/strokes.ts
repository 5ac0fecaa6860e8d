import { appBridge } from '../../bridge'
import type { TakenArea } from '../backdrop/picture-worker'
import { type PlacedPicture, pixelPlacement, type StrokesOfArea } from './placed-picture'

/**
 * Has the engine make columns of an area, once for as long as the picture lies where it does. What comes late for a picture
 * that was moved meanwhile belongs to the place before, and nobody asks for that again.
 */
export function strokesOf(
  picture: PlacedPicture,
  { key, mask }: Pick<TakenArea, 'key' | 'mask'>,
): StrokesOfArea {
  const known = picture.strokes.get(key)
  if (known) return known
  const ask = async () => {
    const size = await picture.thread.size
    const answer = await appBridge.clickStrokeColumns({ mask, placement: pixelPlacement(picture, size!) })
    strokes.answer = answer
    return answer
  }
  const strokes: StrokesOfArea = { asked: ask() }
  picture.strokes.set(key, strokes)
  strokes.asked.catch(() => picture.strokes.delete(key))
  return strokes
}
