// What a layout, the orders of its hoopings and the problems of a split are called.
import { sectionTexts } from '../localisation'

export const multiHoop = {
  // stands in place of the number of a hooping that sews nothing
  none: 'none',
  frameName: 'Multi-Hoop: {{summary}}',
  summary: {
    size: '{{w}} × {{h}} mm',
    positions_one: '{{count}} position of {{size}}',
    positions_other: '{{count}} positions of {{size}}',
    hoopings_one: '{{count}} hooping of {{size}}',
    hoopings_other: '{{count}} hoopings of {{size}}',
  },
  problem: {
    anObject: 'An object',
    join: 'the {{a}}-{{b}} join',
    joinsBetween: 'the joins between hoopings {{list}}',
    aJoin: 'a join',
    outsideHooping: '{{name}} reaches outside the field of hooping {{hooping}}.',
    // join: one of the texts above
    tooBig:
      '{{name}} crosses {{join}} and fits no one hooping. Lettering and appliqué are never cut: make it smaller, or move the join.',
    layering:
      '{{name}} crosses {{join}}. Kept whole, it would be sewn out of order with what it overlaps, and lettering and appliqué are never cut: move the join.',
    noRoom:
      'Hooping {{hooping}} has room for one registration mark only: its overlap is full of thread. A wider overlap makes room.',
    noMark:
      'Hooping {{hooping}} has no room for a registration mark: its overlap is too narrow, or full of thread. Widen it, or line the hooping up by eye.',
    // the same of several hoopings; list: their numbers
    outsideHoopings: '{{name}} reaches outside the fields of hoopings {{list}}.',
    noRooms:
      'Hoopings {{list}} have room for one registration mark only: their overlaps are full of thread. Wider overlaps make room.',
    noMarks:
      'Hoopings {{list}} have no room for registration marks: their overlaps are too narrow, or full of thread. Widen them, or line the hoopings up by eye.',
    leftOut:
      '{{name}} belongs to a position of the frame that this layout leaves out: choose the frame again to lay out every position it needs.',
  },
}

export const hoopingText = sectionTexts('multiHoop', multiHoop)
