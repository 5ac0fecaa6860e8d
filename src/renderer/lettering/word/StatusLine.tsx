import { useTranslation } from '../../localisation'
import { Button, classes } from '../../ui'
import styles from '../Lettering.module.css'
import type { EditedWord } from './use-word-edits'

/** What becomes of the changes. */
export function StatusLine({ settings, isApplying, isTooLow, error, putBack }: EditedWord) {
  const { t } = useTranslation()
  const text = (key: string) => t(`app.textTab.${key}`)
  const isEmpty = !settings.text.trim()
  const news = isApplying
    ? text('updatingTheLettering')
    : isEmpty
      ? text('typeWordingLetteringNeedsLeast')
      : (error ?? (isTooLow ? text('below4mmStitchableMinimumMay') : text('changesApplyAsYouMake')))
  const isSettled = !isApplying && !isEmpty
  return (
    <output
      className={classes(
        styles.status,
        isSettled && error !== null && styles.failed,
        isSettled && error === null && isTooLow && styles.warned,
      )}
    >
      <span>{news}</span>
      {!isApplying && error !== null && (
        <Button size="small" tip={text('showLetteringSOwnSettings')} onClick={putBack}>
          {text('putBack')}
        </Button>
      )}
    </output>
  )
}
