// A line that was drawn on the canvas becomes the baseline of new lettering.
import type { TextAnswer, TextOnLine } from '../../bridge/lettering'
import type { Shape } from '../../shared/document/shape'
import type { TextPath } from '../../shared/document/text-object'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { takesLettering } from '../../shared/lettering/takes-lettering'
import type { CommandBus } from '../document/command-bus'
import { queued } from '../document/queued-work'
import { mainT } from '../localisation'
import { log } from '../log'
import { buildWord } from './build-word'
import { builtAnswer, newWordId } from './edit-word'
import { failure } from './plan-lines'

/** Builds the lettering as often as the line is changed meanwhile. */
export function putTextOnLine(bus: CommandBus, wishes: TextOnLine): Promise<TextAnswer> {
  const { shapeId, font, heightMm, sewStyle = 'satinColumns', color } = wishes
  const { text = mainT('lettering.newWording') } = wishes
  return queued(bus, 'words', async () => {
    for (;;) {
      const line = lineOf(bus, shapeId)
      if (!line) return failure('notALine')
      const path = baselineOf(line)
      const [{ x, y }] = path.points
      const built = await buildWord(newWordId(), {
        text,
        fontFamily: font.family,
        fontStyle: font.style,
        fontPath: font.path,
        faceIndex: font.faceIndex,
        heightMm,
        letterSpacingMm: 0,
        sewStyle,
        color: color ?? line.color,
        position: { x: x * UNITS_PER_MM, y: y * UNITS_PER_MM },
        path,
      })
      if (!built.ok) return built
      if (lineOf(bus, shapeId) !== line) continue
      const result = bus.dispatch({
        type: 'CompositeEdit',
        payload: {
          label: 'Lettering on a Line',
          commands: [
            { type: 'AddText', payload: { ...built.word, shapes: built.shapes } },
            { type: 'DeleteShape', payload: { shapeId } },
          ],
        },
      })
      if (!result.ok) return result
      log.info(`[text] Lettering set along line ${shapeId}: ${built.word.id}`)
      return builtAnswer(built)
    }
  })
}

const lineOf = (bus: CommandBus, id: string): Shape | undefined =>
  bus.getState().shapes.find((shape) => shape.id === id && takesLettering(shape))

/** Whichever way the line was drawn, the lettering reads from left to right. */
function baselineOf({ points, curved, cornerNodes, cornersExplicit }: Shape): TextPath {
  const last = points.length - 1
  const isBackward = points[last].x < points[0].x
  const corners = isBackward ? cornerNodes?.map((node) => last - node) : cornerNodes
  return {
    points: (isBackward ? points.toReversed() : points).map(({ x, y }) => ({
      x: x / UNITS_PER_MM,
      y: y / UNITS_PER_MM,
    })),
    ...(curved && { curved }),
    ...(corners?.length && { cornerNodes: corners }),
    ...(cornersExplicit && { cornersExplicit }),
    side: 'above',
    align: 'center',
  }
}
