import { EditorFrame } from './frame/EditorFrame'
import { EmptyHoop } from './frame/EmptyHoop'
import { StatusBar } from './frame/StatusBar'

/** The editor: every part of it has its place here and looks after itself. */
export function App() {
  return <EditorFrame canvas={<EmptyHoop />} status={<StatusBar prompt={null} />} />
}
