/*
 * Lays out the ribbon as two rows beside the design elements button. Tables of icon and panel
 * become panel buttons, whose texts are looked up by the key of the table, while the tool buttons
 * come from the tool table. Each row is measured by `useRoomForNames`, which takes names off from
 * its end when the buttons don't fit. A selected word adds its quick controls to the lower row, so
 * that row has to be measured with other children from then on.
 */
import { type ReactNode, useEffect, useRef } from 'react'
import { useDesign } from '../document/open-designs'
import { setSelection, useSelection } from '../document/selection'
import { ensureFonts } from '../fonts/font-list'
import { selectedWord } from '../lettering/word/chosen-word'
import { useTranslation } from '../localisation'
import { DesignElementsButton } from '../shape-library/DesignElementsButton'
import { useTool } from '../tool-kit/armed-tool'
import { splitsBorder } from '../tools/place-shape/make-objects'
import { pressToolButton } from '../tools/tool-keys'
import { TOOL_IDS, TOOLS } from '../tools/tool-table'
import { writtenKeys } from '../tools/written-keys'
import { loadedLater, Toolbar } from '../ui'
import { AlignButton } from './AlignButton'
import { ConvertButton } from './ConvertButton'
import { CreateButtons } from './CreateButtons'
import { FrameButton } from './FrameButton'
import styles from './Ribbon.module.css'
import { PanelButton, RibbonButton } from './RibbonButton'
import { ScaleButton } from './ScaleButton'
import { StatusZone } from './StatusZone'
import { TransformButtons } from './TransformButtons'
import { useRoomForNames } from './use-room-for-names'
import { ViewButtons } from './ViewButtons'

/** Every action with settings of its own, in the order of the ribbon. */
const LAYOUT = {
  array: { icon: 'array', panel: loadedLater(() => import('../actions/array/ArrayPanel'), 'ArrayPanel') },
  echo: { icon: 'echo', panel: loadedLater(() => import('../actions/echo/EchoPanel'), 'EchoPanel') },
  basting: {
    icon: 'basting',
    panel: loadedLater(() => import('../actions/basting/BastingPanel'), 'BastingPanel'),
  },
  shadow: {
    icon: 'shadow',
    panel: loadedLater(() => import('../actions/shadow/ShadowPanel'), 'ShadowPanel'),
  },
  fitHoop: {
    icon: 'fitHoop',
    panel: loadedLater(() => import('../actions/fit-hoop/FitHoopPanel'), 'FitHoopPanel'),
  },
} as const
/**
 * The four outline panels are exports of one module, so they differ only in the name passed here.
 * The union keeps a name outside the list from compiling.
 */
const outlinePanel = (name: 'AppliquePanel' | 'BorderPanel' | 'TackdownPanel' | 'CutLinePanel') =>
  loadedLater(() => import('../actions/smart-trace/SmartTracePanel'), name)
/**
 * The keys are also the ends of text keys: `cutline` needs the texts `app.ribbon.cutline` and
 * `app.ribbon.cutlineTip`. The order of the entries is the order of the buttons.
 */
const OUTLINES = {
  applique: { icon: 'outlineApplique', panel: outlinePanel('AppliquePanel') },
  border: { icon: 'outlineBorder', panel: outlinePanel('BorderPanel') },
  tackdown: { icon: 'outlineTackdown', panel: outlinePanel('TackdownPanel') },
  cutline: { icon: 'outlineCut', panel: outlinePanel('CutLinePanel') },
} as const
/**
 * These follow `ConvertButton` within one group, so they lose or keep their names together with
 * it.
 */
const SHAPES = {
  merge: { icon: 'merge', panel: loadedLater(() => import('../actions/combine/MergePanel'), 'MergePanel') },
  overlap: {
    icon: 'overlap',
    panel: loadedLater(() => import('../actions/overlap/OverlapPanel'), 'OverlapPanel'),
  },
  puff: { icon: 'puff', panel: loadedLater(() => import('../actions/puff/PuffPanel'), 'PuffPanel') },
} as const

/**
 * Mounted with the id of the word as its key, so another word starts with fresh state. Closing it
 * empties the selection.
 */
const TextQuickControls = loadedLater(
  () => import('../lettering/quick/TextQuickControls'),
  'TextQuickControls',
  { inPlace: true },
)

