import {getScreen, stackNames} from '@/app/screens'

// The app as it would be if it loaded every screen at its start.
stackNames.forEach(getScreen)

export {Container} from '@/app/Container'
