import type { SewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Shape } from '../../../shared/document/shape'
import { carriedPuff } from '../../../shared/puff/carried'

/** What depends on the cloth. Whether letters have an underlay depends on their height. */
const FOR_CLOTH = [
  'density',
  'pullCompensation',
  'underSewPattern',
  'fillStitchLengthMm',
  'maxStitchLengthMm',
] as const satisfies readonly (keyof SewAttributes)[]
const FOR_AREAS = [...FOR_CLOTH, 'underSew'] as const

/** The letters of a monogram are words of their own. */
const kindOf = ({ type, name, textGroupId }: Shape) => `${type} ${textGroupId ? '' : name}`

/** New objects, set up for the same cloth and foam as those of their kind that they replace. */
export function sewnAsBefore(shapes: readonly Shape[], replaced: readonly Shape[]): readonly Shape[] {
  const puff = carriedPuff(replaced, shapes)
  return shapes.map((shape, i) => {
    const [first, ...others] = replaced.filter((old) => kindOf(old) === kindOf(shape))
    if (!first || shape.needlePoints) return shape
    const common = (shape.type === 'satinColumn' ? FOR_CLOTH : FOR_AREAS).filter((field) =>
      others.every(({ sewAttributes }) => sewAttributes[field] === first.sewAttributes[field]),
    )
    const set = Object.fromEntries(common.map((field) => [field, first.sewAttributes[field]]))
    return {
      ...shape,
      sewAttributes: { ...shape.sewAttributes, ...set },
      ...(puff[i] && { puffAttributes: puff[i] }),
    }
  })
}
