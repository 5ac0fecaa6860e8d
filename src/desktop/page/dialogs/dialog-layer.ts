import type { PageSide } from '../../../bridge/operation'
import type { DialogRequest } from '../../dialogs/dialog-records'
import type { HostOperations } from '../../host-operations'
import { showCard } from './card'
import style from './dialogs.css'
import { FileDialog } from './file-dialog'

/** Draws the desktop's dialogs over the page, out of reach of its styles but in its colours. */
export class DialogLayer {
  private root: ShadowRoot | null = null
  private open: { id: number; close(): void; takeKey(event: KeyboardEvent): void } | null = null
  /** What had the focus before the first dialog. */
  private before: HTMLElement | null = null
  /** What was pressed while a dialog is on its way; null while none is. */
  private early: KeyboardEvent[] | null = null

  /** The page may ask something itself: `pageHasKeys` tells when that has every key. */
  constructor(
    private readonly host: PageSide<HostOperations>,
    private readonly pageHasKeys: () => boolean,
  ) {
    host.onDialog((request) => this.show(request))
    host.onDialogAwaited((isAwaited) => {
      this.early = isAwaited && !this.open ? [] : null
    })
  }

  /** True while a dialog is open or on its way: then no key is for the page. */
  takeKey(event: KeyboardEvent): boolean {
    if (!this.open) return this.holdKey(event)
    // A question over the dialog answers its keys itself.
    if (this.root!.querySelectorAll('dialog[open]').length === 1) this.open.takeKey(event)
    return true
  }

  private holdKey(event: KeyboardEvent): boolean {
    if (!this.early || this.pageHasKeys()) return false
    event.preventDefault()
    this.early.push(event)
    return true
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
    const early = this.early ?? []
    this.early = null
    this.before ??= document.activeElement as HTMLElement | null
    this.root ??= this.createRoot()
    if (request.kind === 'files') {
      const dialog = new FileDialog(this.root, request, this.host)
      this.open = {
        id: request.id,
        close: () => dialog.close(),
        // One that was held is given by a script: the browser types nothing for it.
        takeKey: (event) => (event.isTrusted ? dialog.takeKey(event) : dialog.takeEarlyKey(event)),
      }
      dialog.open()
      for (const event of early) dialog.takeEarlyKey(event)
    } else {
      const { answer, close } = showCard(this.root, request)
      this.open = { id: request.id, close, takeKey: () => {} }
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
