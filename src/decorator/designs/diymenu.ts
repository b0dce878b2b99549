import type { DecorateComponent } from '@/api/records/design/types'

/** The bottom menu of a design that has none: empty until the shop's menu is loaded. */
export const defaultDiymenu = (): DecorateComponent<'diymenu'> => ({
  id: 'diymenu',
  type: 'diymenu',
  name: '未命名自定义菜单',
  _comIndex_: 'diymenu_default',
  isbottom: 3,
  app_type: '0',
  cart_bgcolor: '#ff3c29',
  cart_number: '1',
  cart_num: 0,
  icon_position: 'top',
  icon_type: '0',
  style: {
    bgcolor: '#ffffff',
    bordercolor: '#eeeeee',
    bgcoloron: '#ffffff',
    iconcolor: '#565656',
    iconcoloron: '#ff3c29',
    textcolor: '#565656',
    textcoloron: '#212121',
    childtextcolor: '#212121',
    childbgcolor: '#ffffff',
    childactivebgcolor: '#e6e7eb',
  },
  items: [],
})
