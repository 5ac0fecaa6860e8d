/** Something that the application is delivered with, under a licence of its own. The build notes them. */
export interface Licence {
  readonly kind: 'typeface' | 'library'
  readonly name: string
  readonly licence: string
  readonly text: string
}

export const readLicences = async (): Promise<Licence[]> => (await fetch('licences.json')).json()
