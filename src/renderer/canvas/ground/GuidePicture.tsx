import { useDesign } from '../../document/open-designs'
import { useLoadedPicture } from '../../stage/ground/loaded-picture'
import { isCapturing } from '../../stage/pan-and-zoom/pictures'
import { Painted } from '../../stage/pen/Painted'
import { useGuideMove } from '../../view/guide-move'
import { usePaper } from '../../view/paper'

interface GuidePictureProps {
  /** Whether this is its place over the objects rather than the one under them. */
  isOnTop: boolean
  /** While stitches are played, the picture stays under them wherever it lies else. */
  isPlaying: boolean
}

/** The picture that the design is drawn after. It is an aid, and never printed with the design. */
export function GuidePicture({ isOnTop, isPlaying }: GuidePictureProps) {
  const placement = useDesign(({ guideImage }) => guideImage)
  const picture = useLoadedPicture(useDesign(({ sourceImage }) => (placement ? sourceImage : null)))
  const { drag } = useGuideMove()
  const isPrinted = usePaper() !== null
  if (!placement?.visible || !picture || isPrinted) return null
  const { x, y, width, height, opacity } = placement
  const { dx, dy } = drag?.of === placement ? drag : { dx: 0, dy: 0 }
  return (
    <Painted
      name="guide-image"
      paint={({ context }) => {
        // A picture of the design must not be covered by the one it was drawn after.
        const liesOnTop = !!placement.onTop && !isPlaying && !isCapturing()
        if (liesOnTop !== isOnTop) return
        context.globalAlpha = opacity
        context.drawImage(picture, x + dx, y + dy, width, height)
        context.globalAlpha = 1
      }}
    />
  )
}
