// What is worked out once and then known. Records are never changed in place, so that what holds for one stays true.

/** A function that works out its answer once for each record, for as long as the record lives. */
export function remembered<Key extends object, Value>(make: (key: Key) => Value): (key: Key) => Value {
  const values = new WeakMap<Key, { value: Value }>()
  return (key) => {
    let known = values.get(key)
    if (!known) {
      known = { value: make(key) }
      values.set(key, known)
    }
    return known.value
  }
}

/** A function that works out its answer when it is first called. */
export function once<Value>(make: () => Value): () => Value {
  let known: { value: Value } | null = null
  return () => {
    known ??= { value: make() }
    return known.value
  }
}
