// The threads that paint stitches, shared by everything in the window that shows some. Whoever has something to paint
// offers a source of jobs. Each thread takes the next one when it needs it, so that little is painted in vain.
import type { Point } from '../../../shared/geometry/point'
import type { Viewport } from '../../../shared/thread-look/relief'
import type { StitchScene } from './paint-stitches'
import type { PaintingMessage } from './painting-worker'
import type { SewnObject } from './sewn-object'
import type { Picture } from './tiles'

export interface PaintingJob {
  readonly scene: StitchScene
  readonly viewport: Viewport
  readonly pixelRatio: number
  /** Null when the stitches could not be painted. */
  done(picture: Picture | null): void
}

/** A thread that goes on beside what it painted last, `near`, knows most of the objects there. */
export type JobSource = (near?: Point) => PaintingJob | null

interface PaintingThread {
  /** How many jobs it has, and how many at most: with the next one at hand it needn't wait for a busy window. */
  readonly jobCount: number
  readonly mostJobs: number
  /** The middle of what it was given last. */
  place?: Point
  paint(job: PaintingJob): void
  end(): void
}

const MOST_THREADS = 6
const MOST_JOBS = 2
const WORKER_ADDRESS = 'thread-worker.js'
/** Another design comes to the front, or another picture in a dialog: threads that know objects stay. */
const KEPT_MS = 5000

/** The pictures that somebody works on, and the small ones beside them. */
const sources = new Set<JobSource>()
const smallSources = new Set<JobSource>()
const isOffered = (source: JobSource | undefined) =>
  !!source && (sources.has(source) || smallSources.has(source))
/** What the threads paint, and who asked for it. */
const underWay = new Map<PaintingJob, JobSource>()
let threads: PaintingThread[] = []
let ending: ReturnType<typeof setTimeout> | undefined

/** Answers the function that takes the offer back. Small pictures wait until nothing else is to be painted. */
export function offerJobs(source: JobSource, { isSmall = false } = {}): () => void {
  const offers = isSmall ? smallSources : sources
  clearTimeout(ending)
  if (!threads.length) {
    // One processor is left for the window and one for the engine.
    const count = Math.min(MOST_THREADS, Math.max(1, navigator.hardwareConcurrency - 2))
    threads = Array.from({ length: count }, workerThread)
  }
  offers.add(source)
  wakeThreads()
  return () => {
    offers.delete(source)
    if (!sources.size && !smallSources.size) ending = setTimeout(endThreads, KEPT_MS)
  }
}

function endThreads(): void {
  for (const thread of threads) thread.end()
  threads = []
  underWay.clear()
}

/** To be called when a source that had no job may have one. */
export function wakeThreads(): void {
  for (let count = 0; count < MOST_JOBS; count++) {
    for (const thread of threads) {
      if (thread.jobCount !== count || count === thread.mostJobs) continue
      const job = nextJob(thread.place)
      if (!job) return
      const { left, top, scale, width, height } = job.viewport
      thread.place = { x: left + width / scale / 2, y: top + height / scale / 2 }
      thread.paint(job)
    }
  }
}

const doneListeners = new Set<() => void>()

/** Tells whenever everything has been painted that was wanted. */
export function onPaintingDone(listener: () => void): () => void {
  doneListeners.add(listener)
  return () => void doneListeners.delete(listener)
}

/** After a job: on to the next, if there is one. What nobody wants any more says nothing about the pictures that are shown. */
function goOn(finished: PaintingJob): void {
  const wasWanted = isOffered(underWay.get(finished))
  underWay.delete(finished)
  wakeThreads()
  if (!wasWanted || [...underWay.values()].some(isOffered)) return
  for (const listener of [...doneListeners]) listener()
}

/** The source that came last goes first: it may lie over the others, as a screen does over the canvas. */
function nextJob(near?: Point): PaintingJob | null {
  for (const source of [...[...sources].reverse(), ...smallSources]) {
    const job = source(near)
    if (!job) continue
    underWay.set(job, source)
    return job
  }
  return null
}

