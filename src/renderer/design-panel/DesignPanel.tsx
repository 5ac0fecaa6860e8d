import { useMemo } from 'react'
import { buildDesignRows } from '../../shared/document/edits/design-rows'
import { objectCount } from '../../shared/document/edits/words'
import { useDesign, useShownTabId } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { useTranslation } from '../localisation'
import { RepairsSection } from '../repairs/RepairsSection'
import { SewPathButtons } from '../sew-path/SewPathButtons'
import { SewPathLine } from '../sew-path/SewPathLine'
import { createPanelWidth, usePanelWidth } from '../sewing/tool-panel/panel-width'
import { useWindowRoom } from '../theme/window-room'
import {
  CTRL,
  classes,
  IconButton,
  InfoTip,
  keyWords,
  loadedLater,
  SidePanel,
  Tabs,
  Toolbar,
  tipAttributes,
} from '../ui'
import {
  type DesignPanelTab,
  foldPanel,
  setPanelTab,
  useIsPanelFolded,
  usePanelTab,
} from '../view/panel-state'
import { ColoursTab } from './colours/ColoursTab'
import styles from './DesignPanel.module.css'
import { GroupButtons } from './GroupButtons'
import { ObjectsTab } from './objects/ObjectsTab'
import { SewOrderButtons } from './SewOrderButtons'

const LetteringTab = loadedLater(() => import('../lettering/LetteringTab'), 'LetteringTab', { inPlace: true })

const NARROWEST = 220
const WIDEST = 560
/** In a narrower panel the count of the objects would lie on the tabs. */
const ROOM_FOR_COUNT = 284
const TABS: readonly DesignPanelTab[] = ['objects', 'colours', 'text']

/** So wide that the dock keeps its names in a window of 1920 pixels. */
const panelWidth = createPanelWidth(316)

/** What is in the design in front. */
export function DesignPanel() {
  const { t } = useTranslation()
  const [width, setWidth] = usePanelWidth(panelWidth)
  const tab = usePanelTab()
  const tabId = useShownTabId()
  const shapes = useDesign((design) => design.shapes)
  const textObjects = useDesign((design) => design.textObjects)
  const rows = useMemo(() => buildDesignRows(shapes, textObjects), [shapes, textObjects])
  const text = (key: string) => t(`app.activeDesignPanel.${key}`)
  const { isShallow } = useWindowRoom()
  // In a shallow window, the threads take the room; these wait beside the objects.
  const hasTools = tab === 'objects' || (tab === 'colours' && !isShallow)
  if (useIsPanelFolded()) {
    return (
      <aside className={styles.rail} aria-label={text('activeDesign')} data-region>
        <IconButton
          icon="chevronLeft"
          size="small"
          label={text('expandPanel')}
          onClick={() => foldPanel(false)}
        />
        <span>{text('activeDesign')}</span>
      </aside>
    )
  }
  return (
    <SidePanel
      label={text('activeDesign')}
      side="right"
      width={width}
      onWidth={setWidth}
      min={NARROWEST}
      max={WIDEST}
    >
      <div className={classes(styles.aside, width < ROOM_FOR_COUNT && styles.narrow)}>
        <ObjectCount />
        <IconButton
          icon="chevronRight"
          size="small"
          label={text('collapsePanel')}
          onClick={() => foldPanel(true)}
        />
      </div>
      <Tabs
        label={text('activeDesign')}
        tabs={TABS.map((id) => ({ id, label: text(id) }))}
        value={tab}
        onChange={setPanelTab}
      >
        {hasTools && <RepairsSection />}
        {rows.length > 1 && hasTools && (
          <Toolbar className={styles.toolRow} aria-label={text('listTools')}>
            <div className={styles.tools}>
              <GroupButtons />
            </div>
            {/* biome-ignore lint/a11y/useSemanticElements: a field set has a border and a legend of its own */}
            <div className={styles.tools} role="group" aria-label={t('app.sewAttributePanel.sewingPath')}>
              <SewPathButtons />
            </div>
            <SewOrderButtons />
            <InfoTip label={text('howToSelect')}>
              {t('app.activeDesignPanel.selectingRows', { ctrl: keyWords(CTRL) })}
            </InfoTip>
          </Toolbar>
        )}
        <SewPathLine />
        {/* Another design has objects with the same ids: nothing that is typed or chosen in its rows may stay. */}
        {tab === 'objects' && <ObjectsTab key={tabId} rows={rows} />}
        {tab === 'colours' && <ColoursTab key={tabId} />}
        {tab === 'text' && <LetteringTab onClose={() => setPanelTab('objects')} />}
      </Tabs>
    </SidePanel>
  )
}

/** How many objects there are, and how many of them are selected. */
function ObjectCount() {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const count = objectCount(shapes)
  const selected = objectCount(shapes, useSelection())
  if (!selected) return <span>{t('app.activeDesignPanel.countObjects', { count })}</span>
  const tip = t('app.activeDesignPanel.objectsSelected', { selected, count })
  return <span {...tipAttributes({ tip })}>{t('app.activeDesignPanel.selectedOf', { selected, count })}</span>
}
