// The kinds of files that the engine reads and writes stitches in. Menus, pickers, drop tests, the library and the
// converter all go by this table.

export interface FileFormat {
  /** Also the extension of its files. */
  id: string
  /** As menus show it. Names of formats aren't translated. */
  name: string
  /** Empty where several makers use it. */
  maker: string
  read: boolean
  written: boolean
  /** False for pictures and drawings that no machine sews. */
  machine: boolean
  /** Further extensions of the same files. */
  alsoNamed?: readonly string[]
}

type Row<Id> = readonly [id: Id, name: string, maker: string]

type Format<Id extends string> = FileFormat & { readonly id: Id }

const formats = <const Id extends string>(
  rows: readonly Row<Id>[],
  does: Pick<FileFormat, 'read' | 'written' | 'machine'>,
): readonly Format<Id>[] => rows.map(([id, name, maker]) => ({ id, name, maker, ...does }))

/** Machines number their files: U00, U01, U02 and so on. */
const numbered = (letter: string) =>
  Array.from({ length: 100 }, (_, number) => letter + `${number}`.padStart(2, '0'))

/** In the order of the menus. */
export const EXPORT_FORMATS = formats(
  [
    ['pes', 'Brother PES', 'Brother'],
    ['dst', 'Tajima DST', 'Tajima'],
    ['exp', 'Melco EXP', 'Melco'],
    ['jef', 'Janome JEF', 'Janome'],
    ['pec', 'Brother PEC', 'Brother'],
    ['tbf', 'Tajima TBF', 'Tajima'],
    ['u01', 'Barudan/Happy U01', 'Barudan/Happy'],
    ['vp3', 'Husqvarna/Pfaff VP3', 'Husqvarna/Pfaff'],
    ['xxx', 'Singer/Compucon XXX', 'Singer/Compucon'],
    ['emd', 'Elna EMD', 'Elna'],
    ['hus', 'Husqvarna Viking HUS', 'Husqvarna Viking'],
    ['pcs', 'Pfaff PCS', 'Pfaff'],
    ['sew', 'Janome SEW', 'Janome'],
    ['shv', 'Husqvarna Viking SHV', 'Husqvarna Viking'],
    ['vip', 'Husqvarna/Pfaff VIP', 'Husqvarna/Pfaff'],
    ['10o', 'Toyota 10O', 'Toyota'],
    ['inb', 'Inbro INB', 'Inbro'],
    ['ksm', 'Pfaff KSM', 'Pfaff'],
    ['tap', 'Happy TAP', 'Happy'],
  ],
  { read: true, written: true, machine: true },
).map((format) => (format.id === 'u01' ? { ...format, alsoNamed: numbered('u') } : format))

/** What the machines of most people read: shown at once, the others unfold. */
const COMMON: readonly string[] = ['pes', 'dst', 'exp', 'jef', 'vp3', 'xxx']
export const COMMON_FORMATS = EXPORT_FORMATS.filter(({ id }) => COMMON.includes(id))
export const RARER_FORMATS = EXPORT_FORMATS.filter(({ id }) => !COMMON.includes(id))

/** Their makers build machines with several needles. */
const FOR_SEVERAL_NEEDLES: readonly string[] = ['dst', 'exp', 'tbf', 'u01', '10o', 'tap']

export const isForSeveralNeedles = (format: string): boolean => FOR_SEVERAL_NEEDLES.includes(format)

const READ_ONLY_FORMATS = formats(
  [
    ['bro', 'BRO', ''],
    ['dsb', 'Barudan DSB', 'Barudan'],
    ['dsz', 'DSZ', ''],
    ['gt', 'GT', ''],
    ['pcd', 'Pfaff PCD', 'Pfaff'],
    ['pcq', 'Pfaff PCQ', 'Pfaff'],
    ['phb', 'Brother PHB', 'Brother'],
    ['phc', 'Brother PHC', 'Brother'],
    ['stc', 'STC', ''],
    ['stx', 'STX', ''],
    ['t01', 'T01', ''],
  ],
  { read: true, written: false, machine: true },
)

/** That of the user's machine: the first among the formats that are ticked on every export. */
export const usualFormat = (ticked: readonly string[]): (typeof EXPORT_FORMATS)[number] =>
  EXPORT_FORMATS.find(({ id }) => ticked.includes(id)) ?? EXPORT_FORMATS[0]

/** The formats that the engine has a reader for. */
export type StitchFormatId = (typeof EXPORT_FORMATS | typeof READ_ONLY_FORMATS)[number]['id']

/** What the converter writes besides machine files. */
const DRAWN_FORMATS = formats(
  [
    ['png', 'PNG', ''],
    ['svg', 'SVG', ''],
  ],
  { read: false, written: true, machine: false },
)

/** Neither read nor written. Preferences and designs may still name it. */
const UNKNOWN_FORMATS = formats([['csd', 'Singer CSD', 'Singer']], {
  read: false,
  written: false,
  machine: true,
})

export const FILE_FORMATS: readonly FileFormat[] = [
  ...EXPORT_FORMATS,
  ...READ_ONLY_FORMATS,
  ...DRAWN_FORMATS,
  ...UNKNOWN_FORMATS,
]

const byExtension = new Map(
  FILE_FORMATS.flatMap((format) =>
    [format.id, ...(format.alsoNamed ?? [])].map((extension) => [extension, format] as const),
  ),
)

/** The format of an extension without its full stop, null for any other text. */
export const formatOfExtension = (extension: string): FileFormat | null =>
  byExtension.get(extension.toLowerCase()) ?? null

/** The format that a file's name tells, null for any other. */
export const fileFormatOf = (fileName: string): FileFormat | null =>
  formatOfExtension(/\.([^./\\]+)$/.exec(fileName)?.[1] ?? '')

/** The extensions of all stitch files that can be opened, for pickers and drop tests. */
export const READABLE_EXTENSIONS: readonly string[] = [...byExtension]
  .filter(([, format]) => format.read)
  .map(([extension]) => extension)
