const handedOver = new WeakMap<object, readonly ArrayBufferLike[]>()

/** For the result of a compute function: these buffers go along with it and are not copied. The function keeps none. */
export function handOver<Result extends object>(result: Result, buffers: readonly ArrayBufferLike[]): Result {
  handedOver.set(result, buffers)
  return result
}

export const buffersHandedOver = (result: unknown): readonly ArrayBufferLike[] =>
  handedOver.get(result as object) ?? []
