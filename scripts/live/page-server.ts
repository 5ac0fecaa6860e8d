// Takes the place of the host's page server while the application runs live. The page and its lines to the main process
// come from there as ever; scripts and styles come from Vite, which only hears of who holds the window's key.
import { mkdirSync, writeFileSync } from 'node:fs'
import { createServer, type IncomingMessage, request, type ServerResponse } from 'node:http'
import { type AddressInfo, connect } from 'node:net'
import path from 'node:path'
import { type Duplex, pipeline } from 'node:stream'
import { startPageServer as startHostServer } from '../../src/desktop/server/page-server'
import { serveWindow, windowPage } from './window-files'

export * from '../../src/desktop/server/page-server'

/** The page, the host's script in it, and the lines to the main process. */
const HOST_ADDRESS = /^\/(\?.*|desktop-page\.js|bridge|desktop)?$/

export const startPageServer: typeof startHostServer = async (options) => {
  const root = path.resolve(options.pageFolder, '../..')
  const pageFolder = path.join(root, 'build/live')
  mkdirSync(pageFolder, { recursive: true })
  writeFileSync(path.join(pageFolder, 'index.html'), windowPage(root))
  const host = await startHostServer({ ...options, pageFolder })
  const viteLines = createServer()
  const vite = await serveWindow(root, options.pageFolder, viteLines)

  /** The host knows itself by its own port. */
  const asHost = (header = '') => header.replace(new RegExp(`:${port}$`), `:${host.port}`)

  const isForVite = ({ url = '/', headers }: IncomingMessage) =>
    !HOST_ADDRESS.test(url) && host.showsKey({ ...headers, host: asHost(headers.host) })

  function askHost({ method, url, headers }: IncomingMessage, response: ServerResponse) {
    const asked = { port: host.port, method, path: url, headers: { ...headers, host: asHost(headers.host) } }
    request(asked, (answer) => {
      response.writeHead(answer.statusCode!, answer.headers)
      answer.pipe(response)
    })
      .on('error', () => response.destroy())
      .end()
  }

  function openHostLine({ url, rawHeaders }: IncomingMessage, socket: Duplex, head: Buffer) {
    const headers = rawHeaders.map((text, at) => (at % 2 ? `${asHost(text)}\r\n` : `${text}: `))
    const line = connect(host.port, '127.0.0.1')
    line.write(`GET ${url} HTTP/1.1\r\n${headers.join('')}\r\n`, 'latin1')
    line.write(head)
    pipeline(socket, line, socket, () => {})
  }

  const server = createServer((asked, response) => {
    if (isForVite(asked)) vite.middlewares(asked, response)
    else askHost(asked, response)
  })
  server.on('upgrade', (asked, socket, head) => {
    if (isForVite(asked)) viteLines.emit('upgrade', asked, socket, head)
    else openHostLine(asked, socket, head)
  })
  await new Promise<void>((resolve) => {
    server.listen(0, '127.0.0.1', resolve)
  })
  const { port } = server.address() as AddressInfo

  return {
    ...host,
    port,
    offeredAddress: () => host.offeredAddress().replace(`:${host.port}/`, `:${port}/`),
    close() {
      host.close()
      server.close()
      server.closeAllConnections()
      void vite.close()
    },
  }
}
