// The colours of what is being drawn. Each kind of work has its own, the same in every theme.

export const SLICE = 'rgba(255,99,99,0.95)'
export const HOLE = 'rgba(251,146,60,0.95)'
export const APPLIQUE = 'rgba(74,222,128,0.95)'
export const GUIDE = 'rgba(236,72,153,0.95)'
export const DIRECTION = 'rgba(232,121,249,0.95)'
export const PICKED_DIRECTION = 'rgba(255,214,10,0.98)'
export const CORNER = 'rgba(56,189,248,0.95)'
export const WHITE = 'rgba(255,255,255,0.95)'
