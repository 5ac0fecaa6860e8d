/*
 * Puts the whole picker together in a popover: the frame in use, filters by kind, maker and text,
 * the list, the way to hidden frames and the form for a custom one. One query object holds all the
 * filters; chips, fields and the hidden frames' button change it through ask, and the list and the
 * counts are worked out from it. Listed and custom frames end in onChoose or onChoosePositions and
 * close the picker, while a turn of the current frame leaves it open.
 */
import { type ReactNode, useRef, useState } from 'react'
import type { HoopSize } from '../../shared/document/hoop-size'
import { FRAME_BRANDS } from '../../shared/frames/catalogue'
import { type CatalogueFrame, OWN_BRAND, type PositionsFrame } from '../../shared/frames/frame'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import { useWindowRoom } from '../theme/window-room'
import { Button, Chip, classes, IconButton, Popover, Select, searchKeys, TextField } from '../ui'
import { CurrentFrame } from './CurrentFrame'
import { CustomFrame } from './CustomFrame'
import { FrameGlyph, KIND_SAMPLES } from './FrameGlyph'
import { FrameList } from './FrameList'
import styles from './FramePicker.module.css'
import { brandName } from './frame-texts'
import { type FrameQuery, KIND_FILTERS, kindCounts } from './list-frames'
import { frameLibrary } from './stored-frames'

interface FramePickerProps {
  anchor: Element
  hoop: HoopSize
  /** The design is sewn in several hoopings, which a turn of the frame would not fit. */
  isLaidOut?: boolean
  /**
   * Called for a listed frame, a custom one and a turn; only the first two are followed by
   * onClose.
   */
  onChoose: (frame: HoopSize) => void
  /** Without it, frames with several positions are not offered: no machine sews them as one field. */
  onChoosePositions?: (frame: PositionsFrame) => void
  onClose: () => void
  /** Stands under the frame that is in use. */
  children?: ReactNode
}

