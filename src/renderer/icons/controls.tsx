// Icons of the controls, dialogs and notices.
import { dot, ring } from './parts'

/**
 * Each value is an element built once when the module loads, and each key becomes an icon name
 * through the spread in DRAWINGS, where a later family with the same key would replace it. In
 * half, the filled left semicircle and the ring share the centre 8, 8 and the radius 5.5, so they
 * must change together. The lines of plus run from 3 to 14, and the shift of -.5 brings them to
 * 2.5 to 13.5, centred on 8. lock and lockOpen have the same body; the closed shackle returns to
 * it at y 7, the open one stops at 10.3, 3.5.
 */
export const CONTROL_ICONS = {
  // Signs
  tick: <path d="M3 8.5 6.3 11.8 13 4.8" />,
  dash: <path d="M4 8.5h8" />,
  half: (
    <>
      <path d={ring(8, 8, 5.5)} />
      <path d="M8 2.5a5.5 5.5 0 0 0 0 11Z" fill="currentColor" stroke="none" />
    </>
  ),
  plus: <path d="M8.5 3v11M3 8.5h11" transform="translate(-.5 -.5)" />,
  minus: <path d="M3 8.5h11" transform="translate(-.5 -.5)" />,
  close: <path d="M4 4l8 8M12 4l-8 8" />,
  chevronDown: <path d="M4 6.2 8 10.2 12 6.2" />,
  chevronUp: <path d="M4 9.8 8 5.8 12 9.8" />,
  chevronRight: <path d="M6.2 4 10.2 8 6.2 12" />,
  chevronLeft: <path d="M9.8 4 5.8 8 9.8 12" />,
  arrowRight: <path d="M2.8 8h10.4M9.2 4 13.2 8 9.2 12" />,
  turnBack: <path d="M5.8 2.8 2.6 6 5.8 9.2M2.8 6h6.7a3.75 3.75 0 0 1 0 7.5H6" />,
  again: <path d="M13.4 8A5.4 5.4 0 1 1 11.6 4L13.4 5.6M13.5 2.4V5.7H10.2" />,
  more: (
    <>
      {dot(3.5, 8)}
      {dot(8, 8)}
      {dot(12.5, 8)}
    </>
  ),
  grip: (
    <>
      {dot(6, 4)}
      {dot(10, 4)}
      {dot(6, 8)}
      {dot(10, 8)}
      {dot(6, 12)}
      {dot(10, 12)}
    </>
  ),
  lock: (
    <path d="M5 13.5h6a1.5 1.5 0 0 0 1.5-1.5V8.5A1.5 1.5 0 0 0 11 7H5a1.5 1.5 0 0 0-1.5 1.5V12A1.5 1.5 0 0 0 5 13.5ZM5.5 7V5a2.5 2.5 0 0 1 5 0V7" />
  ),
  lockOpen: (
    <path d="M5 13.5h6a1.5 1.5 0 0 0 1.5-1.5V8.5A1.5 1.5 0 0 0 11 7H5a1.5 1.5 0 0 0-1.5 1.5V12A1.5 1.5 0 0 0 5 13.5ZM5.5 7V4.5a2.5 2.5 0 0 1 4.8-1" />
  ),
  pin: <path d="M5.5 2.5h5M6.3 2.5v4.3L4 9.8h8L9.7 6.8V2.5M8 9.8v4" />,
  search: <path d="M11.3 7a4.3 4.3 0 1 1-8.6 0 4.3 4.3 0 0 1 8.6 0ZM10.2 10.2 13.5 13.5" />,

  // What a message is about
  info: (
    <>
      <circle cx="8" cy="8" r="6.3" />
      <path d="M8 7.5v3.6" />
      {dot(8, 5)}
    </>
  ),
  question: (
    <>
      <circle cx="8" cy="8" r="6.3" />
      <path d="M6.2 6.5a1.85 1.85 0 1 1 2.7 1.65C8.3 8.5 8 8.8 8 9.4" />
      {dot(8, 11.4)}
    </>
  ),
  warning: (
    <>
      <path d="M6.9 2.7 1.9 11.6a1.25 1.25 0 0 0 1.1 1.9h10a1.25 1.25 0 0 0 1.1-1.9L9.1 2.7a1.25 1.25 0 0 0-2.2 0Z" />
      <path d="M8 6v3.2" />
      {dot(8, 11.3)}
    </>
  ),
  error: (
    <>
      <path d="M7.1 1.9a1.3 1.3 0 0 1 1.8 0l5.2 5.2a1.3 1.3 0 0 1 0 1.8l-5.2 5.2a1.3 1.3 0 0 1-1.8 0L1.9 8.9a1.3 1.3 0 0 1 0-1.8Z" />
      <path d="M8 5v3.6" />
      {dot(8, 10.9)}
    </>
  ),
  success: (
    <>
      <circle cx="8" cy="8" r="6.3" />
      <path d="M5.2 8.3 7.2 10.3 10.9 6" />
    </>
  ),

  // What a button does
  bin: (
    <path d="M2.5 4.5h11M6 4.5V3.2c0-.4.3-.7.7-.7h2.6c.4 0 .7.3.7.7v1.3M4 4.5l.6 8a1.1 1.1 0 0 0 1.1 1h4.6a1.1 1.1 0 0 0 1.1-1l.6-8M8 7v4" />
  ),
  disk: (
    <path d="M2.5 4A1.5 1.5 0 0 1 4 2.5h6.6l2.9 2.9V12a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 12ZM5.5 2.5v3h4v-3M5 13.5v-4h6v4" />
  ),
  folder: (
    <path d="M1.5 5V4A1.5 1.5 0 0 1 3 2.5h2.7l1.8 2H13A1.5 1.5 0 0 1 14.5 6v5.5A1.5 1.5 0 0 1 13 13H3a1.5 1.5 0 0 1-1.5-1.5Z" />
  ),
  document: (
    <path d="M3.5 3A1.5 1.5 0 0 1 5 1.5h4.2l3.3 3.3V13a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 13ZM9 1.8V5h3.2" />
  ),
  pencil: (
    <path d="M10.6 2.9a1.4 1.4 0 0 1 2 0l.5.5a1.4 1.4 0 0 1 0 2L5.5 13 2.5 13.5 3 10.5ZM9.4 4.1l2.5 2.5" />
  ),
  copy: (
    <path d="M5.5 7A1.5 1.5 0 0 1 7 5.5h5A1.5 1.5 0 0 1 13.5 7v5a1.5 1.5 0 0 1-1.5 1.5H7A1.5 1.5 0 0 1 5.5 12ZM3.3 10.5A1 1 0 0 1 2.5 9.4V4A1.5 1.5 0 0 1 4 2.5h5.4a1 1 0 0 1 1.1.8" />
  ),
  settings: (
    <path d="M2.5 4.5h5M11.5 4.5h2M2.5 11.5h2M8.5 11.5h5M9.5 2.7a1.8 1.8 0 1 1 0 3.6 1.8 1.8 0 0 1 0-3.6ZM6.5 9.7a1.8 1.8 0 1 1 0 3.6 1.8 1.8 0 0 1 0-3.6Z" />
  ),
  eye: (
    <>
      <path d="M1.5 8S3.7 3.6 8 3.6 14.5 8 14.5 8 12.3 12.4 8 12.4 1.5 8 1.5 8Z" />
      <circle cx="8" cy="8" r="1.9" />
    </>
  ),
  maximise: <path d="M3 3h10v10H3Z" />,
  restore: <path d="M2.5 5.5h8v8h-8ZM5.5 5.5v-3h8v8h-3" />,
  play: <path d="M5 3.3v9.4L12.4 8Z" />,
  pause: <path d="M5.5 3.5v9M10.5 3.5v9" />,
  stop: (
    <path d="M4 5.3A1.3 1.3 0 0 1 5.3 4h5.4A1.3 1.3 0 0 1 12 5.3v5.4a1.3 1.3 0 0 1-1.3 1.3H5.3A1.3 1.3 0 0 1 4 10.7Z" />
  ),
  eyeClosed: <path d="M1.8 6.2S4 9.6 8 9.6s6.2-3.4 6.2-3.4M4 8.6 2.8 10.6M8 9.8v2.4M12 8.6l1.2 2" />,
  themeLight: (
    <>
      <circle cx="8" cy="8" r="2.8" />
      <path d="M8 1.6v1.2M8 13.2v1.2M1.6 8h1.2M13.2 8h1.2M3.5 3.5l.8.8M11.7 11.7l.8.8M3.5 12.5l.8-.8M11.7 4.3l.8-.8" />
    </>
  ),
  themeDark: <path d="M13.5 9.6A5.8 5.8 0 0 1 6.4 2.5a5.8 5.8 0 1 0 7.1 7.1Z" />,
}
