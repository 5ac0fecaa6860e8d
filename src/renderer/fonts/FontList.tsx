import { type RefObject, useLayoutEffect } from 'react'
import { useTranslation } from '../localisation'
import { classes, ScrollArea, useVisibleRange, type VisibleRange } from '../ui'
import styles from './FontPicker.module.css'
import type { FontFamily } from './families'
import type { PickerRow } from './picker-rows'

export const ROW_PX = 34

const rowsBetween = (top: number, bottom: number): VisibleRange => [
  Math.max(0, Math.floor(top / ROW_PX)),
  Math.ceil(bottom / ROW_PX),
]

interface FontListProps {
  view: RefObject<HTMLDivElement | null>
  rows: readonly PickerRow[]
  /** The family of the chosen face. */
  chosen: FontFamily | undefined
  /** What a search finds is shown from the top, wherever the chosen family lies in it. */
  isSearch: boolean
  /** The row that Enter takes. */
  marked: number | null
  onTake: (row: PickerRow) => void
  /** What stands there while there are no rows. */
  children: string
}

/** Hundreds of families, each in its own letters: only those in sight are drawn. */
export function FontList({ view, rows, chosen, isSearch, marked, onTake, children }: FontListProps) {
  const { t } = useTranslation()
  const [from, to] = useVisibleRange(view, rowsBetween)
  useChosenInView(view, rows, isSearch ? undefined : chosen)
  return (
    <div className={styles.list}>
      {/* The search box has its keys: Tab would find nothing to do here. */}
      <ScrollArea ref={view} role="listbox" aria-label={t('fonts.listAria')} tabIndex={-1}>
        {rows.length ? (
          <div style={{ position: 'relative', height: rows.length * ROW_PX }}>
            {rows.slice(from, to).map((row, place) => {
              const top = (from + place) * ROW_PX
              return 'heading' in row ? (
                <div key={top} className={styles.heading} style={{ top }}>
                  {t(row.heading)}
                </div>
              ) : (
                <FamilyRow
                  id={fontRowId(from + place)}
                  key={row.isRecent ? `recent ${row.family.name}` : row.family.name}
                  row={row}
                  top={top}
                  isChosen={row.family === chosen && !row.isRecent}
                  isMarked={from + place === marked}
                  onTake={onTake}
                />
              )
            })}
          </div>
        ) : (
          <p className={styles.nothing} role="status">
            {children}
          </p>
        )}
      </ScrollArea>
    </div>
  )
}

/** The search box names the marked row while the arrow keys lead through the list. */
export const fontRowId = (place: number): string => `font-${place}`

interface FamilyRowProps {
  id: string
  row: Extract<PickerRow, { family: unknown }>
  top: number
  isChosen: boolean
  isMarked: boolean
  onTake: (row: PickerRow) => void
}

function FamilyRow({ id, row, top, isChosen, isMarked, onTake }: FamilyRowProps) {
  const { t } = useTranslation()
  const { name, faces } = row.family
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the search box has the keys
    <div
      role="option"
      id={id}
      tabIndex={-1}
      className={classes(styles.row, isChosen && styles.chosen, isMarked && styles.marked)}
      style={{ top }}
      aria-selected={isChosen}
      aria-label={name}
      data-tip={name}
      onMouseDown={(event) => event.preventDefault()}
      onClick={() => onTake(row)}
    >
      <FamilyName family={row.family} />
      {faces.length > 1 && (
        <span className={styles.count}>{t('fonts.styleCount', { count: faces.length })}</span>
      )}
    </div>
  )
}

/** The browser has the fonts of the computer, but not our own ones: their names come drawn. */
function FamilyName({ family: { name, faces } }: { family: FontFamily }) {
  const drawing = faces.find(({ nameDrawing }) => nameDrawing)?.nameDrawing
  if (!drawing) {
    const fontFamily = faces[0].hasSigns ? undefined : `"${CSS.escape(name)}", var(--font-text)`
    return (
      <span className={styles.name} style={{ fontFamily }}>
        {name}
      </span>
    )
  }
  const { width, height, path } = drawing
  return (
    <span className={styles.name}>
      <svg viewBox={`0 0 ${width} ${height}`} height={DRAWN_NAME_PX} aria-hidden>
        <path d={path} fill="currentColor" />
      </svg>
    </span>
  )
}

const DRAWN_NAME_PX = 20

/** Another family that is chosen comes into the middle of the list, unless it is in sight already. */
function useChosenInView(
  view: RefObject<HTMLDivElement | null>,
  rows: readonly PickerRow[],
  chosen: FontFamily | undefined,
): void {
  const place = rows.findIndex((row) => 'family' in row && !row.isRecent && row.family === chosen)
  useLayoutEffect(() => {
    const area = view.current!
    const top = place * ROW_PX
    const isInSight = top >= area.scrollTop && top + ROW_PX <= area.scrollTop + area.clientHeight
    // A whole row stands at the top.
    if (place >= 0 && !isInSight) area.scrollTop = Math.ceil((top - area.clientHeight / 2) / ROW_PX) * ROW_PX
  }, [view, place])
}
