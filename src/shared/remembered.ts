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

/** The same for two records that belong together, as an outline and its holes do. */
export function rememberedOfTwo<One extends object, Other extends object, Value>(
  make: (one: One, other: Other) => Value,
): (one: One, other: Other) => Value {
  const answers = remembered((one: One) => remembered((other: Other) => make(one, other)))
  return (one, other) => answers(one)(other)
}

/** So few records are looked up one by one. */
const FEW = 100

/**
 * A function that answers for every record of a list, in its order. Most long lists are the one before them after an edit:
 * what stands there as it did, counted from either end, isn't even looked up.
 */
export function rememberedEach<Key extends object, Value>(
  answer: (key: Key) => Value,
): (list: readonly Key[]) => readonly Value[] {
  let last: WeakRef<readonly Key[]> | null = null
  const answers: (list: readonly Key[]) => readonly Value[] = remembered((list) => {
    const before = last?.deref() ?? []
    const known = before.length ? answers(before) : []
    last = new WeakRef(list)
    const shift = before.length - list.length
    return list.map((key, place) => {
      if (before[place] === key) return known[place]
      return before[place + shift] === key ? known[place + shift] : answer(key)
    })
  })
  return (list) => (list.length > FEW ? answers(list) : list.map(answer))
}

/** A function that works out its answer when it is first called. */
export function once<Value>(make: () => Value): () => Value {
  let known: { value: Value } | null = null
  return () => {
    known ??= { value: make() }
    return known.value
  }
}
