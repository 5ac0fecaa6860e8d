/*
 * Shows three buttons that start lettering, a monogram or an appliqué. Lettering and appliqué are
 * tools, so their buttons look pressed while the tool is armed and name its keys; the monogram
 * opens a screen and has no pressed state.
 */
import { useTranslation } from '../localisation'
import { openScreen } from '../open-screens'
import { useTool } from '../tool-kit/armed-tool'
import { startLettering } from '../tools/text-place/show-lettering'
import { pressToolButton } from '../tools/tool-keys'
import { TOOLS } from '../tools/tool-table'
import { writtenKeys } from '../tools/written-keys'
import { IconButton } from '../ui'

/** What begins a word, a monogram or an appliqué in the design. */
export function CreateButtons() {
  const { t } = useTranslation()
  const tool = useTool()
  // The button takes its icon and tip from this entry and asserts that both are there, so the
  // entry must keep them.
  const applique = TOOLS.applique
  return (
    <>
      <IconButton
        keepFocus
        icon="textPlace"
        label={t('app.ribbon.letteringTip', { keys: writtenKeys('textPlace') })}
        pressed={tool === 'textPlace'}
        onClick={startLettering}
      />
      <IconButton
        keepFocus
        icon="monogram"
        label={t('app.ribbon.monogramTip')}
        onClick={() => openScreen('monogram')}
      />
      <IconButton
        keepFocus
        icon={applique.icon!}
        label={t(applique.tip!, { keys: writtenKeys('applique') })}
        pressed={tool === 'applique'}
        onClick={() => pressToolButton('applique')}
      />
    </>
  )
}
