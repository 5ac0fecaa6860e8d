type Child = Node | string | null | undefined | false

/** Makes an element: its properties as the DOM names them, attributes that have none under their own name. */
export function element<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  properties: Partial<HTMLElementTagNameMap[K]> & Record<`aria-${string}`, string>,
  ...children: Child[]
): HTMLElementTagNameMap[K] {
  const made = document.createElement(tag)
  for (const [name, value] of Object.entries(properties)) {
    if (name.startsWith('aria-')) made.setAttribute(name, value as string)
    else Reflect.set(made, name, value)
  }
  made.append(...children.filter((child): child is Node | string => Boolean(child)))
  return made
}
