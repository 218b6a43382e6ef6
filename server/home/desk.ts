import type {DeskSection} from '../desk'
import {builds} from './records'

const next = {
  versionNo: 620,
  description: '1. 首页加载更快\n2. 修复已知问题',
  url: '/pages/download.html',
}

export const homeDesk: DeskSection = {
  title: '安卓新版本',
  items(world) {
    const publish = (forceUpdate: string) => () => void builds(world).push({...next, forceUpdate})
    const withdraw = () => void builds(world).pop()
    return builds(world).length > 0
      ? [{text: `${next.versionNo} 已发布`, actions: {撤回: withdraw}}]
      : [{text: `${next.versionNo} 待发布`, actions: {发布: publish('N'), 强制更新: publish('Y')}}]
  },
}
