/*
 * Draws the shopping bag as a string of SVG shapes around the point 0, 0. A mood picks the eyes
 * and the mouth, a pose picks the arms, and one colour gives all the shades of the cloth. The
 * pieces are joined from back to front, since later SVG shapes cover earlier ones. A plain
 * one-colour outline is kept apart from these tables.
 */
import { themePresets } from '../src/store/themePresets.ts'
import { circle, colours, gradient, line, lit, mix, path } from './paint.ts'

/**
 * Eyes and mouths are both keyed by this type, so a new mood compiles only once it has an entry in
 * each.
 */
type Mood = 'happy' | 'curious' | 'asleep' | 'sorry' | 'delighted'
export type Pose = 'rest' | 'wave' | 'cheer' | 'carry'

const eyes: Record<Mood, (ink: string, glint: string) => string> = {
  happy: (ink, glint) =>
    circle(-15, 6, 4.6, ink) + circle(15, 6, 4.6, ink) + circle(-13.4, 4.4, 1.6, glint) + circle(16.6, 4.4, 1.6, glint),
  // The eyes stand 2 further right and 2 higher than the happy ones, and the round mouth moves to
  // x = 2 with them, so the whole face looks aside.
  curious: (ink, glint) =>
    circle(-13, 4, 5, ink) + circle(17, 4, 5, ink) + circle(-10.8, 2.4, 1.8, glint) + circle(19.2, 2.4, 1.8, glint),
  asleep: (ink) => line('M-20 6q5 4 10 0M10 6q5 4 10 0', ink, 3),
  sorry: (ink) => circle(-15, 7, 4.4, ink) + circle(15, 7, 4.4, ink) + line('M-21-3l8-4M21-3l-8-4', ink, 2.6),
  delighted: (ink) => line('M-20 7q5-7 10 0M10 7q5-7 10 0', ink, 3.4),
}
const mouths: Record<Mood, (ink: string) => string> = {
  happy: (ink) => line('M-6 14q6 6 12 0', ink, 3),
  curious: (ink) => circle(2, 16, 3.2, ink),
  asleep: (ink) => line('M-3 15q3 3 6 0', ink, 3),
  sorry: (ink) => line('M-5 18q5-5 10 0', ink, 3),
  delighted: (ink) =>
    path('M-8 13H8a8 9 0 0 1-16 0Z', ink) + path('M-4.5 19.5a5 4 0 0 1 9 0a8 8 0 0 1-9 0Z', colours.coral),
}
/**
 * Each path holds both arms. They start at x = 35 on either side, inside the body's edge, so the
 * body hides their ends.
 */
const arms: Record<Pose, string> = {
  rest: 'M-35 16q-10 6-9 16M35 16q10 6 9 16',
  wave: 'M-35 16q-10 6-9 16M35 14q12-4 13-18',
  cheer: 'M-35 12q-12-5-14-19M35 12q12-5 14-19',
  carry: 'M-35 18q-9 10 4 14M35 18q9 10-4 14',
}

/** The cloth of the bag in a theme's colour, from light to deep. */
const cloth = (colour: string) => {
  // On the black theme ink turns white and the glint takes the cloth's colour, or the face would
  // vanish. The match is by exact string.
  const dark = colour === themePresets.black.primary
  const warm = colour === colours.red ? '#FFD0B0' : '#FFFFFF'
  const [pale, light, main] = (dark ? [0.5, 0.3, 0.14] : [0.72, 0.5, 0.25]).map((part) => mix(colour, warm, part))
  return {
    pale,
    light,
    main,
    deep: colour,
    dark: mix(colour, '#5A0010', 0.3),
    ink: dark ? '#FFFFFF' : colours.ink,
    glint: dark ? colour : '#FFFFFF',
  }
}

/** Our shopping bag, who keeps the shopper company where there is nothing to see. */
export const bag = (mood: Mood = 'happy', pose: Pose = 'rest', colour: string = colours.red) => {
  const { pale, light, main, deep, dark, ink, glint } = cloth(colour)
  const body = 'M-31-24H31a7 7 0 0 1 7 6.4L42 36a10 10 0 0 1-10 11H-32a10 10 0 0 1-10-11L-38-17.6A7 7 0 0 1-31-24Z'
  const cheek = (x: number) =>
    `<ellipse cx="${x}" cy="15" rx="6" ry="3.8" fill="${colour === colours.red ? '#FF2F1B' : '#FF9DAE'}" opacity="${colour === colours.red ? 0.5 : 0.75}"/>`
  // The front handle repeats the arc of the back one with a stroke of 5 over 5.5, which leaves a
  // thin darker rim.
  return (
    line('M-17-18V-28a17 17 0 0 1 34 0V-18', mix(deep, dark, 0.5), 5.5) +
    line(arms[pose], gradient(90, main, deep), 8) +
    `<g filter="${lit({ depth: 4, light: 0.5, shade: 0.3, tint: dark })}">${path(body, gradient(60, light, main, deep))}</g>` +
    circle(-17, -14, 3, dark) +
    circle(17, -14, 3, dark) +
    line('M-17-14V-28a17 17 0 0 1 34 0V-14', gradient(90, pale, light), 5) +
    cheek(-25) +
    cheek(25) +
    eyes[mood](ink, glint) +
    mouths[mood](ink)
  )
}

/** The bag in one colour, as the placeholder of a picture that has yet to load. */
export const mark = (colour = '#DCE0E9', face = '#F4F5F8') =>
  line('M-16-16V-26a16 16 0 0 1 32 0V-16', colour, 7) +
  path('M-30-22H30a7 7 0 0 1 7 6.4L41 35a10 10 0 0 1-10 11H-31a10 10 0 0 1-10-11L-37-15.6A7 7 0 0 1-30-22Z', colour) +
  circle(-14, 5, 4.6, face) +
  circle(14, 5, 4.6, face) +
  line('M-8 16q8 8 16 0', face, 4)
