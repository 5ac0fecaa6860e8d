import { isTextField, isTextKey } from './keys'

/**
 * Keys that are pressed while the main process brings another design to the front. They are meant for what comes, and are
 * given to the page again as soon as it is there.
 */
export class HeldKeys {
  private awaited = 0
  private readonly held: KeyboardEvent[] = []

  constructor(private readonly isMac: boolean) {}

  /** False while others were pressed before it. */
  isNext(event: KeyboardEvent): boolean {
    return !event.isTrusted || !this.held.length
  }

  /** However it ends, the keys are let go. */
  until(ready: Promise<unknown>) {
    this.awaited++
    const letGo = () => {
      this.awaited--
      // One of them may be a key of the menu again: those after it go on waiting.
      while (!this.awaited && this.held.length) this.pressAgain(this.held.shift()!)
    }
    ready.then(letGo, letGo)
  }

  /** True when the key waits. What only the browser can do is done at once. */
  take(event: KeyboardEvent): boolean {
    if (!event.isTrusted) return false
    const waits =
      event.type === 'keyup'
        ? this.held.some(({ code }) => code === event.code)
        : this.awaited > 0 && this.canPressAgain(event)
    if (!waits) return false
    event.preventDefault()
    this.held.push(event)
    return true
  }

  private canPressAgain(event: KeyboardEvent): boolean {
    const { key, altKey, ctrlKey } = event
    if (event.isComposing || /^(Dead|Process|Control|Shift|Alt.*|Meta)$/.test(key)) return false
    if (altKey ? /^(F4|Tab| )$/.test(key) : key === 'Tab' && !ctrlKey) return false
    return !isTextField(event.composedPath()[0]) || !isTextKey(event, this.isMac)
  }

  private pressAgain(event: KeyboardEvent) {
    const target = document.activeElement ?? document.body
    const isLeft = target.dispatchEvent(new KeyboardEvent(event.type, event))
    // The browser presses no button for a key that comes from a script.
    const isPress = event.type === 'keydown' && /^(Enter| )$/.test(event.key)
    if (isLeft && isPress && target instanceof HTMLButtonElement) target.click()
  }
}
