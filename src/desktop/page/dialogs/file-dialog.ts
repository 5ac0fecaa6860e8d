import type { PageSide } from '../../../bridge/operation'
import { commandKey } from '../../../shared/command-key'
import type { FileRequest, FolderEntry, FolderView } from '../../dialogs/dialog-records'
import { isOfKind } from '../../dialogs/file-kind'
import type { HostOperations } from '../../host-operations'
import { typeInField } from '../keys'
import { showCard } from './card'
import { element } from './element'
import { FileList } from './file-list'
import { icon } from './icons'
import { PathBar } from './path-bar'

/** Lets the user choose files or a folder. All that touches the disk is done by the main process. */
export class FileDialog {
  private readonly dialog: HTMLDialogElement
  private readonly list: FileList
  private readonly path: PathBar
  private readonly places: HTMLButtonElement[]
  private readonly back: HTMLButtonElement
  private readonly up: HTMLButtonElement
  private readonly name = element('input', { id: 'file-name', spellcheck: false, autocomplete: 'off' })
  private readonly kind = element('select', { id: 'file-kind' })
  private readonly problem = element('p', { className: 'problem', role: 'alert' })
  private folder: FolderView
  private readonly visited: string[] = []
  /** What the field reads when it names the selected files; anything else was typed. */
  private namesOfSelection = ''
  /** A choice was made. Unless it fails, the dialog closes, and keys that are pressed meanwhile are meant for what comes next. */
  private isChoosing = false
  /** A slow answer must not replace a newer one. */
  private lastAsked = 0

  constructor(
    private readonly root: ShadowRoot,
    private readonly request: FileRequest,
    private readonly host: PageSide<HostOperations>,
    private readonly takeEarly: () => KeyboardEvent[],
  ) {
    const { texts, purpose } = request
    this.folder = request.folder
    this.list = new FileList({
      texts,
      severalAtOnce: purpose === 'files',
      onSelect: () => this.takeNames(),
      onOpen: () => this.openSelection(),
      onOtherName: (typed) => this.typeName(typed),
    })
    this.path = new PathBar(texts.typePath, (folder) => this.visit(folder))
    this.places = request.places.map((place) =>
      element(
        'button',
        { type: 'button', className: 'place', value: place.path, onclick: () => this.visit(place.path) },
        icon(place.icon),
        element('span', {}, place.name),
      ),
    )
    this.back = this.tool('back', texts.back, () => this.goBack())
    this.up = this.tool('up', texts.up, () => this.goUp())
    this.kind.append(
      ...request.filters.map(({ name }, index) => element('option', { value: String(index) }, name)),
    )
    this.kind.selectedIndex = request.filter
    this.kind.onchange = () => this.changeKind()
    this.dialog = this.draw()
    this.dialog.addEventListener('close', () => host.answerDialog(request.id, -1))
  }

  /** Where files are only opened, an empty folder is of no use. */
  private get mayCreate(): boolean {
    return this.request.purpose === 'save' || this.request.purpose === 'folder'
  }

  /** The extension in the field with its full stop, if it is one that the dialog offers: dates and versions have full stops, too. */
  private get ending(): string {
    const offered = this.request.filters.flatMap(({ extensions }) => extensions)
    const extension = offered.find((one) => one !== '*' && isOfKind(this.name.value, [one]))
    return extension ? `.${extension}` : ''
  }

  open() {
    this.root.append(this.dialog)
    this.dialog.showModal()
    this.name.value = this.request.fileName
    this.namesOfSelection = this.name.value
    this.show(this.folder, this.request.fileName)
    if (this.request.purpose === 'save') {
      this.name.focus()
      this.name.setSelectionRange(0, this.name.value.length - this.ending.length)
    } else this.list.focus()
    this.takeEarlyKeys()
  }

  close() {
    this.dialog.remove()
  }

  /** What was pressed while the dialog could take nothing: the name of the file, mostly. */
  private takeEarlyKeys() {
    for (const event of this.takeEarly()) {
      const { key } = event
      const target = this.root.activeElement as HTMLElement
      if (key === 'Escape') this.host.answerDialog(this.request.id, -1)
      else if (target !== this.name || key === 'Enter') this.act(event, target)
      else typeInField(event)
    }
  }

  /** False for a key that is not for the dialog. */
  takeKey(event: KeyboardEvent): boolean {
    if (this.isChoosing && event.key !== 'Escape') return false
    this.act(event, event.composedPath()[0] as HTMLElement)
    return true
  }

  private act(event: KeyboardEvent, target: HTMLElement) {
    const isCommand = (event.ctrlKey || event.metaKey) && !event.altKey
    const act = this.keyAction(event, target, isCommand)
    if (!act) return
    event.preventDefault()
    act()
  }

