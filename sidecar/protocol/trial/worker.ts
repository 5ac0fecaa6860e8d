/*
 * Answers requests for the trial methods on a worker thread.
 */
import { answerOnThread } from '../thread'
import { methods } from './methods'

answerOnThread(methods)
