// The house keeps its floors: what may import what stands in src/README.md, which people read, and is held here.
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { fileURLToPath } from 'node:url'
import { expect, it } from 'vitest'

const src = fileURLToPath(new URL('..', import.meta.url))
const readme = readFileSync(path.join(src, 'README.md'), 'utf8')
const FIXTURE = /\.test\.tsx?$|\.d\.ts$|fixtures\.tsx?$|fake-bridge|__mocks__/
const IMPORT = /^(?:import|export)\b[^'"]*?from '(\.[^']+)'|^import '(\.[^']+)'|\bimport\('(\.[^']+)'\)/gm

/** The programs that each one may import from. */
const programs = new Map(
  [...readme.matchAll(/^\| `([\w-]+)` \|.*\|(.*)\|$/gm)].map(([, name, imports]) => [name, names(imports)]),
)
/** The folders of a program, from the ground up. */
const floors = new Map(
  readme
    .split(/^## /m)
    .flatMap((section) =>
      [/^Floors of `([\w-]+)`/.exec(section)].flatMap((title) =>
        title ? [[title[1], names(section, /(?:^- \*\*.+?\*\*|·) `([\w-]+)`/gm)] as const] : [],
      ),
    ),
)

function names(text = '', each = /`([\w-]+)`/g): string[] {
  return [...text.matchAll(each)].map(([, name = '']) => name)
}

/** The program and its room that a file belongs to. */
function roomOf(file: string) {
  const [program = '', room = ''] = path.relative(src, file).replace(`..${path.sep}`, '').split(path.sep)
  return { program, room: room.replace(/\.tsx?$/, '') }
}

function* importsOf(file: string) {
  const text = readFileSync(file, 'utf8')
  for (const { 0: whole, index, 1: from, 2: bare, 3: later } of text.matchAll(IMPORT)) {
    const line = text.slice(0, index + whole.length).split('\n').length
    yield { asked: roomOf(path.resolve(path.dirname(file), from ?? bare ?? later ?? '')), line }
  }
}

function wrongImports(program: string): string[] {
  const folder = program === 'sidecar' ? path.join(src, '../sidecar') : path.join(src, program)
  const rooms = floors.get(program)
  const allowed = programs.get(program) ?? []
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  return files
    .filter((file) => /\.tsx?$/.test(file) && !FIXTURE.test(file))
    .flatMap((name) => {
      const file = path.join(folder, name)
      const { room } = roomOf(file)
      if (rooms && !rooms.includes(room)) return `${program}/${room} has no place in src/README.md`
      return [...importsOf(file)].flatMap(({ asked, line }) => {
        const place = `${program}/${name}:${line} imports from`
        if (asked.program !== program)
          return !programs.has(asked.program) || allowed.includes(asked.program)
            ? []
            : `${place} ${asked.program}, which ${program} may not`
        return rooms && rooms.indexOf(asked.room) > rooms.indexOf(room)
          ? `${place} ${asked.room}, which stands above ${room}`
          : []
      })
    })
}

it('imports only from the floors below', () => {
  expect([...floors.keys()]).toEqual(['shared', 'desktop', 'main', 'renderer', 'sidecar'])
  expect([...new Set([...programs.keys()].flatMap(wrongImports))]).toEqual([])
})

it('leads to functions and tables that are there', () => {
  const steps = [...readme.matchAll(/`(\w+)` in `([\w./-]+)`/g)]
  const lost = steps.filter(([, name, file = '']) => {
    const place = path.join(src, file.startsWith('sidecar/') ? '..' : '', file)
    return !new RegExp(`\\b(?:function|class|const|interface) ${name}\\b`).test(readFileSync(place, 'utf8'))
  })
  expect(steps.length).toBeGreaterThan(0)
  expect(lost.map(([step]) => step)).toEqual([])
})
