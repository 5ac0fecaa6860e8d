// Pictures as customers send them, drawn here so that the true areas are known.
import { GlobalFonts, type SKRSContext2D } from '@napi-rs/canvas'
import { seededChance } from '../../src/shared/sew-path/seeded-chance'
import type { Spoiled } from './spoiled'

/** The application's own face: what a computer has besides differs. */
const FACE = 'Artwork face'
GlobalFonts.registerFromPath(
  'node_modules/@fontsource-variable/inter/files/inter-latin-wght-normal.woff2',
  FACE,
)

export interface Artwork {
  readonly name: string
  readonly width: number
  readonly height: number
  readonly page: string
  /** Of the sewn design. */
  readonly longerSideMm: number
  /** What happened to the picture before it came here. */
  readonly spoiled?: Spoiled
  readonly colours: number
  /** How its colours are sewn; areas unless it says otherwise. */
  readonly role?: 'fill' | 'outline'
  /** `plain` leaves out what is only texture. */
  draw(context: SKRSContext2D, plain: boolean): void
}

type Draw = Artwork['draw']

const disc = (context: SKRSContext2D, x: number, y: number, radius: number, colour: string) => {
  context.fillStyle = colour
  context.beginPath()
  context.arc(x, y, radius, 0, 2 * Math.PI)
  context.fill()
}

const area = (context: SKRSContext2D, colour: string, points: readonly (readonly [number, number])[]) => {
  context.fillStyle = colour
  context.beginPath()
  for (const [x, y] of points) context.lineTo(x, y)
  context.closePath()
  context.fill()
}

const line = (context: SKRSContext2D, colour: string, width: number, path: () => void) => {
  context.strokeStyle = colour
  context.lineWidth = width
  context.lineCap = 'round'
  context.lineJoin = 'round'
  context.beginPath()
  path()
  context.stroke()
}

const logo: Draw = (context) => {
  disc(context, 150, 125, 105, '#16325c')
  disc(context, 150, 125, 94, '#f4c430')
  area(context, '#2f7d4f', [
    [70, 165],
    [118, 90],
    [150, 138],
    [178, 104],
    [230, 165],
  ])
  area(context, '#ffffff', [
    [118, 90],
    [102, 115],
    [114, 110],
    [122, 120],
    [136, 117],
  ])
  disc(context, 196, 78, 14, '#d64527')
  context.fillStyle = '#16325c'
  context.font = `bold 42px "${FACE}"`
  context.textAlign = 'center'
  context.fillText('SUMMIT', 150, 278)
}

const heraldry = ['#9c1c2c', '#d9a520', '#1f3f8f', '#2b7a3d', '#f3efe2', '#5d3a1a', '#7a2f86']
const crest: Draw = (context) => {
  const shield = () => {
    context.beginPath()
    context.moveTo(60, 50)
    context.lineTo(440, 50)
    context.lineTo(440, 300)
    context.bezierCurveTo(440, 430, 330, 520, 250, 560)
    context.bezierCurveTo(170, 520, 60, 430, 60, 300)
    context.closePath()
  }
  context.save()
  shield()
  context.clip()
  context.fillStyle = heraldry[0]
  context.fillRect(0, 0, 250, 290)
  context.fillStyle = heraldry[2]
  context.fillRect(250, 0, 250, 290)
  context.fillStyle = heraldry[3]
  context.fillRect(0, 290, 250, 310)
  context.fillStyle = heraldry[1]
  context.fillRect(250, 290, 250, 310)
  context.restore()
  line(context, '#1a1a1a', 12, () => {
    context.moveTo(60, 50)
    context.lineTo(440, 50)
    context.lineTo(440, 300)
    context.bezierCurveTo(440, 430, 330, 520, 250, 560)
    context.bezierCurveTo(170, 520, 60, 430, 60, 300)
    context.closePath()
  })
  const star = Array.from({ length: 10 }, (_, i): [number, number] => {
    const radius = i % 2 ? 24 : 60
    return [155 + radius * Math.sin((i * Math.PI) / 5), 170 - radius * Math.cos((i * Math.PI) / 5)]
  })
  area(context, heraldry[4], star)
  disc(context, 345, 170, 60, '#f08a24')
  disc(context, 365, 155, 50, heraldry[2])
  area(context, heraldry[5], [
    [110, 440],
    [150, 340],
    [190, 440],
  ])
  area(context, '#8fb8de', [
    [160, 460],
    [200, 370],
    [236, 460],
  ])
  for (let i = 0; i < 3; i++) disc(context, 300 + i * 50, 350, 18, heraldry[6])
  disc(context, 330, 430, 32, '#e77fa0')
  line(context, '#1a1a1a', 3, () => {
    context.moveTo(290, 470)
    context.quadraticCurveTo(320, 440, 380, 400)
  })
}

