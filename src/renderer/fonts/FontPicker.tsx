/*
 * Lets the user find a face by kind, by search or with the arrow keys, and hands the pick to the
 * caller, which sends it back as `value`. Kind, search text and recent fonts go through
 * `pickerRows` into the rows that `FontList` draws. The search box keeps the keyboard focus and
 * moves a mark through those rows, and a row that is taken becomes one face of its family. The
 * chips at the bottom then switch between the faces of that family.
 */
import { type KeyboardEvent, type ReactNode, useEffect, useMemo, useRef, useState } from 'react'
import type { FontFace } from '../../shared/lettering/font-face'
import { FONT_KINDS } from '../../shared/lettering/font-kinds'
import { useTranslation } from '../localisation'
import { useWindowRoom } from '../theme/window-room'
import { Chip, ChipRow, classes, TextField, tipAttributes } from '../ui'
import { FontList, fontRowId, ROW_PX } from './FontList'
import styles from './FontPicker.module.css'
import { faceKey, findFace } from './face-key'
import { type FontFamily, fontFamilies } from './families'
import { ensureFonts, useFontList } from './font-list'
import { type PickerKind, type PickerRow, pickerRows } from './picker-rows'
import { recentFonts } from './remembered-fonts'
import { styleName } from './style-name'

interface FontPickerProps {
  /** The key of the chosen face. */
  value: string | null
  /** Stands for a chosen face that isn't in the list. */
  missing?: string
  /** A control beside the search box. */
  aside?: ReactNode
  onPick: (face: FontFace) => void
}

/** Finds a face among hundreds: `<FontPicker value={faceKey(face)} onPick={setFace} />`. */
export function FontPicker({ value, missing, aside, onPick }: FontPickerProps) {
  const { t } = useTranslation()
  const { fonts, error } = useFontList()
  const families = fontFamilies(fonts)
  const current = value === null ? undefined : findFace(fonts, value)
  // Found by identity: the families hold the same face objects as `fonts`, so a copy of a face
  // would match none.
  const chosen = current && families.find(({ faces }) => faces.includes(current))
  const [search, setSearch] = useState('')
  const [kind, setKind] = usePickerKind(current)
  // A place in `rows`, not a family, so it means something only while the rows stay the same.
  const [marked, setMarked] = useState<number | null>(null)
  // A list that changed its order with every face that is tried would run away under the pointer.
  const [recent] = useState(recentFonts.get)
  const rows = useMemo(() => pickerRows(families, { kind, search, recent }), [families, kind, search, recent])
  const list = useRef<HTMLDivElement>(null)
  // Spaces alone do not count as a search: the chosen kind stays lit and its chips keep their own
  // tips.
  const isSearching = search.trim() !== ''
  const { isShallow } = useWindowRoom()

  const take = (row: PickerRow) => {
    if ('heading' in row) return
    const { faces } = row.family
    // A row that names a face gives that one. Otherwise the current style is kept across families:
    // with Bold chosen, a family that has a Bold gives it, and one without gives its plainest
    // face, which stands first.
    onPick(row.face ?? faces.find(({ style }) => style === current?.style) ?? faces[0])
  }
  // New text makes other rows, so the mark is dropped and the list goes back to its top.
  const find = (text: string) => {
    setSearch(text)
    setMarked(null)
    list.current!.scrollTop = 0
  }
  const choose = (next: PickerKind) => {
    setKind(next)
    // A search covers all kinds, so its text has to go before the chosen kind can show.
    find('')
  }
  const mark = (direction: number) => {
    const isFamily = (place: number) => 'family' in (rows[place] ?? {})
    // The first press of either arrow looks downwards from row 0. Later ones step from the mark
    // and skip headings. Past either end there is no row, so the mark stays where it was.
    let next = marked === null ? 0 : marked + direction
    while (rows[next] && !isFamily(next)) next += marked === null ? 1 : direction
    if (!isFamily(next)) return
    setMarked(next)
    const area = list.current!
    const top = next * ROW_PX
    // Scrolls no further than needed. With 200 px in sight, row 10 has its top at 340: from 0 the
    // list moves to 174, where the row ends at the lower edge; from 400 it moves back to 340.
    area.scrollTop = Math.min(top, Math.max(area.scrollTop, top + ROW_PX - area.clientHeight))
  }
  const pressKey = (event: KeyboardEvent) => {
    if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      event.preventDefault()
      mark(event.key === 'ArrowDown' ? 1 : -1)
    } else if (event.key === 'Enter' && marked !== null) take(rows[marked])
    else if (event.key === 'Escape' && search) {
      // Escape is used up only while there is text to clear; with an empty box it passes on to
      // whatever surrounds the picker.
      event.preventDefault()
      event.stopPropagation()
      find('')
    }
  }

  // Pointer and focus both ask for the fonts. Calls during a read share it, and an unchanged list
  // keeps its array.
  return (
    <div
      className={classes(styles.picker, isShallow && styles.shallow)}
      onPointerEnter={() => void ensureFonts()}
    >
      <div className={styles.find}>
        <TextField
          icon="search"
          label={t('fonts.searchAria')}
          placeholder={t('fonts.searchAria')}
          tip={t('fonts.searchPlaceholder')}
          value={search}
          onChange={find}
          onFocus={() => void ensureFonts()}
          onKeyDown={pressKey}
          aria-activedescendant={marked === null ? undefined : fontRowId(marked)}
        />
        {aside}
      </div>
      <ChipRow
        isOneRow={isShallow}
        className={styles.kinds}
        aria-label={t('fonts.kindsAria')}
        data-searching={isSearching || undefined}
        {...tipAttributes({ tip: isSearching ? t('fonts.searchAllKinds') : undefined })}
      >
        {kindsOf(families).map((one) => (
          <Chip
            key={one}
            isOn={one === kind && !isSearching}
            tip={isSearching ? undefined : t(`fonts.kindHints.${one}`)}
            onClick={() => choose(one)}
          >
            {t(`fonts.kinds.${one}`)}
          </Chip>
        ))}
      </ChipRow>
      {!current && missing && (
        <p className={styles.missing} {...tipAttributes({ tip: missing })}>
          {missing}
        </p>
      )}
      <FontList view={list} rows={rows} chosen={chosen} isSearch={isSearching} marked={marked} onTake={take}>
        {fonts.length
          ? isSearching
            ? t('fonts.noMatch', { query: search })
            : t('fonts.noneOfKind')
          : (error ?? t('fonts.loading'))}
      </FontList>
      {chosen && <Styles family={chosen} current={current} onPick={onPick} />}
    </div>
  )
}

