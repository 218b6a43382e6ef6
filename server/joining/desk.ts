import type {DeskSection} from '../desk'
import {takeOut} from '../world'
import {joiningApplications} from './records'

const names = {merchant: '服务站点', agent: '配送中心', factory: '供应商'}

export const joiningDesk: DeskSection = {
  title: '加盟申请',
  items: world =>
    joiningApplications(world).map(application => {
      const {role, name, cellphone, approve} = application
      const close = () => takeOut(joiningApplications(world), [application])
      return {
        text: `${names[role]} ${name} ${cellphone}`,
        actions: {
          通过() {
            approve()
            close()
          },
          拒绝: close,
        },
      }
    }),
}
