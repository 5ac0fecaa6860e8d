/*
 * Draws the row of open designs and turns mouse, wheel and keyboard gestures on it into requests
 * sent through `appBridge`. The list and the tab in front come from `useTabs` and `useShownTabId`,
 * so a close, a move or an activation shows only once these hooks deliver it. Local state holds
 * what concerns the strip alone: the drag under way, the open context menu and the tab being
 * renamed. A press activates its tab at once and then follows the pointer on the window until
 * release, when a drag ends in one `moveTab`.
 */
import { type KeyboardEvent, type MouseEvent, useEffect, useRef, useState } from 'react'
import type { DesignTabInfo } from '../../bridge/tabs'
import { appBridge } from '../bridge'
import { useShownTabId, useTabs } from '../document/open-designs'
import { Icon } from '../icons'
import { useTranslation } from '../localisation'
import { classes, Heard, IconButton, Menu, pressedButton, RowIcon, roveFocus, tipAttributes } from '../ui'
import styles from './DesignTabStrip.module.css'
import { renameDesign } from './rename-design'
import { TabNameEditor } from './TabNameEditor'
import { DRAG_START_PX, dropGap, placeInGap } from './tab-drop'
import { tabMenuEntries } from './tab-menu'
import { nameParts, renameStartText } from './tab-name'

const MIDDLE_BUTTON = 1

interface Drag {
  id: string
  /** The gap between the tabs where it would land; null when it would stay. */
  gap: number | null
}

/**
 * Measured in the viewport like `clientX`, so a scrolled row needs no correction: edges at 100 and
 * 180 give 140.
 */
function middleOf(element: Element) {
  const { left, right } = element.getBoundingClientRect()
  return (left + right) / 2
}

