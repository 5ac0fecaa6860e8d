/*
 * Draws a button that shows the chosen stitch and, while open, a list of options in a layer. One
 * state, the highlighted index, drives both: null means closed, and keys or the mouse move it.
 * Focus is meant to stay on the button, which names the highlighted option through its id, so ids
 * must agree between the button, the options and the list that scrolls to them. A choice closes
 * the list, returns focus and then reports the new value.
 */
import {
  Fragment,
  type KeyboardEvent as KeyPress,
  type MouseEvent,
  type ReactNode,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { Icon } from '../../icons'
import { useTranslation } from '../../localisation'
import { classes, Layer, tipAttributes } from '../../ui'
import selectStyles from '../../ui/fields/Select.module.css'
import menuStyles from '../../ui/layers/Menu.module.css'
import { usePlace } from '../../ui/layers/Popover'
import { useTyped } from '../../ui/use-typed'
import { StitchIcon } from '../stitch-icons/StitchIcon'
import styles from './StitchMenu.module.css'
import type { StitchOption } from './stitch-options'
import { typeAheadIndex } from './type-ahead'

interface StitchMenuProps {
  /** A value without an option shows the placeholder: several objects may differ. */
  value: string
  options: readonly StitchOption[]
  /** Called only with another value than the present one. */
  onChange: (value: string) => void
  placeholder?: string
  title?: string
  /**
   * Passed on as `aria-disabled`, so the button can still take focus; `open` is what refuses.
   */
  disabled?: boolean
  ariaLabel: string
  /** Names the menu for tests and styles. */
  menuId: string
}

const OPENING_KEYS = ['ArrowDown', 'ArrowUp', 'Enter', ' ', 'F4']

/** Chooses a stitch by its picture and name. */
export function StitchMenu({
  value,
  options,
  onChange,
  placeholder,
  title,
  disabled,
  ariaLabel,
  menuId,
}: StitchMenuProps) {
  const { t } = useTranslation()
  const button = useRef<HTMLButtonElement>(null)
  /** The highlighted option while the list is open. */
  const [active, setActive] = useState<number | null>(null)
  const typed = useTyped()
  // Stem of the ids for the list and its options, so that several menus on a page don't clash.
  const id = useId()
  // Compared with null because 0, the first option, is a valid highlight.
  const isOpen = active !== null
  // Gives −1 for a value without an option; `current` is then undefined and the placeholder shows.
  const chosen = options.findIndex((option) => option.value === value)
  const current: StitchOption | undefined = options[chosen]

  // Starts at the chosen option, or at the first when none is chosen, as −1 is raised to 0.
  const open = () => !disabled && setActive(Math.max(0, chosen))
  const close = () => setActive(null)
  const choose = (index: number) => {
    close()
    button.current?.focus()
    // Undefined when the list has no options, since opening still highlights index 0.
    const option = options[index]
    if (option && option.value !== value) onChange(option.value)
  }

  /** Answers whether the key was used up. */
  const pressKey = (at: number, event: KeyboardEvent): boolean => {
    const { key } = event
    const last = options.length - 1
    if (key === 'ArrowDown') setActive(Math.min(at + 1, last))
    else if (key === 'ArrowUp') setActive(Math.max(at - 1, 0))
    else if (key === 'Home' || key === 'PageUp') setActive(0)
    else if (key === 'End' || key === 'PageDown') setActive(last)
    else if (key === 'Enter' || key === ' ') choose(at)
    else if (key === 'Escape') {
      close()
      button.current?.focus()
    } else if (key.length === 1 && !event.ctrlKey && !event.metaKey && !event.altKey) {
      // The letters typed so far, this one included. A length of 1 tells `typeAheadIndex` that a
      // new search begins.
      const letters = typed(key)
      const labels = options.map((option) => option.label)
      setActive(typeAheadIndex(labels, letters, at, letters.length === 1))
    } else {
      // Tab closes the list but counts as not used, unlike the keys handled above.
      if (key === 'Tab') close()
      return false
    }
    return true
  }

  // Depends on `isOpen` and not on `active`, so moving the highlight doesn't set up the listeners
  // again.
  useEffect(() => {
    if (!isOpen) return
    const shut = () => setActive(null)
    /** The list goes when the panel takes its button out of sight. */
    const follow = ({ target }: Event) => {
      // A scroll of the page itself has the document as its target, which is no element and has no
      // box to measure.
      const view = target instanceof Element ? target : document.documentElement
      // Scrolling of an area that doesn't hold the button can't move it; the list's own scrolling
      // must not close it.
      if (!view.contains(button.current)) return
      const { top, bottom } = button.current!.getBoundingClientRect()
      const box = view.getBoundingClientRect()
      // The button counts as gone once its middle leaves the area. At 90 to 120 its middle is 105:
      // an area that ends at 100 closes the list, one that ends at 110 keeps it.
      const middle = (top + bottom) / 2
      if (middle < box.top || middle > box.bottom) shut()
    }
    window.addEventListener('resize', shut)
    window.addEventListener('blur', shut)
    // Scroll events of inner elements don't bubble, so they are caught on the way down; the
    // removal must pass the same flag.
    document.addEventListener('scroll', follow, true)
    return () => {
      window.removeEventListener('resize', shut)
      window.removeEventListener('blur', shut)
      document.removeEventListener('scroll', follow, true)
    }
  }, [isOpen])

  return (
    <>
      <button
        ref={button}
        type="button"
        role="combobox"
        className={classes(selectStyles.select, selectStyles.medium, selectStyles.wide, styles.menu)}
        aria-label={ariaLabel}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        aria-controls={isOpen ? `${id}-list` : undefined}
        aria-activedescendant={isOpen ? `${id}-opt-${active}` : undefined}
        aria-disabled={disabled || undefined}
        data-stitch-menu={menuId}
        data-value={value}
        onClick={({ detail }: MouseEvent) => {
          // Keys open the list themselves.
          if (detail === 0) return
          if (isOpen) close()
          else open()
        }}
        onKeyDown={(event: KeyPress) => {
          // While the list is open, the layer's `onKey` handles keys; opening here as well would
          // set the highlight back.
          if (isOpen || !OPENING_KEYS.includes(event.key)) return
          // Keeps the arrows and the space bar from scrolling the page, and Enter from clicking
          // the button too.
          event.preventDefault()
          open()
        }}
        {...tipAttributes({ tip: title })}
      >
        {current ? (
          <Face option={current} />
        ) : (
          <span className={selectStyles.placeholder}>{placeholder ?? t('stitchMenu.mixed')}</span>
        )}
        <Icon name="chevronDown" size={12} />
      </button>
      {isOpen && (
        <Layer
          anchor={button.current}
          onKey={(event) => pressKey(active, event)}
          onPressOutside={close}
          onMouseDown={(event) => event.preventDefault()}
        >
          <StitchList id={id} label={ariaLabel} menuId={menuId} anchor={button.current!} active={active}>
            {options.map((option, index) => (
              <Fragment key={option.value}>
                {option.group && option.group !== options[index - 1]?.group && (
                  <div className={selectStyles.group}>{option.group}</div>
                )}
                <div
                  id={`${id}-opt-${index}`}
                  role="option"
                  tabIndex={-1}
                  className={classes(menuStyles.item, styles.option)}
                  aria-selected={index === chosen}
                  data-active={index === active || undefined}
                  onMouseMove={() => index !== active && setActive(index)}
                  onPointerUp={(event) => event.button === 0 && choose(index)}
                >
                  <Face option={option} />
                  {index === chosen && <Icon name="tick" size={14} />}
                </div>
              </Fragment>
            ))}
          </StitchList>
        </Layer>
      )}
    </>
  )
}

/** In the narrowest panel, a longer name takes two lines. */
const ONE_LINE = 12

/**
 * Used by the button and the options alike. `icon` stands in where the picture's id differs from
 * the value; a name of 13 characters is the first to get the long style.
 */
const Face = ({ option: { family, icon, value, label } }: { option: StitchOption }) => (
  <>
    <StitchIcon family={family} id={icon ?? value} width={27} />
    <span className={classes(menuStyles.label, label.length > ONE_LINE && selectStyles.long)}>{label}</span>
  </>
)

interface StitchListProps {
  id: string
  label: string
  menuId: string
  anchor: HTMLElement
  active: number
  children: ReactNode
}

/**
 * A component of its own, mounted with the open list, so its effects run when the elements exist.
 */
function StitchList({ id, label, menuId, anchor, active, children }: StitchListProps) {
  const list = useRef<HTMLDivElement>(null)
  usePlace(list, anchor, {})
  // Runs before the browser paints, so the highlight doesn't appear out of view first; `nearest`
  // moves nothing when the option is already visible.
  useLayoutEffect(() => {
    document.getElementById(`${id}-opt-${active}`)?.scrollIntoView({ block: 'nearest' })
  }, [id, active])
  return (
    <div
      ref={list}
      id={`${id}-list`}
      className={classes(menuStyles.menu, styles.list)}
      style={{ minWidth: anchor.offsetWidth }}
      role="listbox"
      aria-label={label}
      data-stitch-menu={menuId}
    >
      {children}
    </div>
  )
}
