// The hoop, the split over several hoopings, and how large and where in the hoop the whole design is.
import type { DesignDocument } from '../../../shared/document/design-document'
import { shapeMoved, textMoved } from '../../../shared/document/edits/moved'
import { shapeScaler } from '../../../shared/document/edits/scaled'
import { DEFAULT_PAGE_SIZE, type HoopSize, hoopCentre } from '../../../shared/document/hoop-size'
import { nodesBox } from '../../../shared/document/nodes-box'
import { boxCentre, boxUnion } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { pointTransformed, transformScale } from '../../../shared/geometry/transform'
import { frameCentre, wayToMiddle } from '../../../shared/multi-hoop/design-frame'
import { translateLayout } from '../../../shared/multi-hoop/layout'
import type { CommandHandlers } from './handler'

/** Everything that lies on the canvas moved: objects, their lettering and the backdrop picture. */
function wholeDesignMoved(doc: DesignDocument, dx: number, dy: number): DesignDocument {
  if (dx === 0 && dy === 0) return doc
  const words = new Set(doc.shapes.map(({ textGroupId }) => textGroupId))
  const { guideImage } = doc
  return {
    ...doc,
    shapes: doc.shapes.map((shape) => shapeMoved(shape, dx, dy)),
    textObjects: doc.textObjects.map((text) => (words.has(text.id) ? textMoved(text, dx, dy) : text)),
    guideImage: guideImage && { ...guideImage, x: guideImage.x + dx, y: guideImage.y + dy },
  }
}

/** The middle of the box around all nodes, about which a design is scaled: in the middle of the hoop it stays there. */
export function designMiddle({ shapes }: DesignDocument): Point | null {
  const box = boxUnion(shapes.map(nodesBox))
  return box && boxCentre(box)
}

/** A backdrop picture stays under the objects that were drawn on it. */
export function designScaled(doc: DesignDocument, factor: number): DesignDocument {
  const middle = designMiddle(doc)
  if (!middle) return doc
  const scale = transformScale(factor, factor, middle)
  const { guideImage } = doc
  return {
    ...doc,
    shapes: doc.shapes.map(shapeScaler(doc.shapes, { x: factor, y: factor }, middle)),
    guideImage: guideImage && {
      ...guideImage,
      ...pointTransformed(guideImage, scale),
      width: guideImage.width * factor,
      height: guideImage.height * factor,
    },
  }
}

export const hoopCommands: CommandHandlers<'SetHoopSize' | 'SetMultiHoop' | 'ResizeDesign' | 'CenterDesign'> =
  {
    SetHoopSize(doc, { width, height, shape, name, recenter }) {
      const hoopSize: HoopSize = { width, height, shape: shape === 'rect' ? undefined : shape, name }
      const from = frameCentre(doc)
      const to = hoopCentre(hoopSize)
      const [dx, dy] = recenter ? [to.x - from.x, to.y - from.y] : [0, 0]
      return {
        ...wholeDesignMoved(doc, dx, dy),
        hoopSize,
        // the frame chosen last is the one that stays when the layout is taken off
        multiHoop: doc.multiHoop && { ...translateLayout(doc.multiHoop, dx, dy), previousFrame: hoopSize },
      }
    },

    SetMultiHoop(doc, { layout }) {
      const { multiHoop, hoopSize } = doc
      const frame = multiHoop?.previousFrame ?? hoopSize
      return layout
        ? { ...doc, multiHoop: { ...layout, previousFrame: layout.previousFrame ?? frame } }
        : { ...doc, multiHoop: undefined, hoopSize: frame }
    },

    ResizeDesign: (doc, { scaleFactor }) => designScaled(doc, scaleFactor),

    CenterDesign(doc, { target }) {
      const from = designMiddle(doc)
      if (!from) return doc
      const way = wayToMiddle(from, target === 'hoop' ? frameCentre(doc) : hoopCentre(DEFAULT_PAGE_SIZE))
      return wholeDesignMoved(doc, way.x, way.y)
    },
  }
