// One thread of the engine's lanes.
import { methods } from './methods'
import { answerOnThread } from './protocol/thread'

answerOnThread(methods)
