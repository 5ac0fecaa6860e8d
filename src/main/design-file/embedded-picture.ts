// Designs hold their pictures as data URLs; design files as plain bytes, whose kind the name of the entry tells.

export const pictureBytes = (dataUrl: string): Uint8Array => {
  const comma = dataUrl.indexOf(',')
  return comma < 0 ? new Uint8Array() : Buffer.from(dataUrl.slice(comma + 1), 'base64')
}

/** The extension of a backdrop's entry. */
export const sourceImageType = (dataUrl: string): string =>
  /^data:image\/([a-z]+);base64,/.exec(dataUrl)?.[1] ?? 'png'

/** The extension of a photo's entry. */
export function photoType(dataUrl: string): string {
  const type = /^data:image\/([a-z0-9.+-]+);base64,/i.exec(dataUrl)?.[1].toLowerCase() ?? 'png'
  return type === 'jpeg' ? 'jpg' : type
}

export function pictureDataUrl(entryName: string, bytes: Uint8Array): string {
  const type = /\.([a-z0-9+-]+)$/i.exec(entryName)?.[1].toLowerCase() ?? 'png'
  const { buffer, byteOffset, byteLength } = bytes
  const base64 = Buffer.from(buffer, byteOffset, byteLength).toString('base64')
  return `data:image/${{ jpg: 'jpeg', svg: 'svg+xml' }[type] ?? type};base64,${base64}`
}
