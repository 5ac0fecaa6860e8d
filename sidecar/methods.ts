// Who answers each method of the engine. The function itself stays in the domain's folder and
// is loaded with the first request that needs it, so that the program starts at once.
import { availableParallelism } from 'node:os'
import type { AnswerOf, EngineMethod, ParamsOf } from '../src/shared/engine-methods'
import { requestsApart } from '../src/shared/stitches/requests-together'
import type { MethodEntry } from './protocol/method'

/**
 * Requests of one lane wait for one another, and never for those of another lane. Methods that share a cache
 * (a decoded picture, a parsed font) share a lane. Work that is still not done after `limitMinutes` is stopped.
 */
export const lanes = {
  sewing: { threads: 1, limitMinutes: 2 },
  lettering: { threads: 1, limitMinutes: 2 },
  files: { threads: 1, limitMinutes: 10 },
  conversions: { threads: availableParallelism(), limitMinutes: 2, restSeconds: 20 },
  thumbnails: { threads: 2, limitMinutes: 2 },
  // A folder of pictures is traced several at a time. Each needs much memory.
  pictures: {
    threads: Math.max(2, Math.ceil(availableParallelism() / 2)),
    limitMinutes: 10,
    restSeconds: 300,
  },
  clicks: { threads: 2, limitMinutes: 2 },
  photoStitch: { threads: 1, limitMinutes: 10 },
  repairs: { threads: 1, limitMinutes: 10 },
  hoopings: { threads: 1, limitMinutes: 10 },
}

/**
 * Maps over every EngineMethod, so a method without an entry here does not compile, nor does one
 * whose function takes or answers something else than the shared types say.
 */
type Methods = {
  readonly [Method in EngineMethod]: MethodEntry<keyof typeof lanes, ParamsOf<Method>, AnswerOf<Method>>
}

/**
 * Each import stands inside its load function, so a domain's module is evaluated when that
 * function is first called, and later calls in the same thread get the same module. Only ping
 * imports nothing; its lane is no key of the lanes above.
 */
export const methods: Methods = {
  ping: { lane: 'atOnce', load: () => () => 'pong' },

  generateStitches: {
    lane: 'sewing',
    // Shares module and lane with the bulk method below. The lane has one thread, so a single
    // request waits until a bulk one that came before it is done.
    load: async () => (await import('./sewing/generate-stitches')).generateStitches,
  },
  generateStitchesInBulk: {
    lane: 'sewing',
    load: async () => {
      const { generateStitchesInBulk } = await import('./sewing/generate-stitches')
      // The parameters arrive in the form that requestsApart takes, while the domain's function
      // wants a plain list of requests; hence a wrapper instead of the function itself.
      return (params) => generateStitchesInBulk({ requests: requestsApart(params) })
    },
  },
  occlusionEffective: {
    lane: 'sewing',
    load: async () => (await import('./sewing/occlusion-effective')).occlusionEffective,
  },

  getTextPlan: {
    lane: 'lettering',
    // The four lettering methods stay in one lane because of the rule for shared caches above; one
    // that is moved elsewhere would no longer wait for the others.
    load: async () => (await import('./lettering/get-text-plan')).getTextPlan,
  },
  letterShapes: {
    lane: 'lettering',
    load: async () => (await import('./lettering/letter-shapes')).letterShapes,
  },
  measureCapHeight: {
    lane: 'lettering',
    load: async () => (await import('./lettering/measure-cap-height')).measureCapHeight,
  },
  printedLetters: {
    lane: 'lettering',
    load: async () => (await import('./lettering/printed-letters')).printedLetters,
  },

  regionToSatinColumn: {
    lane: 'clicks',
    // The lane follows how the work is used, not the folder it lies in: here it need not wait
    // behind a tracing in the pictures lane, which may take ten minutes.
    load: async () => (await import('./pictures/columns/region-to-satin-column')).regionToSatinColumn,
  },
  parseSvgRegions: {
    lane: 'pictures',
    load: async () => (await import('./pictures/drawings/parse-svg-regions')).parseSvgRegions,
  },
  regionToLetterColumns: {
    lane: 'pictures',
    load: async () => (await import('./pictures/strokes/region-to-letter-columns')).regionToLetterColumns,
  },
  traceClickMask: {
    lane: 'clicks',
    load: async () => (await import('./pictures/clicks/trace-click-mask')).traceClickMask,
  },
  clickStrokeColumns: {
    lane: 'clicks',
    load: async () => (await import('./pictures/clicks/click-stroke-columns')).clickStrokeColumns,
  },
  clickRegionBoolean: {
    lane: 'clicks',
    load: async () => (await import('./pictures/clicks/click-region-boolean')).clickRegionBoolean,
  },

  segmentImage: {
    lane: 'pictures',
    load: async () => (await import('./pictures/colours/segment-image')).segmentImage,
  },

  vectorizeRegions: {
    lane: 'pictures',
    load: async () => (await import('./pictures/borders/vectorize-regions')).vectorizeRegions,
    // The key is the path alone, so two requests for one picture have the same key even if their
    // other settings differ, and those for different pictures do not.
    newestOnly: ({ image_path }) => image_path,
  },

  scoreArtworkMatch: {
    lane: 'pictures',
    load: async () => (await import('./pictures/match/score-artwork-match')).scoreArtworkMatch,
  },

  photoStitch: {
    lane: 'photoStitch',
    load: async () => (await import('./pictures/photo/photo-stitch')).photoStitch,
    // The same key for every request, whatever its picture, unlike vectorizeRegions.
    newestOnly: () => 'photo',
  },

  autoFix: {
    lane: 'repairs',
    load: async () => (await import('./repairs/auto-fix')).autoFix,
  },

  multiHoopSplit: {
    lane: 'hoopings',
    load: async () => (await import('./multi-hoop/multi-hoop-split')).multiHoopSplit,
  },

  exportDesign: {
    lane: 'files',
    // Exporting, reading and rebuilding share one thread, so a file that is opened during a long
    // export waits for it.
    load: async () => (await import('./machine-files/export/export-design')).exportDesign,
  },
  readStitchFile: {
    lane: 'files',
    load: async () => (await import('./machine-files/read-stitch-file')).readStitchFile,
  },
  readStitchFileForEdit: {
    lane: 'files',
    load: async () => (await import('./machine-files/read-stitch-file-for-edit')).readStitchFileForEdit,
  },
  rebuildStitchDesign: {
    lane: 'files',
    load: async () => (await import('./machine-files/rebuild/rebuild-stitch-design')).rebuildStitchDesign,
  },
  convertStitchFile: {
    lane: 'conversions',
    // Kept out of the files lane, where conversions would run one by one: with 8 processors
    // available, 8 run side by side, and opening a file does not wait for them.
    load: async () => (await import('./machine-files/convert-stitch-file')).convertStitchFile,
  },
  renderStitchThumbnail: {
    lane: 'thumbnails',
    load: async () => (await import('./machine-files/render-stitch-thumbnail')).renderStitchThumbnail,
  },
}
