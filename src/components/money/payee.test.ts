import { expect, it, vi } from 'vitest'
import { api } from '@/api'
import { createPayoutGuard, payee, savePayee, showPayee } from './payee'

const former = { realname: '林小满', alipay: '13800000001' }
const wanted = { realname: '林小满', alipay: '13911112222', alipay_account_repeat: '13911112222' }

it.each([
  ['saved', 0, wanted.alipay, true],
  ['refused', -1, former.alipay, false],
])('pays out once a new account is %s, if it is still the one on the page', async (_what, error, alipay, isSame) => {
  showPayee(former)
  let answer = (_reply: never) => {}
  vi.spyOn(api.memberApi, 'setCollection').mockReturnValue(new Promise((resolve) => (answer = resolve)) as never)
  void savePayee(wanted)
  let kept = former
  const guard = createPayoutGuard()
  void guard.load(async () => showPayee(kept))
  const agreed = guard.isUnchanged(() => payee)
  expect(payee.alipay).toBe(wanted.alipay)
  if (!error) kept = wanted
  answer({ error, message: '' } as never)
  expect(await agreed).toBe(isSame)
  expect(payee.alipay).toBe(alipay)
})
