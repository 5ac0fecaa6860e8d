// Anybody on this machine can connect to the page's server, and ask for ever or keep silent. Whoever has shown the key stays.
// Of the others, the first ones make room for those that come, and each gets one answer.
import type { IncomingMessage, Server, ServerResponse } from 'node:http'
import type { Duplex } from 'node:stream'

/** So they use up none of the files that designs are saved with. */
const MOST_STRANGERS = 200

export class Strangers {
  private readonly connections = new Set<Duplex>()
  private readonly answered = new WeakSet<Duplex>()

  constructor(server: Server) {
    server.on('connection', (connection) => {
      this.connections.add(connection)
      connection.once('close', () => this.connections.delete(connection))
      const [first] = this.connections
      if (this.connections.size > MOST_STRANGERS) first.destroy()
    })
  }

  /** Somebody who has shown the key is none. */
  isKnown(connection: Duplex) {
    this.connections.delete(connection)
  }

  /** False for a connection that has got its answer, which is closed then. */
  mayAsk({ socket }: IncomingMessage, response: ServerResponse): boolean {
    if (this.answered.has(socket)) {
      socket.destroy()
      return false
    }
    this.answered.add(socket)
    response.shouldKeepAlive = false
    return true
  }
}
