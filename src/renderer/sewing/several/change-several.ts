// Changes to several objects at once: each is one command, and one step to undo.
import type { Command, CommandPayload } from '../../../shared/document/commands'
import type { Immutable } from '../../../shared/document/immutable'
import type { BorderSewAttributes } from '../../../shared/document/settings/border-attributes'
import type { SewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Shape } from '../../../shared/document/shape'
import { copiedSewing } from '../../../shared/sewing/copied-sewing'
import { editObjects, withObjects } from '../../document/edit-objects'
import { t } from '../../localisation'
import { showNotice } from '../../notices/notices'
import { styleRefusal } from '../../tools/style-painter/paint-style'

type Border = Immutable<BorderSewAttributes>

type Commands = CommandPayload<'CompositeEdit'>['commands']

type Given<T> = { [K in keyof T]?: NonNullable<T[K]> }

/** Null stands for values that differ from object to object: those stay as they are. */
export const withoutNulls = <T extends object>(values: T): Given<T> =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== null)) as Given<T>

export const applyToAll = (objects: readonly Shape[], change: Partial<SewAttributes>): Promise<unknown> =>
  editObjects(objects, (shapes) => ({
    type: 'SetSewAttributesBatch',
    payload: {
      updates: shapes.map(({ id, sewAttributes }) => ({
        shapeId: id,
        sewAttributes: { ...sewAttributes, ...change },
      })),
    },
  }))

/** Objects without a border that sews keep what they have. */
export const applyToAllBorders = (
  objects: readonly Shape[],
  changed: (border: Border) => Border,
): Promise<unknown> =>
  editObjects(objects, (shapes) =>
    together(
      shapes.flatMap(({ id: shapeId, borderAttributes: border }) =>
        border?.enabled
          ? [{ type: 'SetBorderAttributes', payload: { shapeId, borderAttributes: changed(border) } }]
          : [],
      ),
      t('app.sewAttributePanel.borderOutline'),
    ),
  )

/** Gives the others the source's settings, as far as they can be sewn so, and tells why any of them takes none. */
export const copySewing = (
  sourceId: string,
  objects: readonly Shape[],
  withBorder: boolean,
  label: string,
): Promise<unknown> =>
  withObjects(objects, async (shapes, send) => {
    const source = shapes.find(({ id }) => id === sourceId)
    if (!source) return
    const others = shapes.filter((shape) => shape !== source)
    const [refusal] = others.flatMap((shape) => styleRefusal(source, shape) ?? [])
    const takers = others.filter((shape) => !styleRefusal(source, shape))
    const command = together(
      takers.flatMap((shape) => copiedSewing(source, shape, withBorder)),
      label,
    )
    if (command) await send(command)
    // A change closes what was told before it.
    if (refusal) showNotice({ tool: label, text: refusal, kind: 'refused' })
  })

const together = (commands: Commands, label: string): Command | null =>
  commands.length ? { type: 'CompositeEdit', payload: { label, commands } } : null
