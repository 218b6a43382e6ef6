import {Component, type ReactNode} from 'react'
import {Screen} from '@/components/Screen'
import {isTab} from '@/screens/routes'

interface SafeScreenProps {
  route: {name: string}
  children: ReactNode
}

/** Stands round every screen: one that can't be drawn leaves the way back, and may be tried again. */
export class SafeScreen extends Component<SafeScreenProps> {
  state = {hasFailed: false}
  static getDerivedStateFromError = () => ({hasFailed: true})

  render() {
    const {route, children} = this.props
    if (!this.state.hasFailed) return children
    return (
      <Screen
        title="筵络通"
        leftIcon={isTab(route.name) ? undefined : 'md-arrow-back'}
        retry={() => this.setState({hasFailed: false})}
      />
    )
  }
}
