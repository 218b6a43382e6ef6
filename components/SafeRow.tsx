import {Component, type ReactNode} from 'react'

interface SafeRowProps<Row> {
  record: Row
  draw: (record: Row) => ReactNode
}

/** Leaves out a row that can't be drawn, until it gets another record. */
export class SafeRow<Row> extends Component<SafeRowProps<Row>> {
  state = {record: this.props.record, hasFailed: false}
  static getDerivedStateFromError = () => ({hasFailed: true})
  static getDerivedStateFromProps = (props: {record: unknown}, state: {record: unknown}) =>
    props.record === state.record ? null : {record: props.record, hasFailed: false}

  render() {
    return this.state.hasFailed ? null : <Drawn {...this.props} />
  }
}

/** The boundary hears only of what fails below it. */
const Drawn = <Row,>({record, draw}: SafeRowProps<Row>) => draw(record)
