/** Something that the application is delivered with, under a licence of its own. The build notes them. */
export interface Licence {
  readonly kind: 'drawnFace' | 'outlineFace' | 'typeface' | 'library'
  readonly name: string
  /** The family after which one of our own faces was made. */
  readonly madeFrom?: string
  readonly licence: string
  readonly text: string
}

export const readLicences = async (): Promise<Licence[]> => (await fetch('licences.json')).json()
