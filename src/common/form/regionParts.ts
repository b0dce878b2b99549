import type { Numeric } from '@/api/records/common'

const parts = ['province', 'city', 'area'] as const
export type RegionPart = (typeof parts)[number]

const depths: Record<string, number> = { 0: 2, 1: 3, 2: 1 }

/** How far down a region field asks, by its status; without one, down to the city. */
export const regionParts = (status: Numeric = 0): RegionPart[] => parts.slice(0, depths[status] ?? 0)
