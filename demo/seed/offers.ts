/** Reductions for all orders from an amount on. The highest comes last. */
export const fullDeducts = [
  { enough: '199.00', deduct: '20.00' },
  { enough: '399.00', deduct: '50.00' },
]
