// What the user prints on every sheet: kept in local storage, so that it is typed once.

export interface PdfBranding {
  readonly businessName: string
  readonly website: string
  readonly copyright: string
  /** The picture as the user chose it. */
  readonly logoDataUrl: string | null
}

const PDF_BRANDING_KEY = 'korvex.pdfBranding'

export function parseBranding(stored: string | null): PdfBranding {
  let fields: Partial<Record<keyof PdfBranding, unknown>> = {}
  try {
    fields = JSON.parse(stored ?? '') ?? {}
  } catch {
    // Nothing that can be read: the user begins anew.
  }
  const text = (value: unknown) => (typeof value === 'string' ? value : '')
  const { businessName, website, copyright, logoDataUrl } = fields
  return {
    businessName: text(businessName),
    website: text(website),
    copyright: text(copyright),
    logoDataUrl: text(logoDataUrl) || null,
  }
}

export function loadPdfBranding(): PdfBranding {
  try {
    return parseBranding(localStorage.getItem(PDF_BRANDING_KEY))
  } catch {
    return parseBranding(null)
  }
}

/** Storage has little room: a logo that is too large for it must not take the words along. */
export function keepPdfBranding(branding: PdfBranding): void {
  for (const kept of [branding, { ...branding, logoDataUrl: null }]) {
    try {
      localStorage.setItem(PDF_BRANDING_KEY, JSON.stringify(kept))
      return
    } catch {
      // What can't be kept lasts until the screen closes.
    }
  }
}
