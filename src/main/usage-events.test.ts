import { afterEach, expect, it, vi } from 'vitest'
import { addresses } from './addresses'
import { reportAppEvent, setTelemetryEnabled } from './usage-events'

afterEach(() => {
  vi.unstubAllGlobals()
  addresses.usageEvents = null
})

it('sends events only to a set address and only while the user allows it', () => {
  const sent = vi.fn(() => Promise.reject(new Error('offline')))
  vi.stubGlobal('fetch', sent)
  setTelemetryEnabled(true)
  reportAppEvent('app.launch')
  addresses.usageEvents = 'https://pulse.example'
  setTelemetryEnabled(false)
  reportAppEvent('app.launch')
  expect(sent).not.toHaveBeenCalled()
  setTelemetryEnabled(true)
  reportAppEvent('app.crash', { reason: 'oom' })
  const [address, { body }] = sent.mock.calls[0] as unknown as [URL, { body: string }]
  expect(address.href).toBe('https://pulse.example/pulse/event')
  expect(JSON.parse(body)).toMatchObject({
    event: 'app.crash',
    os: process.platform,
    detail: { reason: 'oom' },
  })
})
