/** Designs that are built into the app. Loaded on demand, as few visits need them. */
export { getActivityDetailPage } from './activityDetail'
export { commissionDesign } from './commission'
export { merchantDesign } from './merchant'
