export { default as Autoplay } from 'embla-carousel-autoplay'
export { default as Embla } from 'embla-carousel'
