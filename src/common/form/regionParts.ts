import type { Numeric } from '@/api/records/common'

const parts = ['province', 'city', 'area'] as const
export type RegionPart = (typeof parts)[number]

const depths: Record<string, number> = { 0: 2, 1: 3, 2: 1 }

/** The parts of a region that a field asks for, by its `status`; province and city if it has none. */
export const regionParts = (status: Numeric = 0): RegionPart[] => parts.slice(0, depths[status] ?? 0)
