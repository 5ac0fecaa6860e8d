import { beforeEach, expect, it, vi } from 'vitest'
import type { SegmentedColor } from '../../shared/tracing/traced/traced-picture'

const answers: { resolve: (colors: SegmentedColor[]) => Promise<void>; fail: () => Promise<void> }[] = []
const settled = () => new Promise<void>((resolve) => setTimeout(resolve))
vi.mock('../bridge', () => ({
  appBridge: {
    segmentImage: () =>
      new Promise((resolve, reject) =>
        answers.push({
          resolve: (colors) => {
            resolve({ colors, preview: '', image_width: 400, image_height: 200 })
            return settled()
          },
          fail: () => {
            reject(new Error('Error: This picture is too large.'))
            return settled()
          },
        }),
      ),
  },
}))

const { beginSession, changeMerge, changeSession, changeStyle, endSession, findColours, getSession } =
  await import('./import-session')
const { openDesigns } = await import('../document/open-designs')

const picture = (name: string) => ({
  imagePath: `/${name}.png`,
  copyPath: `/copies/${name}.png`,
  imageData: name,
  width: 400,
  height: 200,
})
const color = (hex: string, percentage: number, edge_share = 0) => ({ hex, percentage, edge_share })
const [WHITE, RED, BLUE, GREEN] = ['#ffffff', '#d02030', '#203080', '#207040']
const THREE = [color(WHITE, 60, 1), color(RED, 30), color(BLUE, 10)]

beforeEach(() => {
  endSession()
  answers.length = 0
})

it('fits the picture to the hoop and leaves the page unsewn, but for what the user has set meanwhile', async () => {
  beginSession(picture('rose'))
  changeStyle(BLUE, 'satin')
  changeSession({ targetWidthMm: 50 })
  await answers[0].resolve(THREE)
  expect(getSession()).toMatchObject({
    isSegmenting: false,
    colorStyles: { [WHITE]: 'ignore', [RED]: 'fill', [BLUE]: 'satin' },
    targetWidthMm: 50,
    targetHeightMm: 45,
  })
})

it('keeps the choices for colours that are found again', async () => {
  beginSession(picture('rose'))
  await answers[0].resolve([...THREE, color(GREEN, 5)])
  changeStyle(RED, 'outline')
  changeMerge(BLUE, RED)
  changeMerge(RED, GREEN)
  changeMerge(GREEN, BLUE)
  expect(getSession()?.merges).toEqual({ [BLUE]: RED, [RED]: GREEN })
  void findColours()
  await answers[1].resolve(THREE)
  expect(getSession()).toMatchObject({
    colorStyles: { [WHITE]: 'ignore', [RED]: 'outline', [BLUE]: 'fill' },
    merges: { [BLUE]: RED },
  })
  expect(getSession()?.merges).not.toHaveProperty(RED)
})

it('gives a late answer to no other picture, and tells why there is none', async () => {
  beginSession(picture('rose'))
  beginSession(picture('lily'))
  await answers[0].resolve(THREE)
  expect(getSession()).toMatchObject({ segmentation: null, isSegmenting: true })
  await answers[1].fail()
  expect(getSession()).toMatchObject({ isSegmenting: false, error: 'This picture is too large.' })
})

it('goes on with a picture that was put aside, in the hoop that there is then', async () => {
  beginSession(picture('rose'))
  await answers[0].resolve(THREE)
  changeStyle(RED, 'satin')
  const { design } = openDesigns.getState()
  openDesigns.setState({ design: { ...design, hoopSize: { width: 200, height: 200 } } })
  beginSession(picture('rose'))
  expect(getSession()).toMatchObject({ colorStyles: { [RED]: 'satin' }, targetWidthMm: 180 })
  openDesigns.setState({ design })
  changeSession({ targetWidthMm: 50, targetHeightMm: 25, typedSide: 'width' })
  beginSession(picture('rose'))
  expect(getSession()).toMatchObject({ targetWidthMm: 50, targetHeightMm: 25 })
  beginSession({ ...picture('rose'), imageData: 'changed since' })
  expect(getSession()?.segmentation).toBeNull()
})
