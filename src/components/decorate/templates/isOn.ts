export { isOn } from '@/common/isOn'
