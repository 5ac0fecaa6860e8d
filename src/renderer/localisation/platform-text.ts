const fromDesktop = (globalThis as { desktop?: { platform: string } }).desktop?.platform === 'darwin'
const userAgent = globalThis.navigator?.userAgent ?? ''

export const IS_MAC: boolean = fromDesktop || userAgent.includes('Mac')

/** A text that names keys, such as "Zoom in (Ctrl+=)", with the keys as this system writes them. */
export const platformText = (text: string): string =>
  IS_MAC
    ? text
        .replaceAll('CmdOrCtrl+', '⌘')
        .replace(/\b(Ctrl|Strg)\+/g, '⌘')
        .replace(/\b(Ctrl|Strg)\b/g, 'Cmd')
    : text
