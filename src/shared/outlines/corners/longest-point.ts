/** A pointed corner of a band reaches out by at most this many half widths; sharper ones are cut off there. */
export const LONGEST_POINT = 3.5
