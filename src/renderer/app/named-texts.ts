// Texts that the window finds by the names of its own tables. A line here is an error while a name has no text in the
// English group that it points to.
import type { UnsavedDoing } from '../../bridge/dialogs'
import type { Unwritten } from '../../bridge/files'
import type { SewPathTool } from '../../bridge/sew-path'
import type { UpdateState } from '../../bridge/updates'
import type { en } from '../../locales'
import type { Texts } from '../../locales/named-texts'
import type { SewOrderMove } from '../../shared/document/edits/sew-order-moves'
import type { MatchQuality } from '../../shared/threads/nearest'
import type { GuideId } from '../help/guides'
import type { TourSlideId } from '../onboarding/QuickTour'
import type { SettingsPageId } from '../settings/pages'
import type { AccentId, ThemeId } from '../theme/themes'
import type { CloseShapeAction } from '../tools/close-shape/action'
import type { HolePresetId } from '../tools/hole/placing-hole'
import type { NotCut } from '../tools/slice/targets'
import type { UnitSystem } from '../units/lengths'
import type { ViewToggle } from '../view/view-toggles'

type Appearance = typeof en.settings.appearance
type NotClosed = Extract<CloseShapeAction, { kind: 'none' }>
/** The hoopings have their button elsewhere. */
type RibbonToggle = Exclude<ViewToggle, 'hoopings'>

export type WindowTexts = [
  Texts<typeof en.app.closeShape, Exclude<CloseShapeAction['kind'], 'none'> | NotClosed['why']>,
  Texts<typeof en.app.holePresets, HolePresetId>,
  Texts<typeof en.app.notCut, NotCut['why']>,
  Texts<typeof en.app.ribbon, RibbonToggle | `${RibbonToggle}Tip`>,
  Texts<typeof en.app.sewOrderButtons, SewOrderMove>,
  Texts<typeof en.app.unwrittenNotice, Unwritten['what'] | `${Unwritten['what']}Reason`>,
  Texts<typeof en.helpLinks.guides, GuideId>,
  Texts<Appearance['accents'], AccentId>,
  Texts<Appearance['themes'], ThemeId>,
  Texts<typeof en.onboarding.tour, TourSlideId>,
  Texts<(typeof en.onboarding.tour)[TourSlideId], 'eyebrow' | 'title' | 'text'>,
  Texts<typeof en.settings.pages, SettingsPageId>,
  Texts<(typeof en.settings.pages)[SettingsPageId], 'name' | 'description' | 'keywords'>,
  Texts<typeof en.settings.units, UnitSystem>,
  Texts<typeof en.settings.updates.status, UpdateState['status']>,
  Texts<typeof en.sewPath.tips, SewPathTool>,
  Texts<typeof en.sewPath.tools, SewPathTool>,
  Texts<typeof en.threads.quality, MatchQuality>,
  Texts<typeof en.unsaved.doing, UnsavedDoing>,
]
