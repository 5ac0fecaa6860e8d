// The line of facts under the canvas: what the design is, what the machine will make of it, and whether it will sew.
import { useMemo } from 'react'
import { sewnColours } from '../../shared/document/edits/design-colours'
import { objectCount } from '../../shared/document/edits/words'
import { shapesNamed } from '../../shared/document/named-shapes'
import type { Shape } from '../../shared/document/shape'
import { type Box, boxHeight, boxWidth } from '../../shared/geometry/box'
import { boxTransformed } from '../../shared/geometry/transform'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { sewsOnNote, stopLines } from '../../shared/machine-files/stop-lines'
import { machinePaceOf, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { formatNumber, type TextValues, useTranslation } from '../localisation'
import { openScreen } from '../open-screens'
import { usePreferences } from '../preferences/preferences'
import { shapesBox } from '../stage/objects/boxes'
import { useWholeFigures } from '../stitches/whole-design'
import { useTool } from '../tool-kit/armed-tool'
import { TOOLS } from '../tools/tool-table'
import { formatSize, formatSizeCompact, UNIT_SUFFIX } from '../units/lengths'
import { useUnitSystem } from '../units/unit-system'
import { writtenSewTime } from '../units/written-sew-time'
import { useLiveEdit } from '../view/live-edit'
import { useViewedFile } from '../view/viewed-file'
import styles from './DesignInfoBar.module.css'
import { Fact } from './Fact'
import { PreflightButton } from './PreflightButton'
import { ThreadSwatches } from './ThreadSwatches'

/**
 * Chooses between two sets of facts. A viewed file is described only while the design has no
 * closed shape; as soon as there is one, the bar speaks of the design and offers the preflight
 * button.
 */
export function DesignInfoBar() {
  const { t } = useTranslation()
  const viewed = useViewedFile()
  const canSew = useDesign(({ shapes }) => shapes.some(({ closed }) => closed))
  const isFile = viewed && !canSew
  return (
    <section className={styles.bar} aria-label={t('app.designInfoBar.aboutDesign')}>
      <dl className={styles.facts}>{isFile ? <FileFacts /> : <DesignFacts />}</dl>
      {!isFile && <PreflightButton />}
    </section>
  )
}

/**
 * Takes its facts from two sources. Objects, sizes and colours are worked out from the shapes and
 * are current at each render; stitches, time, changes and trims come from the figures, which may
 * lag behind and are marked as old while counting goes on.
 */
function DesignFacts() {
  const { t } = useTranslation()
  const text = (key: string, values?: TextValues) => t(`app.designInfoBar.${key}`, values)
  const { figures, isCounting } = useWholeFigures()
  const shapes = useDesign((design) => design.shapes)
  const selection = useSelection()
  // Built again only when the shapes or the selection change, not each time the figures or the
  // preferences do.
  const selected = useMemo(() => shapesNamed(shapes, selection), [shapes, selection])
  const unit = useUnitSystem()
  const preferences = usePreferences()
  const v = UNIT_SUFFIX[unit]
  // Until there are figures all three counts are 0, which counted and SewTime show as a dash.
  const { stitches = 0, colourChanges = 0, trims = 0 } = figures ?? {}
  // Looks at the stitches, not at the count it is given: a design of 5000 stitches without trims
  // shows 0 trims, while one without stitches shows a dash, since nothing is known of its trims
  // yet.
  const counted = (count: number) => (stitches ? formatNumber(count) : '—')
  // Seven colours or more switch to the tip that speaks of the first six; the number beside the
  // swatches still counts them all.
  const colours = useMemo(() => sewnColours(shapes), [shapes])
  return (
    <>
      <Fact name="objects" tip={text('objectsDesignShapesLetteringLines')}>
        {formatNumber(objectCount(shapes))}
      </Fact>
      <Fact name="size" tip={text('designSizeBoundingBoxEvery', { v })}>
        <Size shapes={shapes} />
      </Fact>
      {selected.length > 0 && (
        <Fact name="selection" tip={text('selectionSize', { count: objectCount(selected), v })}>
          <Size shapes={selected} />
        </Fact>
      )}
      <Fact name="stitches" tip={text('everyNeedlePenetrationMachineWill')} isOld={isCounting}>
        {counted(stitches)}
      </Fact>
      <SewTime stitches={stitches} colourChanges={colourChanges} trims={trims} isOld={isCounting} />
      <Fact name="colors" tip={text(colours.length > 6 ? 'threadColoursFirstSix' : 'threadColours')}>
        <ThreadSwatches colours={colours} />
        {formatNumber(colours.length)}
      </Fact>
      <Fact
        name="changes"
        tip={[text('threadChangesMachineWillStop'), ...stopLines(figures), sewsOnNote(figures, preferences)]
          .filter(Boolean)
          .join('\n')}
        isOld={isCounting}
      >
        {counted(colourChanges)}
      </Fact>
      <Fact name="trims" tip={text('threadTrimsBetweenObjectsSew')} isOld={isCounting}>
        {counted(trims)}
      </Fact>
      <DrawingTool />
    </>
  )
}

/** What the next clicks on the canvas will draw. */
function DrawingTool() {
  const { t } = useTranslation()
  const tool = useTool()
  // With no tool armed, the entry of the select tool stands in, so there is always an entry to
  // read from.
  const { dock, icon, name } = tool ? TOOLS[tool] : TOOLS.select
  // Tools without a dock, and those that select and edit, draw nothing, so the fact is left out.
  if (!dock || dock === 'selectAndEdit') return null
  return (
    <Fact name="tool" icon={icon} tip={t('app.designInfoBar.toolArmedCanvas')}>
      {t(name)}
    </Fact>
  )
}

/** What the file says that lies over a design without objects. */
function FileFacts() {
  const { t } = useTranslation()
  const unit = useUnitSystem()
  // The assertion holds because DesignInfoBar renders this component only while a file is viewed.
  // Rendered elsewhere without that check, it would throw here.
  const { fileName, stitchCount, colorCount, colourChanges, trims, widthMm, heightMm, runs } =
    useViewedFile()!
  // A Set keeps the first occurrence of each colour, in sewing order: runs in red, blue and red
  // give two swatches, red and then blue.
  const colours = [...new Set(runs.map(({ color }) => color))]
  const text = (key: string, values?: TextValues) => t(`app.designInfoBar.${key}`, values)
  return (
    <>
      <Fact name="stitches" tip={text('needlePenetrationsOpenedFileJumps')}>
        {formatNumber(stitchCount)}
      </Fact>
      <SewTime stitches={stitchCount} {...{ colourChanges, trims }} />
      <Fact name="colors" tip={text('threadColoursOpenedFile')}>
        <ThreadSwatches colours={colours} />
        {formatNumber(colorCount)}
      </Fact>
      <Fact name="size" tip={text('openedFileSSizeWidth', { v: UNIT_SUFFIX[unit] })}>
        {formatSizeCompact(widthMm, heightMm, unit)}
      </Fact>
      <Fact name="source" tip={text('readOpenedFileNotYour')}>
        {fileName}
      </Fact>
    </>
  )
}

interface SewTimeProps {
  stitches: number
  colourChanges: number
  trims: number
  /**
   * Left out for a file, whose figures are read from it and not counted again.
   */
  isOld?: boolean
}

/** A press leads to where the machine's speed is set. */
function SewTime({ stitches, colourChanges, trims, isOld }: SewTimeProps) {
  // Serves the design and the file alike: both hand in plain counts, and the pace comes from the
  // preferences, so a new machine speed changes the time without a new count of stitches.
  const { t } = useTranslation()
  const pace = machinePaceOf(usePreferences())
  // A pace with variance gets the tip for real-world time; both tips are given the speed.
  const tip = t(`app.designInfoBar.${pace.variance ? 'estimatedTimeRealWorld' : 'estimatedTime'}`, {
    speed: pace.spm,
  })
  // Without stitches there is a dash and no time, so that colour changes or trims alone never add
  // up to one.
  const time = stitches ? writtenSewTime(sewTimeSeconds(stitches, colourChanges, trims, pace)) : '—'
  return (
    <Fact name="estTime" tip={tip} isOld={isOld}>
      <button
        type="button"
        aria-label={`${t('app.designInfoBar.estTime')} ${time}`}
        onClick={() => openScreen('settings', { page: 'general' })}
      >
        {time}
      </button>
    </Fact>
  )
}

/** The room that objects take, as it would be if the user let go of them now. */
function Size({ shapes }: { shapes: readonly Shape[] }) {
  // Used for the whole design and for the selection, so both follow a drag by the same rule.
  const unit = useUnitSystem()
  const live = useLiveEdit()
  const box = shapesBox(shapes)
  // Without a box there is nothing to measure, as in a design without shapes.
  if (!box) return '—'
  // The transform counts only if every shape given takes part in the edit. When one of three
  // objects is dragged, the size of the selection follows it, while that of the design keeps to
  // the stored shapes until the edit is done.
  const isDragged = live?.transform && shapes.every((shape) => live.shapes.has(shape))
  // Transforms the finished box and not each shape, which keeps the work per pointer move small.
  const shown: Box = isDragged ? boxTransformed(box, live.transform!) : box
  return formatSize(boxWidth(shown) / UNITS_PER_MM, boxHeight(shown) / UNITS_PER_MM, unit)
}
