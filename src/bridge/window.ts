import { notice, request } from './operation'

export const windowOperations = {
  setUiZoom: notice<(factor: number) => void>(),
  /** The maker's web site; null while it has no address. Links to it open in the browser. */
  getWebSite: request<() => string | null>(),
  /** False while the learning guides have no address on the web. */
  hasGuides: request<() => boolean>(),
  /** Opens a learning guide in the browser, or their index. */
  openGuide: notice<(guide: string | null) => void>(),
}
