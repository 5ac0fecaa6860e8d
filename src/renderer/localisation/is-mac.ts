/**
 * Detects macOS from the desktop platform or the user agent.
 */
const fromDesktop = (globalThis as { desktop?: { platform: string } }).desktop?.platform === 'darwin'
const userAgent = globalThis.navigator?.userAgent ?? ''

export const IS_MAC: boolean = fromDesktop || userAgent.includes('Mac')
