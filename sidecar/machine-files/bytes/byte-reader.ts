import { isUtf8 } from 'node:buffer'
import { EngineError } from '../../protocol/engine-error'

/** Reads a binary file that may hold anything: no read leaves the bytes, and a place outside them is refused. */
export class ByteReader {
  private readonly view: DataView

  constructor(
    readonly bytes: Uint8Array,
    private readonly order: 'little' | 'big' = 'little',
    private place = 0,
  ) {
    this.view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength)
  }

  get position() {
    return this.place
  }

  get left() {
    return this.bytes.length - this.place
  }

  seek(place: number): this {
    if (!(place >= 0 && place <= this.bytes.length)) throw cutShort()
    this.place = place
    return this
  }

  skip(count: number): this {
    return this.seek(this.place + count)
  }

  u8 = () => this.bytes[this.next(1)]
  i8 = () => (this.bytes[this.next(1)] << 24) >> 24
  u16 = () => this.view.getUint16(this.next(2), this.little)
  i16 = () => this.view.getInt16(this.next(2), this.little)
  u32 = () => this.view.getUint32(this.next(4), this.little)
  i32 = () => this.view.getInt32(this.next(4), this.little)

  /** Always little-endian: the formats that use it are. */
  u24 = () => this.u8() | (this.u8() << 8) | (this.u8() << 16)
  i24 = () => (this.u24() << 8) >> 8

  text(length: number): string {
    return textOf(this.take(length))
  }

  take(length: number): Uint8Array {
    const from = this.next(length)
    return this.bytes.subarray(from, from + length)
  }

  /** What was not read yet. */
  rest(): Uint8Array {
    return this.bytes.subarray(this.place)
  }

  private get little() {
    return this.order === 'little'
  }

  private next(count: number): number {
    const place = this.place
    if (!(count >= 0 && place + count <= this.bytes.length)) throw cutShort()
    this.place = place + count
    return place
  }
}

/** Newer programs write names in UTF-8, older ones in a byte a letter. */
export const textOf = (bytes: Uint8Array): string =>
  Buffer.from(bytes).toString(isUtf8(bytes) ? 'utf8' : 'latin1')

const cutShort = () => new EngineError('fileCutShort')
