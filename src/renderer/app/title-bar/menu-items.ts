// The application's menu as the kit draws menus.
import type { MenuSnapshotItem } from '../../../bridge/title-bar'
import type { MenuEntry, MenuItem } from '../../ui'

export interface TopMenu {
  label: string
  mnemonic: string | null
  items: readonly MenuEntry[]
}

/** The top items that open a menu; `choose` runs an item of it. */
export const topMenus = (
  snapshot: readonly MenuSnapshotItem[],
  choose: (item: MenuSnapshotItem) => void,
): TopMenu[] =>
  snapshot.flatMap(({ label, mnemonic, submenu }) =>
    submenu ? [{ label, mnemonic, items: menuItems(submenu, choose) }] : [],
  )

const menuItems = (
  snapshot: readonly MenuSnapshotItem[],
  choose: (item: MenuSnapshotItem) => void,
): MenuEntry[] =>
  snapshot.map((item): MenuItem | null =>
    item.type === 'separator'
      ? null
      : {
          label: item.label,
          keys: item.accelerator,
          accessKey: item.submenu ? null : item.mnemonic,
          disabled: !item.enabled,
          checked: item.type === 'checkbox' || item.type === 'radio' ? item.checked : undefined,
          radio: item.type === 'radio',
          submenu: item.submenu && menuItems(item.submenu, choose),
          onChoose: () => choose(item),
        },
  )
