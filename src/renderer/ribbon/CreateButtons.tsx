import { useTranslation } from '../localisation'
import { openScreen } from '../open-screens'
import { useTool } from '../tool-kit/armed-tool'
import { startLettering } from '../tools/text-place/show-lettering'
import { writtenKeys } from '../tools/written-keys'
import { IconButton } from '../ui'

/** What begins a word or a monogram in the design. */
export function CreateButtons() {
  const { t } = useTranslation()
  return (
    <>
      <IconButton
        keepFocus
        icon="textPlace"
        label={t('app.ribbon.letteringTip', { keys: writtenKeys('textPlace') })}
        pressed={useTool() === 'textPlace'}
        onClick={startLettering}
      />
      <IconButton
        keepFocus
        icon="monogram"
        label={t('app.ribbon.monogramTip')}
        onClick={() => openScreen('monogram')}
      />
    </>
  )
}
