import { useMemo, useState } from 'react'
import { buildColourGroups, type ColourGroup } from '../../../shared/document/edits/design-colours'
import { objectCount } from '../../../shared/document/edits/words'
import { useDesign } from '../../document/open-designs'
import { selectObjects } from '../../editing/select'
import { useTranslation } from '../../localisation'
import type { CardSubject } from '../../threads/NearestThreadCard'
import { Menu, Swatch } from '../../ui'
import styles from './ColoursTab.module.css'
import { exchangeColours } from './exchange-colours'

interface DesignColoursProps {
  /** The threads of the selected objects. */
  codes: ReadonlySet<string>
  bind: (subject: CardSubject) => object
}

/** The colours of the design as they are first sewn; each selects its objects, and can be exchanged with another. */
export function DesignColours({ codes, bind }: DesignColoursProps) {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const groups = useMemo(() => buildColourGroups(shapes), [shapes])
  const [menu, setMenu] = useState<{ group: ColourGroup; x: number; y: number } | null>(null)
  if (!groups.length) return null
  const nameOf = ({ color, thread }: ColourGroup) =>
    thread ? t('app.nextThreadPicker.codeName', { code: thread.code, name: thread.name }) : color
  return (
    <div className={styles.used}>
      <span>{t('app.nextThreadPicker.inThisDesign')}</span>
      {groups.map((group, i) => {
        const { color, ids, thread } = group
        return (
          <Swatch
            key={color}
            color={color}
            size={24}
            label={t('app.coloursTab.selectObjectsSewnV', { v: nameOf(group) })}
            tip=""
            selected={!!thread && codes.has(thread.code)}
            onClick={() => selectObjects(ids)}
            onContextMenu={({ clientX: x, clientY: y }) => groups.length > 1 && setMenu({ group, x, y })}
            {...bind({
              hex: color,
              ...(thread && { chartId: thread.chart, code: thread.code, name: thread.name }),
              note: t('app.coloursTab.colourNote', { v: i + 1, count: objectCount(shapes, ids) }),
              hint: groups.length > 1 && t('app.coloursTab.exchangeHint'),
            })}
          />
        )
      })}
      {menu && (
        <Menu
          anchor={menu}
          label={nameOf(menu.group)}
          items={[
            { label: t('app.coloursTab.exchangeWith'), heading: true },
            ...groups
              .filter(({ color }) => color !== menu.group.color)
              .map((other) => ({ label: nameOf(other), onChoose: () => exchangeColours(menu.group, other) })),
          ]}
          onClose={() => setMenu(null)}
        />
      )}
    </div>
  )
}
