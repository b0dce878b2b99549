interface CardStyle {
  type: string
  desc: string
  background: string
  /** Text colour of the card's button. */
  color: string
}

/** The preset designs that an operator can choose for a plan's card. */
export const cardStyle: CardStyle[] = [
  { type: '1', desc: '天际蓝', background: 'linear-gradient(107.12deg,#58a5ff 0.9%,#1a66ff 99.34%)', color: '#1A66FF' },
  { type: '2', desc: '罗兰紫', background: 'linear-gradient(107.12deg,#ac30f7 0.9%,#6d3aff 99.34%)', color: '#8036FC' },
  { type: '3', desc: '石榴红', background: 'linear-gradient(107.12deg,#ff6c74 0.9%,#fc2860 99.34%)', color: '#FC345E' },
  { type: '4', desc: '翡冷翠', background: 'linear-gradient(107.12deg,#117269 0.9%,#002d2a 99.34%)', color: '#043B37' },
  { type: '5', desc: '丹霞橙', background: 'linear-gradient(107.12deg,#fe5b00 0.9%,#fe9a03 99.34%)', color: '#FF661A' },
  {
    type: '6',
    desc: '深空黑',
    background: 'linear-gradient(102.09deg,#474752 1.98%,#19191d 87.51%)',
    color: '#212121',
  },
]

export const cardStyleOf = (type: string | undefined) => cardStyle.find((style) => style.type === String(type))
