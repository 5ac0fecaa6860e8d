// Every control of the kit in its states, on one page: the address of the window with "#kit" shows it.
import { type ReactNode, useState } from 'react'
import { Icon, type IconName } from '../icons'
import { DRAWINGS } from '../icons/drawings'
import { t, withDecimals } from '../localisation'
import { AppearanceSettings } from '../theme/AppearanceSettings'
import {
  AttrGroup,
  Button,
  Checkbox,
  ChoiceCard,
  CollapsibleSection,
  ColourField,
  Dialog,
  EmptyState,
  IconButton,
  InfoTip,
  LengthField,
  ListRow,
  MenuButton,
  type MenuEntry,
  Notice,
  NumberField,
  Popover,
  Progress,
  RadioCards,
  Row,
  Screen,
  Segments,
  Select,
  SliderField,
  Spinner,
  Swatch,
  Tabs,
  TextArea,
  TextField,
  Toggle,
} from '../ui'
import { UNIT_SYSTEMS } from '../units/lengths'
import { setUnitSystem, useUnitSystem } from '../units/unit-system'
import styles from './KitSheet.module.css'
import { StitchPictures, Threads } from './SewingPictures'
import { Stages } from './Stages'

/**
 * The entries cover a shortcut, an icon, a check mark, a disabled entry and submenus two deep,
 * "Sewing order" and in it "By colour". A null parts one group of entries from the next. No entry
 * has an action, so choosing one runs nothing of this page. Both menu buttons in Buttons use this
 * one list.
 */
const MENU: MenuEntry[] = [
  { label: 'Cut', icon: 'copy', keys: 'CmdOrCtrl+X' },
  { label: 'Copy', icon: 'copy', keys: 'CmdOrCtrl+C' },
  { label: 'Paste', keys: 'CmdOrCtrl+V', disabled: true },
  null,
  { label: 'Snap to edges', checked: true },
  {
    label: 'Sewing order',
    submenu: [
      { label: 'First', keys: 'CmdOrCtrl+Shift+PageUp' },
      { label: 'Earlier', keys: 'CmdOrCtrl+PageUp' },
      null,
      { label: 'By colour', submenu: [{ label: 'Light to dark' }, { label: 'Dark to light' }] },
    ],
  },
  null,
  { label: 'Delete', icon: 'bin', keys: 'Delete' },
]

/**
 * Shared by the selects in Fields, Panel and Overlays. Their starting values "fill" and "satin"
 * must stay among these values, or those selects would start with a value that no option has.
 * Options of one group stand next to each other; one carries a hint and one is disabled, so that
 * an open list shows these states too.
 */
const STITCHES = [
  { value: 'fill', label: 'Fill', group: 'Solid' },
  { value: 'satin', label: 'Satin', group: 'Solid' },
  { value: 'gradientFill', label: 'Gradient fill', hint: 'new', group: 'Solid' },
  { value: 'honeycomb', label: 'Honeycomb', group: 'Open' },
  { value: 'stippling', label: 'Stippling', group: 'Open' },
  { value: 'photo', label: 'Photo stitch', group: 'Open', disabled: true },
]

/**
 * Lists reads these colours by position: the first four belong to its four rows, and all seven
 * become swatches. Keep at least four, or a row would get no colour, and keep each one different,
 * because the colour is also the React key of its swatch.
 */
const THREADS = ['#c92a45', '#f2b11c', '#16884a', '#1f6fe0', '#7044d4', '#fdfcfa', '#1b1b1c']

/**
 * Holds no state of its own. Each section keeps what is tried out in it, so a press in one redraws
 * that section and not the whole page. Panel and Lists bring a frame of their own with the panel
 * class; the other sections stand in a Card.
 */
export function KitSheet() {
  return (
    <div className={styles.sheet}>
      <ThemeBar />
      <div className={styles.columns}>
        <Buttons />
        <Choices />
        <Fields />
        <Panel />
        <Messages />
        <Overlays />
        <Lists />
        <Icons />
        <Card title="Stitches">
          <StitchPictures />
        </Card>
        <Card title="Threads">
          <Threads />
        </Card>
        <Card title="Stages">
          <Stages />
        </Card>
      </div>
    </div>
  )
}

/**
 * The unit is read with useUnitSystem and written with setUnitSystem instead of being kept here,
 * so the length fields further down can be seen in either unit system. Each value of UNIT_SYSTEMS
 * needs a text under "settings.units." for its segment.
 */
