// A picture of many objects that is kept from one frame to the next. When some of them change, only the places where these
// lay and lie are painted again, so that an edit of a large design takes no longer than one of a small one.
import type { Shape } from '../../../shared/document/shape'
import { type Box, boxExpanded, boxesMeet, boxUnion, pointsBox } from '../../../shared/geometry/box'
import { boxTransformed } from '../../../shared/geometry/transform'
import { LONGEST_POINT } from '../../../shared/outlines/corners/longest-point'
import { remembered, rememberedEach } from '../../../shared/remembered'
import { LONGEST_PAINTING_MS } from '../pen/longest-painting'
import { Pen } from '../pen/pen'
import { ribbonWidth } from './body-look'
import { type LiveEdit, sharedMove } from './live-path'
import { borderRings, shapedRings } from './outline'

/** So far lines, their pointed corners and marks reach beyond an object, in pixels of the screen. */
const MARGIN_PX = 12
/** More places at once are painted as a whole. */
const MOST_PLACES = 60

type Shapes = readonly Shape[]

/** The room that an object takes when it is drawn, but for its thin lines. */
const bodyBox = remembered((shape: Shape): Box | null => {
  const width = ribbonWidth(shape)
  const rings = width > 0 ? [...shapedRings(shape), ...borderRings(shape)] : shapedRings(shape)
  const box = boxUnion(rings.map(pointsBox))
  return box && boxExpanded(box, (width / 2) * LONGEST_POINT)
})

const bodyBoxes = rememberedEach(bodyBox)

function liveBodyBox(shape: Shape, edit: LiveEdit): Box | null {
  if (!edit.transform) return bodyBox(edit.change(shape))
  const box = bodyBox(shape)
  return box && boxTransformed(box, edit.transform)
}

/**
 * The objects that make the difference between two lists, as they were and as they are. What lies over one of them now and lay
 * under it before is among them, or it is itself; null when the lists have little in common.
 */
export function changedObjects(before: Shapes, now: Shapes): Shapes | null {
  if (before === now) return []
  if (before.length === now.length) {
    return now.flatMap((shape, i) => (shape === before[i] ? [] : [before[i], shape]))
  }
  const [old, present] = [new Set(before), new Set(now)]
  const stayed = before.filter((shape) => present.has(shape))
  let next = 0
  for (const shape of now) if (old.has(shape) && shape !== stayed[next++]) return null
  return [...before.filter((shape) => !present.has(shape)), ...now.filter((shape) => !old.has(shape))]
}

interface Painting {
  shapes: Shapes
  edit: LiveEdit | null | undefined
  /** Whatever else the picture depends on. */
  look: string
  paint(pen: Pen, shape: Shape, edit: LiveEdit | null): void
}

export class KeptPicture {
  #context: CanvasRenderingContext2D | null = null
  #shapes: Shapes = []
  #look = ''
  /** Where objects are shown otherwise than they are. */
  #edited: readonly (Box | null)[] = []
  /** What is still to be painted. */
  #rest: { readonly shapes: Shapes; readonly look: string; readonly from: number } | null = null
  /** After an edit of many objects the next picture is painted aside. Until it is whole, the one before is shown. */
  #coming: CanvasRenderingContext2D | null = null

  /** How far from its place the picture is shown, in pixels of the canvas: all objects together are moved as one picture. */
  #aside = { x: 0, y: 0 }

  /** @param design the open design that its objects are from: a copy beside it has objects with the same ids */
  constructor(readonly design?: string) {}