function workerThread(): PaintingThread {
  let worker: Worker | null = null
  const numbers = new WeakMap<SewnObject, number>()
  let lastNumber = 0
  let forgotten: number[] = []
  const registry = new FinalizationRegistry<number>((number) => forgotten.push(number))
  const jobs: PaintingJob[] = []
  let hasPainted = false

  const finish = (picture: ImageBitmap | null) => {
    const job = jobs.shift()
    job?.done(picture)
    if (job) goOn(job)
  }
  const start = () => {
    const worker = new Worker(WORKER_ADDRESS)
    worker.onmessage = ({ data }: MessageEvent<ImageBitmap>) => {
      hasPainted = true
      finish(data)
    }
    worker.onerror = (event) => {
      console.error('[canvas] stitches could not be painted (skipped):', event.message)
      if (hasPainted) finish(null)
      else handOn(thread, jobs.splice(0))
    }
    return worker
  }

  const thread: PaintingThread = {
    get jobCount() {
      return jobs.length
    },
    mostJobs: MOST_JOBS,
    paint(job) {
      const { look, lastNeedle, objects } = job.scene
      const unknown = objects.filter((object) => !numbers.has(object))
      for (const object of unknown) {
        numbers.set(object, ++lastNumber)
        registry.register(object, lastNumber)
      }
      const { own, needles } = withOwnNeedles(unknown)
      const message: PaintingMessage = {
        newObjects: own.map((object, i) => [numbers.get(unknown[i])!, object]),
        forgotten,
        objects: objects.map((object) => numbers.get(object)!),
        look,
        lastNeedle,
        viewport: job.viewport,
        pixelRatio: job.pixelRatio,
      }
      forgotten = []
      jobs.push(job)
      worker ??= start()
      worker.postMessage(message, [needles.buffer])
    },
    end() {
      worker?.terminate()
    },
  }
  return thread
}

/**
 * Copies the needle points of some objects into one list, which is handed over to a thread. Sent as they are, they would be
 * copied several times, and those that are a part of a longer list would take the whole of it along.
 */
function withOwnNeedles(objects: readonly SewnObject[]): { own: SewnObject[]; needles: Float64Array } {
  const lists = objects.flatMap(({ stitches, before = [], after = [] }) => [
    stitches.stitches,
    stitches.borderStitches,
    ...before,
    ...after,
  ])
  const needles = new Float64Array(lists.reduce((sum, list) => sum + list.length, 0))
  let end = 0
  const copied = (list: Float64Array) => {
    needles.set(list, end)
    end += list.length
    return needles.subarray(end - list.length, end)
  }
  const own = objects.map((object): SewnObject => {
    const { stitches, borderStitches, underlayCount, runBreaks, borderBreaks } = object.stitches
    return {
      ...object,
      stitches: {
        stitches: copied(stitches),
        borderStitches: copied(borderStitches),
        underlayCount,
        runBreaks,
        borderBreaks,
      },
      before: object.before?.map(copied),
      after: object.after?.map(copied),
    }
  })
  return { own, needles }
}

/** Where the browser gives no threads, the window paints between its other work. */
function handOn(failed: PaintingThread, jobs: readonly PaintingJob[]): void {
  failed.end()
  threads = threads.filter((thread) => thread !== failed)
  if (!threads.length) threads = [windowThread()]
  for (const job of jobs) threads[0].paint(job)
}

function windowThread(): PaintingThread {
  let jobCount = 0
  return {
    get jobCount() {
      return jobCount
    },
    mostJobs: 1,
    paint(job) {
      const { scene, viewport, pixelRatio, done } = job
      jobCount++
      setTimeout(async () => {
        const canvas = new OffscreenCanvas(viewport.width, viewport.height)
        try {
          const { stitchImage } = await import('./paint-stitches')
          canvas.getContext('2d')!.putImageData(stitchImage(scene, viewport, pixelRatio), 0, 0)
          done(canvas)
        } catch (error) {
          console.error('[canvas] stitches could not be painted (skipped):', error)
          done(null)
        }
        jobCount--
        goOn(job)
      })
    },
    end() {},
  }
}
