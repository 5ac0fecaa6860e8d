import type { HaltTask } from '../document/halt-record'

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
