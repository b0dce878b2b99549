import { codeOf } from '../codes'
import { sharedBy } from '../links'
import { findOwnItem } from '../lists'
import { refuse, replies } from '../reply'
import { designs, menus } from '../seed/designs'
import { posters } from '../seed/designs/posters'
import { forms } from '../seed/forms'
import { vary } from '../vary'

const needsLogin = 321000

/** The refusals of custom pages that only members, or only some members, may open. */
const refusedPages: Record<string, number> = { 901: needsLogin, 902: 321001 }

export const decorate = replies('decorateApi', {
  /**
   * A designed page of this type and id. The reply has no `page` if nobody designed one. A custom page without an id is
   * the front page.
   */
  decorateNewIndex({ data, state, shopper }) {
    const refusal = data.type === '0' && refusedPages[data.id ?? '']
    if (refusal && !(refusal === needsLogin && shopper)) throw refuse(refusal, '')
    const wanted = data.type === '0' && !data.id ? '10' : (data.type ?? '10')
    return { page: designs[state.shop].find(({ type, id }) => type === wanted && (!data.id || String(id) === data.id)) }
  },

  decorateNewMenu: ({ data, state }) => ({
    menu: { content: menus[data.type === '0' ? 'custom' : 'mall'](state.shop) },
  }),

  getNewDanmu: () => ({
    list: ['小*鱼', '清*风', 'L***a', '半夏微凉', '南山南', '一颗糖'].map((nickname, index) => ({
      avatar: `avatars/${String(index + 6).padStart(2, '0')}.png`,
      nickname,
      time: vary(index, 5, 600),
    })),
  }),

  getNotice: ({ data, state }) => ({ list: state.notices.slice(0, Number(data.limit ?? 10)) }),

  getGoodPoster: ({ state }) => ({
    data: { content: JSON.stringify(state.shop === 2 ? posters.goodsWithCommission : posters.goods) },
  }),
  getFollowPoster: ({ origin }) => ({
    data: { content: JSON.stringify(posters.attention), qr_code: codeOf(origin, '/'), deadline: '长期有效' },
  }),
  getCommissionPoster: ({ member, origin }) => ({
    data: { content: JSON.stringify(posters.commission), url: codeOf(origin, sharedBy(member, '/')) },
  }),

  getFormDetail({ data: { id = '' }, state, shopper }) {
    const form = forms[id]
    if (!form) return {}
    const hasSent = state.formAnswers.some(({ member_id, form_id }) => member_id === shopper?.id && form_id === id)
    return {
      data: {
        content: JSON.stringify(form.fields),
        is_member_submit_number: form.once && hasSent ? '1' : '0',
        is_submit_number: form.once ? '1' : '0',
      },
    }
  },

  saveDiyForm({ data, state, member }) {
    const { form_id = '' } = data
    const hasSent = state.formAnswers.some((answer) => answer.member_id === member.id && answer.form_id === form_id)
    if (!forms[form_id]) throw refuse(380402, '表单不存在')
    if (forms[form_id].once && hasSent) throw refuse(380401, '您已提交过该表单')
    state.formAnswers.push({ member_id: member.id, form_id: data.form_id ?? '', content: data.content ?? '' })
    return {}
  },

  /** Saves the answers to the member's own form, to the form of an order, or to those of each merchant. */
  saveSettingForm({ data, state, member }) {
    if ('form_id' in data && data.type === '3') {
      member.form = { id: data.form_id ?? '', content: data.content ?? '' }
      return {}
    }
    const answers = 'form_id' in data ? [data] : 'form_data' in data ? data.form_data : []
    for (const { order_id, form_id = '', content = '' } of answers ?? []) {
      // The form of somebody who applies to become a distributor belongs to no order.
      if (order_id) findOwnItem(state.orders, member, order_id, '订单不存在').form = { id: form_id, content }
    }
    return {}
  },
})
