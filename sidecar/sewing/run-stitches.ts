// What no setting tells of runs, in document units: how long their stitches are, and where those of under-sew lie.

/** The usual running stitch: of nets, rails, under-sew, and of lines from figure to figure. */
export const RUNNING_STITCH = 22
/** Of runs that lie hidden under a cover, a border or a fabric. */
export const HIDDEN_STITCH = 25
/** Of satins where they follow their edge from one stitch to the next. */
export const SATIN_EDGE_STITCH = 30
/** How far under-sew stays inside the edges of its cover. */
export const UNDER_SEW_INSET = 6
