import { expect, it } from 'vitest'
import { openDrawing } from './drawing-file'

const declared = `<!DOCTYPE svg [ <!ENTITY red "fill:red;font-family:'Arial'"> <!ENTITY ns_svg "http://www.w3.org/2000/svg"> ]>`

it.each<[string, string, Record<string, string>]>([
  [
    'styles that stand in the head of the file',
    `${declared}<svg xmlns="&ns_svg;"><path id="a" style="&red;"/></svg>`,
    { style: "fill:red;font-family:'Arial'" },
  ],
  [
    'what follows a sign that should have been written otherwise',
    '<svg><title>Tom & Jerry&nbsp;& co</title><path id="a" d="M0 0"/></svg>',
    { d: 'M0 0' },
  ],
  [
    'no notes of the program that wrote it, and references under whatever prefix',
    '<svg><use id="a" serif:id="Leaf 1" xl:href="#b" inkscape:width="5" width="9"/></svg>',
    { href: '#b', width: '9' },
  ],
])('reads %s', (_, text, attributes) => {
  const element = openDrawing(text).elements.get('a')!
  expect(Object.fromEntries(element.attributes)).toEqual({ id: 'a', ...attributes })
})

const whole = '<svg><g><path d="M0 0H9V9z"/></g><path d="M20 0H29V9z"/></svg>'

it('refuses a file at whatever place it was cut short, and none for what comes after its end', () => {
  expect(openDrawing(`${whole}\n<!-- end --><p>`).root.children).toHaveLength(2)
  for (let length = '<svg>'.length; length < whole.length; length++)
    expect(() => openDrawing(whole.slice(0, length))).toThrow('cut short')
})

it('refuses a file whose few entities stand for any amount of text', () => {
  const file = `<!DOCTYPE svg [<!ENTITY a "${'a'.repeat(10_000)}">]><svg id="${'&a;'.repeat(10_000)}"/>`
  expect(() => openDrawing(file)).toThrow('too detailed')
})
