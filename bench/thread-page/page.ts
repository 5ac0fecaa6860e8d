// A large design as thread on cloth: painted, moved, and sewn by the player.
import { connectBridge } from '../../src/bridge/client'
import type { PageDesktop } from '../../src/bridge/page'
import { createClothPainter } from '../../src/renderer/stage/thread/cloth'
import type { SewnObject } from '../../src/renderer/stage/thread/sewn-object'
import { createStitchPainter } from '../../src/renderer/stage/thread/stitch-painter'
import { type ThreadTimes, threadBench } from './operations'

const WIDTH = 1920
const HEIGHT = 1080
const FRAMES = 240
const CLOTH = '#e2dbcc'
/** When nothing was painted for so long, what lies round the view is ready, too. */
const STILL_MS = 1000
/** A design is opened in a window that has been there for a while, with an empty canvas. */
const OPEN_MS = 4000
/** The fastest player sews so many needle points in a frame. */
const PLAYED = 17

const { desktop } = window as unknown as { desktop: PageDesktop }
const { design, done } = connectBridge(threadBench, desktop.channel)

const canvas = document.createElement('canvas')
Object.assign(canvas, { width: WIDTH, height: HEIGHT })
canvas.style.cssText = `position:fixed;left:0;top:0;width:${WIDTH}px;height:${HEIGHT}px`
document.body.append(canvas)
const context = canvas.getContext('2d')!

const drawCloth = createClothPainter()
let view = { scale: 0.45, x: 80, y: 80 }
let isDrawn = true
let lastPainted = 0
const painter = createStitchPainter(() => {
  isDrawn = false
  lastPainted = performance.now()
})
const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve))

/** Answers whether the picture is whole. */
function draw(): boolean {
  context.setTransform(view.scale, 0, 0, view.scale, view.x, view.y)
  drawCloth(context, CLOTH)
  isDrawn = true
  return painter.draw(context)
}

/** How long it takes after a change until the picture is whole again. */
async function paintingTime(change: () => void): Promise<number> {
  const started = performance.now()
  lastPainted = started
  change()
  let isWhole = draw()
  while (!isWhole) {
    await frame()
    if (!isDrawn) isWhole = draw()
  }
  const time = performance.now() - started
  while (performance.now() - lastPainted < STILL_MS) await frame()
  return time
}

/** Every frame is drawn anew, as when the user moves the view. */
async function framesWhile(change: (frame: number) => void): Promise<number[]> {
  const times: number[] = []
  let last = await frame()
  for (let i = 0; i < FRAMES; i++) {
    change(i)
    draw()
    const now = await frame()
    times.push(now - last)
    last = now
  }
  return times
}

const zoomedTo = (scale: number) => ({ scale, x: WIDTH / 2 - 1500 * scale, y: HEIGHT / 2 - 1000 * scale })

function moved(object: SewnObject): SewnObject {
  const further = (needles: Float64Array) => needles.map((place, i) => (i % 2 ? place : place + 10))
  const { stitches, borderStitches } = object.stitches
  return {
    ...object,
    stitches: {
      ...object.stitches,
      stitches: further(stitches),
      borderStitches: further(borderStitches),
    },
  }
}

async function measureAll(): Promise<ThreadTimes> {
  const objects = await design()
  drawCloth(context, CLOTH)
  await new Promise((resolve) => setTimeout(resolve, OPEN_MS))
  const show = (objects: readonly SewnObject[], sewn?: number) => painter.show(objects, 'realistic', sewn)
  const firstPicture = await paintingTime(() => show(objects))
  const frames: Record<string, number[]> = {}
  frames['panning the whole design'] = await framesWhile((i) => {
    view = { ...view, x: 80 + 300 * Math.sin(i / 30), y: 80 + 100 * Math.sin(i / 17) }
  })
  frames.zooming = await framesWhile((i) => {
    view = zoomedTo(0.45 * 1.02 ** (i < FRAMES / 2 ? i : FRAMES - i))
  })
  const zoomed: number[] = []
  for (const scale of [1.3, 2.4, 0.8, 1.7, 2]) {
    const zoom = () => {
      view = zoomedTo(scale)
    }
    zoomed.push(await paintingTime(zoom))
  }
  frames['panning close to it'] = await framesWhile((i) => {
    view = { ...view, x: view.x - 8, y: view.y - 5 * Math.sin(i / 30) }
  })
  await paintingTime(() => {
    view = zoomedTo(2)
  })
  const nudge = await paintingTime(() => show(objects.with(150, moved(objects[150]))))
  view = zoomedTo(1)
  await paintingTime(() => show(objects, 60_000))
  frames['playing 60,000 stitches a minute'] = await framesWhile((i) => show(objects, 60_000 + i * PLAYED))
  return { firstPicture, zoomed, nudge, frames }
}

void measureAll().then(done)
