// Konva without its ready-made shapes and filters, which are nearly as much code again: everything on a stage is drawn
// by a painter of its own.
export { default as Konva } from 'konva/lib/Core'
export { Group, Layer, Shape, Stage } from 'react-konva/lib/ReactKonvaCore'
