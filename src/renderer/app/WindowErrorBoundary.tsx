import { Component, type ErrorInfo, type ReactNode } from 'react'
import { loadedLater, undrawn } from '../../locales/en/app/window'
import { inAnyCase, t } from '../localisation'
import { Button, EmptyState } from '../ui'
import styles from './WindowErrorBoundary.module.css'

/**
 * Stands in for a window that could not be drawn. The designs are safe in the main process, so a fresh page carries on
 * with them.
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
          title={inAnyCase(() => t('app.undrawn.window'), undrawn.window)}
          actions={
            <Button size="large" look="primary" icon="again" onClick={() => location.reload()}>
              {inAnyCase(() => t('app.loadedLater.reloadWindow'), loadedLater.reloadWindow)}
            </Button>
          }
        >
          {inAnyCase(() => t('app.undrawn.designsSafe'), undrawn.designsSafe)}
        </EmptyState>
        <p className={styles.cause} data-selectable>
          {error.message}
        </p>
      </div>
    )
  }
}
