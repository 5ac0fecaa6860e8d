import { useId } from 'react'

const FACE = '#e4e7eb'
const RIM_DARK = '#8d949d'
const RIM_LIGHT = '#d2d6dc'
const EDGE = '#3c4250'

/** The thread as it is wound: a little fuller in the middle. */
const WOUND =
  'M5.2 6.6h13.6c.9 4 1.4 7.9 1.4 12.2s-.5 8.2-1.4 12.2H5.2c-.9-4-1.4-7.9-1.4-12.2s.5-8.2 1.4-12.2Z'

/** A spool of thread in a colour, for rows and buttons. `size` is its width. */
export function ThreadBobbin({ color, size = 24 }: { color: string; size?: number }) {
  const id = useId()
  const fill = (name: string) => `url(#${id}${name})`
  return (
    <svg
      width={size}
      height={(size * 38) / 24}
      viewBox="0 0 24 38"
      aria-hidden="true"
      focusable="false"
      style={{ flex: 'none' }}
    >
      <defs>
        <linearGradient id={`${id}rim`}>
          <stop offset="0" stopColor={RIM_DARK} />
          <stop offset="0.35" stopColor={RIM_LIGHT} />
          <stop offset="1" stopColor={RIM_DARK} />
        </linearGradient>
        <linearGradient id={`${id}sides`}>
          <stop offset="0" stopColor="#000" stopOpacity="0.42" />
          <stop offset="0.18" stopColor="#000" stopOpacity="0.1" />
          <stop offset="0.34" stopColor="#fff" stopOpacity="0.42" />
          <stop offset="0.55" stopColor="#000" stopOpacity="0" />
          <stop offset="1" stopColor="#000" stopOpacity="0.5" />
        </linearGradient>
        <linearGradient id={`${id}ends`} x2="0" y2="1">
          <stop offset="0" stopColor="#fff" stopOpacity="0.25" />
          <stop offset="0.2" stopColor="#fff" stopOpacity="0" />
          <stop offset="0.8" stopColor="#000" stopOpacity="0" />
          <stop offset="1" stopColor="#000" stopOpacity="0.28" />
        </linearGradient>
        <pattern id={`${id}winding`} width="5" height="1.8" patternUnits="userSpaceOnUse">
          <path d="M0 1.8 5 0M0 0l5 1.8" stroke="#000" strokeOpacity="0.2" strokeWidth="0.35" />
          <path d="M0 .9h5" stroke="#fff" strokeOpacity="0.16" strokeWidth="0.35" />
        </pattern>
      </defs>
      <path d="M7 1.2h10v4H7Z" fill={fill('rim')} stroke={EDGE} strokeWidth="0.6" />
      <ellipse cx="12" cy="1.2" rx="5" ry="0.8" fill={FACE} stroke={EDGE} strokeWidth="0.4" />
      <ellipse cx="12" cy="1.2" rx="2.7" ry="0.45" fill="#000" fillOpacity="0.6" />
      <path d={WOUND} fill={color} />
      <path d={WOUND} fill={fill('winding')} />
      <path d={WOUND} fill={fill('sides')} />
      <path d={WOUND} fill={fill('ends')} stroke="#000" strokeOpacity="0.35" strokeWidth="0.4" />
      <path
        d="M4 4.4h16a.9.9 0 0 1 .9.9v1a.9.9 0 0 1-.9.9H4a.9.9 0 0 1-.9-.9v-1a.9.9 0 0 1 .9-.9Z"
        fill={fill('rim')}
        stroke={EDGE}
        strokeWidth="0.6"
      />
      <path
        d="M4 30.6h16l1.7 4.9c.3.9-.2 1.7-1.1 1.7H3.4c-.9 0-1.4-.8-1.1-1.7Z"
        fill={fill('rim')}
        stroke={EDGE}
        strokeWidth="0.6"
      />
    </svg>
  )
}
