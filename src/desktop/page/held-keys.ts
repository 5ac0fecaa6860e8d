import { isTextField, typeInField } from './keys'

/** Whoever has done nothing for so long has seen that what was asked for takes its time, and goes on with what is there. */
const PATIENCE_MS = 2000

/**
 * Keys that are pressed while another design, a dialog or a question is on its way. They are meant for what comes, never for
 * the design that is left. So are the presses on the drawing between them.
 */
export class HeldKeys {
  private readonly awaited = new Set<Promise<unknown>>()
  private readonly held: (KeyboardEvent | PointerEvent)[] = []
  /** When the user last did something. */
  lastInput = 0
  /** What had every key when the waiting began. */
  private under: unknown
  /** A part of the window that is on its way. It may be there a little before it has the focus. */
  private part: Promise<unknown> | null = null
  /** Where the user was typing, and in which design. */
  private left: { field: HTMLElement; design: unknown } | null = null

  /** `owner` is what has every key of the page, such as a dialog; `design` the one that is shown. */
  constructor(
    private readonly owner: () => unknown,
    private readonly design: () => unknown,
  ) {}

  /** However it ends, the keys are let go. */
  until(ready: Promise<unknown>) {
    if (!this.awaited.size) {
      this.under = this.owner()
      this.lastInput = performance.now()
    }
    this.awaited.add(ready)
    const letGo = () => {
      if (!this.awaited.delete(ready) || this.awaited.size) return
      this.goBack()
      // One of them may be a key of the menu again: those after it go on waiting.
      while (!this.awaited.size && this.held.length) this.doAgain(this.held.shift()!)
    }
    ready.then(letGo, letGo)
  }

  /** The same for a part of the window that takes the focus when it comes. */
  untilFocused(part: Promise<unknown>) {
    this.part = part
    this.until(
      part.finally(() => {
        if (this.part === part) this.part = null
      }),
    )
  }

  /** A field takes over what was typed when it loses the focus. In the same design, the user may type on afterwards. */
  leaveField(field: HTMLElement) {
    field.blur()
    this.left = { field, design: this.design() }
  }

  /** For a dialog that has come. A question takes none: nobody answers what can't be read yet. */
  handOver(): KeyboardEvent[] {
    return this.held.splice(0).filter((event) => isKey(event) && event.type === 'keydown') as KeyboardEvent[]
  }

  /** The user goes on with what is there. */
  goOn() {
    if (this.isForOwner()) return
    this.awaited.clear()
    this.held.length = 0
    this.left = null
  }

  /** True when the key waits. What only the browser can do is done at once. */
  take(event: KeyboardEvent): boolean {
    if (!event.isTrusted) return false
    if (event.timeStamp - this.lastInput > PATIENCE_MS) this.goOn()
    const isHeld = this.held.some((held) => isKey(held) && held.code === event.code)
    const waits =
      event.type === 'keyup'
        ? isHeld
        : this.awaited.size > 0 && (this.held.length > 0 || !this.isForOwner()) && this.canPressAgain(event)
    if (!waits) return false
    event.preventDefault()
    if (!event.repeat) this.held.push(event)
    return true
  }

  /** True when a press on the drawing waits, with all that the pointer does until it is let go. Elsewhere the user goes on. */
  takePointer(event: PointerEvent): boolean {
    if (!event.isTrusted) return false
    if (event.type !== 'pointerdown') {
      const isHeld = this.held.some(({ type }) => type === 'pointerdown')
      if (isHeld) this.held.push(event)
      return isHeld
    }
    const isPatient = event.timeStamp - this.lastInput <= PATIENCE_MS
    const isOnDrawing = event.target instanceof HTMLCanvasElement && event.button === 0
    const waits = this.awaited.size > 0 && isPatient && isOnDrawing && !this.isForOwner()
    if (waits) this.held.push(event)
    else this.goOn()
    return waits
  }

  /** A question or a screen that came meanwhile answers its keys itself. */
  private isForOwner(): boolean {
    const owner = this.owner()
    return !!owner && owner !== this.under && !this.part
  }

  private canPressAgain(event: KeyboardEvent): boolean {
    const { key, altKey, ctrlKey } = event
    if (event.isComposing || /^(Dead|Process|Control|Shift|Alt.*|Meta)$/.test(key)) return false
    return altKey ? !/^(F4|Tab| )$/.test(key) : key !== 'Tab' || ctrlKey
  }

  private goBack() {
    const { left } = this
    this.left = null
    const isThere = left?.field.isConnected && left.design === this.design()
    if (isThere && document.activeElement === document.body) left.field.focus({ preventScroll: true })
  }

  private doAgain(event: KeyboardEvent | PointerEvent) {
    if (isKey(event)) return this.pressAgain(event)
    const target = document.elementFromPoint(event.clientX, event.clientY) ?? document.body
    target.dispatchEvent(new PointerEvent(event.type, event))
    // The browser takes the focus from a field only for a press of its own.
    const { activeElement } = document
    if (event.type === 'pointerdown' && isTextField(activeElement)) (activeElement as HTMLElement).blur()
    // The next keys are for the field that it may open.
    if (event.type === 'click') this.until(new Promise((resolve) => setTimeout(resolve)))
  }

  private pressAgain(event: KeyboardEvent) {
    const target = document.activeElement ?? document.body
    const isLeft = target.dispatchEvent(new KeyboardEvent(event.type, event))
    if (!isLeft || event.type !== 'keydown') return
    // The browser does nothing for a key that comes from a script.
    if (event.key === 'ContextMenu' || (event.key === 'F10' && event.shiftKey)) openMenuOf(target)
    else if (event.key === 'Enter' && target instanceof HTMLInputElement) this.submit(target)
    else if (isTextField(target)) typeInField(event)
    else if (/^(Enter| )$/.test(event.key) && target instanceof HTMLButtonElement) target.click()
  }

  /** Presses the button of the field's form, once that has taken over what was typed. The next keys are for what comes of it. */
  private submit({ form }: HTMLInputElement) {
    const press = () => form?.querySelector<HTMLElement>('[type="submit"]')?.click()
    this.until(new Promise((resolve) => setTimeout(resolve)).then(press))
  }
}

const isKey = (event: Event): event is KeyboardEvent => event instanceof KeyboardEvent

function openMenuOf(element: Element): void {
  const { left: clientX, bottom: clientY } = element.getBoundingClientRect()
  const place = { clientX, clientY, button: 2 }
  element.dispatchEvent(new MouseEvent('contextmenu', { ...place, bubbles: true, cancelable: true }))
}