function ThemeBar() {
  // The dialog is mounted only while this is true, so whatever AppearanceSettings keeps in
  // component state starts afresh at each opening.
  const [open, setOpen] = useState(false)
  return (
    <header className={styles.bar}>
      <strong>Controls</strong>
      <Button icon="settings" onClick={() => setOpen(true)}>
        Appearance
      </Button>
      <Segments
        label="Units"
        options={UNIT_SYSTEMS.map((value) => ({ value, label: t(`settings.units.${value}`) }))}
        value={useUnitSystem()}
        onChange={setUnitSystem}
      />
      {open && (
        <Dialog title="Appearance" width={820} onClose={() => setOpen(false)} closesOnPressOutside>
          <AppearanceSettings />
        </Dialog>
      )}
    </header>
  )
}

/**
 * The children follow the heading directly, with no element around them, so the layout of the card
 * class applies to each child itself. A section that wants controls side by side has to wrap them
 * in Line.
 */
function Card({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className={styles.card}>
      <h2>{title}</h2>
      {children}
    </section>
  )
}

/**
 * Puts controls side by side that would otherwise be separate children of the card.
 */
const Line = ({ children }: { children: ReactNode }) => <div className={styles.line}>{children}</div>

/**
 * Each line varies one thing: the looks, the same looks disabled, the sizes, and then the buttons
 * with only an icon. The disabled Export button has a reason besides its tip, to show how a button
 * explains why it can't be pressed. Apart from the eye, the buttons have no handler.
 */
function Buttons() {
  // Starts as true so that the pressed look is visible without a click; each click on the eye
  // turns it round.
  const [pressed, setPressed] = useState(true)
  return (
    <Card title="Buttons">
      <Line>
        <Button look="primary" icon="disk" tip="Save the design" keys="CmdOrCtrl+S">
          Save
        </Button>
        <Button>Plain</Button>
        <Button look="quiet">Quiet</Button>
        <Button look="danger" icon="bin">
          Delete
        </Button>
      </Line>
      <Line>
        <Button look="primary" disabled tip="Export" reason="The design has no objects yet.">
          Export
        </Button>
        <Button disabled>Plain</Button>
        <Button look="quiet" disabled>
          Quiet
        </Button>
        <Button look="danger" disabled>
          Delete
        </Button>
      </Line>
      <Line>
        <Button size="small">Small</Button>
        <Button size="medium">Medium</Button>
        <Button size="large">Large</Button>
        <Button size="large" look="primary">
          Large
        </Button>
      </Line>
      <Line>
        <IconButton icon="copy" label="Duplicate" keys="CmdOrCtrl+D" />
        <IconButton icon="eye" label="Show" pressed={pressed} onClick={() => setPressed(!pressed)} />
        <IconButton icon="settings" label="Settings" disabled />
        <IconButton icon="close" size="small" label="Close" />
        <IconButton icon="close" size="large" label="Close" />
        <MenuButton label="More" items={MENU} compact />
        <MenuButton label="Arrange" items={MENU} />
      </Line>
    </Card>
  )
}

/**
 * The groups with a choice to make are controlled: their value comes from the state here and
 * onChange writes it back. The disabled and mixed ones have a fixed value and an empty onChange,
 * so they keep showing their state. The two ChoiceCards at the end have neither value nor handler.
 */
function Choices() {
  // Must be one of the three values that the options are built from, since those words serve as
  // both value and label.
  const [corner, setCorner] = useState('round')
  // The segments of this group show only icons, but still need their labels as names for the
  // icons.
  const [view, setView] = useState('solid')
  // Four controls share this value: Overlap and PES show it, Off and DST show its opposite.
  // Starting from true, switching Off on hands over true, setOn gets false, and Overlap and PES go
  // out while DST is ticked.
  const [on, setOn] = useState(true)
  const [machine, setMachine] = useState('single')
  return (
    <Card title="Choices">
      <Line>
        <Segments
          label="Corners"
          options={['sharp', 'round', 'bevel'].map((value) => ({ value, label: value }))}
          value={corner}
          onChange={setCorner}
        />
        <Segments
          label="View"
          size="small"
          options={[
            { value: 'solid', label: 'Solid', icon: 'eye', iconOnly: true },
            { value: 'stitch', label: 'Stitch', icon: 'pencil', iconOnly: true },
          ]}
          value={view}
          onChange={setView}
        />
      </Line>
      <Line>
        <Toggle label="Overlap" checked={on} onChange={setOn} />
        <Toggle label="Off" checked={!on} onChange={(off) => setOn(!off)} />
        <Toggle label="Disabled" checked disabled onChange={() => {}} />
      </Line>
      <Line>
        <Checkbox label="PES" checked={on} onChange={setOn} />
        <Checkbox label="Some" mixed checked={false} onChange={() => {}} />
        <Checkbox label="DST" checked={!on} onChange={(off) => setOn(!off)} />
        <Checkbox label="Disabled" checked disabled onChange={() => {}} />
      </Line>
      <RadioCards
        label="Machine"
        columns={2}
        options={[
          { value: 'single', title: 'One needle', detail: 'Stops for each colour', badge: 'Usual' },
          { value: 'multi', title: 'Several needles', detail: 'Changes colours itself' },
        ]}
        value={machine}
        onChange={setMachine}
      />
      <ChoiceCard icon="disk" title="Save" detail="Save the design, then carry on." usual />
      <ChoiceCard icon="bin" title="Don’t save" detail="Discard the unsaved changes." />
    </Card>
  )
}

