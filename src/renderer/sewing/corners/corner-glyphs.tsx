// Small pictures of how a corner is shaped and how a band turns it, on a grid of 20 by 20.
import type { ReactNode } from 'react'
import type { CornerShape, CornerStyle } from '../../../shared/document/settings/corner-settings'

const Glyph = ({ children }: { children: ReactNode }) => (
  <svg
    width="20"
    height="20"
    viewBox="0 0 20 20"
    fill="none"
    stroke="currentColor"
    strokeWidth="1.5"
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden="true"
  >
    {children}
  </svg>
)

export const CORNER_SHAPE_GLYPHS: Readonly<Record<CornerShape, ReactNode>> = {
  sharp: (
    <Glyph>
      <path d="M4 16.5V4h12.5" strokeLinejoin="miter" />
    </Glyph>
  ),
  round: (
    <Glyph>
      <path d="M4 16.5v-6A6.5 6.5 0 0 1 10.5 4h6" />
    </Glyph>
  ),
  bevel: (
    <Glyph>
      <path d="M4 16.5v-6L10.5 4h6" />
    </Glyph>
  ),
}

/** An arm along the top meets one down the right side. */
const CORNER_BAND = <path d="M2 3h15v15M2 11h7v7" opacity="0.45" strokeWidth="1.2" />

const styleGlyph = (over: ReactNode) => (
  <Glyph>
    {CORNER_BAND}
    {over}
  </Glyph>
)

export const CORNER_STYLE_GLYPHS: Readonly<Record<CornerStyle, ReactNode>> = {
  auto: styleGlyph(<path d="M9 11l8-8" strokeDasharray="2 2.6" />),
  mitred: styleGlyph(<path d="M9 11l8-8" />),
  autoTurn: styleGlyph(<path d="M9 11 11.5 3M9 11l8-8M9 11l8-2.5" />),
  lapped: styleGlyph(<path d="M9 11V3M9 11h8" />),
  open: styleGlyph(<path d="M9 11V3" />),
}
