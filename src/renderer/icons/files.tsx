// Icons of files: what is opened, brought in, saved and handed on.
import { BOX, before, dot } from './parts'

/**
 * Two strokes in one path: the closed page with its top right corner cut from 9.2, 1.5 to 12.5,
 * 4.8, then the fold inside that cut, so moving the corner means moving both. The document and
 * stitchFile icons write out the same path for themselves and do not follow a change here.
 */
const SHEET =
  'M3.5 3A1.5 1.5 0 0 1 5 1.5h4.2l3.3 3.3V13a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 13ZM9 1.8V5h3.2'

/**
 * Frames that carry a second sign are left open to make room for it: in saveAs the disk starts at
 * 7, 13.5 and ends at 13.5, 7.2, which keeps the lower right corner free for the pencil, and
 * imageSettings does the same for its small wheel. exportFile and importFile differ in the arrow's
 * direction and in the height of the tray, whose gap from x 5 to x 11 lets the arrow through.
 */
export const FILE_ICONS = {
  saveAs: (
    <>
      <path d="M7 13.5H4A1.5 1.5 0 0 1 2.5 12V4A1.5 1.5 0 0 1 4 2.5h6.6l2.9 2.9v1.8M5.5 2.5v3h4v-3" />
      <path d="M12.6 9.2a1 1 0 0 1 1.4 1.4l-3.2 3.2-2 .6.6-2Z" />
    </>
  ),
  exportFile: (
    <>
      <path d="M8 10V2.3M5 5.2l3-3 3 3" />
      <path d="M5 7.5H4A1.5 1.5 0 0 0 2.5 9v3A1.5 1.5 0 0 0 4 13.5h8a1.5 1.5 0 0 0 1.5-1.5V9A1.5 1.5 0 0 0 12 7.5h-1" />
    </>
  ),
  exportMulti: (
    <>
      <path d="M4.5 8.5V2.8M2.5 4.7l2-2 2 2M11.5 8.5V2.8M9.5 4.7l2-2 2 2" />
      <path d="M2.5 10.5V12A1.5 1.5 0 0 0 4 13.5h8a1.5 1.5 0 0 0 1.5-1.5v-1.5" />
    </>
  ),
  importFile: (
    <>
      <path d="M8 2.3V10M5 7.2l3 3 3-3" />
      <path d="M5 5.5H4A1.5 1.5 0 0 0 2.5 7v5A1.5 1.5 0 0 0 4 13.5h8a1.5 1.5 0 0 0 1.5-1.5V7A1.5 1.5 0 0 0 12 5.5h-1" />
    </>
  ),
  camera: (
    <>
      <path d="M3 4.5h2L6.2 3h3.6L11 4.5h2A1.5 1.5 0 0 1 14.5 6v5.5A1.5 1.5 0 0 1 13 13H3a1.5 1.5 0 0 1-1.5-1.5V6A1.5 1.5 0 0 1 3 4.5Z" />
      <circle cx="8" cy="8.6" r="2.3" />
    </>
  ),
  pdf: (
    <>
      <path d={SHEET} />
      <path d="M6.2 12V8h1.7a1.2 1.2 0 0 1 0 2.4H6.4" />
    </>
  ),
  designNotes: (
    <>
      <path d={SHEET} />
      <path d="M6 8h4M6 11h2.5" />
    </>
  ),
  libraryDesigns: <path d="M2.5 3h3v10.5h-3ZM5.5 3h3v10.5h-3ZM9 3.9l2.7-.7 2.4 9.6-2.7.7Z" />,
  menuConvert: (
    <>
      <path d="M3 6.5A5.3 5.3 0 0 1 12.6 5M12.9 2v3.2H9.7" />
      <path d="M13 9.5A5.3 5.3 0 0 1 3.4 11M3.1 14v-3.2h3.2" />
    </>
  ),
  imageOnTop: (
    <>
      {before('M8 14.2 2 11l6-3.2 6 3.2Z')}
      <path d="M8 8.5 2 5.3 8 2l6 3.3Z" />
    </>
  ),
  imageSettings: (
    <>
      <path d="M8 13.5H4A1.5 1.5 0 0 1 2.5 12V4A1.5 1.5 0 0 1 4 2.5h8A1.5 1.5 0 0 1 13.5 4v3M2.8 10.5 6 7.2l2 2" />
      {dot(10.2, 5.6)}
      <path d="M9.5 11.5h1M13.5 11.5h1M12 10a1.5 1.5 0 1 1 0 3 1.5 1.5 0 0 1 0-3Z" />
    </>
  ),
  picture: (
    <>
      <path d={BOX} />
      <path d="M2.8 11.5 6.5 7.5l3 3.2 1.6-1.5 2.2 2.2" />
      {dot(10.5, 5.6)}
    </>
  ),
}
