/*
 * Checks the canvas menus as a user would read them: a menu is built from a plain Situation,
 * flattened into strings and compared with the expected rows. The base situation has two separate
 * shapes, both selected, and a test overrides just the fields it is about. Nothing is rendered and
 * no entry is chosen. Labels, hints and shortcuts are compared as English text, so rewording one
 * breaks tests here.
 */
import { expect, it, vi } from 'vitest'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { defaultOverlapSettings } from '../../shared/document/settings/overlap-settings'
import type { Shape } from '../../shared/document/shape'
import type { MenuEntry } from '../ui'
import { combineMenu } from './combine-menu'
import { emptyMenu } from './empty-menu'
import { nodeMenu } from './node-menu'
import { selectionMenu } from './selection-menu'
import type { Situation } from './situation'

// Vitest hoists this above the imports, so the menu modules load against an empty bridge. A test
// that chose an entry which calls the bridge would have to supply the method first.
vi.mock('../bridge', () => ({ appBridge: {} }))

/**
 * The second argument is 0 for 'a' and 200 for 'b', which keeps the shapes apart. The case of two
 * that lie apart relies on it.
 */
const [a, b] = ['a', 'b'].map((id, i) => sampleShape({ id, points: square(100, i * 200) }))
/**
 * `more` is spread last, so its fields win over the base.
 */
const situation = (more: Partial<Situation> = {}): Situation => ({
  shapes: [a, b],
  textObjects: [],
  selection: ['a', 'b'],
  hidden: new Set(),
  tool: 'select',
  canPaste: false,
  closeShape: { kind: 'none', why: 'nothing' },
  overlapSettings: defaultOverlapSettings(),
  clippable: [],
  isCombining: false,
  isConverting: false,
  ...more,
})

/** "Label (hint)", with "-" before what can't be chosen and a line for each divider. */
const rows = (entries: readonly MenuEntry[]) =>
  entries.map((entry) => {
    // A divider is null and has to be caught before its fields are read.
    if (!entry) return '---'
    return `${entry.disabled ? '-' : ''}${entry.label}${entry.hint ? ` (${entry.hint})` : ''}`
  })

// Compares the whole list, so it also fixes the order, the dividers and what is missing: no
// closing entry, as the kind is 'none', and no Show All Hidden, as nothing is hidden. The inner
// arrays merely keep one section to a line.
it('offers for two separate shapes what two shapes can do', () => {
  expect(rows(selectionMenu(situation()))).toEqual([
    ...['Undo (Ctrl+Z)', 'Redo (Ctrl+Y)', '---'],
    ...['Duplicate (Ctrl+D)', 'Copy (Ctrl+C)', 'Cut (Ctrl+X)', '-Paste (Ctrl+V)', '---'],
    ...['Transform', 'Sew Order', 'Align', 'Combine', 'Group (Ctrl+G)', '-Ungroup (not grouped)', '---'],
    ...['-Edit Nodes (N)', '-Stitch Direction (one object at a time)', 'Corners (R)', 'Slice (K)', '---'],
    ...['Zoom to Selection', 'Select All (Ctrl+A)', 'Fit to View', 'Hide (still sews)', '---'],
    'Delete 2 Objects (Del)',
  ])
})

it('changes with the selection, the tool in hand and what is hidden', () => {
  // Sharing a group makes the two shapes one unit, and Align needs two. The hidden 'x' is no shape
  // of the design, yet it is counted, since the hint takes the size of the set.
  const grouped = [a, b].map((shape) => ({ ...shape, groupId: 'g' }))
  const ofGroup = rows(selectionMenu(situation({ shapes: grouped, hidden: new Set(['x']) })))
  expect(ofGroup).not.toContain('Align')
  expect(ofGroup).toEqual(expect.arrayContaining(['Ungroup (Ctrl+Shift+G)', 'Show All Hidden (1 hidden)']))
  // One object would do for Edit Nodes; it is disabled here because its tool is already in the
  // hand. The conversion entry stays in the list while it is working.
  const ofOne = rows(selectionMenu(situation({ selection: ['a'], tool: 'reshape', isConverting: true })))
  expect(ofOne).toEqual(
    expect.arrayContaining([
      '-Edit Nodes (armed)',
      'Stitch Direction (L)',
      '-Convert to Satin Column (working…)',
    ]),
  )
})

