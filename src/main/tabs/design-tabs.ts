import type { DesignTabInfo } from '../../bridge/tabs'
import type { DesignDocument } from '../../shared/document/design-document'
import { nameText } from '../../shared/document/names'
import { placeOf } from '../disk/file-place'
import type { CommandBus } from '../document/command-bus'
import { DesignTab, type DesignTabInit } from './design-tab'

/** Loads a design into a new tab. */
export type FillTab = (tab: DesignTab) => void

/**
 * The open designs in the order of their tabs, and which of them is in front. There is always at least one. Who changes
 * the list tells the window.
 */
export class DesignTabs {
  /** What a new empty design starts as; a blank one until the preferences are read. */
  newDocument: (() => DesignDocument) | null = null

  #tabs: DesignTab[] = []
  #activeId: string
  #lastNumber = 0

  constructor(private readonly makeBus: () => CommandBus) {
    this.#activeId = this.create().id
  }

  get active(): DesignTab {
    return this.#found(this.#activeId)
  }

  get activeId(): string {
    return this.#activeId
  }

  get count(): number {
    return this.#tabs.length
  }

  all(): readonly DesignTab[] {
    return this.#tabs
  }

  get(id: string): DesignTab | undefined {
    return this.#tabs.find((tab) => tab.id === id)
  }

  indexOf(id: string): number {
    return this.#tabs.findIndex((tab) => tab.id === id)
  }

  async findByPath(filePath: string): Promise<DesignTab | undefined> {
    return this.findByPlace(await placeOf(filePath))
  }

  /** The design whose file lies there, or is being written there. */
  findByPlace(place: string): DesignTab | undefined {
    return this.#tabs.find((tab) => [tab.filePlace, ...tab.comingPlaces.values()].includes(place))
  }

  /** The start of a new empty design: the lowest number that is free, or will be once a tab has gone. */
  newDesignInit(freeing?: DesignTab): DesignTabInit {
    const taken = new Set(this.#tabs.filter((tab) => tab !== freeing).map((tab) => tab.untitledNumber))
    let untitledNumber = 1
    while (taken.has(untitledNumber)) untitledNumber++
    return { label: untitledLabel(untitledNumber), untitledNumber }
  }

  /** Designs that have no name yet are called so in the language that the user chose just now. */
  labelUntitled(): void {
    for (const tab of this.#tabs) if (tab.untitledNumber) tab.label = untitledLabel(tab.untitledNumber)
  }

  /**
   * A new tab right after the named one, or at the end. It doesn't come to the front. When its design can't be filled
   * in, there is no new tab.
   */
  create(init = this.newDesignInit(), after?: string, fill?: FillTab): DesignTab {
    const tab = this.#make(init, fill)
    const place = after === undefined ? -1 : this.indexOf(after)
    this.#tabs.splice(place < 0 ? this.#tabs.length : place + 1, 0, tab)
    return tab
  }

  /** A new tab in the place of another one, which is then the caller's to dispose of. */
  replace(oldId: string, init: DesignTabInit, fill?: FillTab): DesignTab {
    this.#found(oldId)
    const tab = this.#make(init, fill)
    this.#tabs[this.indexOf(oldId)] = tab
    if (this.#activeId === oldId) this.#activeId = tab.id
    return tab
  }

  setActive(id: string): void {
    this.#activeId = this.#found(id).id
  }

  /** Takes a tab out. Its neighbour to the right comes to the front, or a new empty design when it was the last. */
  remove(id: string): { removed: DesignTab; next: DesignTab; created: boolean } {
    const removed = this.#found(id)
    const place = this.indexOf(id)
    this.#tabs.splice(place, 1)
    const created = this.#tabs.length === 0
    if (created) this.create()
    if (this.#activeId === id) this.#activeId = this.#tabs[Math.min(place, this.#tabs.length - 1)].id
    return { removed, next: this.active, created }
  }

  /** The tab so many places along, round both ends. */
  neighbour(id: string, step: number): DesignTab {
    const place = Math.max(0, this.indexOf(id)) + step
    return this.#tabs[((place % this.count) + this.count) % this.count]
  }

  /** Takes a tab to another place; false when it stays where it is. */
  move(id: string, to: number): boolean {
    const from = this.indexOf(id)
    const place = Math.min(this.count - 1, Math.max(0, Math.round(to)))
    if (from < 0 || from === place || Number.isNaN(place)) return false
    const [tab] = this.#tabs.splice(from, 1)
    this.#tabs.splice(place, 0, tab)
    return true
  }

  info(): DesignTabInfo[] {
    return this.#tabs.map((tab) => tab.info())
  }

  #make(init: DesignTabInit, fill?: FillTab): DesignTab {
    const tab = new DesignTab(`tab-${++this.#lastNumber}`, this.makeBus(), init)
    if (this.newDocument && init.untitledNumber && !init.filePath && !init.recoveredFrom) {
      tab.bus.loadDocument(this.newDocument())
      tab.bus.markSaved()
    }
    fill?.(tab)
    return tab
  }

  #found(id: string): DesignTab {
    const tab = this.get(id)
    if (!tab) throw new Error(`No design tab ${id}`)
    return tab
  }
}

const untitledLabel = (number: number): string =>
  number === 1 ? nameText('untitled') : nameText('untitledNumber', { number })
