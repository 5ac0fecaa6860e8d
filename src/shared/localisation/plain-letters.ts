/**
 * For comparing what is typed with what is written, whatever the system's language. Turkish has an i without a dot, and Turkish
 * systems take it for the small letter of "Ink".
 */
export const plainLetters = (text: string): string => text.toLowerCase().replaceAll('ı', 'i')
