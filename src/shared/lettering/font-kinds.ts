// The kinds of letters that our own families are sorted into, in the order of the font list. A family without one, or with
// another, is listed last.

export const FONT_KINDS = ['sans', 'serif', 'script', 'hand', 'display', 'gothic', 'kids', 'small'] as const

export type FontKind = (typeof FONT_KINDS)[number]