/** The hoops and frames to choose from, the user's own among them. */
export function FramePicker({
  anchor,
  hoop,
  isLaidOut,
  onChoose,
  onChoosePositions,
  onClose,
  children,
}: FramePickerProps) {
  const { t } = useTranslation()
  useHelpContext('frames')
  // Between the rest, hardly a frame of the list would be seen.
  const isListBeside = useWindowRoom().isLow
  const library = frameLibrary.use()
  // The element around the list. The search field hands it to searchKeys with each key press, so
  // its keys can act on the rows.
  const list = useRef<HTMLDivElement>(null)
  // The first render sets oneFieldOnly for as long as the picker is open; a handler for positions
  // that is given later does not change it.
  const [query, setQuery] = useState<FrameQuery>({
    kind: 'all',
    brand: 'all',
    text: '',
    hiddenOnly: false,
    oneFieldOnly: !onChoosePositions,
  })
  // Merges into the query of this render. Two calls in one handler would both start from the same
  // query and the second would undo the first, so changes that belong together must go in one
  // call.
  const ask = (change: Partial<FrameQuery>) => setQuery({ ...query, ...change })
  // A kind that counts none has its chip disabled, but "all" never is, so there is a way back from
  // any filter.
  const counts = kindCounts(library, query)
  // The user's own frames are offered as a maker only once there is one, ahead of the catalogue's
  // brands.
  const brands = ['all', ...(library.custom.length ? [OWN_BRAND] : []), ...FRAME_BRANDS]

  // Passes on only what makes up a hoop. A listed frame also has an id, a brand and perhaps a
  // note, which must not end up in the design's hoop.
  const choose = ({ width, height, shape, name }: HoopSize) => {
    onChoose({ width, height, shape, ...(name && { name }) })
    onClose()
  }
  const chooseListed = (frame: CatalogueFrame) => {
    const { positions } = frame
    // The call closes the picker itself, so returning here keeps onClose from running twice.
    if (!positions) return choose(frame)
    // Unlike a plain hoop, this frame goes out whole, with the id that calibrations are stored
    // under. Setting positions again tells the type checker that they are there. Without a handler
    // nothing is chosen and the picker just closes.
    onChoosePositions?.({ ...frame, positions })
    onClose()
  }
  return (
    <Popover
      anchor={anchor}
      onClose={onClose}
      label={t('framePicker.dialog')}
      stays
      takesFocus
      className={classes(styles.picker, isListBeside && styles.beside)}
    >
      <div className={styles.head}>
        <h2>{t('framePicker.title')}</h2>
        <LearnLink id="frames" compact />
        <IconButton
          icon="close"
          size="small"
          label={t('app.preflightPanel.close')}
          keys="Escape"
          onClick={onClose}
        />
      </div>
      <CurrentFrame hoop={hoop} onTurn={isLaidOut ? undefined : onChoose} />
      {children && <div className={styles.door}>{children}</div>}

      {/* biome-ignore lint/a11y/useSemanticElements: a field set would bring its own frame */}
      <div className={styles.kinds} role="group" aria-label={t('framePicker.kindLabel')}>
        {KIND_FILTERS.map((kind) => (
          <Chip
            key={kind}
            isOn={kind === query.kind}
            count={counts[kind]}
            disabled={kind !== 'all' && !counts[kind]}
            onClick={() => ask({ kind })}
          >
            {kind !== 'all' && <FrameGlyph frame={KIND_SAMPLES[kind]} size={14} />}
            {t(`framePicker.kind.${kind}`)}
          </Chip>
        ))}
      </div>
      <div className={styles.search}>
        <Select
          label={t('framePicker.machineMaker')}
          tip={t('framePicker.machineMaker')}
          options={brands.map((brand) => ({
            value: brand,
            label: brand === 'all' ? t('framePicker.allMakers') : brandName(brand),
          }))}
          value={query.brand}
          onChange={(brand) => ask({ brand })}
        />
        <TextField
          label={t('framePicker.searchPlaceholder')}
          icon="search"
          placeholder={t('framePicker.searchPlaceholder')}
          clearLabel={t('settings.pages.clearSearch')}
          data-first-focus
          value={query.text}
          onChange={(text) => ask({ text })}
          onKeyDown={(event) => searchKeys(event, list.current)}
        />
      </div>
      <FrameList ref={list} className={styles.list} hoop={hoop} query={query} onChoose={chooseListed} />
      <HiddenFrames isShown={query.hiddenOnly} onShow={(hiddenOnly) => ask({ hiddenOnly })} />
      <CustomFrame hoop={hoop} onChoose={choose} />
    </Popover>
  )
}

/** Leads to the frames that were taken off the list, and back. */
function HiddenFrames({ isShown, onShow }: { isShown: boolean; onShow: (isShown: boolean) => void }) {
  const { t } = useTranslation()
  const library = frameLibrary.use()
  // Counts the whole library's hidden frames, whatever kind, maker or text is being asked for.
  const count = library.hidden.length
  // Empties only the list of hidden ids; own frames and calibrations stay. It then leaves the
  // hidden view, which would have nothing more to show.
  const restoreAll = () => {
    frameLibrary.set({ ...library, hidden: [] })
    onShow(false)
  }
  // The first button is disabled only in the normal view with nothing hidden. In the hidden view
  // it must stay usable at a count of 0, as it leads back after the last frame was restored
  // singly.
  return (
    <div className={styles.hidden}>
      <Button
        look="quiet"
        size="small"
        icon={isShown ? 'chevronLeft' : undefined}
        disabled={!count && !isShown}
        onClick={() => onShow(!isShown)}
      >
        {isShown ? t('framePicker.backToAll') : t('framePicker.hiddenFrames', { count })}
      </Button>
      {isShown && count > 0 && (
        <Button look="quiet" size="small" onClick={restoreAll}>
          {t('framePicker.restoreAll')}
        </Button>
      )}
    </div>
  )
}
