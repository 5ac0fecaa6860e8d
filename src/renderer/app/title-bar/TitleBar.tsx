import { useCallback, useEffect, useRef, useState } from 'react'
import { commandKey } from '../../../shared/command-key'
import { BrandMark, BrandWordmark } from '../../brand/Brand'
import { appBridge } from '../../bridge'
import { IS_MAC, useTranslation } from '../../localisation'
import { useAppearance } from '../../theme/appearance-store'
import { classes, Layer, onEditorKey, roveFocus, tipAttributes } from '../../ui'
import { MenuLevels } from '../../ui/layers/Menu'
import { firstRow, type MenuRows, menuKey, menuTyped } from '../../ui/layers/menu-rows'
import { useModalFocus } from '../../ui/layers/modal-focus'
import { useTyped } from '../../ui/use-typed'
import { type TopMenu, topMenus } from './menu-items'
import styles from './TitleBar.module.css'
import { offerTitleBarRoom } from './TitleBarRoom'

interface TitleBarProps {
  /** Opens what tells about the application; without it the name is no button. */
  onAbout?: () => void
}

interface OpenMenu {
  index: number
  rows: MenuRows
  /** Its rows take the focus, so that they are read aloud. The mouse leaves it where it was. */
  byKey: boolean
}

/** The bar across the top of the window, with the application's menu. */
export function TitleBar({ onAbout }: TitleBarProps) {
  const { t } = useTranslation()
  const [menus, setMenus] = useState<readonly TopMenu[]>([])
  const [open, setOpen] = useState<OpenMenu | null>(null)
  /** The one name among them where Tab stops. */
  const [stop, setStop] = useState(0)
  /** The menu that Alt has just closed: the same letter again opens the next one that it stands for, as in "Ver" and "Ventana". */
  const left = useRef(-1)
  const bar = useRef<HTMLDivElement>(null)
  const layer = useRef<HTMLDivElement>(null)
  const typed = useTyped()
  const buttons = bar.current?.children
  useModalFocus(layer, { active: !!open?.byKey, focus: 'none' })
  useFrameColours()

  /** The menu as it is now, with its labels, marks and what can be chosen. */
  const refresh = useCallback(async () => {
    const snapshot = await appBridge.titleBar.getMenu().catch(() => [])
    const read = topMenus(snapshot, ({ path, label }) => appBridge.titleBar.click(path, label))
    setMenus(read)
    return read
  }, [])
  const close = useCallback(() => setOpen(null), [])
  // In another language the names of the menus have other places: an open one would hang from the wrong name.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `t` changes with the language, and the menu with it
  useEffect(() => {
    close()
    void refresh()
  }, [close, refresh, t])

  const openMenu = useCallback(
    async (index: number, byKey: boolean) => {
      const opened = ({ items }: TopMenu) => ({ index, rows: [byKey ? firstRow(items) : -1], byKey })
      // The next key may follow at once, and is meant for the menu.
      const first = byKey && menus[index] ? opened(menus[index]) : null
      if (first) setOpen(first)
      const menu = (await refresh())[index]
      if (menu) setOpen((now) => (first && now !== first ? now : opened(menu)))
    },
    [refresh, menus],
  )

  useEffect(
    () =>
      onEditorKey(
        (event) => {
          // There the key types.
          if (IS_MAC) return
          if (event.key === 'Alt' && !event.repeat) left.current = -1
          if (!event.altKey || event.ctrlKey || event.metaKey || event.shiftKey || event.repeat) return
          const letter = commandKey(event)
          const meant = menus.flatMap(({ mnemonic }, index) => (mnemonic === letter ? index : []))
          const index = meant[meant.indexOf(left.current) + 1] ?? meant[0]
          if (index === undefined) return
          event.preventDefault()
          openMenu(index, true)
        },
        { inFields: true },
      ),
    [menus, openMenu],
  )

  useEffect(() => {
    window.addEventListener('blur', close)
    return () => window.removeEventListener('blur', close)
  }, [close])

  /** An open menu takes every key. */
  const pressKey = ({ key }: KeyboardEvent): boolean => {
    if (!open) return false
    left.current = key === 'Alt' ? open.index : -1
    const { items } = menus[open.index]
    const move =
      menuKey(items, open.rows, key) ?? (key.length === 1 && menuTyped(items, open.rows, typed(key)))
    if (!move) return true
    if ('rows' in move) setOpen({ ...open, rows: move.rows })
    else if ('choose' in move) choose(move.choose.onChoose)
    else if (move.leave === 'close') close()
    else {
      const step = move.leave === 'next' ? 1 : -1
      openMenu((open.index + step + menus.length) % menus.length, true)
    }
    return true
  }
  const choose = (run?: () => void) => {
    close()
    run?.()
  }

  const signature = (
    <>
      <BrandMark size={22} />
      <BrandWordmark size={13} />
    </>
  )
  const shown = open && menus[open.index]
  const anchor = open && buttons?.[open.index]
  return (
    <header className={styles.bar} data-title-bar data-region>
      {onAbout ? (
        <button
          type="button"
          className={styles.logo}
          aria-label={t('titleBar.about')}
          onClick={onAbout}
          {...tipAttributes({ tip: t('titleBar.about') })}
        >
          {signature}
        </button>
      ) : (
        <span className={styles.logo}>{signature}</span>
      )}
      {menus.length > 0 && <span className={styles.divider} />}
      <div
        ref={bar}
        className={styles.menus}
        role="menubar"
        tabIndex={-1}
        aria-label={t('titleBar.appMenu')}
        onKeyDown={(event) => roveFocus(event, '[role="menuitem"]')}
      >
        {menus.map(({ label }, index) => (
          <button
            key={label}
            type="button"
            role="menuitem"
            tabIndex={index === stop ? 0 : -1}
            className={classes(styles.menu, open?.index === index && styles.open)}
            aria-haspopup="menu"
            aria-expanded={open?.index === index}
            onFocus={() => setStop(index)}
            onKeyDown={(event) => {
              if (!['ArrowDown', 'Enter', ' '].includes(event.key)) return
              event.preventDefault()
              event.stopPropagation()
              openMenu(index, true)
            }}
            onMouseDown={(event) => {
              event.preventDefault()
              if (open?.index === index) close()
              else openMenu(index, false)
            }}
            onPointerEnter={() => open && open.index !== index && openMenu(index, false)}
          >
            {label}
          </button>
        ))}
      </div>
      <div ref={offerTitleBarRoom} className={styles.room} />
      {shown && anchor && (
        <Layer
          ref={layer}
          className={styles.under}
          anchor={bar.current}
          onKey={pressKey}
          onPressOutside={close}
          onPointerDown={(event) => event.target === event.currentTarget && close()}
        >
          <MenuLevels
            key={open.index}
            anchor={anchor}
            gap={0}
            items={shown.items}
            rows={open.rows}
            onRows={(rows) => setOpen({ ...open, rows })}
            onChoose={(item) => choose(item.onChoose)}
            takesFocus={open.byKey}
            label={shown.label}
          />
        </Layer>
      )}
    </header>
  )
}

/** The frame that the system draws round the window takes the colours of the bar, where it can. */
function useFrameColours() {
  const { theme } = useAppearance()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the style's colours change with the theme
  useEffect(() => {
    const style = getComputedStyle(document.documentElement)
    const colour = (name: string) => style.getPropertyValue(name).trim()
    appBridge.titleBar.setColors(colour('--color-surface'), colour('--color-text'))
  }, [theme])
}
