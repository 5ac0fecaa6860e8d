import type { TextPath } from '../../../shared/document/text-object'

/** The same line from its other end. Its corners stay where they are. */
export const reversedPath = (path: TextPath): TextPath => ({
  ...path,
  points: path.points.toReversed(),
  ...(path.cornerNodes && { cornerNodes: path.cornerNodes.map((node) => path.points.length - 1 - node) }),
})
