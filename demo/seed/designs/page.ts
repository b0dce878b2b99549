import type { BlockKind, DecorateComponent, DecorateKinds, DesignedPage } from '@/api/records/design/types'

/** A block as the back office stores it. The key identifies it on its page. */
export const block = <Kind extends BlockKind>(id: Kind, key: string, record: DecorateKinds[Kind]) => ({
  id,
  type: id,
  _comIndex_: `${id}_${key}`,
  ...record,
})

/** A plain title over the blocks that follow. */
export const heading = (key: string, title: string) =>
  block('title', key, {
    params: { title, showmore: '0' },
    style: { paddingtop: 24, textalign: 'left', titlesize: 30 },
  })

export const customPage = (
  id: number,
  title: string,
  content: DecorateComponent[],
  background_color = '#f4f5f6',
): DesignedPage => ({
  id,
  type: '0',
  common: {
    title,
    background_color,
    params: { showmenu: '0', shareimg: '', navbgcolor: '#ffffff', funbtncolor: 'black' },
  },
  content,
})
