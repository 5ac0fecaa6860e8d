import { useState } from 'react'
import { useTranslation } from '../localisation'
import { Button, Checkbox, Popover } from '../ui'
import styles from './UserLibraryScreen.module.css'
import type { Library } from './use-library'

/** Shows only files of the ticked formats. */
export function FormatFilter({ library }: { library: Library }) {
  const { t } = useTranslation()
  const { formats, formatsHere } = library
  const [anchor, setAnchor] = useState<Element | null>(null)
  const tick = (format: string, isOn: boolean) =>
    library.change({
      formats: new Set(isOn ? [...formats, format] : [...formats].filter((other) => other !== format)),
    })
  const offered = [...new Set([...formatsHere, ...formats])].sort()
  return (
    <>
      <Button
        opens
        tip={t('library.formatFilterTip')}
        disabled={offered.length < 2 && !formats.size}
        onClick={(event) => setAnchor(anchor ? null : event.currentTarget)}
      >
        {formats.size
          ? t('library.formatFilterCount', { n: formats.size, total: offered.length })
          : t('library.allFormats')}
      </Button>
      {anchor && (
        <Popover anchor={anchor} label={t('library.formatFilterTip')} onClose={() => setAnchor(null)}>
          <div className={styles.formats}>
            {offered.map((format) => (
              <Checkbox
                key={format}
                label={format.toUpperCase()}
                checked={formats.has(format)}
                onChange={(isOn) => tick(format, isOn)}
              />
            ))}
            <Button
              size="small"
              look="quiet"
              disabled={!formats.size}
              onClick={() => library.change({ formats: new Set() })}
            >
              {t('library.clear')}
            </Button>
          </div>
        </Popover>
      )}
    </>
  )
}
