import { desktop } from '../desktop'
import { log } from '../log'

/** Web pages and mail addresses open in the system's own programs; nothing else leaves the application. */
export function openOutside(address: string) {
  if (!/^(https|mailto):/i.test(address)) {
    log.warn(`[app] Blocked opening a non-web link: ${address.slice(0, 80)}`)
    return
  }
  desktop.openLink(address).catch((error) => log.warn('[app] A link could not be opened:', error))
}