/**
 * Text fields report through onChange, number and length fields through onCommit, so a number
 * reaches the state only once the field commits it. The fields named Wrong and Disabled keep a
 * fixed value, which holds their look in place.
 */
function Fields() {
  const [name, setName] = useState('Rose and garden')
  const [search, setSearch] = useState('heart')
  const [notes, setNotes] = useState('Sew on cotton with a tear-away stabiliser.')
  // The select named Nothing writes here too, but its own value stays null. Choosing Fill in it
  // therefore changes the first select to Fill, while it goes on showing "Mixed".
  const [stitch, setStitch] = useState('satin')
  // The type allows null because the number fields work with it: Angle below is given null and
  // shows its placeholder "Mixed" in place of a number. The copies run from 1 to 99 without
  // decimals.
  const [count, setCount] = useState<number | null>(4)
  // In millimetres, and shared by W and H. Committing 90 in either field makes both show the same
  // length. Both fields give the limits 1 and 500 in millimetres as well, whatever unit is on
  // show.
  const [width, setWidth] = useState<number | null>(84.5)
  return (
    <Card title="Fields">
      <TextField label="Name" value={name} onChange={setName} after=".qndl" />
      <TextField
        label="Search"
        icon="search"
        placeholder="Search shapes"
        value={search}
        onChange={setSearch}
        clearLabel="Clear"
      />
      <TextField label="Wrong" value="a/b" onChange={() => {}} invalid />
      <TextField label="Disabled" value="Not now" onChange={() => {}} disabled />
      <TextArea label="Notes" value={notes} onChange={setNotes} />
      <Line>
        <Select label="Stitch" options={STITCHES} value={stitch} onChange={setStitch} />
        <Select label="Nothing" options={STITCHES} value={null} onChange={setStitch} placeholder="Mixed" />
        <Select label="Disabled" options={STITCHES} value="fill" onChange={setStitch} disabled />
      </Line>
      <div className={styles.pair}>
        <LengthField label="W" showLabel valueMm={width} onCommit={setWidth} minMm={1} maxMm={500} />
        <LengthField label="H" showLabel valueMm={width} onCommit={setWidth} minMm={1} maxMm={500} />
        <NumberField label="Copies" value={count} onCommit={setCount} min={1} max={99} decimals={0} />
        <NumberField label="Angle" value={null} onCommit={() => {}} unit="°" placeholder="Mixed" disabled />
      </div>
    </Card>
  )
}

/**
 * The two live sliders split their work: onPreview moves the value, and onCommit only counts. A
 * new slider here needs onPreview to write its value, or it would stay where it is.
 */
