import { block, customPage } from '../page'

const box = { margintop: 16, marginleft: 24, marginbottom: 0, topradius: 16, bottomradius: 16 }

/** The present store of the chain, with a way to change it. */
export const chainSwitch = block('chainswitch', 'store', {
  params: { logostyle: 'round', switchicon: 'icon-m-dianpu', bgstyle: 'color' },
  style: { ...box, bgcolor: '#ffffff', titlecolor: '#1f2329', textcolor: '#0f7a24', bordercolor: '#19b038' },
})

export const chainShops = customPage(26, '附近门店', [
  chainSwitch,
  block('chainlist', 'stores', {
    params: { chaintype: '0', logostyle: 'square', bgstyle: 'color' },
    style: {
      ...box,
      bgcolor: '#ffffff',
      positioniconcolor: '#19b038',
      positiondivider: '#eceef1',
      relocationcolor: '#0f7a24',
      labelcolor: '#0f7a24',
      navigatecolor: '#0f7a24',
      navigatebgcolor: '#e6f7e9',
      telcolor: '#0f7a24',
      telbgcolor: '#e6f7e9',
    },
    data: [],
  }),
  block('blank', 'end', { style: { height: 32 } }),
])
