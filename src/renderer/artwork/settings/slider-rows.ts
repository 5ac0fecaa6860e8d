// The sliders of a trace: what each is called and how its value is told.
import { decimalText } from '../../../shared/localisation'
import { minAreaFromPermille } from '../../../shared/tracing/traced/trace-fields'
import { t, withDecimals } from '../../localisation'
import { regionFloorMm2For, type TraceNumber, type TraceSettings } from '../trace-settings'

interface SliderPicture {
  readonly width: number
  readonly height: number
  /** Of the finished design; 0 while it has no size. */
  readonly pixelsPerMm: number
}

interface SliderRow {
  readonly setting: TraceNumber
  /** Keys of texts. */
  readonly label: string
  readonly hint: string
  /** Of the value 0, in place of a number. */
  readonly off?: string
  readonly text: (value: number, picture: SliderPicture) => string
  /** Without corners there is nothing that it could change. */
  readonly needsCorners?: true
}

const OFF = 'app.importScreen.off'

export const SIZED_SLIDERS: readonly SliderRow[] = [
  {
    setting: 'detailMm',
    label: 'app.importScreen.pathDetail',
    hint: 'app.importScreen.howFarTracedOutlineMay',
    text: (value) => `${decimalText(value, 2)} mm`,
  },
  {
    setting: 'despeckleMm2',
    label: 'app.importScreen.despeckle',
    hint: 'app.importScreen.dropsTracedAreasSmallerThan',
    off: OFF,
    text: (value) => t('app.importScreen.tofixedMm', { toFixed: withDecimals(value, 2) }),
  },
  {
    setting: 'holeDespeckleMm2',
    label: 'app.importScreen.smallestHole',
    hint: 'app.importScreen.dropsInteriorCutOutsSmaller',
    off: 'app.importScreen.sameAsDespeckle',
    text: (value) => t('app.importScreen.tofixedMm', { toFixed: withDecimals(value, 1) }),
  },
  {
    setting: 'cornerDeg',
    label: 'app.importScreen.cornerThreshold',
    hint: 'app.importScreen.howSharpTurnMustStay',
    off: 'app.importScreen.offPlainPolygon',
    text: (value) => t('app.importScreen.tofixed', { toFixed: Math.round(value) }),
  },
  {
    setting: 'maxTurnDeg',
    label: 'app.importScreen.curveSmoothness',
    hint: 'app.importScreen.mostCurveMayTurnBetween',
    text: (value) => t('app.importScreen.tofixedPerNode', { toFixed: Math.round(value) }),
    needsCorners: true,
  },
  {
    setting: 'cornerScaleMm',
    label: 'app.importScreen.cornerDetailScale',
    hint: 'app.importScreen.howFarAlongOutlineCorner',
    text: (value) => `${decimalText(value, 1)} mm`,
    needsCorners: true,
  },
]

/** A share of an outline's length means nothing to anybody. */
const finenessOf = (detail: number) => (detail < 0.0035 ? 'fine' : detail < 0.007 ? 'medium' : 'coarse')

export const STANDARD_SLIDERS: readonly SliderRow[] = [
  {
    setting: 'detail',
    label: 'app.importScreen.pathDetail',
    hint: 'app.importScreen.howCloselyTraceFollowsArtwork',
    text: (value) => t(`app.importScreen.${finenessOf(value)}`),
  },
  {
    setting: 'despecklePermille',
    label: 'app.importScreen.despeckle',
    hint: 'app.importScreen.dropsTracedHolesSmallerThan',
    off: OFF,
    text: (value, { width, height, pixelsPerMm }) =>
      pixelsPerMm
        ? t('app.importScreen.tofixedMm', { toFixed: withDecimals(regionFloorMm2For(value), 2) })
        : `${minAreaFromPermille(value, width, height)} px`,
  },
]

export const SMOOTHING_SLIDER: SliderRow = {
  setting: 'smoothPx',
  label: 'app.importScreen.edgeSmoothing',
  hint: 'app.importScreen.cleansRaggedEdgesSinglePixel',
  off: OFF,
  text: (value) => `${value}px`,
}

export const isSlidable = ({ needsCorners }: SliderRow, { cornerDeg }: TraceSettings): boolean =>
  !needsCorners || cornerDeg > 0
