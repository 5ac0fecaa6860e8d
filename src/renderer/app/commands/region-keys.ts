// F6 leads from one part of the window to the next, Shift+F6 back: dozens of controls lie between the canvas and a panel.
import { onEditorKey } from '../../ui'
import { tabStopsIn } from '../../ui/layers/tab-stops'

export function followRegionKeys(): () => void {
  /** Where the user left each part by these keys, and comes back to. */
  const left = new WeakMap<Element, HTMLElement>()
  const enter = (region: Element): boolean => {
    const stops = tabStopsIn(region)
    const stop = stops.find((one) => one === left.get(region)) ?? stops[0]
    stop?.focus()
    return !!stop
  }
  return onEditorKey(
    (event) => {
      if (event.key !== 'F6' || event.ctrlKey || event.metaKey || event.altKey) return
      event.preventDefault()
      const regions = [...document.querySelectorAll('[data-region]')]
      if (event.shiftKey) regions.reverse()
      const focused = document.activeElement as HTMLElement
      const at = regions.findIndex((region) => region.contains(focused))
      if (at >= 0) left.set(regions[at], focused)
      const others = [...regions.slice(at + 1), ...regions.slice(0, Math.max(0, at))]
      others.find(enter)
    },
    { inFields: true },
  )
}
