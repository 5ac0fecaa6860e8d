// Many objects that are asked for together. Neighbours lie under the same ones: each of these is sent once.
import type { OccluderRecord } from '../overlap/occluder-record'
import type { StitchRequest } from './stitch-answer'

export interface RequestsTogether {
  /** Without what lies over their objects. */
  readonly requests: readonly StitchRequest[]
  readonly covers?: readonly OccluderRecord[]
  /** For each request which of the covers lie over its object. */
  readonly coveredBy?: readonly (readonly number[])[]
}

export function requestsTogether(requests: readonly StitchRequest[]): RequestsTogether {
  const places = new Map<OccluderRecord, number>()
  const placeOf = (cover: OccluderRecord) => {
    const place = places.get(cover) ?? places.size
    places.set(cover, place)
    return place
  }
  const coveredBy = requests.map(({ shape }) => shape.occluders?.map(placeOf) ?? [])
  if (!places.size) return { requests }
  return {
    requests: requests.map((request) => ({ ...request, shape: { ...request.shape, occluders: undefined } })),
    covers: [...places.keys()],
    coveredBy,
  }
}

/** The requests as each would have come alone. */
export const requestsApart = ({
  requests,
  covers = [],
  coveredBy = [],
}: RequestsTogether): readonly StitchRequest[] =>
  requests.map((request, i) =>
    coveredBy[i]?.length
      ? { ...request, shape: { ...request.shape, occluders: coveredBy[i].map((place) => covers[place]) } }
      : request,
  )
