import { get, type IncomingMessage } from 'node:http'
import { text } from 'node:stream/consumers'
import { fileURLToPath } from 'node:url'
import { expect, it } from 'vitest'
import { WebSocket } from 'ws'
import { PAGE_HOST, startPageServer } from './page-server'

it('gives the sources, and news of them, to who holds the key and to nobody else', async () => {
  const server = await startPageServer({
    pageFolder: fileURLToPath(new URL('../../build/window', import.meta.url)),
    resourcesFolder: '',
    version: '1',
  })
  const ask = async (cookie: string, host = PAGE_HOST) =>
    text(
      await new Promise<IncomingMessage>((answer) =>
        get({ port: server.port, path: '/window.tsx', headers: { host, cookie } }, answer),
      ),
    )
  const listen = (cookie: string) =>
    new Promise<string>((resolve) => {
      const line = new WebSocket(`ws://127.0.0.1:${server.port}/live`, 'vite-hmr', {
        headers: { host: PAGE_HOST, cookie },
      })
      line.once('open', () => resolve('open')).once('error', () => resolve('refused'))
    })

  const { name, value } = server.cookie
  const key = `${name}=${value}`
  expect([await ask(key), await listen(key)]).toEqual([expect.stringContaining('createRoot'), 'open'])
  for (const cookie of ['', `${name}=${'0'.repeat(64)}`]) {
    expect([await ask(cookie), await listen(cookie)]).toEqual([
      expect.stringContaining('id="splash"'),
      'refused',
    ])
  }
  expect(await ask(key, 'elsewhere.example')).toContain('id="splash"')
  server.close()
})
