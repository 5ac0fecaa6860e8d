// The box with the wording, for who makes lettering that the user will type over.

let box: HTMLTextAreaElement | null = null
let isAwaited = false

const take = () => {
  isAwaited = false
  box!.focus()
  box!.select()
}

/** The box itself, while the panel shows a word. */
export function wordingBox(element: HTMLTextAreaElement | null): void {
  box = element
  if (box && isAwaited) take()
}

/** Now, or as soon as the panel shows the word. */
export function focusWording(): void {
  isAwaited = true
  if (box) take()
}

/** For a word that became part of the design in the middle of the typing: it goes on in the panel, if that shows the word. */
export function goOnInWording(): void {
  requestAnimationFrame(() => {
    box?.focus()
    box?.setSelectionRange(box.value.length, box.value.length)
  })
}
