import type { ReactNode } from 'react'
import { CollapsibleSection } from '../ui'

/** A part of the lettering panel. The window remembers which are folded. */
export const LetteringSection = ({
  id,
  label,
  children,
}: {
  id: string
  label: string
  children: ReactNode
}) => (
  <CollapsibleSection id={`lettering-${id}`} label={label}>
    {children}
  </CollapsibleSection>
)
