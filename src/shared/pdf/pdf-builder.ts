// Writes PDF documents: text, lines, boxes and JPEG pictures as they are.
import { FurtherFaces, utf16 } from './further-faces'
import { type JpegInfo, parseJpeg } from './jpeg'
import { type Part, stream } from './pdf-object'
import { PdfPage, type SharedParts } from './pdf-page'
import { pdfString } from './pdf-text'

export const A4_WIDTH = 595.2756
const A4_HEIGHT = 841.8898

export interface PdfMeta {
  readonly title?: string
  readonly author?: string
  /** Makes a zlib stream, in which the content of pages is then written. */
  readonly compress?: (bytes: Uint8Array) => Uint8Array
}

/**
 * Objects that every document has, in this order; pictures and drawings follow, then each page with its content, and what
 * further faces need.
 */
const CATALOGUE = '<< /Type /Catalog /Pages 2 0 R >>'
const font = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`
const FIRST_IMAGE = 7

const COLOUR_SPACES: Readonly<Record<number, string>> = { 1: '/DeviceGray', 4: '/DeviceCMYK' }

/**
 *     const document = new PdfBuilder({ title: 'Rose' })
 *     document.addPage().text('Rose', 40, 60, { font: 'bold', size: 19 })
 *     const bytes = document.build()
 */
export class PdfBuilder {
  private readonly pages: PdfPage[] = []
  /** Each buffer is written once, on however many pages it stands. */
  private readonly images = new Map<Uint8Array, { number: number; info: JpegInfo }>()
  private readonly drawings: PdfPage[] = []
  private readonly faces = new FurtherFaces()
  private readonly shared: SharedParts = {
    imageNumber: (jpeg) => this.imageNumber(jpeg),
    drawingNumber: (drawing) => this.drawings.indexOf(drawing),
    placeOf: (sign) => this.faces.placeOf(sign),
  }

  constructor(private readonly meta: PdfMeta = {}) {}

  addPage(width = A4_WIDTH, height = A4_HEIGHT): PdfPage {
    const page = new PdfPage(width, height, this.shared)
    this.pages.push(page)
    return page
  }

  /** Lines and boxes that several pages show, each by its `drawing`. */
  addDrawing(width = A4_WIDTH, height = A4_HEIGHT): PdfPage {
    const drawing = new PdfPage(width, height, this.shared)
    this.drawings.push(drawing)
    return drawing
  }

  private imageNumber(jpeg: Uint8Array): number {
    const known = this.images.get(jpeg)
    if (known) return known.number
    const number = this.images.size
    this.images.set(jpeg, { number, info: parseJpeg(jpeg) })
    return number
  }

  build(): Uint8Array {
    const firstDrawing = FIRST_IMAGE + this.images.size
    const firstPage = firstDrawing + this.drawings.length
    const pageNumbers = this.pages.map((_, i) => firstPage + i * 2)
    const faces = this.faces.written(firstPage + this.pages.length * 2)
    const { title, author, compress } = this.meta
    const info = [
      '/Producer (Quendle Studio)',
      title && `/Title ${infoString(title)}`,
      author && `/Author ${infoString(author)}`,
    ]
    const objects: Part[][] = [
      [CATALOGUE],
      [
        `<< /Type /Pages /Kids [${pageNumbers.map((number) => `${number} 0 R`).join(' ')}] /Count ${this.pages.length} >>`,
      ],
      [font('Helvetica')],
      [font('Helvetica-Bold')],
      [font('Helvetica-Oblique')],
      [`<< ${info.filter(Boolean).join(' ')} >>`],
      ...[...this.images].map(([jpeg, { info }]) => imageObject(jpeg, info)),
      ...this.drawings.map((drawing) => contentObject(drawing, drawingEntries(drawing), compress)),
      ...this.pages.flatMap((page, i) => [
        [pageObject(page, pageNumbers[i] + 1, firstDrawing, faces.resources)],
        contentObject(page, '', compress),
      ]),
      ...faces.objects,
    ]
    return written(objects)
  }
}

/** What readers show outside the pages has an encoding of its own, which shares these characters with the faces. */
const infoString = (text: string): string =>
  /^[ -~¡-ÿ]*$/.test(text) ? pdfString(text) : `<feff${utf16(text)}>`

const imageObject = (jpeg: Uint8Array, { width, height, components }: JpegInfo): Part[] =>
  stream(
    `/Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace ${COLOUR_SPACES[components] ?? '/DeviceRGB'} /BitsPerComponent 8 /Filter /DCTDecode `,
    jpeg,
  )

const drawingEntries = ({ width, height }: PdfPage): string =>
  `/Type /XObject /Subtype /Form /BBox [0 0 ${width} ${height}] `

function pageObject(
  { width, height, images, drawings }: PdfPage,
  contentNumber: number,
  firstDrawing: number,
  faces: string,
): string {
  const shared = [
    ...[...images].map((number) => `/Im${number} ${FIRST_IMAGE + number} 0 R`),
    ...[...drawings].map((number) => `/Fm${number} ${firstDrawing + number} 0 R`),
  ].join(' ')
  const resources = `/Font << /F1 3 0 R /F2 4 0 R /F3 5 0 R${faces} >>${shared && ` /XObject << ${shared} >>`}`
  return `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Resources << ${resources} >> /Contents ${contentNumber} 0 R >>`
}

function contentObject({ content }: PdfPage, entries: string, compress: PdfMeta['compress']): Part[] {
  const text = content.join('\n')
  if (!compress) return stream(entries, text)
  return stream(`${entries}/Filter /FlateDecode `, compress(bytesOf(text)))
}

function bytesOf(text: string): Uint8Array {
  const bytes = new Uint8Array(text.length)
  for (let i = 0; i < text.length; i++) bytes[i] = text.charCodeAt(i)
  return bytes
}

/** The file: its head, the objects, the table of where each begins, and where that table is. */
function written(objects: readonly Part[][]): Uint8Array {
  const parts: Part[] = []
  let length = 0
  const write = (...more: readonly Part[]) => {
    for (const part of more) {
      parts.push(part)
      length += part.length
    }
  }

  write('%PDF-1.4\n%\xe2\xe3\xcf\xd3\n')
  const starts = objects.map((object, i) => {
    const start = length
    write(`${i + 1} 0 obj\n`, ...object, '\nendobj\n')
    return start
  })
  const table = length
  const size = objects.length + 1
  write(`xref\n0 ${size}\n0000000000 65535 f \n`)
  for (const start of starts) write(`${String(start).padStart(10, '0')} 00000 n \n`)
  write(`trailer\n<< /Size ${size} /Root 1 0 R /Info 6 0 R >>\nstartxref\n${table}\n%%EOF\n`)

  const bytes = new Uint8Array(length)
  let at = 0
  for (const part of parts) {
    if (typeof part === 'string') for (let i = 0; i < part.length; i++) bytes[at + i] = part.charCodeAt(i)
    else bytes.set(part, at)
    at += part.length
  }
  return bytes
}