  private keyAction(event: KeyboardEvent, target: HTMLElement, isCommand: boolean): (() => void) | null {
    const { key, altKey, shiftKey } = event
    const letter = commandKey(event)
    if (isCommand && letter === 'l') return () => this.path.edit()
    if (isCommand && shiftKey && letter === 'n' && this.mayCreate) return () => void this.createFolder()
    if (altKey && key === 'ArrowUp') return () => this.goUp()
    if (altKey && key === 'ArrowLeft') return () => this.goBack()
    if (this.path.view.contains(target) && target instanceof HTMLInputElement) {
      if (key === 'Enter') return () => void this.visit(this.inFolder(this.path.typed))
      if (key === 'Escape') return () => this.leavePath()
      return null
    }
    if (target === this.name) {
      if (key === 'Enter') return () => void this.choose()
      if (key === 'ArrowDown') return () => this.list.focus()
      return null
    }
    if (target.role !== 'listbox') return null
    if (key === 'Enter') return () => this.openSelection()
    if (key === 'Backspace') return () => this.goUp()
    if (key === '/' || key === '~') return () => this.path.edit(key)
    return this.list.key(event) ? () => {} : null
  }

  private draw(): HTMLDialogElement {
    const { texts, purpose, title, buttonLabel, id } = this.request
    const fields = [
      purpose !== 'folder' && element('label', { htmlFor: 'file-name' }, texts.fileName),
      purpose !== 'folder' && element('span', { className: 'field' }, this.name),
      purpose !== 'folder' && element('span', { className: 'field select' }, this.kind, icon('choose', 12)),
    ]
    this.kind.setAttribute('aria-label', texts.fileType)
    return element(
      'dialog',
      { className: 'file-dialog', 'aria-label': title },
      element('h2', {}, title),
      element(
        'div',
        { className: 'tools' },
        this.back,
        this.up,
        this.path.view,
        this.mayCreate && this.tool('newFolder', texts.newFolder, () => this.createFolder()),
      ),
      element('nav', { className: 'places', 'aria-label': texts.places }, ...this.places),
      this.list.view,
      element('div', { className: 'fields' }, ...fields),
      element(
        'div',
        { className: 'foot' },
        this.problem,
        element(
          'button',
          { type: 'button', className: 'button', onclick: () => this.host.answerDialog(id, -1) },
          texts.cancel,
        ),
        element(
          'button',
          { type: 'button', className: 'button primary', onclick: () => void this.choose() },
          buttonLabel,
        ),
      ),
    )
  }

  private tool(name: Parameters<typeof icon>[0], label: string, act: () => void) {
    return element(
      'button',
      { type: 'button', className: 'tool', title: label, 'aria-label': label, onclick: act },
      icon(name),
    )
  }

  /** Shows a folder; `marked` is the entry to select in it. */
  private show(folder: FolderView, marked = '') {
    this.folder = folder
    const { purpose } = this.request
    const kinds = this.request.filters[this.kind.selectedIndex]?.extensions ?? ['*']
    const entries = folder.entries.filter(
      ({ name, isFolder }) => isFolder || (purpose !== 'folder' && isOfKind(name, kinds)),
    )
    this.path.show(folder)
    const title = folder.trail.at(-1)?.name ?? folder.path
    // Where a folder is wanted, it is the one that is shown until the user selects another.
    this.list.show(title, entries, this.nothingHere(folder), marked, purpose !== 'folder')
    this.back.disabled = this.visited.length === 0
    this.up.disabled = folder.trail.length < 2
    for (const place of this.places) place.ariaCurrent = place.value === folder.path ? 'location' : null
    this.say('')
  }

  /** What an empty list was looking for, and how the files that are there can be opened. */
  private nothingHere({ entries }: FolderView): string {
    const { texts, purpose, filters, otherFiles } = this.request
    if (purpose === 'folder') return texts.noFolder
    const hints = otherFiles
      .filter(({ extensions }) => entries.some(({ name }) => isOfKind(name, extensions)))
      .map(({ hint }) => hint)
    return [filters[Math.max(0, this.kind.selectedIndex)].noneHere, ...hints].join('\n')
  }

  private say(problem: string) {
    this.problem.textContent = problem
    this.problem.title = problem
  }

  private async visit(path: string, isBack = false) {
    const from = this.folder.path
    const answer = await this.ask(() => this.host.readFolder(this.request.id, path))
    if (!answer) return
    if ('problem' in answer) {
      // What was typed may name a file.
      if (this.path.isEditing && this.request.purpose !== 'folder') await this.choose([path])
      else this.say(answer.problem)
      return
    }
    if (!isBack && answer.folder.path !== from) this.visited.push(from)
    const wasTyped = this.path.isEditing
    const cameFrom = from.startsWith(answer.folder.path)
      ? this.folder.trail[answer.folder.trail.length]?.name
      : ''
    this.show(answer.folder, cameFrom)
    if (wasTyped || this.request.purpose !== 'save') this.list.focus()
  }

