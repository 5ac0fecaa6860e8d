/** A curve that is known at even steps along a line. Beyond both ends it runs on as it ended. */
export class SteppedCurve {
  /** @param values at least two */
  constructor(
    readonly values: readonly number[],
    readonly begin: number,
    readonly step: number,
  ) {}

  get end(): number {
    return this.begin + (this.values.length - 1) * this.step
  }

  at(place: number): number {
    const { values } = this
    const way = (place - this.begin) / this.step
    const before = Math.max(0, Math.min(values.length - 2, Math.floor(way)))
    return values[before] + (values[before + 1] - values[before]) * (way - before)
  }

  /** The place at each value, for a curve that only rises. */
  inverse(): SteppedCurve {
    const { values, begin, step } = this
    const last = values.length - 1
    const places: number[] = []
    let i = 0
    for (let value = values[0]; value < values[last] + step; value += step) {
      while (i < last - 1 && values[i + 1] < value) i++
      places.push(begin + (i + (value - values[i]) / (values[i + 1] - values[i])) * step)
    }
    return new SteppedCurve(places, values[0], step)
  }
}
