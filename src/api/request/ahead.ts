const replies = new Map<string, Promise<unknown>>()

/** Keeps a reply that was asked for before the app itself had arrived. */
export const keepReply = (address: string, reply: Promise<unknown>) => {
  replies.set(address, reply)
  // A call that fails is sent again by whoever needs it.
  reply.catch(() => replies.delete(address))
}

/** The reply kept for an address; it serves one call. */
export const takeReply = (address: string) => {
  const reply = replies.get(address)
  replies.delete(address)
  return reply
}

/** What the first page did not take is out of date for every later one. */
export const dropReplies = () => replies.clear()
