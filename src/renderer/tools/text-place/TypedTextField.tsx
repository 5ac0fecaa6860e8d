import {
  type FocusEvent,
  type KeyboardEvent,
  type PointerEvent,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { isBuiltInFontPath } from '../../../shared/lettering/font-face'
import { useFontList } from '../../fonts/font-list'
import { useTranslation } from '../../localisation'
import { documentPoint, type Insets, screenPoint } from '../../stage/pan-and-zoom/transforms'
import { useStageView, useTransform } from '../../stage/pan-and-zoom/use-view'
import type { View } from '../../stage/pan-and-zoom/view'
import { classes, editorHasKeys, focusInPage, keyBelongsToField, onEditorKey } from '../../ui'
import { type Carets, caretAt, caretPlace } from './carets'
import { NEW_LETTERING_PANEL, newFace, useNewLettering } from './new-lettering'
import { SewnLetters } from './SewnLetters'
import { useSewnPreview } from './sewn-preview'
import styles from './TypedTextField.module.css'
import { cancelTyping, finishTyping, type TypedText, typeText, useTypedText } from './typed-text'

/** How far the letters reach to the right of their beginning. */
const sewnWidth = (carets: Carets, { x: start }: Point): number =>
  Math.max(0, ...carets.flat().map(({ x }) => x - start))

/** Lines of lettering lie this many letter heights apart. */
const LINE_STEP = 1.2
const SMALLEST_TYPE_PX = 9

/** So near to the edges of the canvas the caret may come. At the right, buttons lie over it. */
const EDGES: Insets = { top: 20, right: 110, bottom: 20, left: 20 }

function keepInSight(stage: View, { x, y }: Point): void {
  const { width, height } = stage.size
  const way = (place: number, least: number, most: number) => Math.max(least, Math.min(most, place)) - place
  const dx = way(x, EDGES.left, width - EDGES.right)
  const dy = way(y, EDGES.top, height - EDGES.bottom)
  if (dx || dy) stage.panBy(dx, dy)
}

/** What a keyboard writes with, accents that wait for their letter included. */
const WRITES = /^(.|Dead|Process|Backspace|Delete)$/u

/** The word is typed where it will stand. */
export function TypedTextField() {
  const typed = useTypedText()
  return typed && <Field key={typed.word} typed={typed} />
}

/** Unless the user is elsewhere by now. */
function goBack(before: HTMLElement | null): void {
  if (document.activeElement === document.body) before?.focus()
}

function Field({ typed }: { typed: TypedText }) {
  const { t } = useTranslation()
  const { value, at, error, isFinishing } = typed
  const stage = useStageView()
  const view = useTransform(stage)
  const { fonts } = useFontList()
  const lettering = useNewLettering()
  const [marked, setMarked] = useState({ from: 0, to: 0 })
  const field = useRef<HTMLTextAreaElement>(null)
  const latest = useSewnPreview()
  const preview = value ? latest : null

  /** The canvas, for who works it with the keys. */
  const before = useRef<HTMLElement | null>(null)
  useLayoutEffect(() => {
    before.current = document.activeElement as HTMLElement | null
    field.current!.focus()
  }, [])
  useEffect(() => () => goBack(before.current), [])
  /** The user has gone from the word to its panel. */
  const isInPanel = useRef(false)
  // While the word is made, keys are for the tools. Should that fail it is to be changed, unless the user is elsewhere.
  useLayoutEffect(() => {
    if (isFinishing) {
      isInPanel.current = false
      field.current!.blur()
      goBack(before.current)
    } else if (error && [document.body, before.current].includes(document.activeElement as HTMLElement))
      field.current!.focus()
  }, [isFinishing, error])

  // Who has set something in the panel finishes from there, too. What is still typed in one of its fields counts.
  useEffect(
    () =>
      onEditorKey(
        (event) => {
          if (event.key !== 'Enter' || !(event.ctrlKey || event.metaKey)) return
          event.preventDefault()
          void finishTyping()
        },
        { inFields: true },
      ),
    [],
  )

  // Who has pressed a heading or a colour there types on: only the fields of the panel take the keys.
  useEffect(() => {
    const typeOn = (event: globalThis.KeyboardEvent) => {
      const { key, ctrlKey, metaKey } = event
      if (!isInPanel.current || !WRITES.test(key) || ctrlKey || metaKey) return
      if (!editorHasKeys() || keyBelongsToField(event)) return
      // The blank presses a button that a key has led to.
      if (key === ' ' && focusInPage()) return
      event.stopPropagation()
      field.current!.focus()
    }
    window.addEventListener('keydown', typeOn, true)
    return () => window.removeEventListener('keydown', typeOn, true)
  }, [])

  const em = lettering.heightMm * UNITS_PER_MM
  const { x: left, y: baseline } = screenPoint(view, at)
  const lines = value.split('\n')
  const face = newFace(lettering, fonts)
  const family = face && !isBuiltInFontPath(face.path) ? `"${CSS.escape(face.family)}", ` : ''

  // Only the typing moves the view: the user may look elsewhere meanwhile.
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  useLayoutEffect(() => {
    if (!value) return
    const before = value.slice(0, marked.to).split('\n')
    // Without sewn letters, about where it stands among those of the field.
    const column = before.at(-1)!.length / Math.max(1, ...lines.map((line) => line.length))
    const caret = (preview && caretPlace(preview.carets, value, marked.to)) ?? {
      x: at.x + (column * field.current!.offsetWidth) / view.scale,
      y: at.y + (before.length - 1) * LINE_STEP * em,
    }
    keepInSight(stage, screenPoint(view, caret))
  }, [value, preview, marked])

  const noteMarked = () => {
    const { selectionStart: from, selectionEnd: to } = field.current!
    setMarked({ from, to })
  }
  const pressKey = (event: KeyboardEvent) => {
    if (event.key === 'Enter' && !(event.ctrlKey || event.metaKey)) event.stopPropagation()
    if (event.key === 'Escape') {
      event.stopPropagation()
      event.preventDefault()
      cancelTyping()
    }
  }
  /** The panel sets how the word is made: it may take the focus. So may another window. */
  const leave = ({ relatedTarget }: FocusEvent) => {
    isInPanel.current = relatedTarget instanceof Element && !!relatedTarget.closest(NEW_LETTERING_PANEL)
    if (!isInPanel.current && document.hasFocus()) void finishTyping()
  }
  /** Its own letters lie elsewhere than those that are seen. */
  const press = (event: PointerEvent<HTMLTextAreaElement>) => {
    if (!preview || event.button !== 0) return
    event.preventDefault()
    const { left, top } = field.current!.parentElement!.getBoundingClientRect()
    const place = documentPoint(view, { x: event.clientX - left, y: event.clientY - top })
    const index = caretAt(preview.carets, value, place)
    field.current!.focus()
    field.current!.setSelectionRange(index, index)
    noteMarked()
  }

  return (
    <>
      {preview && <SewnLetters {...{ preview, value, marked, em }} color={lettering.color} />}
      <textarea
        ref={field}
        className={classes(styles.field, preview && styles.previewed)}
        style={{
          left,
          top: baseline - em * view.scale,
          color: lettering.color,
          // Where no font is installed, the field would have no height, and take no more than one letter.
          fontFamily: `${family}sans-serif, var(--font-text)`,
          width: preview ? sewnWidth(preview.carets, at) * view.scale : undefined,
          fontSize: Math.max(SMALLEST_TYPE_PX, em * view.scale),
          lineHeight: LINE_STEP,
          letterSpacing: lettering.letterSpacingMm * UNITS_PER_MM * view.scale,
        }}
        aria-label={t('app.dockToolName.text')}
        placeholder={t('canvas.typeHere')}
        dir="auto"
        spellCheck={false}
        wrap="off"
        readOnly={isFinishing}
        rows={lines.length}
        cols={Math.max(3, ...lines.map((line) => line.length + 1))}
        value={value}
        onChange={(event) => {
          typeText(event.target.value)
          noteMarked()
        }}
        onSelect={noteMarked}
        onKeyDown={pressKey}
        onBlur={leave}
        onPointerDown={press}
      />
      {error && (
        <p
          role="alert"
          className={styles.error}
          style={{ left, top: baseline + (lines.length - 1) * LINE_STEP * em * view.scale + 6 }}
        >
          {error}
        </p>
      )}
    </>
  )
}
