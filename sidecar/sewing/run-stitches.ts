// The stitches of runs whose length no setting tells, in document units.

/** The usual running stitch: of nets, rails, under-sew, and of lines from figure to figure. */
export const RUNNING_STITCH = 22
/** Of runs that lie hidden under a cover, a border or a fabric. */
export const HIDDEN_STITCH = 25
/** Of satins where they follow their edge from one stitch to the next. */
export const SATIN_EDGE_STITCH = 30
