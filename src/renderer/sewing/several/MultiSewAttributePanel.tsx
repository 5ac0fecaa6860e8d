// How several selected objects are sewn. Every change is made to all of them.
import { useState } from 'react'
import { objectNames } from '../../../shared/document/edits/object-names'
import { objectCount } from '../../../shared/document/edits/words'
import { LEGACY_BORDER_WIDTH_MM } from '../../../shared/document/settings/border-attributes'
import { DEFAULT_MAX_STITCH_MM } from '../../../shared/document/settings/stitch-lengths'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { isSewnAsLaid } from '../../../shared/sewing/body-kind'
import { type BorderChoice, borderMinWidthMm, borderSewTypePatch } from '../../../shared/sewing/borders'
import { punchHolePair } from '../../../shared/sewing/punch-hole'
import { edit } from '../../document/edits'
import { useDesign } from '../../document/open-designs'
import { useSelection } from '../../document/selection'
import { RichText, useTextMemo, useTranslation } from '../../localisation'
import { AttrGroup, Button, Row, Segments, Select, Toggle } from '../../ui'
import panelStyles from '../attributes/SewAttributePanel.module.css'
import { ThreadColourRow } from '../attributes/ThreadGroup'
import { DensityField } from '../controls/DensityField'
import { DirectionField } from '../controls/DirectionField'
import {
  BORDER_WIDTH_RANGE,
  borderDensityHint,
  borderSpacingText,
  densityRange,
} from '../controls/density-fields'
import { MaxStitchField } from '../controls/MaxStitchField'
import { Measure } from '../controls/Measure'
import { PuffStitchNote } from '../controls/PuffStitchNote'
import { PullField } from '../controls/PullField'
import { StitchLengthField } from '../controls/StitchLengthField'
import { sliding, useSettings } from '../controls/use-settings'
import { CornersControl } from '../corners/CornersControl'
import { StitchMenu } from '../stitch-menu/StitchMenu'
import { BORDER_TYPE_OPTIONS, PATTERN_OPTIONS, translateStitchOptions } from '../stitch-menu/stitch-options'
import { applyToAll, applyToAllBorders, copySewing, withoutNulls } from './change-several'
import styles from './MultiSewAttributePanel.module.css'
import { sharedBody, sharedBorder, sharedUnderlay } from './shared-values'

/**
 * `cornersReveal` is passed on untouched to the corner controls as their reveal signal.
 */
interface MultiSewAttributePanelProps {
  shapes: readonly Shape[]
  cornersReveal?: number
}

/**
 * Shows the thread colour for any selection, and the sewing groups as soon as one object isn't
 * sewn as laid. An empty list counts as sewn as laid, since `every` is true of it; that keeps out
 * the groups below, which read the first shape and need at least one.
 */
export function MultiSewAttributePanel({ shapes, cornersReveal }: MultiSewAttributePanelProps) {
  const { t } = useTranslation()
  const count = objectCount(shapes)
  return (
    <div className={panelStyles.panel}>
      {/* A word needs no count. */}
      {count > 1 && (
        <p className={styles.head}>
          <RichText
            textKey="app.multiSewAttributePanel.lengthShapesSelected"
            values={{ length: count }}
            components={[<b key="length" />]}
          />
        </p>
      )}
      <AttrGroup title={t('app.multiSewAttributePanel.thread')}>
        <ThreadColourRow
          shapes={shapes}
          label={t('app.multiSewAttributePanel.colour')}
          tip={t('app.multiSewAttributePanel.recolourEverySelectedObject')}
        />
      </AttrGroup>
      {!shapes.every(isSewnAsLaid) && <SewingGroups shapes={shapes} cornersReveal={cornersReveal} />}
    </div>
  )
}

function SewingGroups({ shapes, cornersReveal }: MultiSewAttributePanelProps) {
  const { t } = useTranslation()
  // Part of the keys of the stitching and border rows. When other objects are selected, React
  // builds both anew, so nothing their hooks hold from the former selection can reach the new one.
  // An edit leaves the ids as they are and so keeps the rows mounted. The words 'body' and
  // 'border' keep the two sibling keys apart.
  const selection = shapes.map(({ id }) => id).join()
  // The punch button appears just when the selection yields such a pair, which is then the payload
  // of the command as it stands.
  const pair = punchHolePair(shapes)
  // Has three kinds of answer. Undefined makes the whole group unavailable, null means the objects
  // differ and shows 'mixed' with neither segment chosen, and true or false is what they share.
  // The control knows no undefined, so it gets null for that too.
  const underSew = sharedUnderlay(shapes)
  return (
    <>
      <StitchingRows key={`body ${selection}`} shapes={shapes} />
      <AttrGroup
        title={t('app.sewAttributePanel.underlay')}
        unavailable={underSew === undefined ? t('app.sewAttributePanel.notUsedLines') : undefined}
      >
        <Row label="" unit={underSew === null ? t('stitchMenu.mixed') : undefined}>
          <Segments
            size="small"
            label={t('app.sewAttributePanel.underlay')}
            value={underSew ?? null}
            onChange={(on) => applyToAll(shapes, { underSew: on })}
            options={[
              {
                value: true,
                label: t('app.multiSewAttributePanel.allOn'),
                tip: t('app.multiSewAttributePanel.turnUnderSewEverySelected'),
              },
              {
                value: false,
                label: t('app.multiSewAttributePanel.allOff'),
                tip: t('app.multiSewAttributePanel.turnUnderSewOFFEvery'),
              },
            ]}
          />
        </Row>
      </AttrGroup>
      <BorderRows key={`border ${selection}`} shapes={shapes} />
      <AttrGroup title={t('app.sewAttributePanel.shape')}>
        <CornersControl shapes={shapes} revealSignal={cornersReveal} />
        {pair && (
          <Row label="">
            <Button
              size="small"
              tip={t('app.multiSewAttributePanel.cutSmallerSelectedShapeOut')}
              onClick={() => edit({ type: 'AssignShapeAsHole', payload: pair })}
            >
              {t('app.multiSewAttributePanel.punchInnerAsHole')}
            </Button>
          </Row>
        )}
      </AttrGroup>
      <CopyRows shapes={shapes} />
    </>
  )
}