/** The open designs, above the canvas. The main process owns them: what is asked for here comes back as a new list. */
export function DesignTabStrip() {
  const { t } = useTranslation()
  const tabs = useTabs()
  const shownId = useShownTabId()
  const row = useRef<HTMLDivElement>(null)
  /** The window may not have heard yet that it comes to the front. */
  const askedFor = useRef(shownId)
  // Once another tab is reported in front, that report replaces whatever was asked for last.
  useEffect(() => {
    askedFor.current = shownId
  }, [shownId])
  const [drag, setDrag] = useState<Drag | null>(null)
  const [menu, setMenu] = useState<{ tab: DesignTabInfo; x: number; y: number } | null>(null)
  const [renamingId, setRenamingId] = useState<string | null>(null)

  // One string, compared by value: a new list with the same titles in the same order does not set
  // up the observer again.
  const titles = tabs.map(({ title }) => title).join('\n')
  // biome-ignore lint/correctness/useExhaustiveDependencies: scrolls when another tab is in front, or the widths changed
  useEffect(() => {
    // It calls back for the first time as soon as the row is laid out.
    const observer = new ResizeObserver(() =>
      row.current
        ?.querySelector('[aria-selected="true"]')
        ?.scrollIntoView({ block: 'nearest', inline: 'nearest' }),
    )
    // Observing the row also brings the tab in front back into view when the row itself is
    // resized.
    observer.observe(row.current!)
    return () => observer.disconnect()
  }, [shownId, titles])

  /** Follows the pointer until it is released: a press that travels sideways moves the tab. */
  const press = (event: MouseEvent, id: string) => {
    // Keeps the browser from starting its autoscroll on a middle press; the closing itself happens
    // in `onAuxClick`.
    if (event.button === MIDDLE_BUTTON) event.preventDefault()
    if (pressedButton(event) !== 0) return
    // Without the default action the press neither moves the focus nor begins to select text.
    event.preventDefault()
    // Both are compared because the report lags behind. With A in front, a press on B and a quick
    // one on A still finds `shownId` at A; only `askedFor`, now B, shows that A must be asked for
    // again.
    if (id !== shownId || id !== askedFor.current) appBridge.activateTab(id)
    askedFor.current = id
    const startX = event.clientX
    let isDrag = false
    let drop = { from: -1, gap: null as number | null }
    const move = ({ clientX }: globalThis.MouseEvent) => {
      // Once true it stays true: a press at 100 becomes a drag at 94 or 106, and going back to 100
      // does not undo that.
      isDrag ||= Math.abs(clientX - startX) >= DRAG_START_PX
      if (!isDrag) return
      // Read anew on each move, since the list may change during a drag. If the tab has gone,
      // `from` is -1.
      const elements = [...row.current!.children] as HTMLElement[]
      const from = elements.findIndex(({ dataset }) => dataset.tab === id)
      drop = { from, gap: dropGap(elements.map(middleOf), clientX, from) }
      setDrag({ id, gap: drop.gap })
    }
    const end = () => {
      window.removeEventListener('mousemove', move)
      window.removeEventListener('mouseup', end)
      setDrag(null)
      // A plain click leaves `gap` null and sends nothing. With three tabs, dragging the first
      // behind the last gives gap 3 from place 0, which is sent as place 2.
      if (drop.gap !== null && drop.from >= 0) appBridge.moveTab(id, placeInGap(drop.gap, drop.from))
    }
    // On the window, so that the drag goes on when the pointer leaves the row. `end` must remove
    // both, or later movements would still drag this tab.
    window.addEventListener('mousemove', move)
    window.addEventListener('mouseup', end)
  }

  /** Arrow keys lead to the next design, as in every row of tabs. */
  const pressKey = (event: KeyboardEvent<HTMLElement>) => {
    // The target itself must carry `data-tab`; keys pressed on something inside a tab are not
    // handled here.
    const id = (event.target as HTMLElement).dataset.tab
    if (!id) return
    // A tab found by `roveFocus` is brought to the front as well. Only when there is none are F2
    // and Delete looked at.
    const next = roveFocus(event, '[role="tab"]')?.dataset.tab
    if (next) appBridge.activateTab(next)
    else if (event.key === 'F2') setRenamingId(id)
    else if (event.key === 'Delete') appBridge.closeTab(id)
    else return
    // Reached only by keys that were used here; the others returned above and keep their usual
    // effect.
    event.preventDefault()
    event.stopPropagation()
  }

  return (
    <div className={styles.strip}>
      <div
        ref={row}
        className={styles.row}
        data-fading-ends
        role="tablist"
        aria-label={t('designTabs.listLabel')}
        onKeyDown={pressKey}
        onWheel={({ deltaX, deltaY }) => {
          // A mainly vertical wheel turn moves the row sideways, so a `deltaY` of 100 adds 100 to
          // `scrollLeft`. Mainly horizontal turns are left to the browser.
          if (Math.abs(deltaY) >= Math.abs(deltaX)) row.current!.scrollLeft += deltaY
        }}
      >
        {tabs.map((tab, place) => (
          <div
            key={tab.id}
            data-tab={tab.id}
            role="tab"
            tabIndex={tab.id === shownId && tab.id !== renamingId ? 0 : -1}
            aria-label={tab.title}
            aria-selected={tab.id === shownId}
            className={classes(
              styles.tab,
              tab.dirty && styles.dirty,
              tab.id === renamingId && styles.renaming,
              tab.id === drag?.id && styles.dragged,
              place === drag?.gap && styles.dropBefore,
              place === tabs.length - 1 && tabs.length === drag?.gap && styles.dropAfter,
            )}
            onMouseDown={(event) => press(event, tab.id)}
            onAuxClick={({ button }) => button === MIDDLE_BUTTON && appBridge.closeTab(tab.id)}
            onDoubleClick={() => setRenamingId(tab.id)}
            onContextMenu={(event) => {
              event.preventDefault()
              setMenu({ tab, x: event.clientX, y: event.clientY })
            }}
            {...(tab.id !== renamingId && tipAttributes({ tip: tabTip(tab) }))}
          >
            {tab.id === renamingId ? (
              <TabNameEditor
                start={renameStartText(tab.title)}
                onDone={(name) => {
                  // The field goes first and the renaming runs on without it. An empty name is
                  // still sent; only null means that nothing is asked for.
                  setRenamingId(null)
                  if (name !== null) void renameDesign(tab, name)
                }}
              />
            ) : (
              <Title title={tab.title} />
            )}
            <RowIcon
              className={styles.close}
              onMouseDown={(event) => {
                // Otherwise the press would reach the tab, which would come to the front and
                // follow the pointer just as it is being closed.
                event.preventDefault()
                event.stopPropagation()
              }}
              onDoubleClick={(event) => event.stopPropagation()}
              onClick={() => appBridge.closeTab(tab.id)}
              tip={t(tab.id === shownId ? 'designTabs.closeShortcut' : 'designTabs.closeBtn')}
            >
              <span className={styles.dot} />
              <Icon name="close" size={12} />
            </RowIcon>
          </div>
        ))}
      </div>
      <IconButton
        icon="plus"
        size="small"
        keepFocus
        label={t('designTabs.new')}
        tip={t('designTabs.newShortcut')}
        onClick={() => appBridge.newTab()}
      />
      <Heard>{tabs.find(({ id }) => id === shownId)?.title}</Heard>
      {menu && (
        <Menu
          anchor={menu}
          label={menu.tab.title}
          items={tabMenuEntries(menu.tab.id, () => setRenamingId(menu.tab.id))}
          onClose={() => setMenu(null)}
        />
      )}
    </div>
  )

  function tabTip({ title, filePath, dirty }: DesignTabInfo) {
    const file = filePath ?? t('designTabs.notSaved')
    return t(dirty ? 'designTabs.tabTipDirty' : 'designTabs.tabTip', { title, file })
  }
}

/** In a narrow tab the name is shortened, its number never. */
function Title({ title }: { title: string }) {
  // "Untitled 12" becomes "Untitled" and " 12"; only the first gets a span of its own, which can
  // be cut short apart from the number.
  const [name, number] = nameParts(title)
  return (
    <span className={styles.title}>
      <span>{name}</span>
      {number}
    </span>
  )
}
