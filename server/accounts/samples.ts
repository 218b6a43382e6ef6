import {newId, type World} from '../world'
import {accounts, newAccount, noPartner} from './records'

/** What every phone of the sample data gets by SMS. */
export const sampleSmsCode = '123456'

const portrait = (name: string) => `/pictures/people/${name}.jpg`

/** One account of each role. */
export const samplePhones = {
  顾客: '13800000001',
  厨师: '13800000002',
  商户: '13800000003',
  代理商: '13800000004',
  供应商: '13800000005',
}

export function sampleAccounts(world: World) {
  const password = 'yanxi123'
  accounts(world).push(
    newAccount(samplePhones.顾客, {
      password,
      nickName: '周阿姨',
      wechatAvastar: portrait('aunt-1'),
      amount: 1286.5,
      integralCount: 860,
    }),
    newAccount(samplePhones.厨师, {
      password,
      nickName: '刘师傅',
      wechatAvastar: portrait('cook-2'),
      roleId: 3,
      amount: 3420,
      integralCount: 1200,
      cookerApplyStatus: 2,
    }),
    newAccount(samplePhones.商户, {
      password,
      nickName: '向阳超市',
      wechatAvastar: portrait('keeper-2'),
      amount: 560,
      partners: {
        ...noPartner,
        mcUserStatus: 1,
        mcCookie: newId(),
        mcUser: {
          merchantId: 301,
          merchantName: '向阳村服务站',
          merchantRank: 3,
          merchantImgUrl: '/pictures/store/1.jpg',
          username: '王向阳',
          address: '衡南县云集街道向阳村12号',
        },
      },
    }),
    newAccount(samplePhones.代理商, {
      password,
      nickName: '衡南服务中心',
      wechatAvastar: portrait('agent-3'),
      partners: {
        ...noPartner,
        agUserStatus: 1,
        agCookie: newId(),
        agUser: {
          id: 401,
          agentName: '衡南县服务中心',
          realName: '陈建国',
          userLevel: {id: 1, name: '总经理'},
        },
      },
    }),
    newAccount(samplePhones.供应商, {
      password,
      nickName: '湘江食品厂',
      wechatAvastar: portrait('agent-2'),
      partners: {
        ...noPartner,
        factoryUserStatus: 1,
        fatoryCookie: newId(),
        fatoryUser: {
          realName: '李湘江',
          factory: {id: 501, factoryName: '湘江食品厂'},
          userLevel: {id: 1, name: '总经理'},
        },
      },
    }),
  )
}
