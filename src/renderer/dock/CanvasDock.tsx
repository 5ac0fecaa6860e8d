/*
 * Lays the toolbar along the chosen edge and tells the canvas how much room it takes. The edge
 * comes from the shared `dockEdge`, which the grip sets. A change of edge, rulers or window
 * height, or a resize of layer or bar, measures everything again. While the grip is dragged, its
 * reports move the bar and light up the drop zones.
 */
import { useLayoutEffect, useRef, useState } from 'react'
import { useTranslation } from '../localisation'
import { useWindowRoom } from '../theme/window-room'
import { classes, Toolbar } from '../ui'
import { setCanvasInsets } from '../view/canvas-view'
import { useViewToggles } from '../view/view-toggles'
import styles from './CanvasDock.module.css'
import { type DockDensity, dockDensity } from './dock-density'
import { DockDrawer } from './drawer/DockDrawer'
import { DOCK_EDGES, dockEdge, isUpright, POPUP_SIDE } from './edges'
import { type DockDrag, Grip } from './Grip'
import { dockInsets } from './insets'
import { NextStitch } from './next-object/NextStitch'
import { NextThread } from './next-object/NextThread'
import { ToolButtons } from './ToolButtons'

/** The tools along an edge of the canvas, and a drawer for what belongs to the one in hand. */
export function CanvasDock() {
  const { t } = useTranslation()
  const edge = dockEdge.use()
  const { rulers } = useViewToggles()
  const { isLow } = useWindowRoom()
  // The layer is measured for density and insets, and the grip also uses it to find the nearest
  // edge.
  const layer = useRef<HTMLDivElement>(null)
  const bar = useRef<HTMLDivElement>(null)
  const [density, setDensity] = useState<DockDensity>('full')
  // Null except during a drag. The bar follows the pointer by `translate`, which leaves its layout
  // alone. It changes edge when the grip sets `dockEdge`.
  const [drag, setDrag] = useState<DockDrag | null>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rulers move the bar
  useLayoutEffect(() => {
    const measure = () => {
      // Taken from the layer's width, not the bar's, since the density is itself a style of the
      // bar.
      setDensity(dockDensity(edge, layer.current!.clientWidth))
      setCanvasInsets(dockInsets(layer.current!, bar.current!, edge, isLow))
    }
    // An observer reports once as soon as it begins to observe, so the first measuring needs no
    // call of its own.
    const observer = new ResizeObserver(measure)
    observer.observe(layer.current!)
    observer.observe(bar.current!)
    return () => observer.disconnect()
  }, [edge, rulers, isLow])

  return (
    <div ref={layer} className={classes(styles.layer, styles[edge], rulers && styles.withRulers)}>
      {drag &&
        DOCK_EDGES.map((zone) => (
          <div
            key={zone}
            className={classes(styles.zone, styles[`${zone}Zone`], zone === drag.nearest && styles.nearest)}
          />
        ))}
      <Toolbar
        ref={bar}
        className={classes(styles.bar, styles[density], drag && styles.dragged)}
        style={drag ? { translate: `${drag.dx}px ${drag.dy}px` } : undefined}
        data-popup-side={POPUP_SIDE[edge]}
        aria-label={t('app.canvasDock.drawEditTools')}
        aria-orientation={isUpright(edge) ? 'vertical' : 'horizontal'}
      >
        <Grip canvas={layer} onDrag={setDrag} />
        <NextStitch density={density} isUpright={isUpright(edge)} />
        <span className={styles.line} />
        <ToolButtons />
        <NextThread />
      </Toolbar>
      <DockDrawer />
    </div>
  )
}
