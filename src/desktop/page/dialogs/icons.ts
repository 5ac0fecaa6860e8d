// The dialogs' icons, on a grid of 16 by 16 with one round stroke, as all icons of the window are drawn.

const DRAWINGS = {
  folder:
    '<path d="M2 12.2V4.3C2 3.6 2.6 3 3.3 3h2.9l1.6 1.8h4.9c.7 0 1.3.6 1.3 1.3v6.1c0 .7-.6 1.3-1.3 1.3H3.3c-.7 0-1.3-.6-1.3-1.3Z"/>',
  file: '<path d="M9 2H4.8c-.7 0-1.3.6-1.3 1.3v9.4c0 .7.6 1.3 1.3 1.3h6.4c.7 0 1.3-.6 1.3-1.3V5.5L9 2Zm0 0v3.5h3.5"/>',
  picture:
    '<rect x="2" y="3" width="12" height="10" rx="1.3"/><circle cx="5.5" cy="6.2" r="1"/><path d="m2.3 12 3.6-3.3 2.3 2 2.7-2.6 2.8 2.7"/>',
  design:
    '<rect x="2.5" y="2.5" width="11" height="11" rx="3"/><path d="M5 8c1-2.4 2.4-2.4 3 0s2 2.4 3 0" stroke-dasharray="1.9 1.5"/>',
  home: '<path d="M2.5 7.6 8 2.8l5.5 4.8M4 6.6v6.2h8V6.6M6.8 12.8V9.6h2.4v3.2"/>',
  desktop: '<rect x="2" y="3" width="12" height="8" rx="1.3"/><path d="M5.5 13.5h5M8 11v2.5"/>',
  documents:
    '<path d="M9 2H4.8c-.7 0-1.3.6-1.3 1.3v9.4c0 .7.6 1.3 1.3 1.3h6.4c.7 0 1.3-.6 1.3-1.3V5.5L9 2ZM6 8.2h4M6 10.8h4"/>',
  downloads: '<path d="M8 2.5v7.2M5 6.9l3 3 3-3M2.8 13.2h10.4"/>',
  pictures:
    '<rect x="2" y="3" width="12" height="10" rx="1.3"/><circle cx="5.5" cy="6.2" r="1"/><path d="m2.3 12 3.6-3.3 2.3 2 2.7-2.6 2.8 2.7"/>',
  computer:
    '<rect x="2" y="3" width="12" height="4.2" rx="1.2"/><rect x="2" y="8.8" width="12" height="4.2" rx="1.2"/><path d="M4.6 5.1h.1M4.6 10.9h.1"/>',
  drive:
    '<path d="M5 2.5h6v4H5zM4 6.5h8v5.2c0 1-.8 1.8-1.8 1.8H5.8c-1 0-1.8-.8-1.8-1.8V6.5ZM7 4.5h.1M9 4.5h.1"/>',
  back: '<path d="M9.8 4 5.8 8l4 4"/>',
  up: '<path d="M8 13V3.5M4.2 7 8 3.2 11.8 7"/>',
  next: '<path d="m6.5 4.5 3.5 3.5-3.5 3.5"/>',
  newFolder:
    '<path d="M14 7.5V6.1c0-.7-.6-1.3-1.3-1.3H7.8L6.2 3H3.3C2.6 3 2 3.6 2 4.3v7.9c0 .7.6 1.3 1.3 1.3h4.5M12 9.5v5M9.5 12h5"/>',
  choose: '<path d="M4 6.2 8 10.2 12 6.2"/>',
  ascending: '<path d="m4.8 9.5 3.2-3.2 3.2 3.2"/>',
  descending: '<path d="m4.8 6.5 3.2 3.2 3.2-3.2"/>',
  info: '<circle cx="8" cy="8" r="6"/><path d="M8 7.5v3.3M8 5.1v.1"/>',
  question:
    '<circle cx="8" cy="8" r="6"/><path d="M6.2 6.4c0-1 .8-1.7 1.8-1.7s1.8.7 1.8 1.6c0 1.4-1.8 1.4-1.8 2.7M8 11.3v.1"/>',
  warning: '<path d="M8 2.3 14.2 13H1.8L8 2.3ZM8 6.5v3M8 11.2v.1"/>',
  error: '<circle cx="8" cy="8" r="6"/><path d="M8 4.9v3.7M8 11v.1"/>',
}

/**
 * Taken from the keys of `DRAWINGS`, so a new drawing is a valid name at once, and a name without
 * a drawing doesn't compile.
 */
export type IconName = keyof typeof DRAWINGS

/**
 * Builds a new element at each call, so the same icon can stand in several places. It takes the
 * text colour around it and is hidden from screen readers: a button that holds nothing else needs
 * a label of its own.
 */
export function icon(name: IconName, size = 16): SVGElement {
  // The HTML parser puts the `svg` and its shapes into the SVG namespace, which
  // `document.createElement('svg')` would not do.
  const template = document.createElement('template')
  // The stroke is widened against the scaling of the view box, so lines look equally thick at any
  // size: at 12 the width is 1.87 units, and 12/16 of that is 1.4 pixels again. A `size` of 0
  // would divide by zero.
  template.innerHTML =
    `<svg class="icon" width="${size}" height="${size}" viewBox="0 0 16 16" fill="none" stroke="currentColor" ` +
    `stroke-width="${(1.4 * 16) / size}" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true">` +
    `${DRAWINGS[name]}</svg>`
  // The markup has to begin with the `svg` element, since only the first element is returned.
  return template.content.firstElementChild as SVGElement
}
