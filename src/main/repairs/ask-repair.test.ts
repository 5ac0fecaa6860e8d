import { expect, it, vi } from 'vitest'
import { type QuotedText, quotedText } from '../../shared/localisation'
import { setMainLanguage } from '../localisation'
import { askRepair } from './ask-repair'

const answers: { said?: QuotedText; ok: boolean }[] = []
vi.mock('../engine', () => ({
  callSidecar: async () => ({ changes: [], report: '', reason: 'In English', ...answers.shift() }),
}))

const ask = () => askRepair({ tool: 'sealMicroHoles', shapes: [], context: { shapes: [] } })

it("words the engine's answers in the user's language, figures and all", async () => {
  await setMainLanguage('de')
  const remark = quotedText('autofix.clauses.left', { count: 2 })
  const done = quotedText('autofix.sealedHoles', { count: 3, mm: 0.8 })
  answers.push({ ok: true, said: quotedText('autofix.clauses.withRemark', { done, remark }) }, { ok: false })
  expect(await ask()).toEqual({
    ok: true,
    changes: [],
    report: '3 Löcher unter 0,8 mm geschlossen; 2 Formen blieben unverändert',
    reason: 'In English',
  })
  // An older engine only says it in English.
  expect(await ask()).toMatchObject({ ok: false, reason: 'In English' })
})