/** The kind that was chosen last, and for which face. A word that was just typed is edited with another picker, which goes on with it. */
let lastChoice: { readonly kind: PickerKind; readonly face: FontFace | undefined } | null = null

/** Our own faces are listed first, unless the chosen one was a font of the computer. */
function usePickerKind(current: FontFace | undefined) {
  // The remembered kind is taken up only for the very same face, or when there was no face then
  // and is none now.
  const [chosen, setChosen] = useState(lastChoice?.face === current ? lastChoice?.kind : undefined)
  useEffect(() => {
    if (chosen) lastChoice = { kind: chosen, face: current }
  }, [chosen, current])
  const [first, setFirst] = useState(current)
  // The fonts may arrive after the first render, so the first face that is known is caught here.
  // It then stays fixed, and trying other faces does not switch the kind.
  if (!first && current) setFirst(current)
  return [chosen ?? (first && !first.builtin ? 'all' : 'embroidery'), setChosen] as const
}

/**
 * A kind gets a chip only if some family belongs to it; the first two are there even with no
 * fonts.
 */
const kindsOf = (families: readonly FontFamily[]): readonly PickerKind[] => [
  'embroidery',
  'all',
  ...FONT_KINDS.filter((kind) => families.some(({ category }) => category === kind)),
]

interface StylesProps {
  family: FontFamily
  current: FontFace | undefined
  onPick: (face: FontFace) => void
}

function Styles({ family: { name, faces }, current, onPick }: StylesProps) {
  const { t } = useTranslation()
  // Two files can hold the same style of a family. Their chips then add the file name, such as
  // `Regular · a.ttf`, cut at either kind of slash.
  const label = ({ style, path }: FontFace) => {
    const name = styleName(style, t)
    const isShared = faces.filter((face) => face.style === style).length > 1
    return isShared ? `${name} · ${path.split(/[\\/]/).at(-1)}` : name
  }
  return (
    <ChipRow isOneRow={false} aria-label={t('fonts.familyStyles', { family: name, count: faces.length })}>
      {faces.map((face) => (
        <Chip key={faceKey(face)} isOn={face === current} onClick={() => face !== current && onPick(face)}>
          {label(face)}
        </Chip>
      ))}
    </ChipRow>
  )
}
