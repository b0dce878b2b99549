const replies = new Map<string, Promise<unknown>>()

/** Keeps the reply to a request that `start.ts` sent before the app itself was loaded. */
export const keepReply = (address: string, reply: Promise<unknown>) => {
  replies.set(address, reply)
  // If it fails, the app sends the request again.
  reply.catch(() => replies.delete(address))
}

/** Returns the reply kept for an address, and forgets it: only one call may use it. */
export const takeReply = (address: string) => {
  const reply = replies.get(address)
  replies.delete(address)
  return reply
}

/** Called when the first page is drawn: for later pages, replies that it didn't use would be out of date. */
export const dropReplies = () => replies.clear()
