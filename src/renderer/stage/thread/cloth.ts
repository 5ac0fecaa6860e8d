// The cloth that a design lies on. Every stage has a painter of its own, which keeps the cloth at the stage's zoom:
//
//     const drawCloth = createClothPainter()
//     drawCloth(context, fabricColor)
import { CLOTH_REPEAT, clothLight, weaveSeen } from '../../../shared/thread-look/cloth'
import { threadRgb } from '../../../shared/thread-look/shade'

/** A piece of cloth that can be laid out side by side, at one zoom. */
interface Piece {
  readonly colour: string
  readonly scale: number
  readonly side: number
  readonly pattern: CanvasPattern
}

/** Larger pieces would take long to paint; nearer than this the cloth gets soft, as behind a lens. */
const MOST_PX = 1024

/** Where a piece is stretched while the zoom changes. */
let stretched: OffscreenCanvas | null = null

/**
 * Fills the whole canvas. The cloth stays where it is on the document, which the context's transform tells. While the
 * zoom changes, the last piece is stretched; for a picture that is taken, `isPicture` has it painted anew at once.
 */
export type ClothPainter = (context: CanvasRenderingContext2D, colour: string, isPicture?: boolean) => void

export function createClothPainter(): ClothPainter {
  let piece: Piece | null = null
  let lastScale = 0
  return (context, colour, isPicture = false) => {
    // A stage has no size before it is measured.
    if (!context.canvas.width || !context.canvas.height) return
    const { a: scale } = context.getTransform()
    const isSteady = scale === lastScale || isPicture
    lastScale = scale
    if (piece?.colour !== colour || (isSteady && piece.scale !== scale))
      piece = makePiece(context, colour, scale)
    if (piece) drawPiece(context, piece)
  }
}

function drawPiece(context: CanvasRenderingContext2D, piece: Piece): void {
  const { a: scale, e, f } = context.getTransform()
  const repeat = CLOTH_REPEAT * scale
  context.save()
  context.resetTransform()
  if (piece.scale !== scale && repeat <= MOST_PX) drawStretched(context, piece, scale, e, f)
  else {
    // At its own zoom the piece is drawn pixel by pixel, which is much faster.
    const stretch = piece.scale === scale && piece.side < MOST_PX ? 1 : repeat / piece.side
    piece.pattern.setTransform(new DOMMatrix([stretch, 0, 0, stretch, Math.round(e), Math.round(f)]))
    context.fillStyle = piece.pattern
    context.fillRect(0, 0, context.canvas.width, context.canvas.height)
  }
  context.restore()
}

/** Stretches a small part of the cloth and lays it out side by side: all of the canvas would take several times as long. */
function drawStretched(
  context: CanvasRenderingContext2D,
  { colour, pattern, side, scale: sharpScale }: Piece,
  scale: number,
  x: number,
  y: number,
): void {
  stretched ??= new OffscreenCanvas(MOST_PX, MOST_PX)
  const part = stretched.getContext('2d')
  if (!part) return
  const repeat = CLOTH_REPEAT * scale
  // The more repeats there are in it, the less it matters that it ends on a whole pixel.
  const width = Math.round(repeat * Math.max(1, Math.floor(MOST_PX / 2 / repeat)))
  pattern.setTransform(new DOMMatrix([repeat / side, 0, 0, repeat / side, 0, 0]))
  part.fillStyle = pattern
  part.fillRect(0, 0, width, width)
  // From farther away, less is seen of the weave.
  part.globalAlpha = Math.max(0, 1 - weaveSeen(scale) / weaveSeen(sharpScale))
  part.fillStyle = colour
  part.fillRect(0, 0, width, width)
  part.globalAlpha = 1
  const first = (place: number) => (Math.round(place) % width) - (place > 0 ? width : 0)
  for (let top = first(y); top < context.canvas.height; top += width) {
    for (let left = first(x); left < context.canvas.width; left += width) {
      context.drawImage(stretched, 0, 0, width, width, left, top, width, width)
    }
  }
}

function makePiece(context: CanvasRenderingContext2D, colour: string, scale: number): Piece | null {
  const side = Math.min(MOST_PX, Math.max(1, Math.round(CLOTH_REPEAT * scale)))
  const pixel = CLOTH_REPEAT / side
  const seen = weaveSeen(scale)
  const { r, g, b } = threadRgb(colour)
  const picture = new ImageData(side, side)
  for (let y = 0, at = 0; y < side; y++) {
    for (let x = 0; x < side; x++, at += 4) {
      // Two samples are enough for yarns that are wider than a pixel.
      const light =
        (clothLight((x + 0.25) * pixel, (y + 0.25) * pixel, seen) +
          clothLight((x + 0.75) * pixel, (y + 0.75) * pixel, seen)) /
        2
      picture.data[at] = r * light
      picture.data[at + 1] = g * light
      picture.data[at + 2] = b * light
      picture.data[at + 3] = 255
    }
  }
  const canvas = new OffscreenCanvas(side, side)
  canvas.getContext('2d')?.putImageData(picture, 0, 0)
  const pattern = context.createPattern(canvas, 'repeat')
  return pattern && { colour, scale, side, pattern }
}
