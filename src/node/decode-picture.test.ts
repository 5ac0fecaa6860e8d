import { crc32 } from 'node:zlib'
import { createCanvas, GifEncoder, loadImage } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { decodePicture } from './decode-picture'

/** A red area at the upper left of a clear ground, or of a white one. */
function drawn(ground = '#0000') {
  const canvas = createCanvas(40, 30)
  const context = canvas.getContext('2d')
  context.fillStyle = ground
  context.fillRect(0, 0, 40, 30)
  context.fillStyle = '#c92a45'
  context.fillRect(0, 0, 16, 8)
  return canvas
}

/** Rows from the last to the first, after a head of 40 bytes or, as the first of these files had it, of 12. */
function bmp(headBytes: 12 | 40) {
  const file = Buffer.alloc(14 + headBytes + 30 * 40 * 3, 200)
  file.fill(0, 2, 14 + headBytes).write('BM')
  file.writeUInt32LE(14 + headBytes, 10)
  file.writeUInt32LE(headBytes, 14)
  const numbers = headBytes === 12 ? [40, 30, 1, 24] : [40, 0, 30, 0, 1, 24]
  for (const [i, number] of numbers.entries()) file.writeUInt16LE(number, 18 + 2 * i)
  return file
}

const coarseFirst = Buffer.from(
  '/9j/2wBDABsSFBcUERsXFhceHBsgKEIrKCUlKFE6PTBCYFVlZF9VXVtqeJmBanGQc1tdhbWGkJ6jq62rZ4C8ybqmx5moq6T/2wBDARweHigjKE4rK06kbl1upKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKT/wgARCAAIAAgDASIAAhEBAxEB/8QAFQABAQAAAAAAAAAAAAAAAAAAAAL/xAAUAQEAAAAAAAAAAAAAAAAAAAAA/9oADAMBAAIQAxAAAAGAf//EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAQUCf//EABQRAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQMBAT8Bf//EABQRAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQIBAT8Bf//EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEABj8Cf//EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAT8hf//aAAwDAQACAAMAAAAQ8//EABQRAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQMBAT8Qf//EABQRAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQIBAT8Qf//EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAT8Qf//Z',
  'base64',
)

it.each<[string, Buffer]>([
  ['a WebP without a ground', drawn().toBuffer('image/webp')],
  ['an AVIF without a ground', drawn().toBuffer('image/avif')],
  ['a BMP', bmp(40)],
  ['a BMP of the first kind', bmp(12)],
  ['a JPEG that shows itself coarsely first', coarseFirst],
])('reads %s, and not when its end is missing', async (_, file) => {
  expect(await decodePicture(file, 100)).toMatchObject({ remade: null })
  expect(await decodePicture(file.subarray(0, file.length * 0.8), 100)).toBeNull()
})

it.each<[string, Buffer]>([
  [
    'a JPEG with filling before a part',
    Buffer.from(coarseFirst.toString('hex').replace('ffc2', 'ffffffc2'), 'hex'),
  ],
  [
    'a GIF without a ground, and zeros after its end',
    Buffer.concat([drawn().toBuffer('image/gif'), Buffer.alloc(3)]),
  ],
])('reads %s', async (_, file) => {
  expect(await decodePicture(file, 100)).toMatchObject({ remade: null })
})

const notes = (turn: number) =>
  Buffer.from(`4d4d002a0000000800010112000300000001000${turn}000000000000`, 'hex')

function part(name: string, data: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(name), data])
  const around = Buffer.alloc(8)
  around.writeUInt32BE(data.length)
  around.writeUInt32BE(crc32(named), 4)
  return Buffer.concat([around.subarray(0, 4), named, around.subarray(4)])
}

