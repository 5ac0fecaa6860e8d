let pen: CanvasRenderingContext2D | null = null

/** How much room the name of a card takes in one line. */
export function nameWidth(name: string): number {
  if (!pen) {
    pen = document.createElement('canvas').getContext('2d')!
    const { fontSize, fontFamily } = getComputedStyle(document.body)
    pen.font = `500 ${fontSize} ${fontFamily}`
  }
  return pen.measureText(name).width
}