/**
 * Filtered once, when the module loads, in the order of `TOOL_IDS`. A tool marked `isInRibbon`
 * needs an icon, as the button reads it with `!`, and texts under its own id.
 */
const RIBBON_TOOLS = TOOL_IDS.filter((tool) => TOOLS[tool].isInRibbon)

/** Above: what is done with the design. Below: how it is set up and shown. */
export function Ribbon() {
  const { t } = useTranslation()
  // Tells which tool button is down. Splitting borders has a switch of its own, so it can be down
  // beside any of them.
  const armed = useTool()
  const actions = useRef<HTMLDivElement>(null)
  // The groups of the upper row are fixed, so no second argument is needed. Both rows are rendered
  // unconditionally, which is why the hook can read their refs without a check.
  useRoomForNames(actions)
  const setUp = useRef<HTMLDivElement>(null)
  const word = useSelectedWord()
  // `!word` changes just when the group of text controls comes or goes, and the hook then collects
  // the children of the row again. Without it, a new group would be neither watched nor relieved
  // of its names. Going from one word to another leaves the value as it is, since the group
  // element itself stays.
  useRoomForNames(setUp, !word)
  // The parameter hides the `actions` ref inside this function. An entry such as `echo` gives its
  // icon and panel by the spread, the name from `app.ribbon.echo` and the tip from
  // `app.ribbon.echoTip`.
  const panelButtons = (actions: typeof LAYOUT | typeof OUTLINES | typeof SHAPES) =>
    Object.entries(actions).map(([id, action]) => (
      <PanelButton key={id} {...action} name={t(`app.ribbon.${id}`)} tip={t(`app.ribbon.${id}Tip`)} />
    ))
  return (
    <Toolbar className={styles.ribbon} data-region aria-label={t('app.ribbon.label')}>
      <DesignElementsButton />
      <div className={styles.rows}>
        <div ref={actions} className={styles.row}>
          <Group>
            <CreateButtons />
          </Group>
          <Group>
            <TransformButtons />
            <AlignButton />
          </Group>
          <Group>{panelButtons(LAYOUT)}</Group>
          <div className={styles.unnamed}>
            <Group>{panelButtons(OUTLINES)}</Group>
          </div>
          <Group>
            <ConvertButton />
            {panelButtons(SHAPES)}
          </Group>
          <Group>
            {RIBBON_TOOLS.map((tool) => (
              <RibbonButton
                key={tool}
                icon={TOOLS[tool].icon!}
                name={t(`app.ribbon.${tool}`)}
                tip={t(`app.ribbon.${tool}Tip`, { keys: writtenKeys(tool) })}
                pressed={armed === tool}
                onClick={() => pressToolButton(tool)}
              />
            ))}
            <RibbonButton
              icon="splitBorder"
              name={t('app.ribbon.splitBorder')}
              tip={t('app.ribbon.splitBorderTip')}
              pressed={splitsBorder.use()}
              onClick={() => splitsBorder.set(!splitsBorder.get())}
            />
          </Group>
        </div>
        <div ref={setUp} className={styles.row}>
          <Group>
            <ScaleButton />
            <FrameButton />
          </Group>
          <Group>
            <ViewButtons />
          </Group>
          {word && (
            <Group>
              <TextQuickControls key={word.id} word={word} onClose={() => setSelection([])} />
            </Group>
          )}
          <StatusZone />
        </div>
      </div>
    </Toolbar>
  )
}

/** It has controls of its own in the ribbon, which may need the fonts. */
function useSelectedWord() {
  const words = useDesign((design) => design.textObjects)
  const shapes = useDesign((design) => design.shapes)
  const word = selectedWord(words, shapes, useSelection())
  const isSelected = !!word
  // Depends on whether a word is selected and not on which, so going straight from one word to
  // another doesn't ask for the fonts again. `void` drops the result, because React takes what an
  // effect returns for its clean-up.
  useEffect(() => void (isSelected && ensureFonts()), [isSelected])
  return word
}

/**
 * Names go a whole group at a time, because `useRoomForNames` marks the direct children of a row.
 * The outlines sit one level deeper, so there it is the wrapper that gets marked.
 */
const Group = ({ children }: { children: ReactNode }) => <div className={styles.group}>{children}</div>
