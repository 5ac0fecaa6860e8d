import type { HaltTask } from '../document/halt-record'
import type { SewingStep } from './sewing-steps'

/** What the user does before a step of the machine besides threading it, as printed sheets say it. */
const STEP_TASKS: Readonly<Record<HaltTask, string>> = {
  layFabric: 'lay and tape down the fabric',
  layCutFabric: 'lay the fabric, cut to its outline',
  cutFabric: 'cut the fabric back',
  layFoam: 'lay the foam',
  wait: 'the machine stops',
}

export const stepTaskText = (tasks: readonly HaltTask[]): string =>
  tasks.map((task) => STEP_TASKS[task]).join(', then ')

/** Machines that change threads by themselves don't wait there. */
export const stopNotes = (steps: readonly SewingStep[]): string[] =>
  [
    steps.some(({ keepsThread }) => keepsThread) &&
      'Steps with the same thread are stops. TBF, U01, 10O and KSM files stop there without counting them.',
    steps.some(({ tasks, from }) => tasks && from) &&
      'A machine with several needles sews on when it changes the thread: set a stop wherever something is to be done.',
  ].filter((note) => note !== false)