function Panel() {
  // The unit text shows the distance between rows as 1 / density: 4.5 gives 0.22 mm, and the
  // lowest value of 0.2 gives 5 mm, so the division never meets zero. The tone tests 12 before 8,
  // because 13 is above both and has to come out as danger; 10 is a warning, and 8 itself has no
  // tone.
  const [density, setDensity] = useState(4.5)
  // Whole degrees from 0 to 359. As the slider wraps at 360, that value would be the same
  // direction as 0 and is left out of the range.
  const [angle, setAngle] = useState(30)
  const [under, setUnder] = useState(true)
  const [stitch, setStitch] = useState('fill')
  // Counts the commits of both sliders together, apart from their previews. The summary of the
  // "Ties & travels" section shows the number, which makes visible how often a slider commits
  // while it is moved.
  const [commits, setCommits] = useState(0)
  // The section ids begin with "kit.", which keeps them apart from those of the lettering panel,
  // which begin with "lettering-".
  return (
    <div className={styles.panel}>
      <CollapsibleSection id="kit.attributes" label="Shape attributes" summary="Fill">
        <Row label="Stitch type">
          <Select label="Stitch type" wide options={STITCHES} value={stitch} onChange={setStitch} />
        </Row>
        <AttrGroup title="Stitching">
          <Row label="Density" unit={t('app.densityHint.apart', { mm: withDecimals(1 / density, 2) })}>
            <SliderField
              label="Density"
              value={density}
              min={0.2}
              max={20}
              step={0.05}
              tone={density > 12 ? 'danger' : density > 8 ? 'warning' : undefined}
              onPreview={setDensity}
              onCommit={() => setCommits(commits + 1)}
            />
          </Row>
          <Row label="Direction" unit="°">
            <SliderField
              label="Direction"
              value={angle}
              min={0}
              max={359}
              step={1}
              wrapAt={360}
              decimals={0}
              onPreview={setAngle}
              onCommit={() => setCommits(commits + 1)}
            />
          </Row>
          <Row label="Pull comp" unit="mm">
            <SliderField
              label="Pull comp"
              value={0.2}
              min={0}
              max={2}
              step={0.05}
              disabled
              onPreview={() => {}}
              onCommit={() => {}}
            />
            <InfoTip label="About pull compensation">
              Thread pulls the fabric together. Compensation sews every row a little wider.
            </InfoTip>
          </Row>
          <Toggle row label="Underlay" checked={under} onChange={setUnder} />
        </AttrGroup>
        <AttrGroup title="Appliqué" unavailable="Only closed regions can become an appliqué." />
      </CollapsibleSection>
      <CollapsibleSection
        id="kit.ties"
        label="Ties & travels"
        defaultOpen={false}
        summary={`${commits} commits`}
      >
        <Toggle row label="Tie in" checked onChange={() => {}} />
      </CollapsibleSection>
    </div>
  )
}

/**
 * Holds no state: the notices with an empty onClose can be closed as far as they know, but stay on
 * the page. The floating notice stands among the others here. Progress appears once with a value
 * and once without, for work whose share done isn't known.
 */
function Messages() {
  return (
    <Card title="Messages">
      <Notice title="Sewn last.">The border is sewn after the fill.</Notice>
      <Notice kind="success" title="Exported." actions={<Button size="small">Show file</Button>}>
        rose.pes, 12,480 stitches
      </Notice>
      <Notice kind="warning" title="Dense." onClose={() => {}}>
        This fill is heavier than most fabrics bear.
      </Notice>
      <Notice kind="error" title="Not saved." onClose={() => {}}>
        The folder is read-only. Choose another one.
      </Notice>
      <Notice kind="success" title="Auto-fix" floating onClose={() => {}}>
        Closed 3 gaps between objects.
      </Notice>
      <Line>
        <Spinner />
        <Progress label="Sewing" value={0.62} />
        <Progress label="Working" />
      </Line>
    </Card>
  )
}

/**
 * The dialog, the question and the screen share one state, so at most one of them is open, and
 * opening another replaces it. Export in the dialog and Convert on the screen both lead to the
 * question in this way. The popover has a state of its own and doesn't take part in this.
 */
