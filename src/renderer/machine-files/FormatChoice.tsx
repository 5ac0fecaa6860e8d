/*
 * Draws one checkbox per export format in three groups, the middle one inside a collapsible
 * section. The component keeps no selection of its own: it ticks what the caller passes as
 * formats, and each tick goes through withFormat, whose new list is handed to onChange.
 */
import type { ExportFormatId } from '../../shared/preferences/preferences'
import { useTranslation } from '../localisation'
import { Checkbox, CollapsibleSection } from '../ui'
import styles from './FormatChoice.module.css'
import { MAIN_FORMATS, MORE_FORMATS, OTHER_FORMATS, withFormat } from './format-groups'

interface FormatChoiceProps {
  /**
   * An id outside the three groups gets no checkbox, yet withFormat keeps it as long as
   * EXPORT_FORMAT_IDS has it.
   */
  formats: readonly ExportFormatId[]
  onChange: (formats: ExportFormatId[]) => void
  disabled?: boolean
}

/** Ticks the formats that a design is exported in. */
export function FormatChoice({ formats, onChange, disabled }: FormatChoiceProps) {
  const { t } = useTranslation()
  const grid = (group: typeof OTHER_FORMATS) => (
    <div className={styles.grid}>
      {group.map(({ id, name, extension }) => (
        <Checkbox
          key={id}
          disabled={disabled}
          checked={formats.includes(id)}
          onChange={(on) => onChange(withFormat(formats, id, on))}
          label={
            <>
              {name(t)} <span className={styles.extension}>{extension}</span>
            </>
          }
        />
      ))}
    </div>
  )
  // The extensions of these, joined by spaces, become the section's summary; with none ticked it
  // is an empty string.
  const chosen = MORE_FORMATS.filter(({ id }) => formats.includes(id))
  return (
    <div className={styles.choice}>
      {grid(MAIN_FORMATS)}
      <CollapsibleSection
        id="export.moreFormats"
        label={t('app.convertScreen.lengthMoreMachineFormats', { length: MORE_FORMATS.length })}
        defaultOpen={false}
        summary={chosen.map(({ extension }) => extension).join(' ')}
        sub
      >
        {grid(MORE_FORMATS)}
      </CollapsibleSection>
      <h3 className={styles.heading}>{t('app.exportDesignScreen.alsoInclude')}</h3>
      {grid(OTHER_FORMATS)}
    </div>
  )
}