const smile: Draw = (context) => {
  const ink = '#22262e'
  line(context, ink, 5, () => context.arc(300, 260, 190, 0, 2 * Math.PI))
  line(context, ink, 4, () => context.ellipse(230, 210, 22, 34, 0.1, 0, 2 * Math.PI))
  line(context, ink, 4, () => context.ellipse(370, 210, 22, 34, -0.1, 0, 2 * Math.PI))
  disc(context, 234, 222, 10, ink)
  disc(context, 366, 222, 10, ink)
  line(context, ink, 5, () => context.arc(300, 270, 110, 0.4, Math.PI - 0.4))
  line(context, ink, 4, () => {
    context.moveTo(300, 70)
    context.bezierCurveTo(290, 30, 340, 30, 330, 10)
    context.moveTo(470, 180)
    context.bezierCurveTo(540, 150, 560, 240, 488, 290)
  })
  line(context, ink, 3, () => {
    for (let i = 0; i < 6; i++) {
      context.moveTo(150 + i * 60, 500)
      context.lineTo(165 + i * 60, 470)
      context.lineTo(180 + i * 60, 500)
    }
  })
}

/** Wax leaves the paper's pits bare and its strokes side by side. */
function crayon(
  context: SKRSContext2D,
  plain: boolean,
  colour: string,
  seed: number,
  inside: () => void,
): void {
  const random = seededChance(seed)
  context.save()
  context.beginPath()
  inside()
  context.clip()
  context.fillStyle = colour
  context.fillRect(0, 0, 700, 600)
  context.globalAlpha = 0.18
  for (let y = -700; y < 700 && !plain; y += 7) {
    line(context, '#ffffff', 1 + 2 * random(), () => {
      context.moveTo(0, y + 6 * random())
      context.lineTo(700, y + 650 + 20 * random())
    })
  }
  context.restore()
}

const house: Draw = (context, plain) => {
  crayon(context, plain, '#3f9bd8', 1, () => context.rect(0, 0, 700, 120))
  crayon(context, plain, '#4caf50', 2, () => context.rect(0, 480, 700, 120))
  crayon(context, plain, '#f2c230', 3, () => context.arc(590, 190, 50, 0, 7))
  crayon(context, plain, '#d9402f', 4, () => {
    context.moveTo(150, 300)
    context.lineTo(300, 180)
    context.lineTo(455, 305)
  })
  crayon(context, plain, '#c98a4b', 5, () => context.rect(180, 305, 245, 178))
  crayon(context, plain, '#6b3f9c', 6, () => context.rect(275, 390, 58, 94))
}

const icon: Draw = (context) => {
  line(context, '#111111', 6, () => {
    context.roundRect(20, 38, 88, 66, 10)
    context.moveTo(44, 36)
    context.lineTo(52, 24)
    context.lineTo(76, 24)
    context.lineTo(84, 36)
  })
  line(context, '#111111', 6, () => context.arc(64, 70, 19, 0, 2 * Math.PI))
  disc(context, 94, 54, 4, '#111111')
}

