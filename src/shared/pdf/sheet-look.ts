// How the printed sheets of the application look. Places are points from the top left corner of an A4 page.
import { A4_WIDTH } from './pdf-builder'

export const MARGIN = 40
export const CONTENT_W = A4_WIDTH - 2 * MARGIN
export const RIGHT = MARGIN + CONTENT_W
export const HEADER_H = 78
export const FOOTER_Y = 812
/** Where the content of a page begins and ends. */
export const TOP = HEADER_H + 30
export const FOOT = FOOTER_Y - 30

export const DARK = '#1f2430'
export const GREY = '#6b7280'
export const ACCENT = '#1a62cc'
export const RULE = '#d1d5db'
