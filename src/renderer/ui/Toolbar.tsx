import { type HTMLAttributes, type Ref, useEffect, useImperativeHandle, useRef } from 'react'

/** Fields keep the arrow keys for themselves, and with them a stop of their own; so does a button with `data-takes-arrows`. */
const CONTROLS = 'button:not([data-takes-arrows]), input[type="checkbox"]'
const STEPS: Readonly<Record<string, number>> = { ArrowRight: 1, ArrowLeft: -1, ArrowDown: 1, ArrowUp: -1 }

interface ToolbarProps extends HTMLAttributes<HTMLDivElement> {
  'aria-label': string
  ref?: Ref<HTMLDivElement>
}

/** A bar of buttons with one stop for Tab; the arrow keys, Home and End lead from button to button. */
export function Toolbar({ ref, ...native }: ToolbarProps) {
  const bar = useRef<HTMLDivElement>(null)
  useImperativeHandle(ref, () => bar.current!, [])
  useEffect(() => followKeys(bar.current!), [])
  return <div ref={bar} role="toolbar" {...native} />
}

function followKeys(bar: HTMLElement): () => void {
  let stop: HTMLElement | undefined
  const controls = () =>
    [...bar.querySelectorAll<HTMLElement>(CONTROLS)].filter(
      (control) => !control.matches(':disabled') && control.checkVisibility({ visibilityProperty: true }),
    )
  const arrange = () => {
    const all = controls()
    if (!stop || !all.includes(stop)) stop = all[0]
    for (const control of all) {
      const tabIndex = control === stop ? 0 : -1
      if (control.tabIndex !== tabIndex) control.tabIndex = tabIndex
    }
  }
  const focus = ({ target }: Event) => {
    if (!(target as Element).matches(CONTROLS)) return
    stop = target as HTMLElement
    arrange()
  }
  /** Before the controls hear of it: a group of choices would choose what the way only leads over. */
  const press = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement
    if (event.ctrlKey || event.metaKey || event.altKey || !target.matches(`:is(${CONTROLS}):focus-visible`))
      return
    const isUpright = event.key === 'ArrowUp' || event.key === 'ArrowDown'
    if (isUpright && target.matches('[role="radio"], [role="combobox"], [aria-haspopup]')) return
    const all = controls()
    const { length } = all
    const step = STEPS[event.key]
    const next =
      event.key === 'Home'
        ? all[0]
        : event.key === 'End'
          ? all[length - 1]
          : step && all[(all.indexOf(target) + step + length) % length]
    if (!next) return
    event.preventDefault()
    event.stopPropagation()
    next.focus()
  }
  // Whether a control is in sight is known once the window is laid out: asked any earlier, it would be laid out for this alone.
  let frame = 0
  const arrangeSoon = () => {
    cancelAnimationFrame(frame)
    frame = requestAnimationFrame(arrange)
  }
  arrangeSoon()
  // What is drawn anew comes with a stop of its own.
  const watcher = new MutationObserver(arrangeSoon)
  watcher.observe(bar, { childList: true, subtree: true, attributeFilter: ['tabindex', 'disabled'] })
  bar.addEventListener('focusin', focus)
  bar.addEventListener('keydown', press, true)
  return () => {
    cancelAnimationFrame(frame)
    watcher.disconnect()
    bar.removeEventListener('focusin', focus)
    bar.removeEventListener('keydown', press, true)
  }
}
