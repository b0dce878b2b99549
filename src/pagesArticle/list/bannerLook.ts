/** The banner over the articles, as a block of a designed page. */
export const bannerLook = {
  id: 'banner',
  _comIndex_: '',
  params: {},
  style: {
    dotstyle: 'round',
    dotalign: 'center',
    background: '#ffffff',
    leftright: '24',
    bottom: '16',
    opacity: '0.54',
    imgheight: 161.230376515635,
    topradius: 12,
    bottomradius: 12,
    margintop: 16,
    marginbottom: 18,
    marginleft: 24,
  },
} as const
