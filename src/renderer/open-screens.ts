// Which screens and dialogs lie over the editor. Anything may open one by its name; app/screens/Screens.tsx knows what
// they are.
import { createStore } from 'zustand/vanilla'

/** What each is opened with. */
export interface ScreenProps {
  newProject: object
  import: object
  mergeDesigns: object
  exportDesign: object
  exportSet: object
  exportPdf: object
  designNotes: object
  settings: object
  about: object
  /** Without ids, the whole design. */
  resize: { readonly shapeIds?: readonly string[] }
}

export type ScreenName = keyof ScreenProps

export type OpenScreen = {
  [N in ScreenName]: { readonly name: N; readonly props: ScreenProps[N]; readonly opening: number }
}[ScreenName]

export const openScreens = createStore<readonly OpenScreen[]>(() => [])

let openings = 0

/** A screen that is open already begins anew. */
export function openScreen<N extends ScreenName>(name: N, props: ScreenProps[N] = {}): void {
  const screen = { name, props, opening: ++openings } as OpenScreen
  openScreens.setState([...openScreens.getState().filter((other) => other.name !== name), screen], true)
}

export function closeScreen(name: ScreenName): void {
  openScreens.setState(
    openScreens.getState().filter((other) => other.name !== name),
    true,
  )
}
