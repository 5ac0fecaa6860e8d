import { isLightCover, isOpenFill } from '../../../shared/document/settings/sew-types'
import { useTranslation } from '../../localisation'
import { AttrGroup, Row, Toggle } from '../../ui'
import { Note } from '../controls/Note'
import { StitchMenu } from '../stitch-menu/StitchMenu'
import { translateStitchOptions, UNDER_SEW_OPTIONS } from '../stitch-menu/stitch-options'
import { type BodyProps, takesUnderlay } from './body'

/** What is sewn under the cover stitches. */
export function UnderlayGroup({ shape, body: { value, change } }: BodyProps) {
  const { t } = useTranslation()
  const { sewType, density, underSew, underSewPattern } = value
  const reason = isOpenFill(sewType)
    ? 'app.sewAttributePanel.fillTypeLaysNoUnder'
    : isLightCover(sewType, 1 / density) && 'app.sewAttributePanel.lightAreaLaysNoUnder'
  const refusal =
    sewType === 'notSewn'
      ? t('app.sewAttributePanel.bodyNotSewn')
      : takesUnderlay(shape.type, sewType)
        ? undefined
        : t('app.sewAttributePanel.notUsedLines')
  return (
    <AttrGroup title={t('app.sewAttributePanel.underlay')} unavailable={refusal}>
      <Row label={t('app.sewAttributePanel.pattern')}>
        <StitchMenu
          value={underSewPattern}
          options={translateStitchOptions(UNDER_SEW_OPTIONS, t)}
          onChange={(pattern) => change({ underSewPattern: pattern as typeof underSewPattern })}
          disabled={!underSew}
          title={underSew ? undefined : t('app.sewAttributePanel.switchUnderSewChoosePattern')}
          ariaLabel={t('app.sewAttributePanel.underSewPattern')}
          menuId="under-sew"
        />
        <Toggle
          aria-label={t('app.sewAttributePanel.underlay')}
          checked={underSew}
          onChange={(on) => change({ underSew: on })}
        />
      </Row>
      {reason && shape.type !== 'satinColumn' && <Note>{t(reason)}</Note>}
    </AttrGroup>
  )
}
