// Compression mixes hues more widely than light. Where an area is narrow, as red is between a white crescent and a blue stripe, it takes on
// the hue of what lies beside it, and seems to have been drawn in a colour of its own. A grey rod on orange wheels falls into several.
import type { Raster } from '../../picture-file'
import { hueOf } from '../eyes/eye-colours'
import {
  type Channels,
  channelsToLab,
  colourBetween,
  colourDistance,
  lightOf,
} from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { borderLength, labelCounts } from '../pixels/label-counts'
import { hueAlone } from './lost-hue'
import { eachSmallPart } from './specks'

/** In pixels. */
const LARGEST = 1200
const WIDEST = 12
/** What has a larger share of the picture was drawn. */
const MOST_SHARE = 0.01
/** The colour that it was drawn in has so many times its pixels. */
const MORE = 2
/** Between colours that are more alike, a third one was drawn. */
const STRONG_EDGE = 30
/** A mixture has this share of both, and lies no farther beside the way from one to the other, in levels. */
const LEAST_OF_BOTH = 0.15
const BESIDE_WAY = 20
/** In levels of light: of two colours that differ by less from it, either may have been drawn. */
const OTHER_LIGHT = 8
/** What differs by more from both was drawn in a light of its own. */
const OWN_LIGHT = 30
/** In levels: a grey has no more hue, and is lent no more by what lies round it. Its light stays. */
const GREY = 16
const LENT_HUE = 75
const AS_LIGHT = 4
/** In levels, and as a share of the fuller hue: what a line has left of it. */
const LINE = { fuller: 1.2, otherLight: 11, share: 0.4, off: 20 }
/** A hue that is lent changes from place to place. What is so broad, in pixels, and has this share in one colour, to so many levels, was drawn. */
const DRAWN = { breadth: 5, share: 0.5, levels: 16 }
/** A colour that has more of its pixels in such places was drawn nowhere. */
const MOSTLY = 0.5
/** What lies farther along a line may follow. */
const PASSES = 3

/** Gives such colours back to those that they were drawn in. */
export function giveLentHues(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): void {
  const labs = colours.map(channelsToLab)
  for (let pass = 0; pass < PASSES && giveOnce(); pass++);

  function giveOnce(): boolean {
    const counts = labelCounts(labels)
    /** For each colour the pixels of such places, by the colour that they were drawn in. */
    const lent = colours.map(() => new Map<number, number>())
    eachSmallPart(raster, labels, LARGEST, (own, { pixels, edges }) => {
      const border = borderLength(edges)
      if (counts[own] > MOST_SHARE * labels.length || 2 * pixels.length > WIDEST * border) return
      if (2 * pixels.length > DRAWN.breadth * border && isEven(own, pixels)) return
      const isMore = (label: number) => counts[label] > MORE * counts[own]
      const sides = [...edges]
        .sort((a, b) => a[1] - b[1])
        .map(([label]) => label)
        .filter(isMore)
      const others = [...colours.keys()].filter(isMore)
      const drawn = greyOf(own, sides) ?? partOf(own, sides) ?? fullerOf(own, sides.at(-1), others)
      if (drawn !== undefined) lent[own].set(drawn, (lent[own].get(drawn) ?? 0) + pixels.length)
    })
    const drawnIn = lent.map((areas, own) => {
      const [[drawn, pixels] = [own, 0]] = [...areas].sort((a, b) => b[1] - a[1])
      return pixels > MOSTLY * counts[own] ? drawn : own
    })
    labels.forEach((label, pixel) => {
      if (label !== NO_COLOUR) labels[pixel] = drawnIn[label]
    })
    return drawnIn.some((drawn, own) => drawn !== own)
  }

  function isEven(own: number, pixels: readonly number[]): boolean {
    const even = pixels.filter((pixel) =>
      colours[own].every(
        (level, channel) => Math.abs(raster.pixels[4 * pixel + channel] - level) <= DRAWN.levels,
      ),
    )
    return even.length > DRAWN.share * pixels.length
  }

  function distance(p: number, q: number): number {
    return colourDistance(labs[p], labs[q])
  }

  function lighterBy(p: number, q: number): number {
    return Math.abs(lightOf(colours[p]) - lightOf(colours[q]))
  }

  function greyOf(own: number, sides: readonly number[]): number | undefined {
    if (hueOf(colours[own]) > LENT_HUE) return undefined
    return sides.find((side) => hueOf(colours[side]) < GREY && lighterBy(own, side) < AS_LIGHT)
  }

  /** Of two colours that make this one together, the one that is as light, or else the one with less of its border. */
  function partOf(own: number, sides: readonly number[]): number | undefined {
    const isMixture = (one: number, other: number) => {
      if (distance(one, other) < STRONG_EDGE) return false
      const { share, off } = colourBetween(colours[one], colours[other], colours[own])
      return share > LEAST_OF_BOTH && share < 1 - LEAST_OF_BOTH && off < BESIDE_WAY
    }
    const both = sides.length > 2 ? sides.filter((one) => sides.some((other) => isMixture(one, other))) : []
    const least = Math.min(...both.map((side) => lighterBy(own, side)))
    if (least > OWN_LIGHT) return undefined
    return both.find((side) => lighterBy(own, side) < least + OTHER_LIGHT)
  }

  /** One that is as light, and of which this one has the hue but for some of its ground's. */
  function fullerOf(own: number, ground: number | undefined, others: readonly number[]): number | undefined {
    if (ground === undefined) return undefined
    const [from, hue] = [hueAlone(colours[ground]), hueAlone(colours[own])]
    return others.find((other) => {
      const isFuller = hueOf(colours[other]) > LINE.fuller * hueOf(colours[own])
      if (!isFuller || lighterBy(own, other) > LINE.otherLight || distance(other, ground) < STRONG_EDGE)
        return false
      const { share, off } = colourBetween(from, hueAlone(colours[other]), hue)
      return share > LINE.share && off < LINE.off
    })
  }
}
