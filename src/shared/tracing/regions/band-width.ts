/** That of a straight band with this area and border, and nearly that of a bent one. */
export function bandWidth(area: number, border: number): number {
  const half = border / 2
  return (half - Math.sqrt(Math.max(0, half ** 2 - 4 * area))) / 2
}
