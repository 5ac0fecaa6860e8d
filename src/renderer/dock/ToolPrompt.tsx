import { StatusBar } from '../app/frame/StatusBar'
import { useHints } from './use-hints'

/** The status bar tells what the tool in hand asks for next. */
export const ToolPrompt = () => <StatusBar prompt={useHints()[0] ?? null} />
