/*
 * Shows a folder's entries as a scrolling list that can be sorted, selected from and searched by
 * typing. Presses on rows and the keys that move or select end in `select`, which draws again and
 * then tells the owner through `onSelect`. The selection is kept by name, while `active` and
 * `anchor` are places in the sorted `entries`, so whatever orders the entries anew must set both
 * again. Mouse and scrolling are heard here, but the owner must pass key presses to `key`.
 */
import { commandKey } from '../../../shared/command-key'
import { plainFileName } from '../../../shared/plain-file-name'
import type { FolderEntry } from '../../dialogs/dialog-records'
import { element } from './element'
import { type IconName, icon } from './icons'
import { type Column, fileTime, type Sorting, sortEntries } from './sort-entries'

/**
 * `draw`, `mark`, `reveal` and `key` all count in this height, so each row must be exactly as
 * high, whatever it holds.
 */
const ROW_HEIGHT = 30

export interface FileListOptions {
  texts: Record<string, string>
  /**
   * When false, Shift, Ctrl and Ctrl+A never take more than one row.
   */
  severalAtOnce: boolean
  onSelect(): void
  /** Double click or Enter. */
  onOpen(): void
  /** What was typed begins no name that is listed. */
  onOtherName(typed: string): void
}

/** The entries of a folder in rows. Only the rows that can be seen exist, so that large folders are quick. */
export class FileList {
  readonly view: HTMLElement
  private readonly list: HTMLElement
  private readonly rows: HTMLElement
  private readonly headings: Record<Column, HTMLButtonElement>
  private entries: FolderEntry[] = []
  private selected = new Set<string>()
  /** The rows that exist now. */
  private drawn = new Map<FolderEntry, HTMLElement>()
  /** The row of the last click or key, and the one from which Shift reaches. */
  private active = -1
  private anchor = -1
  private sorting: Sorting = { column: 'name', descending: false }
  private typed = { text: '', at: 0 }

  constructor(private readonly options: FileListOptions) {
    const { texts } = options
    const heading = (column: Column) =>
      element('button', { type: 'button', onclick: () => this.sortBy(column) }, texts[column])
    this.headings = { name: heading('name'), modified: heading('modified'), size: heading('size') }
    this.rows = element('div', { className: 'rows' })
    this.list = element(
      'div',
      {
        className: 'list',
        role: 'listbox',
        tabIndex: 0,
        'aria-multiselectable': String(options.severalAtOnce),
        onscroll: () => this.draw(),
        onmousedown: (event) => this.press(event),
        ondblclick: (event) => this.rowAt(event) >= 0 && options.onOpen(),
      },
      this.rows,
    )
    const { name, modified, size } = this.headings
    this.view = element(
      'div',
      { className: 'files' },
      element('div', { className: 'headings' }, name, modified, size),
      this.list,
    )
    this.drawHeadings()
    // How many rows are drawn depends on the list's height, so a change of size needs a new
    // drawing even when nothing scrolls.
    new ResizeObserver(() => this.draw()).observe(this.list)
  }

  get selection(): FolderEntry[] {
    return this.entries.filter(({ name }) => this.selected.has(name))
  }

  focus() {
    this.list.focus()
  }

  /** Shows the entries of another folder. The arrow keys go on from `marked`, which is `selected` or only brought into view. */
  show(folder: string, entries: FolderEntry[], emptyText: string, marked = '', selected = true) {
    this.list.ariaLabel = folder
    this.entries = sortEntries(entries, this.sorting)
    this.rows.dataset.empty = entries.length ? '' : emptyText
    this.list.scrollTop = 0
    const index = this.entries.findIndex(({ name }) => name === marked)
    // Set without `select`, so `onSelect` isn't called: whoever calls `show` must bring itself up
    // to date.
    this.selected = new Set(index >= 0 && selected ? [marked] : [])
    this.active = this.anchor = index
    this.reveal(index)
    this.draw()
  }

