// Runs in the window: which of its texts are too pale for where they stand, by the accessibility rules of the web.

export interface PaleText {
  text: string
  /** From 1 to 21. */
  contrast: number
  where: string
}

/** What can't be used may be pale. Whole in itself: the browser gets its source. */
export function paleTexts(): PaleText[] {
  const least = 4.5
  const leastLarge = 3
  type Colour = [red: number, green: number, blue: number, opacity: number]
  // What the pointer passes through is seen all the same.
  const all = document.head.appendChild(document.createElement('style'))
  all.textContent = '* { pointer-events: auto !important }'
  const canvas = new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true })!
  const known = new Map<string, Colour>()
  const read = (text: string): Colour => {
    let colour = known.get(text)
    if (!colour) {
      canvas.clearRect(0, 0, 1, 1)
      canvas.fillStyle = text
      canvas.fillRect(0, 0, 1, 1)
      const [r, g, b, a] = canvas.getImageData(0, 0, 1, 1).data
      colour = [r, g, b, a / 255]
      known.set(text, colour)
    }
    return colour
  }
  const over = ([r, g, b, a]: Colour, [r2, g2, b2]: Colour): Colour => [
    r * a + r2 * (1 - a),
    g * a + g2 * (1 - a),
    b * a + b2 * (1 - a),
    1,
  ]
  const linear = (channel: number) =>
    channel / 255 <= 0.04045 ? channel / 255 / 12.92 : ((channel / 255 + 0.055) / 1.055) ** 2.4
  const light = ([r, g, b]: Colour) => 0.2126 * linear(r) + 0.7152 * linear(g) + 0.0722 * linear(b) + 0.05

  /** What lies under a place, from the top down until something hides the rest. */
  const groundAt = (x: number, y: number, element: Element): { ground: Colour; isPicture: boolean } => {
    const layers: Colour[] = []
    let isPicture = false
    const stack = document.elementsFromPoint(x, y)
    const from = stack.indexOf(element)
    for (const under of stack.slice(Math.max(0, from))) {
      const { backgroundColor, backgroundImage, opacity } = getComputedStyle(under)
      if (backgroundImage !== 'none' || under.matches('canvas, img')) isPicture = true
      const [r, g, b, a] = read(backgroundColor)
      const seen = a * Number(opacity)
      if (seen) layers.push([r, g, b, seen])
      if (seen === 1 || isPicture) break
    }
    let ground: Colour = [255, 255, 255, 1]
    for (const layer of layers.reverse()) ground = over(layer, ground)
    return { ground, isPicture }
  }

  const found = new Map<string, PaleText>()
  const judge = (element: Element, text: string, colour: string, { x, y, width, height }: DOMRect) => {
    const middle = [x + width / 2, y + height / 2] as const
    if (!width || !height || !element.checkVisibility({ opacityProperty: true })) return
    if (element.closest('[aria-disabled="true"], :disabled, [inert], [data-unavailable]')) return
    const top = document.elementFromPoint(...middle)
    if (!top || !(element.contains(top) || top.contains(element))) return
    const { ground, isPicture } = groundAt(...middle, element)
    if (isPicture) return
    let opacity = 1
    for (let one: Element | null = element; one; one = one.parentElement)
      opacity *= Number(getComputedStyle(one).opacity)
    const [r, g, b, a] = read(colour)
    const [darker, lighter] = [light(over([r, g, b, a * opacity], ground)), light(ground)].sort(
      (p, q) => p - q,
    )
    const contrast = lighter / darker
    const { fontSize, fontWeight } = getComputedStyle(element)
    const size = Number.parseFloat(fontSize)
    const isLarge = size >= 24 || (size >= 18.66 && Number(fontWeight) >= 700)
    if (contrast >= (isLarge ? leastLarge : least)) return
    const where = `${element.localName}.${String(element.getAttribute('class')).replaceAll(/_([a-zA-Z]+)_\w+/g, '$1')}`
    found.set(`${where} ${contrast.toFixed(1)}`, { text: text.slice(0, 30), contrast, where })
  }

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    const element = node.parentElement!
    if (!node.nodeValue?.trim() || element.closest('script, style, svg')) continue
    const range = document.createRange()
    range.selectNodeContents(node)
    judge(element, node.nodeValue.trim(), getComputedStyle(element).color, range.getBoundingClientRect())
  }
  for (const field of document.querySelectorAll<HTMLInputElement>(
    'input[placeholder], textarea[placeholder]',
  )) {
    if (field.value) continue
    const { color } = getComputedStyle(field, '::placeholder')
    judge(field, field.placeholder, color, field.getBoundingClientRect())
  }
  all.remove()
  return [...found.values()].sort((a, b) => a.contrast - b.contrast)
}
