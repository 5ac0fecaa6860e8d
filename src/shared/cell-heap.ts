/** Cells by priority, the lowest first. Which of equal ones comes first is fixed, and so is every route. */
export class CellHeap {
  #priorities = new Float64Array(1024)
  #cells = new Int32Array(1024)
  #size = 0

  get isEmpty(): boolean {
    return this.#size === 0
  }

  /** The lowest priority. */
  get priority(): number {
    return this.#priorities[0]
  }

  clear(): void {
    this.#size = 0
  }

  push(priority: number, cell: number): void {
    if (this.#size === this.#cells.length) this.#grow()
    const priorities = this.#priorities
    const cells = this.#cells
    let at = this.#size++
    while (at > 0) {
      const parent = (at - 1) >> 1
      if (!(priorities[parent] > priority)) break
      priorities[at] = priorities[parent]
      cells[at] = cells[parent]
      at = parent
    }
    priorities[at] = priority
    cells[at] = cell
  }

  /** Takes out the cell with the lowest priority. */
  pop(): number {
    const priorities = this.#priorities
    const cells = this.#cells
    const top = cells[0]
    const size = --this.#size
    const priority = priorities[size]
    const cell = cells[size]
    let at = 0
    for (;;) {
      let child = at * 2 + 1
      if (child >= size) break
      if (child + 1 < size && priorities[child + 1] < priorities[child]) child++
      if (!(priorities[child] < priority)) break
      priorities[at] = priorities[child]
      cells[at] = cells[child]
      at = child
    }
    priorities[at] = priority
    cells[at] = cell
    return top
  }

  #grow(): void {
    const priorities = new Float64Array(this.#priorities.length * 2)
    const cells = new Int32Array(this.#cells.length * 2)
    priorities.set(this.#priorities)
    cells.set(this.#cells)
    this.#priorities = priorities
    this.#cells = cells
  }
}
