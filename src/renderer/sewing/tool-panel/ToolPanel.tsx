// The panel at the left of the editor: file buttons, and the properties of what is selected.
import { Fragment, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { objectCount } from '../../../shared/document/edits/words'
import { shapesNamed } from '../../../shared/document/named-shapes'
import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { useDesign, useShownTabId } from '../../document/open-designs'
import { useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { stitchFailure, useStitches } from '../../stitches/stitch-cache'
import { onToolChanged, useTool } from '../../tool-kit/armed-tool'
import { TOOLS } from '../../tools/tool-table'
import { AfterStart, CollapsibleSection, onceLaidOut, ScrollArea, SidePanel } from '../../ui'
import {
  SewAttributePanel,
  SewAttributePanelInactive,
  SplitPairAttributePanel,
} from '../attributes/SewAttributePanel'
import { ConnectorSettingsPanel } from '../ConnectorSettingsPanel'
import { Note } from '../controls/Note'
import { BorderSewTypeSelector, SewTypeSelector, SewTypeStatic } from '../controls/SewTypeSelector'
import { FabricPresetSelector } from '../fabrics/FabricPresetSelector'
import { MultiSewAttributePanel } from '../several/MultiSewAttributePanel'
import { TransformPanel, TransformPanelInactive } from '../transform/TransformPanel'
import { PanelButtons } from './PanelButtons'
import { createPanelWidth, usePanelWidth } from './panel-width'
import { SelectionTitle } from './SelectionTitle'
import { type ShownSelection, shownSelection } from './shown-selection'
import styles from './ToolPanel.module.css'

const NARROWEST = 160
const WIDEST = 560
const panelWidth = createPanelWidth(300)

export function ToolPanel() {
  const { t } = useTranslation()
  const [width, setWidth] = usePanelWidth(panelWidth)
  const tool = useTool()
  const tabId = useShownTabId()
  const selection = useSelection()
  const shapes = useDesign((design) => design.shapes)
  const selected = shapesNamed(shapes, selection)
  const shown = shownSelection(selected, tool)
  const corners = useCornersSignals()
  const block = useBroughtIntoView(shown.shapes)
  const summary = (count: number) =>
    count ? t('app.toolPanel.nSelected', { n: count }) : t('app.toolPanel.noSelection2')
  const edited = objectCount(shown.edited)

  return (
    <SidePanel
      label={t('app.toolPanel.properties')}
      side="left"
      width={width}
      onWidth={setWidth}
      min={NARROWEST}
      max={WIDEST}
    >
      <PanelButtons />
      <SelectionTitle shapes={shown.shapes} />
      <ScrollArea className={styles.body} data-tip-side="right">
        <div ref={block}>
          <CollapsibleSection
            id="transform"
            label={t('app.toolPanel.transform')}
            summary={summary(objectCount(shown.shapes))}
          >
            {shown.shapes.length ? (
              <TransformPanel key={tabId} shapes={shown.shapes} />
            ) : (
              <TransformPanelInactive />
            )}
          </CollapsibleSection>
          <CollapsibleSection
            id="attributes"
            label={t('app.toolPanel.shapeAttributes')}
            openSignal={corners.open}
            summary={summary(edited)}
            pinned={
              <Fragment key={tabId}>
                <SewTypeRows shown={shown} />
                <SewingFailure shapes={shown.edited} />
                <FabricPresetSelector shapes={shown.edited} />
              </Fragment>
            }
          >
            {/* What stands there without a selection is the same for every design, and takes long to lay out. */}
            <Attributes key={edited ? tabId : ''} shown={shown} cornersReveal={corners.reveal} />
          </CollapsibleSection>
        </div>
        <AfterStart>
          <ConnectorSettingsPanel key={tabId} />
        </AfterStart>
      </ScrollArea>
    </SidePanel>
  )
}

/** The types stay in sight while the section is folded. */
function SewTypeRows({ shown }: { shown: ShownSelection }) {
  const { t } = useTranslation()
  const { edited, pair } = shown
  const [only] = edited
  if (!only) {
    return (
      <div className={styles.unavailable} data-unavailable>
        <SewTypeStatic label={t('app.toolPanel.fillType')} value="—" />
        <SewTypeStatic label={t('app.borderSewTypeSelector.borderType')} value="—" />
      </div>
    )
  }
  if (pair) {
    return (
      <>
        <SewTypeSelector shapes={[pair.fill]} label={t('app.toolPanel.fillType')} />
        <BorderSewTypeSelector shape={pair.border} />
      </>
    )
  }
  const hasBorder = edited.length === 1 && isBlockType(only.type)
  return (
    <>
      <SewTypeSelector
        key={edited.map(({ id }) => id).join()}
        shapes={edited}
        label={hasBorder ? t('app.toolPanel.fillType') : undefined}
      />
      {hasBorder ? (
        <BorderSewTypeSelector shape={only} />
      ) : (
        // The row stays, so that nothing below it jumps from object to object.
        <SewTypeStatic label={t('app.borderSewTypeSelector.borderType')} value="—" />
      )}
    </>
  )
}

/** Why an object has no stitches although it should sew. */
function SewingFailure({ shapes }: { shapes: readonly Shape[] }) {
  const failure = useStitches(() => shapes.map(({ id }) => stitchFailure(id)).find(Boolean))
  return <Note kind="warning">{failure}</Note>
}

function Attributes({ shown, cornersReveal }: { shown: ShownSelection; cornersReveal: number }) {
  const { edited, pair } = shown
  if (!edited.length) return <SewAttributePanelInactive />
  if (pair) return <SplitPairAttributePanel {...pair} cornersReveal={cornersReveal} />
  if (edited.length > 1) return <MultiSewAttributePanel shapes={edited} cornersReveal={cornersReveal} />
  const [shape] = edited
  return (
    <SewAttributePanel
      key={shape.id}
      shape={shape}
      hideBorderSewType={isBlockType(shape.type)}
      cornersReveal={cornersReveal}
    />
  )
}

/** Raised whenever a tool for corners is taken up: its section opens, and once it is open the settings come into view. */
function useCornersSignals(): { open: number; reveal: number } {
  const [open, setOpen] = useState(0)
  const [reveal, setReveal] = useState(0)
  useEffect(
    () =>
      onToolChanged((tool) => {
        if (tool && TOOLS[tool].opens === 'corners') setOpen((last) => last + 1)
      }),
    [],
  )
  useEffect(() => setReveal(open), [open])
  return { open, reveal }
}

/** Another selection brings the sections about it into view when they lie wholly outside it. */
function useBroughtIntoView(shapes: readonly Shape[]) {
  const block = useRef<HTMLDivElement>(null)
  const key = shapes.map(({ id }) => id).join()
  useLayoutEffect(() => {
    const element = block.current
    const view = element?.closest(`.${styles.body}`)
    if (!key || !element || !view) return
    return onceLaidOut(element, () => {
      const [shown, room] = [element.getBoundingClientRect(), view.getBoundingClientRect()]
      if (shown.bottom <= room.top || shown.top >= room.bottom) element.scrollIntoView({ block: 'start' })
    })
  }, [key])
  return block
}
