import { Component, type ErrorInfo, type ReactNode } from 'react'
import { undrawn } from '../../../locales/en/app/window'
import { useDesign } from '../../document/open-designs'
import { inAnyCase, t } from '../../localisation'
import styles from './CanvasErrorBoundary.module.css'

/** Keeps a canvas that can't be drawn from taking the window along. Every edit gives it another try. */
export function CanvasErrorBoundary({ children }: { children: ReactNode }) {
  return <Boundary design={useDesign((design) => design)}>{children}</Boundary>
}

interface BoundaryProps {
  design: unknown
  children: ReactNode
}

class Boundary extends Component<BoundaryProps, { failure: { error: unknown } | null }> {
  override state = { failure: null as { error: unknown } | null }

  static getDerivedStateFromError = (error: unknown) => ({ failure: { error } })

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    console.error('[canvas] render error (auto-recovers on next edit):', error, componentStack)
  }

  override componentDidUpdate({ design }: BoundaryProps) {
    if (this.state.failure && design !== this.props.design) this.setState({ failure: null })
  }

  override render() {
    const { failure } = this.state
    if (!failure) return this.props.children
    const { error } = failure
    const cause = (error instanceof Error && error.message) || String(error)
    return (
      <p className={styles.message}>
        {inAnyCase(() => t('app.undrawn.canvas', { cause }), undrawn.canvas.replace('{{cause}}', cause))}
      </p>
    )
  }
}
