import { readFileSync } from 'node:fs'
import path from 'node:path'
import { brand } from '../../locales/en/brand'
import { filledText, sharedT } from '../../shared/localisation'

// The splash is the first thing that the window shows: it lies over the application's page until that has loaded.
// Whoever may not see the application is shown the splash alone.

const BACKGROUND = '#f5f3ee'
const DISPLAY_FONT = 'instrument-sans-latin-wght-normal'
const TEXT_FONT = 'inter-latin-wght-normal'

/** The pictures and fonts of the splash, as addresses that carry their data; what is missing is left out. */
export interface SplashParts {
  version: string
  logo: string
  displayFont: string
  textFont: string
}

export function readSplashParts(resourcesFolder: string, version: string): SplashParts {
  const data = (type: string, file: string) => {
    try {
      return `data:${type};base64,${readFileSync(path.join(resourcesFolder, file), 'base64')}`
    } catch {
      return ''
    }
  }
  return {
    version,
    logo: data('image/png', 'icon-preview.png'),
    displayFont: data('font/woff2', `fonts/${DISPLAY_FONT}.woff2`),
    textFont: data('font/woff2', `fonts/${TEXT_FONT}.woff2`),
  }
}

/** A page with nothing but the splash. */
export const splashPage = (parts: SplashParts): string =>
  `<!doctype html><html lang="en"><head><meta charset="utf-8"><title>Quendle Studio</title>
<meta name="theme-color" content="${BACKGROUND}">${parts.logo && `<link rel="icon" href="${parts.logo}">`}
${splashFonts(parts)}</head><body style="background:${BACKGROUND}">${splashCover(parts)}</body></html>`

/** With the fonts that a page asks for at its start, under its addresses: the browser then reads each of them once. */
export const withFontsOf = (page: string, parts: SplashParts): SplashParts => ({
  ...parts,
  displayFont: preloadedFont(page, DISPLAY_FONT) ?? parts.displayFont,
  textFont: preloadedFont(page, TEXT_FONT) ?? parts.textFont,
})

const preloadedFont = (page: string, name: string) =>
  page.match(/(?<=<link rel="preload" as="font" [^>]*href=")[^"]+/g)?.find((file) => file.includes(name))

/** Fonts can only be declared for a whole page. */
export const splashFonts = ({ displayFont, textFont }: SplashParts): string =>
  `<style id="splash-fonts">${fontFace('Splash Display', displayFont)}${fontFace('Splash Text', textFont)}</style>`

const fontFace = (family: string, address: string) =>
  address &&
  `@font-face{font-family:"${family}";font-weight:400 700;font-style:normal;font-display:block;src:url(${address}) format("woff2")}`

/** The splash over a whole page, out of reach of the page's own styles. */
export function splashCover({ logo, version }: SplashParts): string {
  return `<div id="splash" style="position:fixed;inset:0;z-index:2147483647;zoom:var(--ui-zoom-inv,1)">
<template shadowrootmode="open"><style>${STYLE}</style>
<div class="board">
  <div class="stitching"></div>
  <div class="words">
    ${logo && `<img src="${logo}" width="96" height="96" alt="">`}
    <h1>QUENDLE <span>STUDIO</span></h1>
    <p class="tagline">${sharedT('brand.about.tagline') ?? brand.about.tagline}</p>
    <p class="version">${sharedT('brand.version', { version }) ?? filledText(brand.version, { version })}</p>
  </div>
  <div class="track"><div class="bar"></div></div>
</div></template></div>`
}

const STYLE = `
:host { cursor: default; user-select: none; }
.board {
  position: absolute; inset: 0; overflow: hidden; display: grid; place-items: center;
  color: #24221d; font: 14px "Splash Text", system-ui, sans-serif;
  background:
    linear-gradient(#2e5fb80d 1px, transparent 1px) 0 0 / 22px 22px,
    linear-gradient(90deg, #2e5fb80d 1px, transparent 1px) 0 0 / 22px 22px,
    ${BACKGROUND};
}
.stitching { position: absolute; inset: 14px 14px 19px; border: 2px dashed #2e5fb847; border-radius: 22px; }
.words { display: flex; flex-direction: column; align-items: center; }
img { margin-bottom: 22px; }
h1 { margin: 0; font: 600 34px "Splash Display", system-ui, sans-serif; letter-spacing: 0.06em; }
h1 span { color: #8b8880; font-weight: 500; }
p { margin: 0; }
.tagline { margin-top: 10px; font-size: 15px; color: #55524a; }
.version { margin-top: 18px; font-size: 12px; color: #8b8880; }
.track { position: absolute; inset: auto 0 0; height: 5px; background: #2e5fb824; }
.bar { width: 38%; height: 100%; background: #2e5fb8; animation: sweep 1150ms ease-in-out infinite; }
@keyframes sweep { from { transform: translateX(-100%); } to { transform: translateX(264%); } }
@media (prefers-reduced-motion: reduce) { .bar { width: 100%; animation: none; } }
`
