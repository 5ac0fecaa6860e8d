let inFlight = 1

/** How many stitch and lettering requests the main process's own work should keep running at once. */
export const stitchRequestsInFlight = () => inFlight

export function setStitchRequestsInFlight(number: number) {
  inFlight = Number.isFinite(number) ? Math.max(1, Math.floor(number)) : 1
}
