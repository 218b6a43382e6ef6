import {renderHook} from '@testing-library/react-native'
import {dispatch, stateOf} from '@/models/store'
import {useOwnStore} from './useOwnStore'

const store = {merchantId: 7, merchantName: '', merchantImgUrl: '', username: '', address: ''}

test.each([
  [3, false],
  [4, true],
  ['4', true],
])('a store of the rank %p is a platinum one: %p', (merchantRank, isPlatinum) => {
  const mcUser = {...store, merchantRank: merchantRank as number}
  const otherLoginRes = {...stateOf('user').otherLoginRes, mcUser}
  dispatch({type: 'user/saveUserInfo', payload: {otherLoginRes}})
  expect(renderHook(useOwnStore).result.current.isPlatinum).toBe(isPlatinum)
})
