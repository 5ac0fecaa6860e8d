import type { FolderView } from '../../dialogs/dialog-records'
import { element } from './element'
import { icon } from './icons'

/** The way down to the folder, each step a button; a press beside them lets the user type a path. */
export class PathBar {
  readonly view: HTMLElement
  private path = ''

  constructor(
    private readonly label: string,
    private readonly goTo: (path: string) => void,
  ) {
    this.view = element('div', {
      className: 'path',
      title: label,
      onclick: (event) => {
        if (event.target === this.view) this.edit()
      },
    })
  }

  get isEditing(): boolean {
    return this.view.querySelector('input') !== null
  }

  show({ path, trail }: FolderView) {
    this.path = path
    const steps = trail.map((step, index) => {
      const isLast = index === trail.length - 1
      return element(
        'button',
        {
          type: 'button',
          className: isLast ? 'step last' : 'step',
          title: step.path,
          onclick: () => this.goTo(step.path),
        },
        step.name,
      )
    })
    this.view.replaceChildren(...steps.flatMap((step, index) => (index ? [icon('next', 12), step] : [step])))
    // The end of a long way matters most.
    this.view.scrollLeft = this.view.scrollWidth
  }

  /** Puts a field in place of the steps, with the path or what the user began to type. */
  edit(text = this.path) {
    const input = element('input', { value: text, spellcheck: false, 'aria-label': this.label })
    this.view.replaceChildren(input)
    input.focus()
    if (text === this.path) input.select()
  }

  get typed(): string {
    return this.view.querySelector('input')?.value.trim() ?? ''
  }
}
