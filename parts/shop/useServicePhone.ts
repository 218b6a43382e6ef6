import {useRef} from 'react'
import type {PlaceAsk} from '@/api/common'
import {dial} from '@/core/device/links'
import {settings} from '@/core/settings'
import {servicePlace} from '@/models/servicePlace'

const nameOf = ({cityName, districtName}: PlaceAsk) => `${cityName} ${districtName}`

/**
 * The phones of the centres, each with the place that it serves: who has moved doesn't call the former
 * one. Where none is known, the platform answers.
 */
export function useServicePhone() {
  const numbers = useRef<Record<string, string | undefined>>({})
  return {
    note: (place: PlaceAsk, number?: string) => void (numbers.current[nameOf(place)] = number),
    call: () => dial(numbers.current[nameOf(servicePlace())] || settings.servicePhone),
  }
}
