// A control that goes away takes the focus with it: a name field that is done, a row that is deleted. Who works with the keys
// finds it again at what held the control. Popups give it back themselves.

/** What arrow keys lead through has one stop for Tab. */
const GROUPS = '[role="listbox"], [role="toolbar"], [role="tablist"], [role="radiogroup"], [role="tree"]'

const stopOf = (holder: Element): HTMLElement | null =>
  holder.matches('[tabindex]')
    ? (holder as HTMLElement)
    : holder.matches(GROUPS)
      ? holder.querySelector<HTMLElement>('[tabindex="0"], button:not([tabindex="-1"], :disabled)')
      : null

function ancestors(element: Element): Element[] {
  const { parentElement } = element
  return parentElement && parentElement !== document.body ? [parentElement, ...ancestors(parentElement)] : []
}

/** Called once by the window's entry. */
export function followLostFocus(): void {
  let isByKey = false
  let focused: Element | null = null
  let holders: readonly Element[] = []

  const find = () => {
    if (document.activeElement !== document.body || !focused || focused.isConnected) return
    // The whole part of the window may be gone, with its popup or its screen.
    const left = holders.findIndex((holder) => holder.isConnected)
    if (left < 0) return
    for (const holder of holders.slice(left)) {
      const stop = stopOf(holder)
      if (stop) return stop.focus({ preventScroll: true })
    }
  }
  const listeners = {
    keydown: () => {
      isByKey = true
    },
    pointerdown: () => {
      isByKey = false
    },
    focusin({ target }: Event) {
      focused = isByKey ? (target as Element) : null
      holders = focused ? ancestors(focused) : []
    },
    // What takes its place comes with the next drawing.
    focusout: ({ relatedTarget }: FocusEvent) => {
      if (!relatedTarget && focused) requestAnimationFrame(() => requestAnimationFrame(find))
    },
  } as unknown as Record<string, EventListener>
  for (const [name, listener] of Object.entries(listeners)) window.addEventListener(name, listener, true)
}
