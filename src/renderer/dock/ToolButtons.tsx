/*
 * Draws the dock's tool buttons by family and slides a highlight under the pressed one. Most
 * buttons arm a tool; two carry out an action and go idle when there is nothing for it to do. The
 * highlight isn't told which tool is armed: it finds the button by `aria-pressed` in the DOM, so
 * the buttons must go on setting that attribute.
 */
import { type RefObject, useCallback, useLayoutEffect, useRef, useState } from 'react'
import { useDesign } from '../document/open-designs'
import { useHiddenShapes, useSelection } from '../document/selection'
import { selectAll } from '../editing/select'
import type { IconName } from '../icons'
import { useTranslation } from '../localisation'
import { useTool } from '../tool-kit/armed-tool'
import { useDraft } from '../tool-kit/current-state'
import type { ToolId } from '../tool-kit/tool-id'
import { closeShapeTip } from '../tools/close-shape/action'
import { closeShape, currentCloseShape } from '../tools/close-shape/close-shape'
import { pressToolButton } from '../tools/tool-keys'
import { TOOLS } from '../tools/tool-table'
import { writtenKeys } from '../tools/written-keys'
import { classes, IconButton } from '../ui'
import { BasicShapes } from './basic-shapes/BasicShapes'
import styles from './CanvasDock.module.css'
import { useEvenRows } from './even-rows'
import { DOCK_FAMILIES } from './families'

/** The tools in their families. A light moves to the one in hand. */
export function ToolButtons() {
  const { t } = useTranslation()
  const row = useRef<HTMLDivElement>(null)
  const highlight = useHighlight(row)
  // Works on the families by their class, so each group in the row has to carry it.
  useEvenRows(row, `.${styles.family}`)
  return (
    <div ref={row} className={styles.tools}>
      {highlight && <span className={styles.highlight} style={highlight} />}
      {DOCK_FAMILIES.map(({ label, buttons }) => (
        // biome-ignore lint/a11y/useSemanticElements: a field set has a border and a legend of its own
        <div key={label} className={styles.family} role="group" aria-label={t(label)}>
          {buttons.map((button) => {
            // These two names are actions, not tools, and must be caught before the rest go to
            // `ToolButton`, which looks them up in TOOLS.
            if (button === 'selectAll') return <SelectAllButton key={button} />
            if (button === 'closeShape') return <CloseShapeButton key={button} />
            return <ToolButton key={button} tool={button} />
          })}
        </div>
      ))}
      <div className={styles.family}>
        <BasicShapes />
      </div>
    </div>
  )
}

/**
 * A tool put into DOCK_FAMILIES needs both an icon and a tip in TOOLS, as neither is checked here.
 */
function ToolButton({ tool }: { tool: ToolId }) {
  const { t } = useTranslation()
  const isArmed = useTool() === tool
  const { icon, tip } = TOOLS[tool]
  return (
    <IconButton
      keepFocus
      icon={icon!}
      label={t(tip!, { keys: writtenKeys(tool) })}
      pressed={isArmed}
      className={classes(styles.tool, isArmed && styles.armed)}
      onClick={() => pressToolButton(tool)}
    />
  )
}

interface ActionButtonProps {
  icon: IconName
  label: string
  isIdle: boolean
  onClick: () => void
}

/** An action that can't be done now keeps its place and tells why. */
const ActionButton = ({ isIdle, ...button }: ActionButtonProps) => (
  <IconButton keepFocus disabled={isIdle} className={styles.tool} {...button} />
)

function SelectAllButton() {
  const { t } = useTranslation()
  const hidden = useHiddenShapes()
  // Idle when there are no shapes or all are hidden. With two shapes and one hidden, the button
  // works.
  const isIdle = !useDesign(({ shapes }) => shapes.some(({ id }) => !hidden.has(id)))
  const label = t(isIdle ? 'app.canvasDock.selectAllTipNothing' : 'app.canvasDock.selectAllTip')
  return <ActionButton icon="selectAll" label={label} isIdle={isIdle} onClick={selectAll} />
}

function CloseShapeButton() {
  // The values of these three hooks aren't used. They draw the button again when shapes, selection
  // or draft change, because `currentCloseShape` is a plain call that subscribes to nothing.
  // Without them the tip and the idle state could go stale.
  useDesign(({ shapes }) => shapes)
  useSelection()
  useDraft()
  const action = currentCloseShape()
  return (
    <ActionButton
      icon="closeShape"
      label={closeShapeTip(action)}
      isIdle={action.kind === 'none'}
      onClick={closeShape}
    />
  )
}

/** The place of the pressed button; null while no button is. */
function useHighlight(row: RefObject<HTMLElement | null>) {
  // Measured from the DOM, as the place depends on how the row has been laid out.
  const [place, setPlace] = useState<{ translate: string; width: number; height: number } | null>(null)
  const measure = useCallback(() => {
    // Takes the first pressed button in the row. With none, `next` is null and the highlight goes.
    const pressed = row.current!.querySelector<HTMLElement>('[aria-pressed="true"]')
    const next = pressed && {
      translate: `${pressed.offsetLeft}px ${pressed.offsetTop}px`,
      width: pressed.offsetWidth,
      height: pressed.offsetHeight,
    }
    // Each measuring makes a new object. Handing back the last one when the numbers are equal lets
    // React skip a needless render.
    setPlace((last) =>
      last?.translate === next?.translate && last?.width === next?.width && last?.height === next?.height
        ? last
        : next,
    )
  }, [row])
  useLayoutEffect(() => {
    // Its first report, on beginning to observe, gives the highlight its starting place. Later
    // ones follow the row's size.
    const resized = new ResizeObserver(measure)
    // Arming another tool needn't resize the row, so the attribute is watched as well, on the
    // buttons inside it.
    const pressed = new MutationObserver(measure)
    resized.observe(row.current!)
    pressed.observe(row.current!, { subtree: true, attributeFilter: ['aria-pressed'] })
    // Both must stop with the component, since `measure` reads a row that is gone after
    // unmounting.
    return () => {
      resized.disconnect()
      pressed.disconnect()
    }
  }, [row, measure])
  return place
}
