/** What was worked out last, by name: the `most` results that were used most recently. A failure is not kept. */
export function rememberRecent<Value extends object>(most: number) {
  const known = new Map<string, Value>()
  return (name: string, make: () => Value): Value => {
    const value = known.get(name) ?? make()
    known.delete(name)
    known.set(name, value)
    if (known.size > most) known.delete(known.keys().next().value as string)
    if (value instanceof Promise) value.catch(() => known.get(name) === value && known.delete(name))
    return value
  }
}
