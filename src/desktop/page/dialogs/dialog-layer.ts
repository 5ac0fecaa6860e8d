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

  constructor(private readonly host: PageSide<HostOperations>) {
    host.onDialog((request) => this.show(request))
  }

  /** True while a dialog is open: then no key is for the page. */
  takeKey(event: KeyboardEvent): boolean {
    if (!this.open) return false
    // A question over the dialog answers its keys itself.
    if (this.root!.querySelectorAll('dialog[open]').length === 1) this.open.takeKey(event)
    return true
  }

  private show(request: DialogRequest | null) {
    if (request?.id === this.open?.id) return
    this.open?.close()
    this.open = null
    if (!request) {
      this.root?.host.remove()
      this.root = null
      return
    }
    this.root ??= this.createRoot()
    if (request.kind === 'files') {
      const dialog = new FileDialog(this.root, request, this.host)
      this.open = { id: request.id, close: () => dialog.close(), takeKey: (event) => dialog.takeKey(event) }
      dialog.open()
    } else {
      const { answer, close } = showCard(this.root, request)
      this.open = { id: request.id, close, takeKey: () => {} }
      void answer.then(({ button }) => this.host.answerDialog(request.id, button))
    }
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
