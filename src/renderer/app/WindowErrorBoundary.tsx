import { Component, type ErrorInfo, type ReactNode } from 'react'
import { Button, EmptyState } from '../ui'
import styles from './WindowErrorBoundary.module.css'

/**
 * Stands in for a window that could not be drawn. The designs are safe in the main process, so a fresh page carries on
 * with them. Its words are not looked up: the lookup may be what failed.
 */
export class WindowErrorBoundary extends Component<{ children: ReactNode }, { error: Error | null }> {
  override state = { error: null as Error | null }

  static getDerivedStateFromError(error: unknown) {
    return { error: error instanceof Error ? error : new Error(String(error)) }
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    console.error('[app] The window could not be drawn:', error, componentStack)
  }

  override render() {
    const { error } = this.state
    if (!error) return this.props.children
    return (
      <div className={styles.page}>
        <EmptyState
          icon="error"
          title="Quendle Studio could not draw its window"
          actions={
            <Button size="large" look="primary" icon="again" onClick={() => location.reload()}>
              Reload the window
            </Button>
          }
        >
          Your designs are safe, with every change you made. Reload the window to carry on with them.
        </EmptyState>
        <p className={styles.cause} data-selectable>
          {error.message}
        </p>
      </div>
    )
  }
}
