// How far the user has come with the first start. What was finished or skipped does not come back.

export interface OnboardingProgress {
  readonly setupDone: boolean
  readonly tourDone: boolean
}

const ONBOARDING_LS_KEY = 'quendle.onboarding'

export function parseProgress(text: string | null): OnboardingProgress {
  let stored: Partial<Record<keyof OnboardingProgress, unknown>> | null = null
  try {
    stored = JSON.parse(text ?? '')
  } catch {
    // Nothing that can be read counts as nothing done.
  }
  return { setupDone: stored?.setupDone === true, tourDone: stored?.tourDone === true }
}

export function readProgress(): OnboardingProgress {
  try {
    return parseProgress(localStorage.getItem(ONBOARDING_LS_KEY))
  } catch {
    // Without storage it would come back at every start.
    return { setupDone: true, tourDone: true }
  }
}

export function writeProgress(progress: OnboardingProgress): void {
  try {
    localStorage.setItem(ONBOARDING_LS_KEY, JSON.stringify(progress))
  } catch {
    // It is then remembered until the window closes.
  }
}
