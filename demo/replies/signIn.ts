import { replies } from '../reply'

export const signIn = replies('signInApi', {
  getSignInfo: () => ({ list: [] }),
})