  /** A full path that was typed stays as it is; anything else is meant to be in this folder. */
  private inFolder(typed: string): string {
    return /^([/\\]|~(?=[/\\]|$)|[a-z]:)/i.test(typed) ? typed : `${this.folder.path}/${typed}`
  }

  private goUp() {
    const parent = this.folder.trail.at(-2)
    if (parent) void this.visit(parent.path)
  }

  private goBack() {
    const last = this.visited.pop()
    if (last) void this.visit(last, true)
  }

  private leavePath() {
    this.path.show(this.folder)
    this.list.focus()
  }

  /** Chosen files are named in the field. A folder empties it, but when saving it leaves the name that the user typed. */
  private takeNames() {
    const files = this.list.selection.filter(({ isFolder }) => !isFolder)
    if (files.length) this.name.value = files.map(({ name }) => name).join(', ')
    else if (this.request.purpose !== 'save') this.name.value = ''
    this.namesOfSelection = files.length ? this.name.value : ''
    this.say('')
  }

  /** The file may be there though its kind isn't listed. */
  private typeName(typed: string) {
    if (this.request.purpose === 'folder') return
    this.name.focus()
    this.name.value = typed
  }

  private openSelection() {
    const [entry] = this.list.selection
    if (entry?.isFolder) void this.visit(`${this.folder.path}/${entry.name}`)
    else if (entry) void this.choose()
  }

  /** What the user means: the field's text when it was typed, else the selected entries. */
  private chosenNames(): string[] {
    const { selection } = this.list
    // A name alone can mean another place, as "~" does.
    const inFolder = ({ name }: FolderEntry) => `./${name}`
    if (this.request.purpose === 'folder') return selection.map(inFolder)
    const files = selection.filter(({ isFolder }) => !isFolder).map(inFolder)
    const typed = this.name.value.trim()
    if (files.length && this.name.value === this.namesOfSelection) return files
    if (typed) return [typed]
    return selection.map(inFolder)
  }

  private async choose(names = this.chosenNames(), mayReplace = false): Promise<void> {
    const choice = {
      folder: this.folder.path,
      names,
      filter: Math.max(0, this.kind.selectedIndex),
      mayReplace,
    }
    this.isChoosing = true
    const answer = await this.ask(() => this.host.chooseFiles(this.request.id, choice))
    if (answer && 'done' in answer) return
    this.isChoosing = false
    if (!answer) return
    if ('problem' in answer) {
      this.say(answer.problem)
    } else if ('folder' in answer) {
      this.visited.push(this.folder.path)
      this.name.value = ''
      this.show(answer.folder)
    } else {
      this.takeEarly()
      if (await this.mayReplace(answer.replace)) await this.choose(names, true)
      return
    }
    this.takeEarlyKeys()
  }

  private async mayReplace(title: string): Promise<boolean> {
    const { texts } = this.request
    const { answer } = showCard(this.root, {
      type: 'warning',
      title,
      message: texts.replaceDetail,
      buttons: [texts.cancel, texts.replace],
      defaultId: 0,
      cancelId: 0,
    })
    return (await answer).button === 1
  }

  private async createFolder() {
    const { texts, id } = this.request
    const { answer } = showCard(this.root, {
      type: 'info',
      sign: 'newFolder',
      title: texts.newFolder,
      buttons: [texts.cancel, texts.create],
      defaultId: 1,
      cancelId: 0,
      field: { label: texts.newFolderName, value: texts.newFolder },
    })
    const { button, text } = await answer
    if (button !== 1 || !text.trim()) return
    const created = await this.ask(() => this.host.createFolder(id, this.folder.path, text))
    if (!created) return
    if ('problem' in created) {
      this.say(created.problem)
      return
    }
    this.visited.push(this.folder.path)
    this.show(created.folder)
  }

  /** With another kind of file, another part of the folder shows, and a name that is to be saved changes its ending. */
  private changeKind() {
    const { filters, purpose } = this.request
    if (purpose === 'save') {
      const [extension] = filters[this.kind.selectedIndex].extensions
      const { ending } = this
      if (ending && extension !== '*')
        this.name.value = `${this.name.value.slice(0, -ending.length)}.${extension}`
    }
    this.show(this.folder)
  }

  /** Null when the answer came too late, because something else was asked meanwhile or the dialog has closed. */
  private async ask<T extends object>(question: () => Promise<T>): Promise<T | null> {
    const own = ++this.lastAsked
    try {
      const answer = await question()
      return own === this.lastAsked ? answer : null
    } catch {
      return null
    }
  }
}
