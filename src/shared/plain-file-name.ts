/** For comparing names: many disks take "Rose" and "rose" for one, and a Mac writes the dots of an ö apart. */
export const plainFileName = (name: string): string => name.normalize('NFC').toLowerCase()
