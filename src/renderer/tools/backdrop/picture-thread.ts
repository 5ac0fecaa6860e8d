import type { PixelMap } from './picture-edges'
import type {
  LookedAt,
  PictureMessage,
  PictureSize,
  PointedPlace,
  SeenArea,
  TakenArea,
} from './picture-worker'

const WORKER_ADDRESS = 'picture-worker.js'

/** How strong the edges of a picture are at each of its pixels; null for one that can't be read. */
export function pictureEdges(source: string): Promise<PixelMap | null> {
  const worker = new Worker(WORKER_ADDRESS)
  const message: PictureMessage = { edgesOf: source }
  worker.postMessage(message)
  return new Promise<PixelMap | null>((resolve) => {
    worker.onmessage = ({ data }: MessageEvent<PixelMap | null>) => resolve(data)
    worker.onerror = () => resolve(null)
  }).finally(() => worker.terminate())
}

/** The areas of one picture, found by a thread of its own. All answer null beside the picture, or when it can't be read. */
export interface PictureThread {
  readonly size: Promise<PictureSize>
  look(place: LookedAt): Promise<SeenArea | null>
  take(place: PointedPlace): Promise<TakenArea | null>
  /** Once it has answered what it was asked. */
  end(): void
}

export function startPictureThread(source: string): PictureThread {
  const worker = new Worker(WORKER_ADDRESS)
  const waiting: ((answer: unknown) => void)[] = []
  const ask = <Answer>(message: PictureMessage) =>
    new Promise<Answer | null>((resolve) => {
      waiting.push(resolve as (answer: unknown) => void)
      worker.postMessage(message)
    })
  worker.onmessage = ({ data }) => waiting.shift()?.(data)
  worker.onerror = ({ message }) => {
    console.error('[tools] The picture could not be looked at:', message)
    waiting.shift()?.(null)
  }

  const size = ask<PictureSize>({ source })
  let asked = 0
  let isOver = false
  const endWhenDone = () => {
    if (isOver && !asked) worker.terminate()
  }
  // The thread works on nothing else until it has read the picture.
  const whenRead = async <Answer>(message: PictureMessage) => {
    asked++
    await size
    const answer = await ask<Answer>(message)
    asked--
    endWhenDone()
    return answer
  }
  return {
    size,
    look: (look) => whenRead<SeenArea>({ look }),
    take: (take) => whenRead<TakenArea>({ take }),
    end() {
      isOver = true
      endWhenDone()
    },
  }
}