function Overlays() {
  // Runs once, at the first render, and takes the starting window from the address:
  // "?open=screen#kit" shows the screen at once. The query has to stand before the hash, as
  // location.search leaves out what follows it. Without the parameter the state is null, and a
  // word that matches none of the three names opens nothing.
  const [open, setOpen] = useState<'dialog' | 'question' | 'screen' | null>(
    () => (new URLSearchParams(location.search).get('open') as 'dialog') || null,
  )
  // Says both whether the popover is open and which element it belongs to. The first press stores
  // the button, a second press clears it. The handler reads currentTarget, which is the button
  // even if something inside it was hit, and must read it straight away, since it is null once the
  // event is over.
  const [anchor, setAnchor] = useState<Element | null>(null)
  // Closes whichever of the three windows is open and leaves the popover alone. All three answers
  // of the question use it, as nothing is saved or discarded here.
  const close = () => setOpen(null)
  return (
    <Card title="Over the window">
      <Line>
        <Button onClick={() => setOpen('dialog')}>Dialog</Button>
        <Button onClick={() => setOpen('question')}>Question</Button>
        <Button onClick={() => setOpen('screen')}>Screen</Button>
        <Button onClick={(event) => setAnchor(anchor ? null : event.currentTarget)}>Popover</Button>
      </Line>
      {anchor && (
        <Popover anchor={anchor} label="Example" takesFocus onClose={() => setAnchor(null)}>
          <AttrGroup title="Guide picture">
            <Toggle row label="Show" checked onChange={() => {}} />
            <Select label="Stitch" options={STITCHES} value="fill" onChange={() => {}} />
          </AttrGroup>
        </Popover>
      )}
      {open === 'question' && (
        <Dialog
          title="Unsaved changes"
          icon="warning"
          tone="warning"
          alert
          onClose={close}
          actions={
            <>
              <Button size="large" onClick={close}>
                Cancel
              </Button>
              <Button size="large" onClick={close}>
                Don’t save
              </Button>
              <Button size="large" look="primary" data-first-focus onClick={close}>
                Save
              </Button>
            </>
          }
        >
          <strong>Rose</strong> has unsaved changes. What would you like to do before closing it?
        </Dialog>
      )}
      {open === 'dialog' && (
        <Dialog
          title="Export as a set"
          width={560}
          onClose={close}
          aside="3 files"
          actions={
            <Button size="large" look="primary" onClick={() => setOpen('question')}>
              Export…
            </Button>
          }
        >
          <Row label="Size">
            <LengthField label="Size" valueMm={100} onCommit={() => {}} />
          </Row>
          <Row label="Stitch type">
            <Select label="Stitch type" wide options={STITCHES} value="fill" onChange={() => {}} />
          </Row>
        </Dialog>
      )}
      {open === 'screen' && (
        <Screen
          title="Convert files"
          icon="again"
          onClose={close}
          actions={
            <Button size="large" look="primary" onClick={() => setOpen('question')}>
              Convert
            </Button>
          }
        >
          <EmptyState icon="folder" title="No files yet" actions={<Button>Choose files…</Button>}>
            Drop stitch files here, or choose a folder with them.
          </EmptyState>
        </Screen>
      )}
    </Card>
  )
}

/**
 * Two ways of choosing from one index: the rows of the list and the swatches below them both read
 * and write the same row.
 */
function Lists() {
  // The list below is handed to Tabs whatever this says; no other content is made for Colours or
  // Text.
  const [tab, setTab] = useState('objects')
  // Starts at 1, which is Rose in the list and the second colour among the swatches. There are
  // seven swatches but four rows, so choosing the sixth swatch sets 5 and leaves no row selected.
  const [row, setRow] = useState(1)
  // Leaf stands here twice, so a name can't serve as the key and the position does. The position
  // also gives each row its example state: the rows after Rose are indented, the last one is
  // dimmed, and the details run 412, 824, 1236, 1648.
  const names = ['Stem', 'Rose', 'Leaf', 'Leaf']
  // Each row is told twice that it is selected, by aria-selected for assistive technology and by
  // selected for the kit. Both use the same test and must change together.
  return (
    <div className={styles.panel}>
      <Tabs
        label="Design"
        wide
        tabs={[
          { id: 'objects', label: 'Objects', count: names.length },
          { id: 'colours', label: 'Colours' },
          { id: 'text', label: 'Text' },
        ]}
        value={tab}
        onChange={setTab}
      >
        <div className={styles.list} role="listbox" aria-label="Objects" tabIndex={-1}>
          {names.map((name, index) => (
            <ListRow
              // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list
              key={index}
              role="option"
              aria-selected={index === row}
              selected={index === row}
              dimmed={index === 3}
              depth={index > 1 ? 1 : 0}
              detail={`${(index + 1) * 412}`}
              picture={<Swatch color={THREADS[index]} label={name} size={16} />}
              tools={<IconButton icon="eye" size="small" label="Hide" />}
              onClick={() => setRow(index)}
            >
              {name}
            </ListRow>
          ))}
        </div>
      </Tabs>
      <div className={styles.swatches}>
        {THREADS.map((color, index) => (
          <Swatch
            key={color}
            color={color}
            label={color}
            selected={index === row}
            onClick={() => setRow(index)}
          />
        ))}
        <Swatch color={null} label="No colour" />
        <ColourField label="Any colour" value={THREADS[0]} onCommit={() => {}} />
      </div>
    </div>
  )
}

/**
 * Goes through DRAWINGS itself, so a new drawing appears here without a change. Object.keys
 * returns plain strings, hence the cast to IconName. Each icon is drawn at its default size and at
 * 20, with its name as the tip.
 */
function Icons() {
  return (
    <Card title="Icons">
      <div className={styles.icons}>
        {(Object.keys(DRAWINGS) as IconName[]).map((name) => (
          <span key={name} data-tip={name}>
            <Icon name={name} />
            <Icon name={name} size={20} />
          </span>
        ))}
      </div>
    </Card>
  )
}
