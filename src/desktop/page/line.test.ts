import { afterEach, expect, it, vi } from 'vitest'
import { wholeTexts } from '../../bridge/parts'
import { openLine } from './line'

afterEach(() => vi.unstubAllGlobals())

it('sends a long message in parts that leave time for others, and all messages whole and in order', async () => {
  const sent: string[] = []
  class FakeSocket {
    static OPEN = 1
    readyState = 1
    addEventListener() {}
    send = (text: string) => sent.push(text)
  }
  vi.stubGlobal('WebSocket', FakeSocket)
  vi.stubGlobal('location', { host: 'here' })
  const line = openLine('/bridge')
  // Wherever it is cut, one of the signs lies across.
  const long = [`{"a":"${'🧵'.repeat(300_000)}"}`, `{"ab":"${'🧵'.repeat(300_000)}"}`]
  for (const message of [...long, '{"short":1}']) line.send(message)
  expect(sent).toHaveLength(1)
  const joined = wholeTexts()
  await vi.waitFor(() => expect(sent.at(-1)).toBe('{"short":1}'))
  expect(Math.max(...sent.map(({ length }) => length))).toBeLessThan(300_000)
  const asBytes = (text: string) => new TextDecoder().decode(new TextEncoder().encode(text))
  expect(sent.flatMap((text) => joined(asBytes(text)) ?? [])).toEqual([...long, '{"short":1}'])
})
