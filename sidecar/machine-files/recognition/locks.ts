// Lock stitches are a few and short, beside stitches that are not.

export const LONGEST_LOCK_MM = 1
export const MOST_LOCKS = 10
