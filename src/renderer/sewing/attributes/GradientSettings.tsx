import { GRADIENT_RANGE_PCT } from '../../../shared/document/settings/setting-ranges'
import {
  GRADIENT_DEFAULT_END_PCT,
  GRADIENT_DEFAULT_START_PCT,
} from '../../../shared/document/settings/sew-attributes'
import { colourBlendCommands } from '../../../shared/sewing/colour-blend'
import { dispatch } from '../../document/edits'
import { getDesign, shownTabId } from '../../document/open-designs'
import { selectMade } from '../../editing/select'
import { useTranslation } from '../../localisation'
import { Button, IconButton, Row } from '../../ui'
import { Measure } from '../controls/Measure'
import { sliding } from '../controls/use-settings'
import type { BodyProps } from './body'

/** How dense a gradient fill is where it begins and where it ends, and its blend into a second colour. */
export function GradientSettings({ shape, body }: BodyProps) {
  const { t } = useTranslation()
  const { value, change } = body
  const { gradientStart = GRADIENT_DEFAULT_START_PCT, gradientEnd = GRADIENT_DEFAULT_END_PCT } = value

  const blend = async () => {
    const tabId = shownTabId()
    const copyId = `blend-${Date.now()}`
    const order = getDesign().shapes.map(({ id }) => id)
    const commands = colourBlendCommands(shape, value, copyId, order)
    const label = t('app.sewAttributePanel.makeColourBlend')
    const answer = await dispatch({ type: 'CompositeEdit', payload: { label, commands } }, tabId)
    if (answer.ok) selectMade([copyId], tabId)
  }
  const range = { ...GRADIENT_RANGE_PCT, step: 1, decimals: 0, unit: '%' }
  return (
    <>
      <Measure
        {...range}
        label={t('app.sewAttributePanel.gradientStart')}
        title={t('app.sewAttributePanel.densityGradientSStartTop')}
        {...sliding(body, 'gradientStart', GRADIENT_DEFAULT_START_PCT)}
      />
      <Measure
        {...range}
        label={t('app.sewAttributePanel.gradientEnd')}
        title={t('app.sewAttributePanel.densityGradientSEndBottom')}
        {...sliding(body, 'gradientEnd', GRADIENT_DEFAULT_END_PCT)}
      />
      <Row label="">
        <Button size="small" tip={t('app.sewAttributePanel.blendIntoSecondColourCopy')} onClick={blend}>
          {t('app.sewAttributePanel.makeColourBlend')}
        </Button>
        <IconButton
          icon="swap"
          size="small"
          label={t('app.sewAttributePanel.swapStartEndGradientRuns')}
          onClick={() => change({ gradientStart: gradientEnd, gradientEnd: gradientStart })}
        />
      </Row>
    </>
  )
}