// The last column is the row expected on top, or undefined where no closing entry may appear.
it.each<[string, Partial<Situation>, string | undefined]>([
  ['is being drawn', { closeShape: { kind: 'finish', shapeId: 'c' } }, 'Close Shape (Shift+Enter)'],
  [
    'are half drawn somewhere',
    { selection: [], closeShape: { kind: 'select', shapeIds: ['c', 'd'] } },
    'Close Shape (find the half-drawn ones)',
  ],
  ['lies outside the selection', { closeShape: { kind: 'complete', shapeIds: ['c'] } }, undefined],
  ['has too few points', { selection: [], closeShape: { kind: 'deleteStubs', shapeIds: ['c'] } }, undefined],
])('offers to close what %s', (_, more, expected) => {
  const now = situation(more)
  // A closing entry would be the first row, as these shapes bring no other special entries. A menu
  // that starts with Undo therefore has none, which is turned into undefined for the comparison.
  const [first] = rows(now.selection.length ? selectionMenu(now) : emptyMenu(now))
  expect(first === 'Undo (Ctrl+Z)' ? undefined : first).toBe(expected)
})

// Each case lists the whole submenu. In the first, 'b' is made smaller and moved into 'a', which
// is what lets the hole be punched.
it.each<[string, Partial<Situation>, string[]]>([
  [
    'two shapes',
    { shapes: [a, { ...b, points: square(50, 25) }] },
    [
      'Merge (2 shapes)',
      'Subtract (upper cuts the lower)',
      'Intersect (keep only the overlap)',
      '-Break Apart (one object at a time)',
      '-Remove Overlap (nothing to cut)',
      'Punch Inner as Hole (smaller into larger)',
    ],
  ],
  [
    'two that lie apart',
    {},
    [
      'Merge (2 shapes)',
      'Subtract (upper cuts the lower)',
      'Intersect (keep only the overlap)',
      '-Break Apart (one object at a time)',
      '-Remove Overlap (nothing to cut)',
      '-Punch Inner as Hole (nothing to cut)',
    ],
  ],
  [
    'a satin column beside a shape',
    { shapes: [a, { ...b, type: 'satinColumn' }], selection: ['b'] },
    [
      '-Merge (needs 2 or more)',
      '-Subtract (needs 2 or more)',
      '-Intersect (needs 2 or more)',
      '-Break Apart (closed shapes only)',
      '-Remove Overlap (nothing to cut)',
      '-Punch Inner as Hole (two shapes at a time)',
    ],
  ],
  [
    'one that is covered',
    { selection: ['a'], clippable: ['a'] },
    [
      '-Merge (needs 2 or more)',
      '-Subtract (needs 2 or more)',
      '-Intersect (needs 2 or more)',
      'Break Apart (holes become shapes)',
      'Remove Overlap (1 clipped)',
      '-Punch Inner as Hole (two shapes at a time)',
    ],
  ],
])('says what %s can become', (_, more, expected) => {
  expect(rows(combineMenu(situation(more)))).toEqual(expected)
  // The same case again while a combination runs: only punching a hole may stay enabled. `every`
  // also passes for an empty list, as in the cases without a pair.
  const enabled = combineMenu(situation({ ...more, isCombining: true })).filter((entry) => !entry?.disabled)
  expect(enabled.every((entry) => entry?.label === 'Punch Inner as Hole')).toBe(true)
})

it('keeps the nodes that an object needs, and knows where it begins and ends', () => {
  // Three points are too few to lose one. No ends are set, so sewing starts at node 0 and ends at
  // node 2: for node 0 the start is taken, but the end can still be moved there.
  const triangle: Shape = { ...a, points: square().slice(0, 3) }
  expect(rows(nodeMenu(triangle, 0))).toEqual([
    '-Make Corner (this node is already a corner)',
    '-Make Smooth (a straight block’s nodes are all corners)',
    '---',
    '-Start Here (starts here)',
    'End Here (exit point)',
    '---',
    '-Delete Node (too few nodes)',
  ])
  // Stitches of a machine file are sewn in their own order, whatever their ends are set to.
  for (const more of [{ closed: false }, { type: 'runningPattern', manualStitches: true }] as const)
    expect(rows(nodeMenu({ ...a, ...more }, 3)).slice(2)).toEqual(['---', 'Delete Node (Del)'])
})

it('offers lettering on lines, but not on those of a letter that was taken out of its word', () => {
  const line = sampleShape({ id: 'a', type: 'runningPattern' })
  // Only `needlePoints` changes between the two calls, so the flag alone accounts for the
  // different result.
  const offered = ({ needlePoints }: Pick<Shape, 'needlePoints'>) =>
    rows(selectionMenu(situation({ shapes: [{ ...line, needlePoints }], selection: ['a'] })))
  expect(offered({})).toContain('Put Lettering on This Line (Text)')
  expect(offered({ needlePoints: true })).not.toContain('Put Lettering on This Line (Text)')
})
