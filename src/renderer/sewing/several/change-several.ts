// Changes to several objects at once: each is one command, and one step to undo.
import type { CommandPayload } from '../../../shared/document/commands'
import type { Immutable } from '../../../shared/document/immutable'
import type { BorderSewAttributes } from '../../../shared/document/settings/border-attributes'
import type { SewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Shape } from '../../../shared/document/shape'
import { withSewingOf } from '../../../shared/sewing/sew-type-change'
import { dispatch } from '../../document/edits'
import { t } from '../../localisation'

type Border = Immutable<BorderSewAttributes>

type Given<T> = { [K in keyof T]?: NonNullable<T[K]> }

/** Null stands for values that differ from object to object: those stay as they are. */
export const withoutNulls = <T extends object>(values: T): Given<T> =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== null)) as Given<T>

export const applyToAll = (shapes: readonly Shape[], change: Partial<SewAttributes>): Promise<unknown> =>
  dispatch({
    type: 'SetSewAttributesBatch',
    payload: {
      updates: shapes.map(({ id, sewAttributes }) => ({
        shapeId: id,
        sewAttributes: { ...sewAttributes, ...change },
      })),
    },
  })

/** Objects without a border that sews keep what they have. */
export const applyToAllBorders = (
  shapes: readonly Shape[],
  changed: (border: Border) => Border,
): Promise<unknown> =>
  together(
    shapes.flatMap(({ id: shapeId, borderAttributes: border }) =>
      border?.enabled
        ? [{ type: 'SetBorderAttributes', payload: { shapeId, borderAttributes: changed(border) } }]
        : [],
    ),
    t('app.sewAttributePanel.borderOutline'),
  )

/** Gives the others the source's settings, as far as they can be sewn so. */
export function copyCommands(
  source: Shape,
  others: readonly Shape[],
  withBorder: boolean,
): CommandPayload<'CompositeEdit'>['commands'] {
  return others.flatMap((shape) => {
    const sewAttributes = withSewingOf(shape, source)
    const { id: shapeId } = shape
    return [
      { type: 'SetSewAttributes' as const, payload: { shapeId, sewAttributes } },
      ...(withBorder
        ? [
            {
              type: 'SetBorderAttributes' as const,
              payload: { shapeId, borderAttributes: source.borderAttributes },
            },
          ]
        : []),
    ]
  })
}

export const together = (
  commands: CommandPayload<'CompositeEdit'>['commands'],
  label: string,
): Promise<unknown> => dispatch({ type: 'CompositeEdit', payload: { label, commands } })
