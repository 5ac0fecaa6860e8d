import { type ReactNode, useEffect, useState } from 'react'
import { appBridge } from '../bridge'
import { loadedLater } from '../ui'
import { type OnboardingProgress, readProgress, writeProgress } from './progress'

const SetupFlow = loadedLater(() => import('./SetupFlow'), 'SetupFlow')
const QuickTour = loadedLater(() => import('./QuickTour'), 'QuickTour')

/** The editor, and over it what a new user is shown: the setup, then the quick tour. The Help menu shows the tour again. */
export function StartGate({ children }: { children: ReactNode }) {
  const [progress, setProgress] = useState(readProgress)
  const [isTourAsked, setTourAsked] = useState(false)
  useEffect(() => appBridge.onShowAppScreen((screen) => screen === 'tour' && setTourAsked(true)), [])

  const note = (change: Partial<OnboardingProgress>) => {
    const next = { ...progress, ...change }
    setProgress(next)
    writeProgress(next)
  }
  const { setupDone, tourDone } = progress
  return (
    <>
      {children}
      {!setupDone && <SetupFlow onClose={() => note({ setupDone: true })} />}
      {setupDone && (!tourDone || isTourAsked) && (
        <QuickTour
          onClose={() => {
            note({ tourDone: true })
            setTourAsked(false)
          }}
        />
      )}
    </>
  )
}
