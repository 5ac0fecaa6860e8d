/*
 * Ties each group of the section to a function that imports its module when called, so nothing is
 * loaded before that.
 */
import type { SectionLoaders } from '../loaders'

export const framesBadges: SectionLoaders<'framesBadges'> = {
  frames: () => import('./frames'),
  badges: () => import('./badges'),
  banners: () => import('./banners'),
  laurels: () => import('./laurels'),
  callouts: () => import('./callouts'),
  monograms: () => import('./monograms'),
  logoTemplates: () => import('./logo-templates'),
  emblems: () => import('./emblems'),
  logoMarks: () => import('./logo-marks'),
}
