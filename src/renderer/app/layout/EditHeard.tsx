import { useStore } from 'zustand'
import { objectCount } from '../../../shared/document/edits/words'
import { heardEdit } from '../../document/edits'
import { getDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { Heard } from '../../ui'

/** Tells those who listen that a step was taken back or repeated, or that copies were made, and what the design has then. */
export function EditHeard() {
  const { t } = useTranslation()
  const { name, turn } = useStore(heardEdit)
  const heard = () => [
    t(`app.canvasArea.${name}`),
    t('app.sewTypeSelector.objects', { count: objectCount(getDesign().shapes) }),
  ]
  // The same words are only read again where they are new to the page.
  return <Heard>{name && <span key={turn}>{heard().join(', ')}</span>}</Heard>
}
