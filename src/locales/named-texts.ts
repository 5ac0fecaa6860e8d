// Texts that the code finds by the names of its tables. A line here is an error while a name has no text in the English
// group that it points to; what a translation lacks is an error in the index of its language.
import type { CornerShape, CornerStyle } from '../shared/document/settings/corner-settings'
import type { TextSewStyle, TextTransformKind } from '../shared/document/text-object'
import type { FrameKind } from '../shared/frames/frame'
import type { FontKind } from '../shared/lettering/font-kinds'
import type { ScreenLevel } from '../shared/lettering/screen-level'
import type { TextTree } from '../shared/localisation'
import type { FrameStyle, MonogramColour, MonogramLayout } from '../shared/monogram/template'
import type { HoopingOrder } from '../shared/multi-hoop/order'
import type { PhotoBorder, PhotoLight, PhotoShape, PhotoStyle } from '../shared/photo-stitch/settings'
import type { StartViewMode } from '../shared/preferences/preferences'
import type { FindingCode, MessageOf, RemedyOf } from '../shared/preflight/checks'
import type { ResolvableCode } from '../shared/preflight/resolve-rules'
import type { RepairGroup, RepairToolId } from '../shared/repairs/tool-ids'
import type { NextObject } from '../shared/sewing/next-object'
import type { BuiltInChartId } from '../shared/threads/charts'
import type { en } from '.'

/** The forms of a plural have one name. */
type NameIn<Group> = keyof Group extends infer Key
  ? Key extends `${infer Name}_${'one' | 'other'}`
    ? Name
    : Key
  : never

/** The texts that are not there yet: translations need them, too. */
export type Texts<Group, Names extends NameIn<Group>> = {
  /**
   * Empty as long as English has a text for each name, because the constraint on Names asks for
   * the same thing. If Names is "a" or "b" and the group holds only "a", the constraint reports
   * the error and "b" remains here as a required entry. Plural endings are taken off before
   * comparing, so "b_one" and "b_other" count as "b".
   */
  readonly [Name in Exclude<Names, NameIn<Group>>]: string | TextTree
}

/**
 * Exists for the type checker alone and leaves nothing at run time. Its paths follow those of the
 * English catalogue, and each entry compares a union from the program with the group at that path.
 * A name added to such a union is therefore an error here until English has its text; an extra
 * text in a group is no error.
 */
export type NamedTexts = {
  readonly app: {
    readonly autoFixGroup: Texts<typeof en.app.autoFixGroup, RepairGroup>
    /**
     * A shape called "x" asks for two texts: "x" for its name and "xTip" for its tip.
     */
    readonly cornerShapes: Texts<typeof en.app.cornerShapes, CornerShape | `${CornerShape}Tip`>
    readonly cornerStyles: Texts<typeof en.app.cornerStyles, CornerStyle | `${CornerStyle}Tip`>
    /**
     * The names come from the "stitch" field of NextObject, so a new value there is checked
     * without a change here. Only the forms ending in "Label" and "Title" are asked for, not the
     * bare name.
     */
    readonly nextStitches: Texts<typeof en.app.nextStitches, `${NextObject['stitch']}${'Label' | 'Title'}`>
    /**
     * As both endings are combined with each style, one new sewing style needs two texts.
     */
    readonly textSewStyles: Texts<typeof en.app.textSewStyles, `${TextSewStyle}${'Label' | 'Hint'}`>
    readonly textTransform: Texts<typeof en.app.textTransform, TextTransformKind>
    /**
     * The view menu further down uses the same modes under their bare names. A new mode thus needs
     * three texts: a label and a tip here, and one entry there.
     */
    readonly viewModes: Texts<typeof en.app.viewModes, `${StartViewMode}${'Label' | 'Tip'}`>
  }
  readonly autofixPanel: {
    /**
     * An entry here is a group rather than a single text. This line checks only that the repair is
     * present; RepairTexts names the "label" and "desc" inside it.
     */
    readonly tools: Texts<typeof en.autofixPanel.tools, RepairToolId>
  }
  readonly fonts: {
    readonly kinds: Texts<typeof en.fonts.kinds, FontKind>
    /**
     * Runs over the same kinds as the line above, so a new kind of font needs both a name and a
     * hint.
     */
    readonly kindHints: Texts<typeof en.fonts.kindHints, FontKind>
    readonly verdicts: Texts<typeof en.fonts.verdicts, ScreenLevel>
  }
  readonly framePicker: {
    /**
     * "all" is added by hand because the picker's texts include a choice that does not narrow the
     * frames to one kind.
     */
    readonly kind: Texts<typeof en.framePicker.kind, FrameKind | 'all'>
  }
  readonly menu: {
    readonly viewMenu: Texts<typeof en.menu.viewMenu, StartViewMode>
  }
  readonly monogram: {
    readonly colour: Texts<typeof en.monogram.colour, MonogramColour>
    /**
     * The layout "none" is left out, so it may lack a hint without an error; the other layouts may
     * not.
     */
    readonly initialsHint: Texts<typeof en.monogram.initialsHint, Exclude<MonogramLayout, 'none'>>
    /**
     * A style "x" needs "x" and "xTitle".
     */
    readonly frameStyles: Texts<typeof en.monogram.frameStyles, FrameStyle | `${FrameStyle}Title`>
  }
  readonly multiHoop: {
    /**
     * English merges this group from a part known at the start and a part that comes later. The
     * check sees the merged result, so it does not matter which of the two holds the orders.
     */
    readonly orders: Texts<typeof en.multiHoop.orders, HoopingOrder>
  }
  readonly photoStitch: {
    readonly borders: Texts<typeof en.photoStitch.borders, PhotoBorder>
    readonly light: Texts<typeof en.photoStitch.light, PhotoLight | `${PhotoLight}Title`>
    readonly shapes: Texts<typeof en.photoStitch.shapes, PhotoShape>
    /**
     * Each photo style needs its name and a text ending in "Blurb", whereas light above pairs its
     * names with "Title".
     */
    readonly styles: Texts<typeof en.photoStitch.styles, PhotoStyle | `${PhotoStyle}Blurb`>
  }
  readonly preflight: {
    /**
     * Issues, messages and remedies are checked against three separate sets of names. A new
     * finding code is required here, and in the other two only as far as MessageOf and RemedyOf
     * yield a new name for it.
     */
    readonly issues: Texts<typeof en.preflight.issues, FindingCode>
    readonly msg: Texts<typeof en.preflight.msg, MessageOf>
    readonly rem: Texts<typeof en.preflight.rem, RemedyOf>
    /**
     * Covers only the codes that can be resolved, so a finding without an automatic fix needs no
     * rule text.
     */
    readonly resolve: { readonly rules: Texts<typeof en.preflight.resolve.rules, ResolvableCode> }
  }
  readonly settings: {
    readonly threadCharts: {
      /**
       * Only built-in charts are covered, since their ids are known to the type checker.
       */
      readonly origins: Texts<typeof en.settings.threadCharts.origins, BuiltInChartId>
    }
  }
}

/** Every repair has a name, and tells what it does. */
export type RepairTexts = Texts<(typeof en.autofixPanel.tools)[RepairToolId], 'label' | 'desc'>
