const regions = /^(1[1-5]|2[1-3]|3[1-7]|4[1-6]|5[0-4]|6[1-5]|71|8[12]|91)/

/** Made-up numbers whose check digit is right. */
const invented = /11111119111111111|12121219121212121/

const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2]

const checkCharacter = (digits: string) =>
  '10X98765432'[weights.reduce((sum, weight, index) => sum + weight * Number(digits[index]), 0) % 11]

const isDay = (year: number, month: number, day: number) => {
  const date = new Date(year, month - 1, day)
  return date.getMonth() === month - 1 && date.getDate() === day
}

/** Whether a text is the number of a Chinese identity card (GB 11643-1999), or one of the older form with 15 digits. */
export const isIdentityNumber = (text: string) => {
  if (!/^(\d{15}|\d{17}[\dX])$/i.test(text) || !regions.test(text)) return false
  const isShort = text.length === 15
  const digits = isShort ? `${text.slice(0, 6)}19${text.slice(6)}` : text.slice(0, 17)
  const [year, month, day] = [digits.slice(6, 10), digits.slice(10, 12), digits.slice(12, 14)].map(Number)
  return (
    year >= 1900 &&
    year <= 2078 &&
    isDay(year, month, day) &&
    (isShort || text[17].toUpperCase() === checkCharacter(digits)) &&
    !invented.test(digits)
  )
}
