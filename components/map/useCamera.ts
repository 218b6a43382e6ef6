import {useEffect, useRef, useState} from 'react'
import type {Point} from '@/core/device/map'
import {project, type Spot, worldSize} from './mercator'

/** The spot in the middle of the map, and how near it is. */
export interface Camera extends Spot {
  zoom: number
}

interface Flight {
  camera: Camera
  /** Where the camera is gliding to. */
  goal?: Camera
  isHeld: boolean
  /** The map moves by itself, and not because somebody wants to see another place. */
  isOwn?: boolean
}

const nearest = 21
const farthest = 8
const glideTime = 450

const within = (low: number, high: number, value: number) => Math.min(high, Math.max(low, value))

/** The camera after the ground was drawn along by so many pixels. */
export const drag = (camera: Camera, x: number, y: number): Camera => ({
  ...camera,
  x: within(0, 1, camera.x - x / worldSize(camera.zoom)),
  y: within(0, 1, camera.y - y / worldSize(camera.zoom)),
})

/** The camera so many levels nearer, with the spot at x, y (from the middle) where it was. */
export function approach(camera: Camera, levels: number, {x, y} = {x: 0, y: 0}): Camera {
  const zoom = within(farthest, nearest, camera.zoom + levels)
  return {...drag({...drag(camera, -x, -y), zoom}, x, y)}
}

/** Where a map looks, and what moves it. */
export function useCamera(center: Point, zoomLevel: number) {
  const asked = {...project(center), zoom: zoomLevel}
  const [{camera, goal, isHeld, isOwn}, setFlight] = useState<Flight>({
    camera: asked,
    isHeld: false,
  })

  // The map follows a centre or zoom level that the screen has changed; otherwise it stays where
  // the user has moved it.
  const [heard, setHeard] = useState(asked)
  const isElsewhere = asked.x !== heard.x || asked.y !== heard.y
  if (isElsewhere || asked.zoom !== heard.zoom) {
    setHeard(asked)
    const {x, y} = isElsewhere ? asked : (goal ?? camera)
    const {zoom} = asked.zoom !== heard.zoom ? asked : (goal ?? camera)
    setFlight({camera, goal: {x, y, zoom}, isHeld})
  }

  useEffect(() => {
    if (!goal) return
    let last = performance.now()
    const end = last + glideTime
    let frame = requestAnimationFrame(function step(now) {
      if (now >= end) return setFlight(flight => ({...flight, camera: goal, goal: undefined}))
      // On a busy page the first frame may have been due before the glide began.
      const share = 1 - Math.exp(Math.min(0, last - now) / 90)
      last = now
      setFlight(({camera: {x, y, zoom}, ...flight}) => ({
        ...flight,
        camera: {
          x: x + (goal.x - x) * share,
          y: y + (goal.y - y) * share,
          zoom: zoom + (goal.zoom - zoom) * share,
        },
      }))
      frame = requestAnimationFrame(step)
    })
    return () => cancelAnimationFrame(frame)
  }, [goal])

  const shiftedAt = useRef(0)
  const glide = (to: (camera: Camera) => Camera, isOwn = false) =>
    setFlight(flight => ({...flight, goal: to(flight.goal ?? flight.camera), isOwn}))

  return {
    camera,
    isMoving: isHeld || goal !== undefined,
    isOwn,
    /** A finger takes the map and stops it. */
    hold: () => setFlight(({camera}) => ({camera, isHeld: true})),
    shift(to: (camera: Camera) => Camera) {
      shiftedAt.current = performance.now()
      setFlight(flight => ({...flight, camera: to(flight.camera)}))
    },
    /**
     * The finger lets go. The speed that it reports is that of its last movement: if it has rested
     * since, the map stays.
     */
    throwOn(to: (camera: Camera) => Camera) {
      if (performance.now() - shiftedAt.current < 100) glide(to)
    },
    release: () => setFlight(flight => ({...flight, isHeld: false})),
    glide,
  }
}
