// The licences of what the application is delivered with: every package of which a part stands in the bundles. The
// About dialog reads them from one file; the folder of licences has a copy of each.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { root } from './setup.mjs'

const PACKAGES = 'node_modules/'
const FONTS = '@fontsource-variable/'
/** Of packages that name their licence but leave out its text. */
const WRITTEN_OUT = path.join(root, 'resources/licences')
const LICENCE_NAMES = { 'OFL-1.1': 'SIL Open Font License 1.1' }

/** `bundled` are the files of which something stands in a bundle; `outside` are packages that are loaded as they are. */
export function writeLicences(bundled, outside, folder, listFile) {
  const packages = [
    ...new Set([...bundled.flatMap(packageOf), ...outside.map((name) => PACKAGES + name)]),
  ].sort()
  const components = [...packages.map(componentOf), ...facesOfOurOwn()]

  rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder, { recursive: true })
  for (const { name, madeFrom, licence, text } of components) {
    const title = madeFrom ? `${name} (from ${madeFrom}) - OFL` : `${name} - ${licence}`
    writeFileSync(path.join(folder, `${title}.txt`.replaceAll('/', ' ')), text)
  }
  writeFileSync(listFile, JSON.stringify(components))
}

function packageOf(bundledFile) {
  const file = path.relative(root, path.resolve(root, bundledFile)).replaceAll('\\', '/')
  const at = file.lastIndexOf(PACKAGES)
  if (at < 0) return []
  const [scope, name] = file.slice(at + PACKAGES.length).split('/')
  return file.slice(0, at) + PACKAGES + (scope.startsWith('@') ? `${scope}/${name}` : scope)
}

function componentOf(folder) {
  const at = path.join(root, folder)
  const { name, license } = JSON.parse(readFileSync(path.join(at, 'package.json'), 'utf8'))
  const file = readdirSync(at).find((entry) => /^(licen[cs]e|copying)\b/i.test(entry))
  const textFile = file ? path.join(at, file) : path.join(WRITTEN_OUT, `${name}.txt`)
  if (!license || !existsSync(textFile))
    throw new Error(`${name} comes without its licence, and can't be delivered.`)
  const isFont = name.startsWith(FONTS)
  return {
    kind: isFont ? 'typeface' : 'library',
    name: isFont ? titleOf(name.slice(FONTS.length)) : name,
    licence: LICENCE_NAMES[license] ?? license,
    text: readFileSync(textFile, 'utf8').trim() + binaryParts(at),
  }
}

/** The faces for lettering that were drawn after an open typeface stay under its licence. */
function facesOfOurOwn() {
  const folder = path.join(root, 'resources/faces')
  const { faces } = JSON.parse(readFileSync(path.join(folder, 'manifest.json'), 'utf8'))
  return faces
    .filter(({ status, sourceFamily }) => status === 'kept' && sourceFamily)
    .map(({ key, qdlName, sourceFamily, drawn }) => ({
      kind: drawn ? 'drawnFace' : 'outlineFace',
      name: qdlName,
      madeFrom: sourceFamily,
      licence: LICENCE_NAMES['OFL-1.1'],
      text: readFileSync(path.join(folder, key, 'OFL.txt'), 'utf8').trim(),
    }))
}

/** "instrument-sans" is the typeface Instrument Sans. */
const titleOf = (name) =>
  name.replace(/(^|-)(\w)/g, (_, dash, letter) => (dash && ' ') + letter.toUpperCase())

/** A package may bring a program for this system, which tells what it was made of. */
function binaryParts(packageFolder) {
  const parent = path.dirname(packageFolder)
  const own = path.basename(packageFolder)
  const lists = readdirSync(parent)
    .filter((entry) => entry.startsWith(`${own}-`))
    .map((entry) => path.join(parent, entry, 'sbom.cdx.json'))
    .filter((file) => existsSync(file))
  const parts = lists.flatMap((file) => JSON.parse(readFileSync(file, 'utf8')).components)
  const lines = parts.flatMap(({ name, version, licenses = [] }) => {
    const licence = licenses.map((one) => one.expression ?? one.license?.id ?? one.license?.name).join(', ')
    return licence ? `${name} ${version ?? ''} · ${licence}` : []
  })
  return lines.length ? `\n\nIts program is made of these parts:\n\n${[...new Set(lines)].join('\n')}` : ''
}
