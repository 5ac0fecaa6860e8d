/*
 * Checks which given parameters survive their limits, and which of them become fields of a trace
 * request, depending on whether a finished size or the picture's pixels are known.
 */
import { expect, it } from 'vitest'
import { DEFAULT_PIPELINE_PARAMS, resolvePipelineParams } from './pipeline-params'
import { pipelineTraceFields, traceFields } from './trace-fields'

it('takes what can be used of the parameters', () => {
  expect(resolvePipelineParams()).toEqual(DEFAULT_PIPELINE_PARAMS)
  // 32.4 is rounded, 0 is below the least epsilon but within the limits of the node fit, and a
  // number in a string is not taken, so the default aspect stays.
  const given = { maxColors: 32.4, epsilonFactor: 0, nodeFitMm: 0, satinMinAspect: '3', curvedRegions: false }
  expect(resolvePipelineParams(given)).toEqual({
    ...DEFAULT_PIPELINE_PARAMS,
    maxColors: 32,
    nodeFitMm: 0,
    curvedRegions: false,
  })
})

it.each([
  ['nothing of millimetres without a size', { detailMm: 0.1, cornerDeg: 40, smoothPx: 1.6 }, ['smooth_px']],
  ['no node fit beside corners', { finishedMm: 80, cornerDeg: 30, nodeFitMm: 0.2 }, ['corner_deg']],
  ['node fit without corners', { finishedMm: 80, cornerDeg: 0 }, ['corner_deg', 'node_fit_mm']],
  [
    'no region floor beside a despeckle',
    { finishedMm: 80, despeckleMm2: 0, nodeFitMm: 0 },
    ['despeckle_mm2'],
  ],
])('sends %s', (_, options, fields) => {
  const always = ['finished_mm', 'stroke_floor_mm', 'stroke_floor_trap_mm']
  // A despeckle of 0 counts as given, so it too keeps the region floor out.
  const floor = 'despeckleMm2' in options ? [] : ['region_floor_mm2']
  const expected = 'finishedMm' in options ? [...fields, ...always, ...floor] : fields
  expect(Object.keys(traceFields(options)).sort()).toEqual(expected.sort())
})

it('counts a share of the picture in its pixels', () => {
  const params = { minAreaPermille: 0.5 }
  // 400 × 200 pixels are 80000, and 0.5 per mille of them 40.
  expect(pipelineTraceFields(params, { width: 400, height: 200 })).toEqual({ min_area: 40 })
  expect(pipelineTraceFields(params, {})).toEqual({})
})
