// The texts of the window, a group for each part of the screen. Those of later.ts beside this come with the first screen.

export * from './canvas'
export * from './design-checks'
export * from './design-panel'
export * from './drawing-tools'
export * from './lettering'
export * from './object-properties'
export * from './ribbon'
export * from './sew-types'
export * from './shape-library'
export * from './transform'
export * from './window'
