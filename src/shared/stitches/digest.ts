/** Sums up numbers in a short text, which is another one whenever a number or their order is. */
export class Digest {
  #first = 0x811c9dc5
  #second = 0x01000193

  /** Takes a whole number of 32 bits. */
  mix(word: number): void {
    this.#first = Math.imul(this.#first ^ word, 0x01000193)
    this.#second = Math.imul(this.#second ^ (word + 0x9e3779b9), 0x85ebca6b)
  }

  mixText(text: string): void {
    for (let i = 0; i < text.length; i++) this.mix(text.charCodeAt(i))
  }

  get text(): string {
    return (this.#first >>> 0).toString(36) + (this.#second >>> 0).toString(36)
  }
}
