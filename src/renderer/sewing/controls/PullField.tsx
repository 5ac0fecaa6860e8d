import type { ComponentProps } from 'react'
import { PULL_RANGE_MM } from '../../../shared/document/settings/setting-ranges'
import { useTranslation } from '../../localisation'
import { Measure } from './Measure'

type PullFieldProps = Pick<
  ComponentProps<typeof Measure>,
  'name' | 'label' | 'value' | 'blank' | 'onPreview' | 'onCommit' | 'disabled'
>

/** How much wider the stitches are laid than they are to be. Disabled for stitches without a width. */
export function PullField({ disabled, ...field }: PullFieldProps) {
  const { t } = useTranslation()
  const title = disabled ? t('app.sewAttributePanel.onlyRowsWidened') : undefined
  return <Measure {...field} {...PULL_RANGE_MM} step={0.05} disabled={disabled} title={title} unit="mm" />
}
