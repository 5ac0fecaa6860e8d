import type { FormHTMLAttributes, KeyboardEvent } from 'react'

/**
 * Enter in one of its fields takes what was typed, and presses the button of the type "submit":
 *
 *     <EnterForm>
 *       <NumberField … />
 *       <Button type="submit" look="primary" onClick={apply}>Apply</Button>
 *     </EnterForm>
 */
export const EnterForm = (native: Omit<FormHTMLAttributes<HTMLFormElement>, 'onSubmit' | 'onKeyDown'>) => (
  <form {...native} noValidate onSubmit={(event) => event.preventDefault()} onKeyDown={leaveHeldEnter} />
)

/** The press that opened a panel may still be held when its field has the focus. */
function leaveHeldEnter(event: KeyboardEvent) {
  if (event.key === 'Enter' && event.repeat) event.preventDefault()
}
