// What part of a drawing is in view. Until the user moves it, its content is fitted into the stage, whatever size that
// takes.
import { createStore } from 'zustand/vanilla'
import { type Box, boxContainsBox } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import type { Size } from '../../../shared/geometry/size'
import {
  centredOn,
  fittedTo,
  type Insets,
  isSameView,
  type ScaleLimits,
  type ViewTransform,
  visibleBox,
  zoomedAt,
  zoomStep,
} from './transforms'

interface ViewState {
  readonly transform: ViewTransform
  /** Of the stage. */
  readonly size: Size
}

/** Where it is kept how the user moved a view; null while its content is fitted. */
export interface HeldTransform {
  get(): ViewTransform | null
  set(transform: ViewTransform | null): void
  subscribe(listener: () => void): () => void
}

export interface ViewOptions {
  /** What is fitted into the view. */
  content(): Box
  /** What stays free round it: 28 pixels unless told. */
  margins?(): Insets
  /** From half as large as it is fitted to forty times unless told. */
  limits?: ScaleLimits
  /** In the view itself unless told. */
  held?: HeldTransform
}

const MARGINS: Insets = { top: 28, right: 28, bottom: 28, left: 28 }
const ANY_SCALE: ScaleLimits = { least: 0, most: Number.POSITIVE_INFINITY }
const FARTHEST = 0.5
const NEAREST = 40

function heldHere(): HeldTransform {
  const store = createStore<{ transform: ViewTransform | null }>(() => ({ transform: null }))
  return {
    get: () => store.getState().transform,
    set: (transform) => store.setState({ transform }),
    subscribe: store.subscribe,
  }
}

export class View {
  readonly state = createStore<ViewState>(() => ({
    transform: { scale: 1, x: 0, y: 0 },
    size: { width: 0, height: 0 },
  }))
  private readonly held: HeldTransform

  constructor(private readonly options: ViewOptions) {
    this.held = options.held ?? heldHere()
    this.held.subscribe(() => this.follow())
  }

  get transform(): ViewTransform {
    return this.state.getState().transform
  }
  get size(): Size {
    return this.state.getState().size
  }
  get visible(): Box {
    return visibleBox(this.transform, this.size)
  }
  private get middle(): Point {
    return { x: this.size.width / 2, y: this.size.height / 2 }
  }

  /** Called by the stage. */
  setSize(size: Size): void {
    const { width, height } = this.size
    if (size.width === width && size.height === height) return
    this.state.setState({ size })
    this.follow()
  }

  /** To be called when the content or its margins have changed. A view that the user has moved stays. */
  follow(): void {
    const transform = this.held.get() ?? this.fitted(this.options.content())
    if (!isSameView(transform, this.transform)) this.state.setState({ transform })
  }

  /** The view is the user's from now on: it stays when the stage or the content changes. */
  set(transform: ViewTransform): void {
    this.held.set(transform)
  }
  hold(): void {
    this.set(this.transform)
  }
  /** The content is fitted again, now and whenever it changes. */
  letGo(): void {
    this.held.set(null)
  }

  panBy(dx: number, dy: number): void {
    const { scale, x, y } = this.transform
    this.set({ scale, x: x + dx, y: y + dy })
  }

  /** What lies at `on` stays there. */
  zoomBy(factor: number, on = this.middle): void {
    this.zoomTo(this.transform.scale * factor, on)
  }
  zoomTo(scale: number, on = this.middle): void {
    this.set(zoomedAt(this.transform, scale, on, this.limits()))
  }
  /** To the next level of the zoom buttons. */
  zoomStep(direction: 1 | -1): void {
    this.zoomTo(zoomStep(this.transform.scale, direction))
  }

  /** The point comes to the middle of the stage; the zoom stays. */
  centreOn(point: Point): void {
    this.set(centredOn(point, this.transform.scale, this.middle))
  }

  isFittedTo(box: Box): boolean {
    return isSameView(this.transform, this.fitted(box))
  }
  fit(box: Box, margins?: Insets): void {
    this.set(this.fitted(box, margins))
  }

  /** Brings a box into view that isn't: without another zoom where it fits as it is. */
  reveal(box: Box): void {
    if (boxContainsBox(this.visible, box)) return
    const near = this.fitted(box)
    this.set(zoomedAt(near, Math.min(this.transform.scale, near.scale), this.middle, this.limits()))
  }

  private fitted(box: Box, margins = this.options.margins?.() ?? MARGINS): ViewTransform {
    return fittedTo(box, this.size, margins, this.options.limits ?? ANY_SCALE)
  }

  private limits(): ScaleLimits {
    if (this.options.limits) return this.options.limits
    const { scale } = this.fitted(this.options.content())
    return { least: scale * FARTHEST, most: scale * NEAREST }
  }
}
