// What the application can tell of itself: how each tool is used, and the keys of its commands.
import { useEffect, useState } from 'react'
import type { MenuSnapshotItem } from '../../../bridge/title-bar'
import { appBridge } from '../../bridge'
import { HintText } from '../../help/HintText'
import { Icon } from '../../icons'
import { type Translate, useTranslation } from '../../localisation'
import { getTool } from '../../tool-kit/armed-tool'
import { toolHints } from '../../tool-kit/hints'
import type { ToolId } from '../../tool-kit/tool-id'
import { TOOL_IDS, TOOLS } from '../../tools/tool-table'
import { writtenKeys } from '../../tools/written-keys'
import { classes, Dialog, roveChoices, ScrollArea, shortcutLabel, Tabs } from '../../ui'
import styles from './TipsAndKeys.module.css'

type Page = 'tools' | 'keys'

const SHOWN_TOOLS = TOOL_IDS.filter((tool) => TOOLS[tool].icon && TOOLS[tool].hints)

export function TipsAndKeys({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  const [page, setPage] = useState<Page>('tools')
  return (
    <Dialog
      flush
      closesOnPressOutside
      icon="question"
      title={t('tipsAndKeys.title')}
      width={720}
      onClose={onClose}
    >
      <Tabs
        label={t('tipsAndKeys.title')}
        value={page}
        onChange={setPage}
        tabs={(['tools', 'keys'] as const).map((id) => ({ id, label: t(`tipsAndKeys.${id}`) }))}
      >
        {page === 'tools' ? <ToolTips /> : <Keys />}
      </Tabs>
    </Dialog>
  )
}

/** The tool in the hand comes first. */
function ToolTips() {
  const { t } = useTranslation()
  const [shown, setShown] = useState<ToolId>(() => SHOWN_TOOLS.find((tool) => tool === getTool()) ?? 'select')
  const situation = { draft: null, note: null, selected: 0, shape: null, swap: null }
  return (
    <div className={styles.page}>
      <ScrollArea className={styles.tools}>
        <div
          role="listbox"
          aria-label={t('tipsAndKeys.tools')}
          onKeyDown={(event) => roveChoices(event, '[role="option"]')}
        >
          {SHOWN_TOOLS.map((tool) => (
            <button
              key={tool}
              type="button"
              role="option"
              data-first-focus={tool === shown || undefined}
              aria-selected={tool === shown}
              tabIndex={tool === shown ? 0 : -1}
              className={classes(styles.tool, tool === shown && styles.shown)}
              onClick={() => setShown(tool)}
            >
              <Icon name={TOOLS[tool].icon!} />
              {t(TOOLS[tool].name)}
              {writtenKeys(tool) && <kbd>{writtenKeys(tool)}</kbd>}
            </button>
          ))}
        </div>
      </ScrollArea>
      <ScrollArea className={styles.tips}>
        <h3>{t(TOOLS[shown].name)}</h3>
        <ul>
          {toolHints(TOOLS[shown].hints, situation).map((text) => (
            <li key={text}>
              <HintText text={text} />
            </li>
          ))}
        </ul>
      </ScrollArea>
    </div>
  )
}

interface KeyedCommand {
  readonly label: string
  readonly keys: string
}

const keyedCommands = (items: readonly MenuSnapshotItem[]): KeyedCommand[] =>
  items.flatMap(({ label, accelerator, submenu }) => [
    ...(accelerator ? [{ label, keys: shortcutLabel(accelerator) }] : []),
    ...keyedCommands(submenu ?? []),
  ])

const toolKeys = (t: Translate): KeyedCommand[] =>
  TOOL_IDS.flatMap((tool) => {
    const keys = writtenKeys(tool)
    return keys ? [{ label: t(TOOLS[tool].name), keys }] : []
  })

/** The menu knows the keys of its commands, the table of tools theirs. */
function Keys() {
  const { t } = useTranslation()
  const [menu, setMenu] = useState<readonly MenuSnapshotItem[]>([])
  useEffect(() => void appBridge.titleBar.getMenu().then(setMenu, () => {}), [])
  const groups = [
    ...menu.map(({ label, submenu }) => ({ label, commands: keyedCommands(submenu ?? []) })),
    { label: t('tipsAndKeys.tools'), commands: toolKeys(t) },
  ]
  return (
    <div className={styles.keysPage}>
      <ScrollArea className={styles.keys}>
        {groups.map(
          ({ label, commands }) =>
            commands.length > 0 && (
              <section key={label}>
                <h3>{label}</h3>
                {commands.map((command) => (
                  <p key={command.label}>
                    {command.label}
                    <kbd>{command.keys}</kbd>
                  </p>
                ))}
              </section>
            ),
        )}
      </ScrollArea>
    </div>
  )
}