it.each([1, 2, 3, 4, 5, 6, 7, 8])(
  'turns a PNG like a JPEG with the same note of the camera: %s',
  async (turn) => {
    const [png, jpeg] = [drawn('#fff').toBuffer('image/png'), drawn('#fff').toBuffer('image/jpeg')]
    const headEnd = 33
    const turnedPng = Buffer.concat([
      png.subarray(0, headEnd),
      part('eXIf', notes(turn)),
      png.subarray(headEnd),
    ])
    const data = Buffer.concat([Buffer.from('Exif\0\0'), notes(turn)])
    const head = Buffer.of(0xff, 0xe1, 0, data.length + 2)
    const turnedJpeg = Buffer.concat([jpeg.subarray(0, 2), head, data, jpeg.subarray(2)])
    // made smaller, so that both come as they are shown
    const [one, other] = await Promise.all(
      [turnedPng, turnedJpeg].map(async (file) => {
        const { remade, width, height } = (await decodePicture(file, 20))!
        const context = createCanvas(width, height).getContext('2d')
        context.drawImage(await loadImage(Buffer.from(remade!.bytes)), 0, 0)
        const corners = [2, width - 3].flatMap((x) =>
          [1, height - 2].map((y) => context.getImageData(x, y, 1, 1).data[1] > 150),
        )
        return { width, height, corners }
      }),
    )
    expect(one).toEqual(other)
    expect(one.corners.filter((isWhite) => !isWhite)).toHaveLength(1)
  },
)

it.each(['image/png', 'image/webp', 'image/gif'] as const)(
  'keeps the clear ground of a %s that is made smaller',
  async (kind) => {
    const { remade } = (await decodePicture(drawn().toBuffer(kind as 'image/png'), 20))!
    const context = createCanvas(20, 15).getContext('2d')
    context.drawImage(await loadImage(Buffer.from(remade!.bytes)), 0, 0)
    expect([2, 17].map((x) => context.getImageData(x, 1, 1, 1).data[3])).toEqual([255, 0])
  },
)

it('packs a BMP that would make a design large', async () => {
  const [width, height] = [800, 600]
  const file = Buffer.alloc(54 + width * height * 3, 200)
  bmp(40).copy(file, 0, 0, 54)
  file.writeInt32LE(width, 18)
  file.writeInt32LE(height, 22)
  const { remade } = (await decodePicture(file, 6000))!
  expect(remade!.type).toBe('png')
  expect(remade!.bytes.length).toBeLessThan(file.length / 10)
  expect(await loadImage(Buffer.from(remade!.bytes))).toMatchObject({ width, height })
})

it('stands a WebP up that a browser would show lying on its side', async () => {
  const chunk = (name: string, data: Buffer) => {
    const head = Buffer.from(`${name}0000`)
    head.writeUInt32LE(data.length, 4)
    return Buffer.concat([head, data, Buffer.alloc(data.length % 2)])
  }
  const stored = drawn('#fff').toBuffer('image/webp')
  const turned = Buffer.concat([stored, chunk('EXIF', notes(6))])
  turned.writeUInt32LE(turned.length - 8, 4)
  // tells that there are notes
  turned[20] |= 0x08
  const { remade } = (await decodePicture(turned, 100))!
  expect(await loadImage(Buffer.from(remade!.bytes))).toMatchObject({ width: 30, height: 40 })
  expect(await decodePicture(stored, 100)).toMatchObject({ remade: null })
})

it('holds a GIF still that moves', async () => {
  const moving = new GifEncoder(40, 30, { repeat: 0 })
  for (const ground of ['#fff', '#00f']) {
    const { data } = drawn(ground).getContext('2d').getImageData(0, 0, 40, 30)
    moving.addFrame(new Uint8Array(data.buffer), 40, 30, { delay: 100 })
  }
  // between a delay and its picture some programs write more
  const written = moving.finish().toString('latin1').replaceAll('\0,\0', '\0!\xfe\x01x\0,\0')
  const { remade } = (await decodePicture(Buffer.from(written, 'latin1'), 100))!
  const context = createCanvas(40, 30).getContext('2d')
  context.drawImage(await loadImage(Buffer.from(remade!.bytes)), 0, 0)
  expect([remade!.type, ...context.getImageData(30, 20, 1, 1).data]).toEqual(['png', 255, 255, 255, 255])
})
