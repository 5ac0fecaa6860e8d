// The page stays in its window: links and new windows are reported, and opened elsewhere by who hears of them.

const isThisPage = (address: string) =>
  address.replace(/[?#].*$/s, '') === location.href.replace(/[?#].*$/s, '')

let isReloading = false

/** Holds the window back until the main process has agreed to its closing. The page may load itself again. */
export function holdWindow() {
  window.addEventListener('beforeunload', (event) => {
    if (!isReloading) event.preventDefault()
  })
}

export function stayHere(leave: (address: string) => void) {
  // Every way out of the page comes by here: links, forms, scripts. Only other browsers than the window's may lack it.
  window.navigation?.addEventListener('navigate', (event) => {
    const address = event.destination.url
    isReloading = event.navigationType === 'reload'
    if (isReloading || isThisPage(address) || event.downloadRequest !== null) return
    event.preventDefault()
    leave(address)
  })

  window.open = (address?: string | URL) => {
    if (address) leave(new URL(address, location.href).href)
    return null
  }

  // Links that would open beside the page: marked so, or clicked with the middle button or a modifier.
  const catchLink = (event: MouseEvent) => {
    const link = event.composedPath().find((node) => node instanceof HTMLAnchorElement)
    if (!link?.href || link.download || event.defaultPrevented) return
    const isBeside =
      link.target === '_blank' || event.button === 1 || event.ctrlKey || event.metaKey || event.shiftKey
    if (!isBeside) return
    event.preventDefault()
    leave(link.href)
  }
  window.addEventListener('click', catchLink)
  window.addEventListener('auxclick', catchLink)

  // A file that is dropped where nobody wants it would be opened in place of the page.
  for (const type of ['dragover', 'drop'] as const) {
    window.addEventListener(type, (event) => {
      if (event.defaultPrevented || isTextDrop(event)) return
      event.preventDefault()
      if (event.dataTransfer) event.dataTransfer.dropEffect = 'none'
    })
  }
}

const isTextDrop = ({ dataTransfer }: DragEvent) => !dataTransfer?.types.includes('Files')
