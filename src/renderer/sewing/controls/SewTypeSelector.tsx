// The rows in which the stitch of an object's body and of its border are chosen.
import { useState } from 'react'
import { letteringRowText } from '../../../shared/document/edits/design-rows'
import { objectCount } from '../../../shared/document/edits/words'
import { nameText } from '../../../shared/document/names'
import type { SewType } from '../../../shared/document/settings/sew-types'
import { type Shape, takesBorder } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { isSewnAsLaid } from '../../../shared/sewing/body-kind'
import { borderSewTypeValue } from '../../../shared/sewing/borders'
import { sewTypeSteps } from '../../../shared/sewing/sew-type-change'
import { editObjects } from '../../document/edit-objects'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { Row } from '../../ui'
import { StitchMenu } from '../stitch-menu/StitchMenu'
import {
  BORDER_TYPE_OPTIONS,
  LINE_OPTIONS,
  REGION_OPTIONS,
  type StitchOption,
  translateStitchOptions,
} from '../stitch-menu/stitch-options'
import { chooseBorderType } from './border-type'

const NOTHING = '—'

interface SewTypeStaticProps {
  label: string
  value: string
  icon?: Pick<StitchOption, 'family' | 'icon'>
  why?: string
}

/** A type that can't be chosen. */
export function SewTypeStatic({ label, value, icon, why = value }: SewTypeStaticProps) {
  return (
    <Row label={label}>
      <StitchMenu
        value={value}
        options={[{ value, label: value, family: 'fill', icon: '', ...icon }]}
        onChange={() => {}}
        title={value === NOTHING ? '' : why}
        disabled
        ariaLabel={label}
        menuId="stitch-type-static"
      />
    </Row>
  )
}

interface SewTypeSelectorProps {
  shapes: readonly Shape[]
  label?: string
}

/** How the bodies of the objects are sewn. */
export function SewTypeSelector({ shapes, label }: SewTypeSelectorProps) {
  const { t } = useTranslation()
  const [pending, setPending] = useState<string | null>(null)
  const title = label ?? t('app.sewTypeSelector.stitchType')
  const regions = shapes.filter(({ type }) => isRegionShape(type))
  const columns = shapes.filter(({ type }) => type === 'satinColumn')
  const words = useDesign((design) => design.textObjects)

  if (!shapes.length) return <SewTypeStatic label={title} value={NOTHING} />
  if (shapes.every(({ manualStitches }) => manualStitches))
    return <SewTypeStatic label={title} value={t('app.stitchKindLabel.importedStitches')} />
  if (shapes.every(isSewnAsLaid))
    return <SewTypeStatic label={title} value={t(`app.sewTypes.${shapes[0].sewAttributes.sewType}`)} />
  // Like the letters of a word.
  if (shapes.every(({ type }) => type === 'satinColumn')) {
    const icon = { family: 'border', icon: 'satin' } as const
    return <SewTypeStatic label={title} value={t('app.toolLabel.satinColumn')} icon={icon} />
  }
  if (regions.length && regions.length < shapes.length) {
    return (
      <SewTypeStatic
        label={title}
        value={t('app.sewTypeSelector.mixedRegionLine')}
        why={t('app.sewTypeSelector.linesSewOtherwise')}
      />
    )
  }
  if (columns.length) {
    // Letters are columns, too, but nobody has selected one who has selected a word.
    const word = columns.every(({ textGroupId }) => textGroupId)
      ? words.find(({ id }) => id === columns[0].textGroupId)
      : undefined
    const value = word
      ? t('app.sewTypeSelector.mixedIncludesWord', {
          word: nameText('quotedWord', { word: letteringRowText(word.text) }),
        })
      : t('app.sewTypeSelector.mixedIncludesSatinColumn')
    return <SewTypeStatic label={title} value={value} why={t('app.sewTypeSelector.columnsStaySatin')} />
  }

  const types = new Set(shapes.map(({ sewAttributes }) => sewAttributes.sewType))
  const choose = async (sewType: string) => {
    setPending(sewType)
    await editObjects(shapes, (now) => ({
      type: 'CompositeEdit',
      payload: { label: title, commands: sewTypeSteps(now, sewType as SewType) },
    }))
    setPending(null)
  }
  const count = objectCount(shapes)
  return (
    <Row
      label={title}
      unit={count > 1 ? t('app.sewTypeSelector.objects', { count }).replace(' ', '\u00a0') : undefined}
    >
      <StitchMenu
        value={pending ?? (types.size === 1 ? [...types][0] : '')}
        options={translateStitchOptions(regions.length ? REGION_OPTIONS : LINE_OPTIONS, t)}
        onChange={choose}
        title={
          types.size === 1
            ? t('app.sewTypeSelector.howObjectStitchedChangingRegenerates')
            : t('app.sewTypeSelector.theseObjectsHaveDifferentStitch')
        }
        ariaLabel={title}
        menuId={regions.length ? 'fill-type' : 'line-type'}
      />
    </Row>
  )
}

/** How the border of an object is sewn. */
export function BorderSewTypeSelector({ shape }: { shape: Shape }) {
  const { t } = useTranslation()
  const { borderAttributes } = shape
  const label = t('app.borderSewTypeSelector.borderType')
  if (!takesBorder(shape)) return <SewTypeStatic label={label} value={NOTHING} />
  return (
    <Row label={label}>
      <StitchMenu
        value={borderSewTypeValue(borderAttributes)}
        options={translateStitchOptions(BORDER_TYPE_OPTIONS, t)}
        onChange={(choice) => chooseBorderType(shape, choice)}
        title={t('app.borderSewTypeSelector.howBorderStitched')}
        ariaLabel={label}
        menuId="border-type"
      />
    </Row>
  )
}
