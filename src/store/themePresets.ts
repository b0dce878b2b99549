export interface ThemePreset {
  id: string
  name: string
  primary: string
  subcolor: string
}

export const themePresets: Record<string, ThemePreset> = {
  default: { id: 'default', name: '经典红', primary: '#FF3C29', subcolor: '#212121' },
  yellow: { id: 'yellow', name: '活力橙', primary: '#F9D72A', subcolor: '#FFF9DA' },
  pink: { id: 'pink', name: '樱花粉', primary: '#FB496F', subcolor: '#FEE2E4' },
  green: { id: 'green', name: '玛瑙绿', primary: '#19B038', subcolor: '#DCF1E1' },
  purple: { id: 'purple', name: '魅力紫', primary: '#8150F2', subcolor: '#ECE3FC' },
  blue: { id: 'blue', name: '宝石蓝', primary: '#277CF4', subcolor: '#D2E6F9' },
  black: { id: 'black', name: '曜石黑', primary: '#2A2A2E', subcolor: '#E8E9EF' },
}
