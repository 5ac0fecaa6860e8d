/** What the user does before a step of the machine besides threading it, as printed sheets say it. */
export const STEP_TASKS = {
  layFabric: 'lay the fabric',
  cutFabric: 'cut the fabric back',
  layFoam: 'lay the foam',
  wait: 'the machine stops',
} as const
export type StepTask = keyof typeof STEP_TASKS
