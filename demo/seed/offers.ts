/** What every order gets off from an amount on, the highest last. */
export const fullDeducts = [
  { enough: '199.00', deduct: '20.00' },
  { enough: '399.00', deduct: '50.00' },
]
