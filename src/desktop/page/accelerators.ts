import { commandKey } from '../../shared/command-key'
import { isTextField, isTextKey, matchesAccelerator } from './keys'

/**
 * Gives the menu its keys before the page sees them, and keeps the browser's own commands, such as its new window or
 * its print, from everything that the page leaves over.
 */
export class Accelerators {
  accelerators: string[] = []

  constructor(
    private readonly isMac: boolean,
    private readonly press: (accelerator: string) => void,
    private readonly leaveField: (field: HTMLElement) => void,
  ) {}

  /** True when the menu took the key. */
  take(event: KeyboardEvent): boolean {
    const target = event.composedPath()[0]
    const isTyping = isTextField(target)
    if (isTyping && isTextKey(event, this.isMac)) return false
    const accelerator = this.accelerators.find((one) => matchesAccelerator(one, event, this.isMac))
    if (!accelerator) return false
    event.preventDefault()
    if (isTyping) this.leaveField(target as HTMLElement)
    // A letter that is held down must not open one design after another; zooming goes on.
    if (!event.repeat || !/[a-z]$/i.test(accelerator)) this.press(accelerator)
    return true
  }

  /** The page is done with the key: what is left would be the browser's. */
  silenceBrowser(event: KeyboardEvent) {
    // Its list of tasks. Who calls off a drag may still hold Shift.
    if (event.shiftKey && event.key === 'Escape') return event.preventDefault()
    const isText = isTextField(event.composedPath()[0]) || !getSelection()?.isCollapsed
    if (isText && isTextKey(event, this.isMac)) return
    // Opens the menu of what has the focus, as the menu key does.
    if (event.shiftKey && event.key === 'F10') return
    if (event.altKey && ['F4', 'Tab', ' '].includes(event.key)) return
    if (event.metaKey && (event.ctrlKey || 'qhm'.includes(commandKey(event)))) return
    const isCommand = event.ctrlKey || event.metaKey || event.altKey
    if (isCommand || /^F\d+$/.test(event.key)) event.preventDefault()
  }
}
