import { useEffect } from 'react'
import { EditorFrame } from './frame/EditorFrame'
import { EmptyHoop } from './frame/EmptyHoop'
import { StatusBar } from './frame/StatusBar'
import { startServices } from './services'

/** The editor: every part of it has its place here and looks after itself. */
export function App() {
  useEffect(startServices, [])
  return <EditorFrame canvas={<EmptyHoop />} status={<StatusBar prompt={null} />} />
}
