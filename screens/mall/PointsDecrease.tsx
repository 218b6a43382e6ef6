import {PointsRecords} from './PointsRecords'

export default function PointsDecrease() {
  return <PointsRecords direction="out" />
}