const patch: Draw = (context) => {
  disc(context, 300, 300, 270, '#7a1f2b')
  disc(context, 300, 300, 246, '#e8dcc0')
  area(context, '#2b4a7a', [
    [150, 380],
    [300, 150],
    [450, 380],
  ])
  area(context, '#e8dcc0', [
    [300, 150],
    [262, 208],
    [290, 226],
    [312, 206],
    [336, 205],
  ])
  disc(context, 420, 200, 34, '#d98a1f')
  context.fillStyle = '#7a1f2b'
  context.font = `bold 64px "${FACE}"`
  context.textAlign = 'center'
  context.fillText('ALPINE', 300, 455)
}

/** A club's crest. A few letters have the same colour inside as round them. */
const club: Draw = (context) => {
  disc(context, 300, 280, 250, '#14305c')
  disc(context, 300, 280, 227, '#ffffff')
  disc(context, 300, 280, 212, '#14305c')
  const star = Array.from({ length: 10 }, (_, i): [number, number] => {
    const radius = i % 2 ? 47 : 117
    return [300 + radius * Math.sin((i * Math.PI) / 5), 210 - radius * Math.cos((i * Math.PI) / 5)]
  })
  area(context, '#f2b632', star)
  for (const side of [-1, 1]) {
    area(context, '#8e1626', [
      [300 + side * 200, 370],
      [300 + side * 292, 370],
      [300 + side * 267, 417],
      [300 + side * 292, 465],
      [300 + side * 200, 465],
    ])
  }
  context.fillStyle = '#c8253c'
  context.fillRect(55, 340, 490, 95)
  context.fillStyle = '#ffffff'
  context.font = `bold 75px "${FACE}"`
  context.textAlign = 'center'
  context.fillText('RIVERSIDE', 300, 415, 450)
}

export const artworks: readonly Artwork[] = [
  { name: 'logo', width: 300, height: 300, page: '#ffffff', longerSideMm: 80, colours: 6, draw: logo },
  {
    name: 'logo-jpeg',
    width: 300,
    height: 300,
    page: '#ffffff',
    longerSideMm: 80,
    colours: 6,
    draw: logo,
    spoiled: { jpeg: 40 },
  },
  { name: 'crest', width: 500, height: 600, page: '#ffffff', longerSideMm: 100, colours: 12, draw: crest },
  {
    name: 'pen',
    width: 600,
    height: 520,
    page: '#f7f4ec',
    longerSideMm: 90,
    colours: 2,
    draw: smile,
    spoiled: { blur: 0.8, grain: 5, light: 0.06, jpeg: 80 },
  },
  {
    name: 'pen-lines',
    width: 600,
    height: 520,
    page: '#f7f4ec',
    longerSideMm: 90,
    colours: 2,
    role: 'outline',
    draw: smile,
    spoiled: { blur: 0.8, grain: 5, light: 0.06, jpeg: 80 },
  },
  {
    name: 'crayon',
    width: 700,
    height: 600,
    page: '#fbf8f1',
    longerSideMm: 120,
    colours: 7,
    draw: house,
    spoiled: { blur: 0.7, grain: 7, jpeg: 80 },
  },
  {
    name: 'patch',
    width: 600,
    height: 600,
    page: '#b9b4aa',
    longerSideMm: 80,
    colours: 5,
    draw: patch,
    spoiled: { blur: 1, weave: 9, grain: 3, light: 0.16, jpeg: 75 },
  },
  {
    name: 'club',
    width: 600,
    height: 560,
    page: '#cfd3d8',
    longerSideMm: 100,
    colours: 6,
    draw: club,
    spoiled: { jpeg: 60 },
  },
  { name: 'icon', width: 128, height: 128, page: '#ffffff', longerSideMm: 30, colours: 2, draw: icon },
]
