import type { ToolState } from './tool-state'

/** A tool that works on one object is put away when that object is gone. */
export const endsWithout = (shapeId: string): Pick<ToolState, 'designChanged'> => ({
  designChanged: ({ shapes }) => (shapes.some(({ id }) => id === shapeId) ? undefined : 'select'),
})
