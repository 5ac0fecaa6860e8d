// Which screens and dialogs lie over the editor. Anything may open one by its name; app/screens/Screens.tsx knows what
// they are.
import { createStore } from 'zustand/vanilla'
import type { AppScreen } from '../bridge/menu'
import type { LibraryKind } from '../bridge/user-library'
import type { HoopSize } from '../shared/document/hoop-size'
import type { MonogramRecord, PhotoStitchRecord } from '../shared/document/placed-records'

/** What each is opened with. */
export interface ScreenProps {
  newProject: object
  import: object
  convert: object
  batch: object
  mergeDesigns: object
  exportDesign: object
  exportSet: object
  exportPdf: object
  designNotes: object
  /** Without a page, the one that the user chose last. */
  settings: { readonly page?: 'general' | 'threadCharts' | 'about' }
  about: object
  tipsAndKeys: object
  monogram: {
    /** A placed monogram that is opened again. */
    readonly edit?: MonogramRecord
    /** The design was begun for the monogram. */
    readonly isNewDesign?: boolean
  }
  /** With a frame, the design is laid out anew in it. */
  multiHoop: { readonly hoop?: HoopSize }
  photoStitch: {
    /** The path of a file, or a placed photo stitch that is opened again. */
    readonly photo: string | PhotoStitchRecord
    /** The design was begun for the photo. */
    readonly isNewDesign?: boolean
  }
  digitizePicture: { readonly imagePath: string }
  userLibrary: { readonly kind: LibraryKind }
  /** Without ids, the whole design. */
  resize: { readonly shapeIds?: readonly string[] }
}

export type ScreenName = keyof ScreenProps

export type OpenScreen = {
  [N in ScreenName]: { readonly name: N; readonly props: ScreenProps[N]; readonly opening: number }
}[ScreenName]

export const openScreens = createStore<readonly OpenScreen[]>(() => [])

let openings = 0

/** What a screen can do without needn't be given. */
type Opening<Props> = object extends Props ? [props?: Props] : [props: Props]

/** A screen that is open already begins anew. */
export function openScreen<N extends ScreenName>(name: N, ...[props]: Opening<ScreenProps[N]>): void {
  const screen = { name, props: props ?? {}, opening: ++openings } as OpenScreen
  openScreens.setState([...openScreens.getState().filter((other) => other.name !== name), screen], true)
}

export function closeScreen(name: ScreenName): void {
  openScreens.setState(
    openScreens.getState().filter((other) => other.name !== name),
    true,
  )
}

function openLibrary(kind: LibraryKind) {
  closeScreen('newProject')
  openScreen('userLibrary', { kind })
}

/** What the application's menu may ask for. The tour is no screen: it shows the editor, and stands beside it. */
const SCREENS_OF_MENU: Readonly<Record<Exclude<AppScreen, 'tour'>, () => void>> = {
  newProject: () => openScreen('newProject'),
  import: () => openScreen('import'),
  convert: () => openScreen('convert'),
  batch: () => openScreen('batch'),
  myDesigns: () => openLibrary('designs'),
  myTemplates: () => openLibrary('templates'),
  designNotes: () => openScreen('designNotes'),
  about: () => openScreen('about'),
  multiHoop: () => openScreen('multiHoop'),
  monogram: () => openScreen('monogram'),
  monogramNew: () => openScreen('monogram', { isNewDesign: true }),
}

export function openAppScreen(screen: AppScreen): void {
  if (screen !== 'tour') SCREENS_OF_MENU[screen]()
}
