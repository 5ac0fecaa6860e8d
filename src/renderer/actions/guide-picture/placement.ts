import type { Size } from '../../../shared/geometry/size'

const aspectOf = ({ width, height }: Size) => (height > 0 ? width / height : 1)

/** The picture with a typed width; its height follows when it keeps its aspect. */
export const withWidth = (size: Size, width: number, keepsAspect: boolean): Partial<Size> =>
  keepsAspect ? { width, height: width / aspectOf(size) } : { width }

export const withHeight = (size: Size, height: number, keepsAspect: boolean): Partial<Size> =>
  keepsAspect ? { height, width: height * aspectOf(size) } : { height }
