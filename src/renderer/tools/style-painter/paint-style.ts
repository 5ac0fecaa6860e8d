// The style painter: takes the sewing of one object and gives it to others, click by click.
import { createStore } from 'zustand/vanilla'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { isSewnAsLaid } from '../../../shared/sewing/body-kind'
import { copiedSewing } from '../../../shared/sewing/copied-sewing'
import { edit } from '../../document/edits'
import { getDesign } from '../../document/open-designs'
import { setSelection } from '../../document/selection'
import { t } from '../../localisation'

interface StylePainter {
  /** The object whose style is painted. */
  readonly sourceId: string | null
  /** Why the last click painted nothing. */
  readonly error: string | null
}

const CLEAN: StylePainter = { sourceId: null, error: null }
export const stylePainter = createStore<StylePainter>(() => CLEAN)

export const forgetStyle = (): void => stylePainter.setState(CLEAN)

/** Why the object goes on being sewn as it is, whatever style it is given; null when it takes this one. */
export function styleRefusal(source: Shape, target: Shape): string | null {
  if (isSewnAsLaid(target)) return t('app.stylePainter.laidStitchesTakeNoStyle')
  if (isAppliqueShape(target) && !isAppliqueShape(source)) return t('app.stylePainter.appliqueTakesNoStyle')
  return null
}

/** A click on an object: the first one is the source. */
export async function paintStyle(shapeId: string): Promise<void> {
  const find = (id: string | null) => getDesign().shapes.find((shape) => shape.id === id)
  const target = find(shapeId)
  const { sourceId } = stylePainter.getState()
  if (!target || shapeId === sourceId) return
  if (!sourceId) {
    stylePainter.setState({ sourceId: shapeId, error: null })
    setSelection([shapeId])
    return
  }
  const source = find(sourceId)
  if (!source) {
    stylePainter.setState({ sourceId: null, error: t('app.app.pickedSourceObjectGonePick') })
    return
  }
  const isRegion = isRegionShape(source.type)
  if (isRegion !== isRegionShape(target.type)) {
    stylePainter.setState({
      error: t(isRegion ? 'app.stylePainter.shapeStyleOnLine' : 'app.stylePainter.lineStyleOnShape'),
    })
    return
  }
  const error = styleRefusal(source, target)
  stylePainter.setState({ error })
  if (error) return
  const commands = copiedSewing(source, target, true)
  await edit({ type: 'CompositeEdit', payload: { label: t('app.app.paintStyle'), commands } })
}
