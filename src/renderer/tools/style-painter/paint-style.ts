// The style painter: takes the sewing of one object and gives it to others, click by click.
import { createStore } from 'zustand/vanilla'
import { isRegionShape } from '../../../shared/document/shape-types'
import { isSewnAsLaid } from '../../../shared/sewing/body-kind'
import { withSewingOf } from '../../../shared/sewing/sew-type-change'
import { dispatch } from '../../document/edits'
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
    stylePainter.setState({ error: t(isRegion ? 'app.app.shapeStyleOnLine' : 'app.app.lineStyleOnShape') })
    return
  }
  if (isSewnAsLaid(target)) {
    stylePainter.setState({ error: t('app.app.laidStitchesTakeNoStyle') })
    return
  }
  stylePainter.setState({ error: null })
  const sewAttributes = withSewingOf(target, source)
  const { borderAttributes } = source
  const commands = [
    { type: 'SetSewAttributes', payload: { shapeId, sewAttributes } },
    { type: 'SetBorderAttributes', payload: { shapeId, borderAttributes } },
  ]
  await dispatch({ type: 'CompositeEdit', payload: { label: t('app.app.paintStyle'), commands } })
}
