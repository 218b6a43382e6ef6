import {PointsRecords} from './PointsRecords'

export default function PointsIncrease() {
  return <PointsRecords direction="in" />
}
