/*
 * Chooses between moving the hoop over the fabric and using a frame with several positions, and
 * then the hoop or frame itself. Each choice goes to layOut, which works the layout out anew, and
 * the setup it leaves behind decides which list and which extra rows are shown.
 */
import { useTranslation } from '../../localisation'
import { RadioCards, Row, Select } from '../../ui'
import { PositionsFrame, SewOutNote } from '../calibrate/PositionsFrame'
import type { LayoutSettingsProps } from './LayoutSettings'
import styles from './LayoutSettings.module.css'

/** How the fabric moves, and in which hoop. */
export function HoopRows({ laying }: LayoutSettingsProps) {
  const { t } = useTranslation()
  const { setup, choices, layOut } = laying
  const isRehoop = setup.kind === 'rehoop'
  // The rehoop card must stay first: when there is no frame with several positions, only the first
  // entry is offered.
  const kinds = [
    { value: 'rehoop' as const, title: t('multiHoop.kind.rehoop'), detail: t('multiHoop.kind.rehoopBlurb') },
    {
      value: 'multiPosition' as const,
      title: t('multiHoop.kind.multi'),
      detail: t('multiHoop.kind.multiBlurb'),
    },
  ]
  const label = t(isRehoop ? 'multiHoop.hoop' : 'multiHoop.frame')
  return (
    <>
      <div className={styles.kinds}>
        <RadioCards
          label={t('multiHoop.fabricMoves')}
          options={choices.multi.length ? kinds : kinds.slice(0, 1)}
          value={setup.kind}
          onChange={(kind) => {
            // Without this, picking the card that is already chosen would reset the hoop, the
            // fixed grid and the marks.
            if (kind === setup.kind) return
            const [first] = kind === 'rehoop' ? choices.rehoop : choices.multi
            // Marks follow the kind, whatever was set before; the other settings are merged by
            // layOut and stay.
            const settings = { marks: kind === 'rehoop' }
            layOut({ kind, hoopId: first?.id ?? '', fixed: {}, settings })
          }}
        />
      </div>
      <Row label={label} stacked>
        <Select
          wide
          label={label}
          options={(isRehoop ? choices.rehoop : choices.multi).map(({ id, label, group }) => ({
            value: id,
            label,
            group: isRehoop ? group : undefined,
          }))}
          value={setup.hoopId}
          onChange={(hoopId) => layOut({ hoopId, fixed: {} })}
        />
      </Row>
      <SewOutNote />
      {!isRehoop && <PositionsFrame laying={laying} />}
    </>
  )
}
