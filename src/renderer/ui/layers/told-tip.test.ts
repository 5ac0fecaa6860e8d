import { expect, it } from 'vitest'
import { linesBeyond } from './told-tip'

it.each([
  ['Save (Ctrl+S)', 'Save\nCtrl+S', []],
  ['X', 'Left edge of the selection', ['Left edge of the selection']],
  ['To Satin', 'To satin.\nSelect one closed shape.', ['Select one closed shape.']],
  ['rose.qndl', 'rose.qndl\n(unsaved changes)', ['(unsaved changes)']],
])('what is told of "%s" beyond its name', (name, tip, told) => expect(linesBeyond(name, tip)).toEqual(told))
