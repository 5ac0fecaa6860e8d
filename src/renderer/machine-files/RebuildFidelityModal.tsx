/*
 * Sets the figures of a machine file beside those of the design rebuilt from it, and lets the user
 * keep or discard the rebuild. The file's side comes from the report in the check, while the
 * rebuilt side is computed from the shapes now in the design, so it follows edits made while the
 * panel is open. Shapes are matched by the ids in the check, and the canvas view is told how much
 * room the panel takes.
 */
import { type CSSProperties, useEffect, useRef } from 'react'
import { useStore } from 'zustand'
import type { RebuiltObjectReport } from '../../bridge/machine-files'
import { useDesignsHold } from '../document/designs-hold'
import { useDesign } from '../document/open-designs'
import { formatNumber, RichText, type TextValues, useTranslation } from '../localisation'
import { useSewnFigures } from '../stitches/whole-design'
import { getUiZoom } from '../theme/ui-zoom'
import { Button, Notice, Toggle } from '../ui'
import { formatSizeCompact } from '../units/lengths'
import { canvasInsets, showBeside } from '../view/canvas-view'
import { discardRebuild, keepRebuild, type RebuildCheck, toggleOriginal } from '../view/viewed-file'
import styles from './RebuildFidelityModal.module.css'
import { rebuildSummary, rebuiltKinds } from './rebuild-summary'

/** Stands beside the canvas, which can be used meanwhile. */
export function RebuildFidelityModal({ check }: { check: RebuildCheck }) {
  const { t } = useTranslation()
  const text = (key: string, values?: TextValues) => t(`app.rebuildFidelityModal.${key}`, values)
  useDesignsHold('app.app.rebuildDesignSCheck')
  const shapes = useDesign((design) => design.shapes)

  const { fileName, report, shapeIds, showOriginal } = check
  const { original, objects } = report
  const panel = useRef<HTMLElement>(null)
  const toolsBottom = useStore(canvasInsets, ({ top }) => top)
  // Runs after the panel is in the page, because its position has to be measured. The room it
  // takes reaches from its left edge to the right edge of its offset parent: 1200 and 860 give
  // 340. What showBeside returns becomes the effect's cleanup. A panel with display none has no
  // offset parent, which would break the assertion.
  useEffect(() => {
    const { left } = panel.current!.getBoundingClientRect()
    return showBeside(panel.current!.offsetParent!.getBoundingClientRect().right - left, shapeIds)
  }, [shapeIds])
  const rebuilt = rebuildSummary(shapes, shapeIds)
  // Ids whose shapes have since been deleted drop out here, and the rest follow the order of the
  // design.
  const figures = useSewnFigures(shapes.flatMap(({ id }) => (shapeIds.includes(id) ? id : [])))
  // For regions the key is put together from sewKind, so a new sew kind needs a text whose key
  // ends in Region.
  const kindOf = ({ kind, sewKind }: RebuiltObjectReport) =>
    kind === 'satinColumn'
      ? text('satinColumn')
      : kind === 'line'
        ? text('runningLine')
        : text(`${sewKind}Region`)
  const unsure = objects.filter(({ confidence }) => confidence === 'low').length
  // Each row holds the label, the file's value and the rebuilt value. Labels also serve as React
  // keys, so they must differ. The stitch count shows a text while pending and a dash when there
  // are no figures.
  const rows = [
    [
      t('app.designInfoBar.stitches'),
      formatNumber(original.stitchCount),
      figures === 'pending' ? text('generating') : figures ? formatNumber(figures.stitches) : '—',
    ],
    [t('app.importScreen.colours'), original.colorCount, rebuilt.colours],
    [
      t('app.designInfoBar.size'),
      formatSizeCompact(original.widthMm, original.heightMm, 'mm'),
      formatSizeCompact(rebuilt.widthMm, rebuilt.heightMm, 'mm'),
    ],
    [t('app.designInfoBar.objects'), '—', rebuilt.objects],
  ]
  // The inset is divided by the UI zoom before 8 is added: 120 at a zoom of 1.5 gives 88px.
  return (
    <div className={styles.canvas}>
      <section
        ref={panel}
        className={styles.panel}
        style={{ '--below-tools': `${toolsBottom / getUiZoom() + 8}px` } as CSSProperties}
        aria-label={text('title', { fileName })}
      >
        <h2 className={styles.title}>{text('title', { fileName })}</h2>
        <p className={styles.note}>
          <RichText textKey="app.rebuildFidelityModal.note" components={[<strong key="rendition" />]} />
        </p>
        <table className={styles.table}>
          <thead>
            <tr>
              <td />
              <th>{text('original')}</th>
              <th>{text('rebuild')}</th>
            </tr>
          </thead>
          <tbody>
            {rows.map(([label, file, now]) => (
              <tr key={label}>
                <th>{label}</th>
                <td>{file}</td>
                <td>{now}</td>
              </tr>
            ))}
          </tbody>
        </table>
        <div className={styles.kinds}>
          {rebuiltKinds(objects, kindOf).map(([label, count]) => (
            <span key={label}>{`${count}× ${label}`}</span>
          ))}
        </div>
        {unsure > 0 && <Notice kind="warning">{text('lowConfidence', { count: unsure })}</Notice>}
        <Toggle
          row
          label={text('overlayOriginalFileSStitches')}
          checked={showOriginal}
          onChange={toggleOriginal}
        />
        <div className={styles.actions}>
          <Button size="large" onClick={() => discardRebuild(check)}>
            {text('discard')}
          </Button>
          <Button size="large" look="primary" onClick={keepRebuild}>
            {text('keepRebuild')}
          </Button>
        </div>
      </section>
    </div>
  )
}