  /** True when the list knows the key. */
  key(event: KeyboardEvent): boolean {
    // One row less than fits, so that one stays in sight: 240 pixels hold 8 rows, and a page is 7.
    // It is never below 1, or the page keys would stand still in a low list.
    const page = Math.max(1, Math.floor(this.list.clientHeight / ROW_HEIGHT) - 1)
    const last = this.entries.length - 1
    const targets: Record<string, number> = {
      ArrowDown: this.active + 1,
      ArrowUp: this.active < 0 ? last : this.active - 1,
      PageDown: this.active + page,
      PageUp: this.active - page,
      Home: 0,
      End: last,
    }
    if (event.key in targets && !event.altKey) {
      // In an empty list `last` is -1 and so is the target; `goTo` then does nothing, yet the key
      // counts as known.
      this.goTo(Math.min(last, Math.max(0, targets[event.key])), event.shiftKey)
    } else if (commandKey(event) === 'a' && (event.ctrlKey || event.metaKey) && this.options.severalAtOnce) {
      this.select(this.entries.filter(({ isFolder }) => !isFolder).map(({ name }) => name))
    } else if (event.key.length === 1 && !event.ctrlKey && !event.metaKey && !event.altKey) {
      this.find(event.key, event.timeStamp)
    } else {
      return false
    }
    event.preventDefault()
    return true
  }

  /** Letters typed within a second make one beginning of a name. */
  private find(letter: string, now: number) {
    // The second runs from the letter before, not from the first one, so a long name may take
    // longer.
    const typed = (now - this.typed.at < 1000 ? this.typed.text : '') + letter
    this.typed = { text: typed, at: now }
    const text = typed.toLowerCase()
    // The same letter again goes on to the next name.
    const isRepeated = [...text].every((one) => one === text[0])
    const from = isRepeated ? this.active + 1 : Math.max(0, this.active)
    const wanted = isRepeated ? text[0] : text
    // Each place once, going round the end: with 5 entries and `from` 4 the order is 4, 0, 1, 2,
    // 3. A beginning that grows starts at the active row itself, which may still fit.
    const order = [...this.entries.keys()].map((index) => (index + from) % this.entries.length)
    const found = order.find((index) => plainFileName(this.entries[index].name).startsWith(wanted))
    if (found !== undefined) this.goTo(found, false)
    else if (typed.length > 1) this.options.onOtherName(typed)
  }

  private press(event: MouseEvent) {
    const index = this.rowAt(event)
    if (index < 0) return
    const { name } = this.entries[index]
    if ((event.ctrlKey || event.metaKey) && this.options.severalAtOnce) {
      const names = new Set(this.selected)
      if (!names.delete(name)) names.add(name)
      this.active = this.anchor = index
      this.select(names)
    } else {
      this.goTo(index, event.shiftKey)
    }
  }

  /** By the pointer's place: rows are made anew with each change, so an event may have lost its own. */
  private rowAt({ clientY }: MouseEvent): number {
    const { top, height } = this.rows.getBoundingClientRect()
    // With 10 entries in 300 pixels, a press 95 below the top gives 3.17 and so row 3. Above or
    // below the rows, or in an empty list, there is no entry and the result is -1.
    const index = Math.floor(((clientY - top) / height) * this.entries.length)
    return this.entries[index] ? index : -1
  }

  private goTo(index: number, isReaching: boolean) {
    if (!this.entries[index]) return
    this.active = index
    // Shift leaves the anchor where it is: reaching from 2 to 5 takes rows 2 to 5, and going back
    // to 3 shrinks that to 2 and 3. Without Shift both ends are the same row.
    if (!isReaching || !this.options.severalAtOnce || this.anchor < 0) this.anchor = index
    const [first, last] = [Math.min(this.anchor, index), Math.max(this.anchor, index)]
    this.reveal(index)
    this.select(this.entries.slice(first, last + 1).map(({ name }) => name))
  }

  private select(names: Iterable<string>) {
    this.selected = new Set(names)
    this.draw()
    this.options.onSelect()
  }

