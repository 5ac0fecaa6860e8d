/*
 * Shows what steers the stitches of an object and offers the means to change it. Direction lines
 * take the place of the angle field, while guides get a row of their own beside either. Drawing is
 * handed to the tools on the canvas through `directStitches` and `layGuide`; removing is an edit
 * that sets the whole list to null. The angle goes through `body`, with a preview and a change.
 */
import { takesDirection } from '../../../shared/document/settings/sew-types'
import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { autoDirectionDeg } from '../../../shared/sewing/auto-direction'
import { isParting } from '../../../shared/sewing/direction-lines'
import { edit } from '../../document/edits'
import { useTranslation } from '../../localisation'
import { layGuide } from '../../tools/angle-guide/laying-guide'
import { directStitches } from '../../tools/stitch-direction/laying-lines'
import { writtenKeys } from '../../tools/written-keys'
import { Button, IconButton, Row, withReason } from '../../ui'
import { DirectionField } from '../controls/DirectionField'
import { Note } from '../controls/Note'
import { useVerdict } from '../controls/use-verdict'
import type { BodyProps } from './body'
import styles from './DirectionRows.module.css'
import { directionWarning } from './direction-warning'

/** Which way the stitches run: one angle, lines that turn them, or guides that they follow. */
export function DirectionRows({ shape, body }: BodyProps) {
  const { t } = useTranslation()
  // An empty list counts as none, just like a missing one.
  const hasLines = !!shape.directionLines?.length
  const hasGuides = !!shape.angleGuides?.length
  // Has to stay below the hook, as React needs the same hooks on each render even if the type of
  // the shape changes.
  if (shape.type === 'satinColumn') return null
  // The last row offers what the object lacks: with lines only a guide, with guides only the
  // lines, with neither both. With both it is dropped, as it would be empty. `start` is a
  // function, so the automatic angle isn't worked out on each render here.
  return (
    <>
      {hasLines ? (
        <DirectionLinesRow shape={shape} />
      ) : (
        <DirectionField
          value={body.value.direction}
          refusal={
            takesDirection(body.value.sewType) ? undefined : t('app.sewAttributePanel.stitchesFollowShape')
          }
          onPreview={(direction) => body.preview({ direction })}
          onChange={(direction) => body.change({ direction })}
          start={() => autoDirectionDeg(shape)}
        />
      )}
      {hasGuides && <GuidesRow shape={shape} />}
      {isBlockType(shape.type) && !(hasLines && hasGuides) && (
        <Row label="">
          {!hasLines && (
            <Button
              size="small"
              icon="pencil"
              tip={t('app.sewAttributePanel.drawDirectionLinesAcrossObject', {
                keys: writtenKeys('stitchDirection'),
              })}
              onClick={() => directStitches(shape.id)}
            >
              {t('app.sewAttributePanel.lines')}
            </Button>
          )}
          {!hasGuides && <DrawGuide shape={shape} />}
        </Row>
      )}
    </>
  )
}

function DirectionLinesRow({ shape }: { shape: Shape }) {
  const { t } = useTranslation()
  const { id: shapeId, directionLines = [] } = shape
  // Parting lines don't turn the stitches and aren't counted: three lines of which one is parting
  // give 2. The button that removes the lines takes the parting ones too.
  const { length } = directionLines.filter((line) => !isParting(line))
  // One line alone can't turn anything, so a verdict is asked for only from two lines on; null
  // stands for no question.
  const verdict = useVerdict(length > 1 ? shape : null)
  const warning = directionWarning(shape, verdict?.directionLines)
  // The text says that the lines turn the stitches only if there are at least two and no warning
  // speaks against it. Otherwise it just gives their number.
  const isTurning = length > 1 && !warning
  return (
    <>
      <Row label={t('app.sewAttributePanel.direction')}>
        <span className={styles.status}>
          {isTurning
            ? t('app.sewAttributePanel.directionLinesTurning', { count: length })
            : t('app.sewAttributePanel.directionLines', { count: length })}
        </span>
        <IconButton
          icon="pencil"
          size="small"
          label={t('app.sewAttributePanel.addMoveRemoveObjectS', { keys: writtenKeys('stitchDirection') })}
          onClick={() => directStitches(shapeId)}
        />
        <IconButton
          icon="close"
          size="small"
          label={t('app.sewAttributePanel.removeEveryDirectionLineObject')}
          onClick={() => edit({ type: 'SetDirectionLines', payload: { shapeId, directionLines: null } })}
        />
      </Row>
      <Note kind="warning">{warning}</Note>
    </>
  )
}

function GuidesRow({ shape }: { shape: Shape }) {
  const { t } = useTranslation()
  const { id: shapeId, angleGuides = [], sewAttributes } = shape
  // With exactly one guide the row below offers a second, and from two on no more. This holds
  // beside direction lines as well, where the last row of `DirectionRows` is gone.
  const guideCount = angleGuides.length
  return (
    <>
      <Row label={t('app.sewAttributePanel.followShapeFill')}>
        <span className={styles.status}>
          {t('app.sewAttributePanel.turningGuides', { count: guideCount })}
        </span>
        <IconButton
          icon="close"
          size="small"
          label={t('app.sewAttributePanel.removeAllGuidesRestoreSingle')}
          onClick={() => edit({ type: 'SetAngleGuides', payload: { shapeId, angleGuides: null } })}
        />
      </Row>
      {guideCount === 1 && (
        <Row label="">
          <DrawGuide shape={shape} />
        </Row>
      )}
      {sewAttributes.sewType !== 'fill' && <Note>{t('app.sewAttributePanel.setSewTypeFillSee')}</Note>}
    </>
  )
}

/** A fill can follow one guide, or run between two. */
function DrawGuide({ shape }: { shape: Shape }) {
  const { t } = useTranslation()
  const hasLines = !!shape.directionLines?.length
  // False without guides too, so the button then offers a first one.
  const isSecond = shape.angleGuides?.length === 1
  // Compared with null because 0 is an angle that was set; a test for a falsy value would take it
  // for an automatic direction.
  const now =
    shape.sewAttributes.direction === null
      ? t('app.sewAttributePanel.notFollowingOrdinary')
      : t('app.sewAttributePanel.notFollowingDirection')
  // What the tip adds, by rank: that guides and lines don't work together comes first, even for a
  // second guide. Without lines a second guide needs no addition, and a first one gets what holds
  // as long as nothing is followed.
  const addition = hasLines ? t('dockHints.guidesLinesGiveWay') : isSecond ? undefined : now
  return (
    <Button
      size="small"
      icon="pencil"
      tip={withReason(t('app.sewAttributePanel.drawDirectionalGuideFillAngle'), addition)}
      onClick={() => layGuide(shape.id)}
    >
      {isSecond ? t('app.sewAttributePanel.add2ndRail') : t('app.sewAttributePanel.drawGuide')}
    </Button>
  )
}
