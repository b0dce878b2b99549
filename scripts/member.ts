/** Logs the first member in to the demo mall at this address, and returns the id of his session. */
export const memberSession = async (origin: string) => {
  const call = async (api: string, session: string, fields: Record<string, string>) => {
    const answer = await fetch(`${origin}/mall${api}`, {
      method: 'POST',
      headers: { 'session-id': session },
      body: new URLSearchParams(fields),
    })
    return (await answer.json()) as { data?: Record<string, string> }
  }
  const { data } = await call('/member/index/get-session-id', '', { cache: '100' })
  const session = data?.['session-id'] ?? ''
  await call('/member/index/login', session, { mobile: '13800000001', password: 'mall2026', type: 'wap' })
  return session
}