  private sortBy(column: Column) {
    const descending = this.sorting.column === column && !this.sorting.descending
    this.sorting = { column, descending }
    const active = this.entries[this.active]
    this.entries = sortEntries(this.entries, this.sorting)
    // The selection is by name and outlives the sorting, but places don't. Without an active row,
    // `indexOf` gives -1 again.
    this.active = this.anchor = this.entries.indexOf(active)
    this.drawHeadings()
    this.draw()
  }

  /**
   * Scrolls no further than needed: with 240 pixels in view from 0, row 20 ends at 630, so the
   * list moves to 390. A row in full view moves nothing.
   */
  private reveal(index: number) {
    if (index < 0) return
    const top = index * ROW_HEIGHT
    const { scrollTop, clientHeight } = this.list
    if (top < scrollTop) this.list.scrollTop = top
    else if (top + ROW_HEIGHT > scrollTop + clientHeight)
      this.list.scrollTop = top + ROW_HEIGHT - clientHeight
  }

  private drawHeadings() {
    const { column, descending } = this.sorting
    for (const [name, heading] of Object.entries(this.headings)) {
      const arrow = name === column ? icon(descending ? 'descending' : 'ascending', 12) : ''
      heading.replaceChildren(this.options.texts[name], arrow)
      heading.ariaPressed = String(name === column)
    }
  }

  private draw() {
    const { scrollTop, clientHeight } = this.list
    // Four spare rows stand on either side of the view: scrolled to 300 with 240 pixels in view,
    // rows 6 to 21 exist.
    const first = Math.max(0, Math.floor(scrollTop / ROW_HEIGHT) - 4)
    const shown = this.entries.slice(first, Math.ceil((scrollTop + clientHeight) / ROW_HEIGHT) + 4)
    const rows = shown.map((entry) => this.drawn.get(entry) ?? fileRow(entry))
    this.drawn = new Map(shown.map((entry, at) => [entry, rows[at]]))
    rows.forEach((row, at) => {
      this.mark(row, shown[at], first + at)
    })
    // The full height gives the scroll bar its range although few rows exist, and `rowAt` measures
    // it.
    this.rows.style.height = `${this.entries.length * ROW_HEIGHT}px`
    // A row that is put in anew between two clicks would never see a double click.
    const { children } = this.rows
    if (rows.length !== children.length || rows.some((row, at) => row !== children[at])) {
      this.rows.replaceChildren(...rows)
    }
    this.list.setAttribute('aria-activedescendant', this.active >= 0 ? `entry-${this.active}` : '')
  }

  /**
   * Sets what depends on the row's place or the selection. It must run at each drawing, as a row
   * that is kept may have moved. Set size and position tell a screen reader of the rows that don't
   * exist.
   */
  private mark(row: HTMLElement, { name }: FolderEntry, index: number) {
    const isSelected = this.selected.has(name)
    row.id = `entry-${index}`
    row.style.top = `${index * ROW_HEIGHT}px`
    row.classList.toggle('selected', isSelected)
    row.ariaSelected = String(isSelected)
    row.ariaSetSize = String(this.entries.length)
    row.ariaPosInSet = String(index + 1)
  }
}

const fileRow = (entry: FolderEntry): HTMLElement =>
  element(
    'div',
    { className: entry.isFolder ? 'row folder' : 'row', role: 'option' },
    icon(entryIcon(entry)),
    element('span', { className: 'name', title: entry.name }, entry.name),
    element('span', { className: 'modified' }, fileTime(entry.modified)),
    element('span', { className: 'size' }, entry.sizeText),
  )

/**
 * Folders are tested first, so one called `a.png` keeps the folder's icon. Only the last ending
 * counts, in capitals or not.
 */
function entryIcon({ isFolder, name }: FolderEntry): IconName {
  if (isFolder) return 'folder'
  if (/\.(png|jpe?g|bmp|gif|webp|svg)$/i.test(name)) return 'picture'
  return /\.qndl$/i.test(name) ? 'design' : 'file'
}
