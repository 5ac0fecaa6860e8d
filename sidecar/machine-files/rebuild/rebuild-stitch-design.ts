import type { AnswerOf, ParamsOf } from '../../../src/shared/engine-methods'
import { textParam } from '../../protocol/params'
import { inHoop } from '../in-hoop'
import { designFacts } from '../read-stitch-file'
import { readAllStitches, saysStops } from '../stitch-file'
import { rebuiltObjects } from './rebuilt-objects'

/** Turns the stitches of a machine file back into objects that can be sewn anew at any size. */
export async function rebuildStitchDesign(
  params: ParamsOf<'rebuildStitchDesign'>,
): Promise<AnswerOf<'rebuildStitchDesign'>> {
  const file = textParam(params, 'file_path')
  const design = inHoop(file, await readAllStitches(file))
  return { objects: rebuiltObjects(design, saysStops(file)), ...designFacts(design) }
}
