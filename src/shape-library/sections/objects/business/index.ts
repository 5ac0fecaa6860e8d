/*
 * Gathers the business drawings into one exported section, giving each an id, a title and, for the
 * full designs, search words. The drawing itself is done in the charts, desk and office modules,
 * whose functions are handed over uncalled, so the table says what exists and not how it looks.
 * Line art and badges take another path: they bring no drawing function but name the id of a
 * design from the same table. A change to such a design's drawing can therefore show in its
 * variants as well, while a change to its id must be repeated there by hand.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as charts from './charts'
import * as desk from './desk'
import * as office from './office'

/**
 * Ids are plain strings, so they must stay unique, and 'bizPieChart', 'bizStapler', 'bizDeskLamp'
 * and 'bizBriefcase' must keep matching the entries at the end that refer to them. The geometric
 * shapes are not derived in this way: each has its own drawing function with straight edges, so
 * altering the ordinary briefcase or pie leaves its geometric counterpart as it was. The scale of
 * a badge sets how large the design sits in its frame.
 */
export const shapes = section(
  design(
    'bizBriefcase',
    'Leather briefcase with its handle',
    'briefcase, business, office, work, leather case',
    office.briefcase,
  ),
  design(
    'bizLaptopOpen',
    'Open laptop with a plain screen',
    'laptop, notebook computer, office, work, business',
    desk.laptop,
  ),
  design(
    'bizDeskLamp',
    'Desk lamp with a swing arm',
    'desk lamp, swing arm lamp, office, study, light',
    desk.deskLamp,
  ),
  design(
    'bizBarChart',
    'Bar chart of rising bars',
    'bar chart, graph, growth, business, statistics',
    charts.barChart,
  ),
  design(
    'bizPieChart',
    'Pie chart with a slice pulled out',
    'pie chart, chart, statistics, business, report',
    charts.pieChart,
  ),
  design(
    'bizIdeaBulb',
    'Bright idea lightbulb with rays',
    'idea, lightbulb, bright idea, inspiration, business',
    desk.ideaBulb,
  ),
  design(
    'bizHandshake',
    'Business handshake',
    'handshake, deal, agreement, partnership, business',
    office.handshake,
  ),
  design(
    'bizClipboard',
    'Clipboard with a checklist',
    'clipboard, checklist, office, tasks, business',
    charts.clipboard,
  ),
  design(
    'bizDocuments',
    'Stack of documents with a turned corner',
    'documents, paperwork, pages, office, file',
    charts.documents,
  ),
  design('bizPaperClip', 'Paper clip', 'paper clip, clip, stationery, office, attachment', desk.paperClip),
  design(
    'bizStapler',
    'Office stapler in profile',
    'stapler, stationery, office, desk, staples',
    desk.stapler,
  ),
  design(
    'bizOfficeChair',
    'Swivel office chair on castors',
    'office chair, swivel chair, desk chair, office, furniture',
    office.officeChair,
  ),
  design(
    'bizFilingCabinet',
    'Three-drawer filing cabinet',
    'filing cabinet, drawers, office, files, furniture',
    office.filingCabinet,
  ),
  design(
    'bizDeskComputer',
    'Desk with its computer and keyboard',
    'desk, computer, workstation, office, monitor',
    office.deskComputer,
  ),
  design(
    'bizPrintingCalculator',
    'Printing calculator with its paper tape',
    'calculator, adding machine, accounts, office, paper tape',
    desk.printingCalculator,
  ),
  design(
    'bizLanyard',
    'Name badge on a lanyard',
    'name badge, lanyard, id card, conference, office',
    charts.nameBadge,
  ),
  design(
    'bizFlipChart',
    'Flip chart on its easel with a rising line',
    'flip chart, easel, presentation, meeting, business',
    charts.flipChart,
  ),
  design(
    'bizGeoGrowth',
    'Growth arrow over its axes (geometric)',
    'growth, arrow, chart, progress, geometric',
    charts.growthArrow,
  ),
  design(
    'bizGeoBriefcase',
    'Briefcase (geometric)',
    'briefcase, business, office, work, geometric',
    office.facetedBriefcase,
  ),
  design(
    'bizGeoPie',
    'Pie chart, one slice out (geometric)',
    'pie chart, chart, statistics, report, geometric',
    charts.facetedPie,
  ),
  design(
    'bizGeoPushPin',
    'Drawing pin in profile (geometric)',
    'drawing pin, push pin, thumbtack, notice board, geometric',
    desk.pushPin,
  ),
  lineArt('bizPieChartLine', 'Pie chart with a slice pulled out (line art)', 'bizPieChart'),
  lineArt('bizStaplerLine', 'Office stapler (line art)', 'bizStapler'),
  badge('bizDeskLampBadge', 'Desk lamp circle badge', 'bizDeskLamp', { scale: 0.65 }),
  badge('bizBriefcaseBadge', 'Briefcase square badge', 'bizBriefcase', { frame: 'square', scale: 0.68 }),
)
