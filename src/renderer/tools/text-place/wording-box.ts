// The box of the lettering panel with the wording of a word, for who leads the user there.

/** A panel that opens later than this was opened for something else. */
const LONGEST_WAIT_MS = 1500

let box: HTMLTextAreaElement | null = null
let awaited: { since: number; place: (box: HTMLTextAreaElement) => void } | null = null

function take(): void {
  if (!box || !awaited) return
  const { since, place } = awaited
  awaited = null
  if (performance.now() - since > LONGEST_WAIT_MS) return
  box.focus()
  window.desktop?.focusAfterDialog?.(box)
  place(box)
}

/** The box itself, while the panel shows a word. */
export function wordingBox(element: HTMLTextAreaElement | null): void {
  box = element
  take()
}

/** As soon as the panel shows the word that was just selected. */
function lead(place: (box: HTMLTextAreaElement) => void): void {
  awaited = { since: performance.now(), place }
  requestAnimationFrame(take)
}

/** For a wording that the user will type over. */
export const replaceWording = (): void => lead((box) => box.select())

/** The cursor stands behind the last letter. */
export const goOnInWording = (): void =>
  lead((box) => box.setSelectionRange(box.value.length, box.value.length))
