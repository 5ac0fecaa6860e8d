import type { AnswerOf, ParamsOf } from '../../../src/shared/engine-methods'
import { textParam } from '../../protocol/params'
import { designFacts } from '../read-stitch-file'
import { readAllStitches } from '../stitch-file'
import { rebuiltObjects } from './rebuilt-objects'

/** Turns the stitches of a machine file back into objects that can be sewn anew at any size. */
export async function rebuildStitchDesign(
  params: ParamsOf<'rebuildStitchDesign'>,
): Promise<AnswerOf<'rebuildStitchDesign'>> {
  const design = await readAllStitches(textParam(params, 'file_path'))
  return { objects: rebuiltObjects(design), ...designFacts(design) }
}
