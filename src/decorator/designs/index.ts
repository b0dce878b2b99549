/** Designs that the app brings itself, for pages that few starts need. */
export { getActivityDetailPage } from './activityDetail'
export { commissionDesign } from './commission'
export { merchantDesign } from './merchant'
