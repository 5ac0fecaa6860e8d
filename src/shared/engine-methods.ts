// Every method of the stitch engine: what it is asked, and what it answers. The calls of the main process and the functions
// that answer them are both typed by this table, so that neither side can change alone. All of it passes through JSON.
import type { EngineAnswer } from './engine/messages'
import type { BoldLetter } from './lettering/bold-letter'
import type { BoldLetterRequest, RequestedFace, TextPlanRequest } from './lettering/letter-requests'
import type { TextPlan } from './lettering/text-plan'
import type {
  MachineFileFacts,
  MachineFileView,
  RawStitchObject,
  RebuiltObject,
} from './machine-files/read-file'
import type { ConvertAnswer, ConvertRequest, ExportAnswer, ExportRequest } from './machine-files/written-file'
import type { SplitReply, SplitRequest } from './multi-hoop/split'
import type { OwnLetters } from './pdf/own-letters'
import type { PhotoStitchRequest, PhotoStitchResult } from './photo-stitch/photo-stitch'
import type { RepairAnswer } from './repairs/change'
import type { RepairRequest } from './repairs/request'
import type { RequestsTogether } from './stitches/requests-together'
import type { SewnRecord } from './stitches/sewn-record'
import type { StitchAnswer, StitchRequest } from './stitches/stitch-answer'
import type { ArtworkMatch, MatchRequest } from './tracing/traced/artwork-match'
import type {
  ClickBooleanAnswer,
  ClickBooleanRequest,
  ClickedMask,
  ClickTraceAnswer,
  StrokeAnswer,
} from './tracing/traced/clicked-area'
import type {
  LetterColumnsAnswer,
  LetterColumnsRequest,
  SatinColumnAnswer,
  SatinColumnRequest,
} from './tracing/traced/region-columns'
import type { TracedDrawing } from './tracing/traced/traced-drawing'
import type {
  Segmentation,
  SegmentRequest,
  TracedPicture,
  TraceRequest,
} from './tracing/traced/traced-picture'

interface MachineFile {
  readonly file_path: string
}

export interface EngineMethods {
  /** Any answer means that the engine is ready. */
  ping(params: object): string

  /** One object in, its stitches out. */
  generateStitches(params: StitchRequest): StitchAnswer
  /** Answers every request as if it had come alone. */
  generateStitchesInBulk(params: RequestsTogether): readonly EngineAnswer<StitchAnswer>[]
  /** Whether what lies over an object changes its stitches at all. */
  occlusionEffective(params: { readonly shape: SewnRecord }): { readonly effective: boolean }

  /** One line of lettering as outlines and satin columns. */
  getTextPlan(params: TextPlanRequest): TextPlan
  /** One letter with bold strokes, whole or cut open by a band. */
  letterShapes(params: BoldLetterRequest): BoldLetter
  /** How high the capitals of a face are sewn; null for a face without any. */
  measureCapHeight(params: RequestedFace & { readonly height_mm: number }): {
    readonly cap_height_mm: number | null
  }
  /** The signs as documents bring them along; those that no font of this computer has are left out. */
  printedLetters(params: { readonly signs: readonly string[] }): OwnLetters

  /** The few flat colours that a picture is sewn in. */
  segmentImage(params: SegmentRequest): Segmentation
  /** The areas of a picture as outlines that meet edge to edge. */
  vectorizeRegions(params: TraceRequest): TracedPicture
  /** What an SVG file paints. */
  parseSvgRegions(params: { readonly svg_path: string }): TracedDrawing
  /** One satin column over all of an area. */
  regionToSatinColumn(params: SatinColumnRequest): SatinColumnAnswer
  /** An area that is made of strokes, as satin columns and what is left over. */
  regionToLetterColumns(params: LetterColumnsRequest): LetterColumnsAnswer
  /** The outline of an area of a picture. */
  traceClickMask(params: ClickedMask): ClickTraceAnswer
  /** The strokes of such an area as satin columns. */
  clickStrokeColumns(params: ClickedMask): StrokeAnswer
  /** A block with such an area added, or cut out of it. */
  clickRegionBoolean(params: ClickBooleanRequest): ClickBooleanAnswer
  /** How well stitches show what the picture shows that they were made of. */
  scoreArtworkMatch(params: MatchRequest): ArtworkMatch
  /** A photo as rows of thread. */
  photoStitch(params: PhotoStitchRequest): PhotoStitchResult

  /** One repair of some objects in, its changes out. */
  autoFix(params: RepairRequest): RepairAnswer
  /** What each hooping of a design sews. */
  multiHoopSplit(params: SplitRequest): SplitReply

  /** Writes a design as a machine file, or as several. */
  exportDesign(params: ExportRequest): ExportAnswer
  /** A machine file to be looked at: runs of thread in sewing order. */
  readStitchFile(params: MachineFile): MachineFileView
  /** A machine file as objects of raw stitches. */
  readStitchFileForEdit(params: MachineFile): {
    readonly stitchCount: number
    readonly objects: readonly RawStitchObject[]
  }
  /** A machine file as objects that can be sewn anew at any size. */
  rebuildStitchDesign(params: MachineFile): MachineFileFacts & { readonly objects: readonly RebuiltObject[] }
  /** Writes the stitches of a machine file in other formats. */
  convertStitchFile(params: ConvertRequest): ConvertAnswer
  /** Draws a machine file as thread on a transparent square. */
  renderStitchThumbnail(params: MachineFile & { readonly out_path: string; readonly size_px?: number }): null
}

export type EngineMethod = keyof EngineMethods
export type ParamsOf<Method extends EngineMethod> = Parameters<EngineMethods[Method]>[0]
export type AnswerOf<Method extends EngineMethod> = ReturnType<EngineMethods[Method]>
