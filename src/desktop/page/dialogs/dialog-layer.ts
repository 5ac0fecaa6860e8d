import type { PageSide } from '../../../bridge/operation'
import type { DialogRequest } from '../../dialogs/dialog-records'
import type { HostOperations } from '../../host-operations'
import { showCard } from './card'
import style from './dialogs.css'
import { FileDialog } from './file-dialog'

/** Draws the desktop's dialogs over the page, out of reach of its styles but in its colours. */
export class DialogLayer {
  private root: ShadowRoot | null = null
  private open: { id: number; close(): void; takeKey(event: KeyboardEvent): boolean } | null = null
  /** What had the focus before the first dialog, or would have got it since. */
  private before: HTMLElement | null = null

  /** `takeEarly` answers what was pressed while a dialog was on its way. */
  constructor(
    private readonly host: PageSide<HostOperations>,
    private readonly takeEarly: () => KeyboardEvent[],
  ) {
    host.onDialog((request) => this.show(request))
  }

  get isOpen(): boolean {
    return !!this.open
  }

  /** True while a dialog is open: then no key is for the page, unless the dialog is about to close. */
  takeKey(event: KeyboardEvent): boolean {
    const shown = [...(this.root?.querySelectorAll('dialog[open]') ?? [])]
    const front = shown.at(-1)
    // The main process may not know yet that the user has left it.
    if (!this.open || !front) return false
    // A click beside its buttons has taken the focus off them.
    if (event.key === 'Enter' && !event.repeat && this.root?.activeElement === front) {
      front.querySelector<HTMLElement>('.primary')?.click()
      return true
    }
    // A question over the dialog answers its keys itself.
    return shown.length > 1 || this.open.takeKey(event)
  }

  focusAfterwards(element: HTMLElement) {
    if (this.open) this.before = element
  }

  private show(request: DialogRequest | null) {
    if (request?.id === this.open?.id) return
    this.open?.close()
    this.open = null
    if (!request) {
      this.root?.host.remove()
      this.root = null
      this.giveFocusBack()
      return
    }
    this.before ??= document.activeElement as HTMLElement | null
    this.root ??= this.createRoot()
    if (request.kind === 'files') {
      const dialog = new FileDialog(this.root, request, this.host, this.takeEarly)
      this.open = {
        id: request.id,
        close: () => dialog.close(),
        takeKey: (event) => dialog.takeKey(event),
      }
      dialog.open()
    } else {
      this.takeEarly()
      const { answer, close } = showCard(this.root, request)
      this.open = { id: request.id, close, takeKey: () => true }
      void answer.then(({ button }) => this.host.answerDialog(request.id, button))
    }
  }

  /** The browser only does so for a dialog that closes by itself, and these are taken out of the page. */
  private giveFocusBack() {
    const { before } = this
    this.before = null
    if (document.activeElement === document.body) before?.focus({ preventScroll: true })
  }

  private createRoot(): ShadowRoot {
    const layer = document.createElement('div')
    layer.id = 'desktop-dialogs'
    const root = layer.attachShadow({ mode: 'open' })
    const sheet = new CSSStyleSheet()
    sheet.replaceSync(style)
    root.adoptedStyleSheets = [sheet]
    // The page hears nothing of what happens in a dialog.
    for (const type of [
      'mousedown',
      'mouseup',
      'click',
      'dblclick',
      'pointerdown',
      'pointerup',
      'wheel',
      'input',
    ]) {
      layer.addEventListener(type, (event) => event.stopPropagation())
    }
    document.documentElement.append(layer)
    return root
  }
}
