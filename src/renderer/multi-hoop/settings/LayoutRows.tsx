/*
 * Offers the settings that decide where the hoopings lie and in which order they are sewn. Row and
 * column counts and the turn are read from the layout, since the automatic layout may have chosen
 * them, while overlap and margin are read from the setup as they were asked for. Moving a slider
 * or changing the grid asks layOut for a new layout; the order is applied to the existing one by
 * setOrder.
 */
import { MULTI_HOOP_LIMITS } from '../../../shared/document/multi-hoop-limits'
import { MULTI_HOOP_ORDERS, orderOf } from '../../../shared/multi-hoop/order'
import { useTranslation } from '../../localisation'
import { Button, Row, Select, SliderRow, Toggle } from '../../ui'
import type { LayoutSettingsProps } from './LayoutSettings'
import styles from './LayoutSettings.module.css'
import { Stepper } from './Stepper'

/** The grid of a hoop that is moved over the fabric. */
export function RehoopRows({ laying }: LayoutSettingsProps) {
  const { t } = useTranslation()
  const { setup, layout, choice, isReady, layOut, setOrder } = laying
  // A layout in a custom order gives null, so the list has no chosen entry and no tip, even though
  // the setup still holds an order.
  const order = layout && orderOf(layout) === 'custom' ? null : setup.order
  // Turning a square hoop would change nothing, so the toggle is disabled then, as it is while no
  // hoop is known. The toggle fixes the turn alone and leaves both counts to be chosen afresh.
  const isSquare = !choice || choice.width === choice.height
  return (
    <>
      <div className={styles.fewest}>
        <Button
          icon="hoopings"
          tip={t('multiHoop.fewestTitle')}
          disabled={!isReady}
          onClick={() => layOut({ fixed: {} })}
        >
          {t('multiHoop.fewest')}
        </Button>
        {layout && <span>{`${layout.rows} × ${layout.cols}`}</span>}
      </div>
      {layout &&
        (['rows', 'cols'] as const).map((line) => {
          const label = t(line === 'rows' ? 'multiHoop.rows' : 'multiHoop.columns')
          // layOut replaces fixed as a whole, so the entire grid is sent and not just the changed
          // line. From 2 rows and 3 columns, one more column sends rows 2 and cols 4: the computed
          // key comes last and overrides the old count.
          const { turned, rows, cols } = layout
          return (
            <Row key={line} label={label}>
              <Stepper
                {...MULTI_HOOP_LIMITS.cells}
                label={label}
                value={layout[line]}
                onChange={(count) => layOut({ fixed: { turned, rows, cols, [line]: count } })}
              />
            </Row>
          )
        })}
      <Toggle
        row
        label={t('multiHoop.turnHoop')}
        tip={t('multiHoop.turnHoopTitle')}
        checked={!!layout?.turned}
        disabled={!layout || isSquare}
        onChange={(turned) => layOut({ fixed: { turned } })}
      />
      <SliderRow
        unit="mm"
        label={t('multiHoop.overlap')}
        tip={t('multiHoop.overlapTitle')}
        limits={MULTI_HOOP_LIMITS.minOverlapMm}
        value={setup.settings.minOverlapMm}
        onChange={(minOverlapMm) => layOut({ settings: { minOverlapMm } })}
      />
      <MarginRow laying={laying} tip={t('multiHoop.marginTitle')} />
      <Row label={t('multiHoop.order')} tip={t('multiHoop.orderTitle')}>
        <Select
          wide
          label={t('multiHoop.order')}
          placeholder={t('multiHoop.orderCustom')}
          tip={order ? t(`multiHoop.orders.${order}.title`) : undefined}
          options={MULTI_HOOP_ORDERS.map((order) => ({
            value: order,
            label: t(`multiHoop.orders.${order}.label`),
          }))}
          value={order}
          onChange={setOrder}
        />
      </Row>
    </>
  )
}

/** The positions of a frame lie where they lie. */
export function PositionRows({ laying }: LayoutSettingsProps) {
  const { t } = useTranslation()
  return (
    <>
      <MarginRow laying={laying} tip={t('multiHoop.marginTitlePos')} />
      <p className={styles.note}>{t('multiHoop.positionsNote')}</p>
    </>
  )
}

/**
 * Used for both kinds of hoop. The margin can move hoopings or joins, so it goes through layOut;
 * change doesn't accept it.
 */
function MarginRow({ laying: { setup, layOut }, tip }: LayoutSettingsProps & { tip: string }) {
  const { t } = useTranslation()
  return (
    <SliderRow
      unit="mm"
      label={t('multiHoop.margin')}
      tip={tip}
      limits={MULTI_HOOP_LIMITS.marginMm}
      value={setup.settings.marginMm}
      onChange={(marginMm) => layOut({ settings: { marginMm } })}
    />
  )
}
