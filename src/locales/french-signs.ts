// French sets a blank before ":", ";", "?", "!" and "%", and inside « ». No line may end at it, or the sign would begin
// the next one. Its apostrophe is a curved one, which no keyboard has.

const UNBROKEN = '\u00a0'

export const keepFrenchSigns = (text: string): string =>
  text.replace(/(?<=«) | (?=[:;?!%»])/g, UNBROKEN).replaceAll("'", '’')