  /** Whether it shows the objects, be it before an edit. */
  #isOf(shapes: Shapes): boolean {
    return shapes[0]?.id === this.#shapes[0]?.id || shapes.at(-1)?.id === this.#shapes.at(-1)?.id
  }

  /** Paints the objects on the pen's canvas. False when some of them are left for the next frame. */
  paint(pen: Pen, { shapes, edit: given, look, paint }: Painting): boolean {
    const { canvas } = pen.context
    const view = pen.context.getTransform()
    const shared = sharedMove(shapes, given)
    const move = shared && isWithin(shapes, canvas, view) ? shared : null
    // Once the design has taken an edit over, nothing is left of it.
    const edit = !move && given && shapes.some((shape) => given.shapes.has(shape)) ? given : null
    const wholeLook = `${look} ${view} ${canvas.width} ${canvas.height}`
    const isLargeEdit = edit !== null && edit.shapes.size > MOST_PLACES
    const edited = edit && !isLargeEdit ? [...edit.shapes] : []
    const editedBoxes = edited.flatMap((shape) => [bodyBox(shape), liveBodyBox(shape, edit!)])
    const isKept = wholeLook === this.#look && !isLargeEdit
    const changed = isKept ? changedObjects(this.#shapes, shapes) : null
    const places =
      changed && changed.length <= MOST_PLACES
        ? [...changed.map(bodyBox), ...this.#edited, ...editedBoxes].flatMap((box) =>
            box ? [boxExpanded(box, pen.length(MARGIN_PX))] : [],
          )
        : null
    const isWhole = !places || places.length > MOST_PLACES
    const isAside = isKept && isWhole && !edit && !this.#edited.length && this.#isOf(shapes)
    const isNew = isWhole && (!this.#isOf(shapes) || (this.#rest !== null && !this.#coming))
    const isGoingOn =
      this.#rest?.look === wholeLook && !edit && changedObjects(this.#rest.shapes, shapes)?.length === 0
    const from = isGoingOn ? this.#rest!.from : 0
    const picture = sized(isAside ? this.#coming : this.#context, canvas)
    if (isAside) this.#coming = picture
    else {
      this.#context = picture
      this.#coming = null
      // Until it is whole, it is no picture of anything.
      this.#look = ''
    }
    this.#rest = null
    picture.save()
    picture.setTransform(1, 0, 0, 1, 0, 0)
    if (!isWhole) clearPlaces(picture, places, view)
    else if (!from) picture.clearRect(0, 0, canvas.width, canvas.height)
    picture.setTransform(view)
    const wide = places?.map((place) => boxExpanded(place, pen.length(MARGIN_PX))) ?? []
    const onPicture = new Pen(picture, pen.scale)
    const boxes = isWhole ? [] : bodyBoxes(shapes)
    const latest =
      (isNew || isAside) && !edit ? performance.now() + LONGEST_PAINTING_MS : Number.POSITIVE_INFINITY
    for (let place = from; place < shapes.length && !this.#rest; place++) {
      const shape = shapes[place]
      if (isWhole || edit?.shapes.has(shape) || meetsAny(boxes[place], wide)) paint(onPicture, shape, edit)
      if (performance.now() > latest && place + 1 < shapes.length)
        this.#rest = { shapes, look: wholeLook, from: place + 1 }
    }
    picture.restore()
    if (!isAside || !this.#rest) {
      this.#context = picture
      this.#coming = null
      this.#shapes = shapes
      this.#edited = editedBoxes
      this.#look = isLargeEdit || this.#rest ? '' : wholeLook
      this.#aside = { x: Math.round(view.a * (move?.x ?? 0)), y: Math.round(view.d * (move?.y ?? 0)) }
    }

    pen.context.save()
    pen.context.setTransform(1, 0, 0, 1, 0, 0)
    pen.context.drawImage(this.#context!.canvas, this.#aside.x, this.#aside.y)
    pen.context.restore()
    return !this.#rest
  }
}

/** Whether the canvas shows them whole. */
function isWithin(shapes: Shapes, { width, height }: HTMLCanvasElement, view: DOMMatrix): boolean {
  const box = boxUnion(bodyBoxes(shapes))
  if (!box) return false
  const { minX, minY, maxX, maxY } = boxExpanded(boxTransformed(box, view), MARGIN_PX)
  return minX >= 0 && minY >= 0 && maxX <= width && maxY <= height
}

function sized(
  context: CanvasRenderingContext2D | null,
  { width, height }: HTMLCanvasElement,
): CanvasRenderingContext2D {
  const picture = context ?? document.createElement('canvas').getContext('2d')!
  const { canvas } = picture
  if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height })
  return picture
}

/** The picture of this design comes first. That of the one before stays: people go back and forth between two. */
export function withPictureOf(
  design: string | undefined,
  pictures: readonly KeptPicture[],
): readonly KeptPicture[] {
  const own = pictures.find((picture) => picture.design === design) ?? new KeptPicture(design)
  return [own, ...pictures.filter((picture) => picture !== own).slice(0, 1)]
}

const meetsAny = (box: Box | null, places: readonly Box[]): boolean =>
  !!box && places.some((place) => boxesMeet(place, box))

/** Clears whole pixels, and lets nothing be painted but on them. */
function clearPlaces(context: CanvasRenderingContext2D, places: readonly Box[], view: DOMMatrix): void {
  context.beginPath()
  for (const { minX, minY, maxX, maxY } of places) {
    const left = Math.floor(minX * view.a + view.e)
    const top = Math.floor(minY * view.d + view.f)
    const width = Math.ceil(maxX * view.a + view.e) - left
    const height = Math.ceil(maxY * view.d + view.f) - top
    context.rect(left, top, width, height)
    context.clearRect(left, top, width, height)
  }
  context.clip()
}