/**
 * Shows one set of stitching fields for all the objects. `sharedBody` boils them down to common
 * values and to flags for the fields that fit; a value that differs arrives as null and leaves its
 * field blank until the user sets one for all.
 */
function StitchingRows({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const shared = sharedBody(shapes)
  // A blank field still needs a number to work from: density and pull compensation take that of
  // the first object.
  const [{ sewAttributes: first }] = shapes
  const { density, pullCompensation, direction, maxStitchLengthMm } = shared
  // The direction is kept out of `withoutNulls` because null is a setting there, the automatic
  // direction, and has to reach the objects. In the other fields null just says that the objects
  // differ, and writing it would wipe their own values. An undefined direction wasn't part of the
  // change and is left out, so that it doesn't overwrite anything.
  const body = useSettings(
    { density, pullCompensation, direction, maxStitchLengthMm },
    (_, { direction, ...changed }) =>
      applyToAll(shapes, { ...(direction !== undefined && { direction }), ...withoutNulls(changed) }),
  )
  // The direction field uses `preview` and `change` directly, the others go through `sliding`. A
  // null direction is blank only if the objects aren't all automatic, since automatic is itself a
  // shared value.
  const { value, preview, change } = body
  return (
    <AttrGroup title={t('app.sewAttributePanel.stitching')}>
      {shared.patterns && (
        <Row label={t('app.sewAttributePanel.pattern')}>
          <StitchMenu
            value={shared.patterns.value}
            options={translateStitchOptions(PATTERN_OPTIONS[shared.patterns.family], t)}
            onChange={(patternId) => applyToAll(shapes, { patternId })}
            title={t('app.multiSewAttributePanel.patternEverySelectedObjectPicking')}
            ariaLabel={t('app.sewAttributePanel.pattern')}
            menuId="pattern-multi"
          />
        </Row>
      )}
      <DensityField
        {...sliding(body, 'density', first.density)}
        blank={value.density === null}
        isLine={shared.areLines}
        isRun={shared.areRuns}
        isFill={shared.areFills}
        stitchesPerUnit={shared.stitchesPerUnit}
      />
      <PullField
        label={t('app.sewAttributePanel.pullComp')}
        {...sliding(body, 'pullCompensation', first.pullCompensation)}
        blank={value.pullCompensation === null}
        disabled={!shared.takePull}
      />
      {shared.haveDirections && (
        <DirectionField
          value={value.direction}
          blank={value.direction === null && !shared.areAutomatic}
          onPreview={(direction) => preview({ direction })}
          onChange={(direction) => change({ direction })}
          start={() => 0}
        />
      )}
      <MaxStitchField
        {...sliding(body, 'maxStitchLengthMm', DEFAULT_MAX_STITCH_MM)}
        blank={value.maxStitchLengthMm === null}
      />
      <PuffStitchNote shapes={shapes} />
    </AttrGroup>
  )
}

/**
 * Shows the border fields that suit what the objects share: thickness for bands, a stitch length
 * for runs, otherwise a density. Changes are made by a function of each object's old border, so
 * whatever isn't touched stays as it was on that object.
 */
function BorderRows({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const { haveBorders, areBands, areRails, areRuns, sewType, density, widthMm } = sharedBorder(shapes)
  const border = useSettings({ density, widthMm }, (_, change) =>
    applyToAllBorders(shapes, (old) => {
      // The old width steps in when the change has none, so it is held to the minimum even if only
      // the density changes. Nulls are dropped first, because a default replaces undefined but not
      // null.
      const { widthMm = old.widthMm, ...changed } = withoutNulls(change)
      // The order matters: the old border, then the change, then the width raised to what this
      // object's stitch type needs. If that were 1 mm for one object and 0.5 mm for another, a
      // common 0.6 would become 1 on the first and stay 0.6 on the second. With no width at all
      // the field stays out.
      return {
        ...old,
        ...changed,
        ...(widthMm !== undefined && { widthMm: Math.max(widthMm, borderMinWidthMm(old.sewType)) }),
      }
    }),
  )
  // Supplies the numbers for blank fields and the stitch type for the density hints.
  const [{ borderAttributes: first }] = shapes
  const title = t('app.sewAttributePanel.borderOutline')
  if (!haveBorders || !first) {
    // Tells apart two reasons for the missing rows: either all the objects are of block types and
    // still don't share borders to edit, or at least one is of another type.
    const why = shapes.every(({ type }) => isBlockType(type))
      ? 'shownWhenEverySelectedObject'
      : 'notAllTakeBorder'
    return <AttrGroup title={title} unavailable={t(`app.multiSewAttributePanel.${why}`)} />
  }
  return (
    <AttrGroup title={title}>
      <Row label={t('app.sewAttributePanel.stitchType')}>
        <StitchMenu
          value={sewType}
          options={translateStitchOptions(BORDER_TYPE_OPTIONS, t)}
          onChange={(choice) =>
            applyToAllBorders(shapes, (border) => borderSewTypePatch(border, choice as BorderChoice))
          }
          title={t('app.multiSewAttributePanel.howEverySelectedObjectS')}
          ariaLabel={t('app.sewAttributePanel.borderStitchType')}
          menuId="border-type-multi"
        />
      </Row>
      {areBands && (
        <Measure
          name={t('app.sewAttributePanel.thickness')}
          label={t('app.sewAttributePanel.borderThickness')}
          {...sliding(border, 'widthMm', first.widthMm ?? LEGACY_BORDER_WIDTH_MM)}
          {...BORDER_WIDTH_RANGE}
          blank={border.value.widthMm === null}
          unit="mm"
        />
      )}
      {areRuns ? (
        <StitchLengthField
          {...sliding(border, 'density', first.density)}
          blank={border.value.density === null}
        />
      ) : (
        <Measure
          name={t('app.densityHint.density')}
          label={t('app.borderDensityHint.borderDensity')}
          title={borderDensityHint(border.value.density ?? 0, first.sewType)}
          {...sliding(border, 'density', first.density)}
          {...densityRange(areRails)}
          blank={border.value.density === null}
          of={areBands || areRails ? borderSpacingText(border.value.density ?? 0, first.sewType) : undefined}
        />
      )}
    </AttrGroup>
  )
}

/**
 * Copies the sewing of one selected object to the others. The prop is renamed because its order is
 * that of sewing, while the menu and the choice of model go by the order of selection.
 */
function CopyRows({ shapes: inSewingOrder }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const selection = useSelection()
  const all = useDesign((design) => design.shapes)
  const textObjects = useDesign((design) => design.textObjects)
  // Names are worked out over the whole design, not just the selection, and again only when its
  // shapes or text objects change.
  const names = useTextMemo(() => objectNames(all, textObjects), [all, textObjects])
  // The one that was selected first is the model, unless another is chosen.
  const byId = new Map(inSewingOrder.map((shape) => [shape.id, shape]))
  // Puts the shapes in the order they were selected: with 'c' selected before 'a', the list is c,
  // a, and c is the model at index 0. Ids that have no shape in the prop drop out through the
  // empty array. The map spares a search through all shapes for each id.
  const shapes = selection.flatMap((id) => byId.get(id) ?? [])
  // A place in the order of selection, not an id. This component has no key, so the choice
  // outlives a change of selection.
  const [index, setIndex] = useState(0)
  const [withBorder, setWithBorder] = useState(false)
  // Keeps the place inside a list that has become shorter: index 4 with three shapes left gives 2.
  // The state itself isn't changed, so 4 counts again once the list is long enough.
  const from = Math.min(index, shapes.length - 1)
  // Serves as the heading and also goes to `copySewing` with the edit.
  const title = t('app.multiSewAttributePanel.copySewAttributes')
  return (
    <AttrGroup title={title}>
      <Row label={t('app.multiSewAttributePanel.copyFrom')}>
        <Select
          wide
          label={t('app.multiSewAttributePanel.copyFrom')}
          value={from}
          onChange={setIndex}
          options={shapes.map((shape, value) => ({
            value,
            // There may be thousands: only those that are shown are put into words.
            get label() {
              // Runs when the label is read, not when the options are built. A shape without a
              // name goes by its place, counted from 1, and an applique is called that whatever
              // its sew type.
              return t('app.multiSewAttributePanel.nameSewType', {
                name: names.get(shape.id) ?? value + 1,
                sewType: isAppliqueShape(shape)
                  ? t('app.sewAttributePanel.appliqu')
                  : t(`app.sewTypes.${shape.sewAttributes.sewType}`),
              })
            },
          }))}
        />
      </Row>
      <Toggle
        row
        label={t('app.multiSewAttributePanel.alsoCopyBorder')}
        checked={withBorder}
        onChange={setWithBorder}
      />
      <Button
        wide
        tip={t('app.multiSewAttributePanel.applyShapeSSewAttributes')}
        onClick={() => copySewing(shapes[from].id, shapes, withBorder, title)}
      >
        {t('app.multiSewAttributePanel.applyToOthers')}
      </Button>
    </AttrGroup>
  )
}
