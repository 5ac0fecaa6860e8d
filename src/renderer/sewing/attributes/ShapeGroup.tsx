import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { leavesHoles } from '../../../shared/sewing/vocabulary'
import { dispatch } from '../../document/edits'
import { useTranslation } from '../../localisation'
import { AttrGroup, Button, IconButton, Row } from '../../ui'
import { Note } from '../controls/Note'
import { CornersControl } from '../corners/CornersControl'
import { startTool } from './start-tool'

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

function HolesRow({ shape }: { shape: Shape }) {
  const { t } = useTranslation()
  const count = shape.holes?.length ?? 0
  return (
    <>
      <Row label={t('app.sewAttributePanel.holes', count ? { count } : undefined)}>
        <Button
          size="small"
          icon="pencil"
          tip={t('app.sewAttributePanel.clickPointsCanvasDrawInterior')}
          onClick={() => startTool('hole', shape.id)}
        >
          {t('app.toolLabel.drawHole')}
        </Button>
        {count > 0 && (
          <IconButton
            icon="bin"
            size="small"
            label={t('app.sewAttributePanel.removeMostRecentlyAddedHole')}
            onClick={() =>
              dispatch({ type: 'RemoveHole', payload: { shapeId: shape.id, holeIndex: count - 1 } })
            }
          />
        )}
      </Row>
      {count > 0 && !leavesHoles(shape.sewAttributes.sewType) && (
        <Note>{t('app.sewAttributePanel.stitchTypeSewsAcrossHoles')}</Note>
      )}
    </>
  )
}
