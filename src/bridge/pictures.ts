import type { Point } from '../shared/geometry/point'
import type {
  ClickBooleanAnswer,
  ClickBooleanRequest,
  ClickedMask,
  ClickTraceAnswer,
  StrokeAnswer,
} from '../shared/tracing/traced/clicked-area'
import type {
  SatinColumnAnswer,
  SatinColumnRequest,
  StrokePieces,
} from '../shared/tracing/traced/region-columns'
import type { TraceOptions } from '../shared/tracing/traced/trace-fields'
import type { ColorRole, Segmentation, TracedPicture } from '../shared/tracing/traced/traced-picture'
import { push, request } from './operation'

/** A picture that the user has chosen. */
export interface ChosenPicture {
  readonly imagePath: string
  /** The engine reads it as it was when it was chosen: the user may change or delete the file meanwhile. */
  readonly copyPath: string
  /** A data URL. */
  readonly imageData: string
  /** Pixels, as the picture is shown. */
  readonly width: number
  readonly height: number
}

/** What the engine makes of outlines and pictures. */
export const pictureOperations = {
  /** A picture that is to become objects. It isn't read yet: its screen stands at once, and asks for it. */
  onImportImageSelected: push<(imagePath: string) => void>(),
  segmentImage: request<(imagePath: string, maxColors: number) => Segmentation>(),
  vectorizeRegions:
    request<
      (
        imagePath: string,
        colorRoles: readonly ColorRole[],
        options: TraceOptions,
        fringes?: Segmentation['fringes'],
      ) => TracedPicture
    >(),
  /** Whether traced lettering falls into satin columns. */
  traceLetterColumnsEnabled: request<() => boolean>(),
  regionToSatinColumn:
    request<(points: readonly Point[], options?: Omit<SatinColumnRequest, 'points'>) => SatinColumnAnswer>(),
  /** Null for an area that is no lettering. The columns are as wide as trapped areas are. */
  regionToLetterColumns:
    request<(points: readonly Point[], holes: readonly (readonly Point[])[]) => StrokePieces | null>(),
  /** The outline of an area of a picture that was clicked on. */
  traceClickMask: request<(clicked: ClickedMask) => ClickTraceAnswer>(),
  /** The strokes of such an area as satin columns. */
  clickStrokeColumns: request<(clicked: ClickedMask) => StrokeAnswer>(),
  /** A block with such an area added, or cut out of it. */
  clickRegionBoolean: request<(change: ClickBooleanRequest) => ClickBooleanAnswer>(),
}
