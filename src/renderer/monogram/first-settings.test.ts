import { expect, it } from 'vitest'
import { defaultMonogramSettings } from '../../shared/monogram/settings'
import { firstSettings } from './first-settings'

const hoop = { width: 100, height: 100 }
const typed = (widthMm: number) => ({ ...defaultMonogramSettings('crest'), size: 'custom' as const, widthMm })

it.each([
  ['the first one', null, { templateId: 'ring', size: '4x4' }],
  ['one after a larger one', defaultMonogramSettings('crest'), { templateId: 'crest', size: '4x4' }],
  ['one after a typed width', typed(60), { size: 'custom', widthMm: 60 }],
  ['one after a width that no longer fits', typed(120), { size: '4x4' }],
])('%s fits its hoop', (_, last, expected) => expect(firstSettings(hoop, last)).toMatchObject(expected))
