/** A size as the files of an export set are named: 63.5 mm are "2.5in". */
export const inchLabel = (mm: number): string => `${Math.round((mm / 25.4) * 100) / 100}in`
