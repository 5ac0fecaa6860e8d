import { useStore } from 'zustand'
import { objectCount } from '../../../shared/document/edits/words'
import { shapesNamed } from '../../../shared/document/named-shapes'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { heardEdit } from '../../document/edits'
import { getDesign } from '../../document/open-designs'
import { getSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { shapesBox } from '../../stage/objects/boxes'
import { Heard } from '../../ui'
import { formatLen } from '../../units/lengths'
import { getUnitSystem } from '../../units/unit-system'

/**
 * Tells those who listen that a step was taken back or repeated, or that copies were made, and what the design has then; and of what
 * was moved, where it lies.
 */
export function EditHeard() {
  const { t } = useTranslation()
  const { name, turn } = useStore(heardEdit)
  const heard = () =>
    name === 'move'
      ? selectionPlace()
      : [
          t(`app.canvasArea.${name}`),
          t('app.sewTypeSelector.objects', { count: objectCount(getDesign().shapes) }),
        ]
  // The same words are only read again where they are new to the page.
  return <Heard>{name && <span key={turn}>{heard().join(', ')}</span>}</Heard>
}

/** Its left and upper edge, from the corner of the hoop. */
function selectionPlace(): string[] {
  const box = shapesBox(shapesNamed(getDesign().shapes, getSelection()))
  return box ? [box.minX, box.minY].map((edge) => formatLen(edge / UNITS_PER_MM, getUnitSystem())) : []
}
