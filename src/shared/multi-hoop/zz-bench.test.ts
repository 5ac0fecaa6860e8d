import { test } from 'vitest'
import { autoLayout } from './automatic-layout'
import { occupiedHoopings } from './joins'
test('time', () => {
  const make = (w: number, h: number, n: number) => Float64Array.from({ length: 2 * n }, (_, i) => Math.random() * (i % 2 ? h : w))
  const whole = (w: number, h: number, n: number) => Array.from({ length: n }, () => { const x = Math.random() * w, y = Math.random() * h; return { minX: x, minY: y, maxX: x + 100, maxY: y + 100 } })
  for (const [name, w, h, hoop, extra, boxes] of [
    ['300x200 in 130x180', 3000, 2000, { width: 130, height: 180 }, {}, 50],
    ['300x200 in 130x180 10x10', 3000, 2000, { width: 130, height: 180 }, { rows: 10, cols: 10 }, 500],
    ['small in 400 10x10', 500, 500, { width: 400, height: 400 }, { rows: 10, cols: 10 }, 500],
    ['1000x1000 in 100', 10000, 10000, { width: 100, height: 100 }, {}, 1000],
    ['1000x1000 in 100, 60', 10000, 10000, { width: 100, height: 100 }, { settings: { minOverlapMm: 60 } }, 1000],
  ] as const) {
    const points = make(w, h, 180000), keepWhole = whole(w, h, boxes)
    const times = Array.from({ length: 5 }, () => { const t = performance.now(); autoLayout({ hoop, points, keepWhole, ...extra }); return performance.now() - t })
    console.log(name, times.map((t) => t.toFixed(1)).join(' '))
  }
})
