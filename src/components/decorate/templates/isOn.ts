/** Whether the operator said yes, which designs hold as "1" or 1. */
export const isOn = (choice: unknown) => Number(choice) === 1
