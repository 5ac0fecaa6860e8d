const handedOver = new WeakMap<object, readonly ArrayBufferLike[]>()

/** For what goes to a compute thread or comes from one: these buffers go along with it and are not copied. Nobody keeps them. */
export function handOver<Value extends object>(value: Value, buffers: readonly ArrayBufferLike[]): Value {
  handedOver.set(value, buffers)
  return value
}

export const buffersHandedOver = (value: unknown): readonly ArrayBufferLike[] =>
  handedOver.get(value as object) ?? []
