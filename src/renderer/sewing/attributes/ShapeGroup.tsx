import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { useTranslation } from '../../localisation'
import { AttrGroup } from '../../ui'
import { CornersControl } from '../corners/CornersControl'
import { HolesRow } from './HolesRow'

/** The corners and the holes of an object. */
export function ShapeGroup({ shape, cornersReveal }: { shape: Shape; cornersReveal?: number }) {
  const { t } = useTranslation()
  return (
    <AttrGroup title={t('app.sewAttributePanel.shape')}>
      <CornersControl shapes={[shape]} revealSignal={cornersReveal} />
      {isBlockType(shape.type) && <HolesRow shape={shape} />}
    </AttrGroup>
  )
}
