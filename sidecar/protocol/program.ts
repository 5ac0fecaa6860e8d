import { Worker } from 'node:worker_threads'
import type { LaneSettings, MethodEntry } from './method'
import { serveRequests } from './serve'
import type { ThreadData } from './thread'

export interface Program<Lane extends string> {
  lanes: Record<Lane, LaneSettings>
  methods: Record<string, MethodEntry<Lane>>
  threadFile: URL
  resourcesFolder: string
  /** A request that needs more is refused; the program goes on. */
  threadMemoryMb: number
}

export function runEngine<Lane extends string>(program: Program<Lane>) {
  const { stdin, stdout, stderr } = process
  const write = stdout.write.bind(stdout)
  // Whatever a library prints goes to the log, never between the answers.
  stdout.write = stderr.write.bind(stderr) as typeof stdout.write
  // Every thread writes there.
  stderr.setMaxListeners(0)

  const requests = serveRequests({
    ...program,
    context: { resourcesFolder: program.resourcesFolder, report: (message) => console.error(message) },
    write,
    startThread() {
      const data: ThreadData = { resourcesFolder: program.resourcesFolder }
      const worker = new Worker(program.threadFile, {
        workerData: data,
        resourceLimits: { maxOldGenerationSizeMb: program.threadMemoryMb },
        stdout: true,
      })
      worker.stdout.pipe(stderr, { end: false })
      return worker
    },
  })

  stdin.on('data', requests.take)
  // The end of the input is the request to finish, whatever is being worked on. So is a reader that went away.
  stdin.on('end', () => process.exit(0))
  stdin.on('error', () => process.exit(0))
  stdout.on('error', () => process.exit(0))
}
