import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import { useTranslation } from '../../localisation'
import { Button, Toggle } from '../../ui'
import { longerTargetMm } from '../finished-size'
import { changeTrace, type ImportSession, pictureBox } from '../import-session'
import { DEFAULT_TRACE_SETTINGS, isDefaultTrace, TRACE_RANGES } from '../trace-settings'
import { isSlidable, SIZED_SLIDERS, SMOOTHING_SLIDER, STANDARD_SLIDERS } from './slider-rows'
import { TraceSlider } from './TraceSlider'

/** How closely the paths follow the artwork. */
export function TraceRows({ session, isBusy }: { session: ImportSession; isBusy: boolean }) {
  const { t } = useTranslation()
  const { trace } = session
  const sizeMm = longerTargetMm(session)
  const hasSize = sizeMm > 0
  const isSized = trace.sizeAware && hasSize
  const { maxX: width, maxY: height } = pictureBox(session)
  const sewn = session.sizeBox ?? pictureBox(session)
  const pixelsPerMm = hasSize ? Math.max(boxWidth(sewn), boxHeight(sewn)) / sizeMm : 0
  const picture = { width, height, pixelsPerMm }
  return (
    <>
      <Toggle
        row
        label={
          hasSize
            ? t('app.importScreen.sizeAwareTracingAt', { toFixed: Math.round(sizeMm) })
            : t('app.importScreen.sizeAwareTracingNoSize')
        }
        tip={t(
          hasSize
            ? 'app.importScreen.measureToleranceMillimetresFinishedDesign'
            : 'app.importScreen.setFinishedSizeBelowFirst',
        )}
        checked={isSized}
        disabled={isBusy || !hasSize}
        onChange={(sizeAware) => changeTrace({ sizeAware })}
      />
      <Toggle
        row
        label={t('app.importScreen.fitCurvesArtwork')}
        tip={t(
          isSized
            ? 'app.importScreen.sizeAwareTracingPlacesOwn'
            : hasSize
              ? 'app.importScreen.placesEditingNodesSoStitched'
              : 'app.importScreen.setFinishedSizeBelowFirst2',
        )}
        checked={trace.nodeFit && hasSize && !isSized}
        disabled={isBusy || !hasSize || isSized}
        onChange={(nodeFit) => changeTrace({ nodeFit })}
      />
      {[...(isSized ? SIZED_SLIDERS : STANDARD_SLIDERS), SMOOTHING_SLIDER].map((row) => {
        const { setting, label, hint, off, text } = row
        const value = trace[setting]
        return (
          <TraceSlider
            key={setting}
            {...TRACE_RANGES[setting]}
            label={t(label)}
            hint={t(hint)}
            value={value}
            text={off && value <= 0 ? t(off) : text(value, picture)}
            disabled={isBusy || !isSlidable(row, trace)}
            onChange={(next) => changeTrace({ [setting]: next })}
          />
        )
      })}
      <Button
        wide
        tip={t('app.importScreen.restoreDefaultTraceSettings')}
        disabled={isBusy || isDefaultTrace(trace)}
        onClick={() => changeTrace(DEFAULT_TRACE_SETTINGS)}
      >
        {t('app.importScreen.resetTraceSettings')}
      </Button>
    </>
  )
}
