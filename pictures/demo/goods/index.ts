/*
 * Merges the product groups into one flat object per department. Spreading is shallow: the entries
 * are passed on as they are, and none is called here. When two groups of a department share a key,
 * the one spread later replaces the earlier without any warning, so names need to be unique within
 * a department, though not across departments.
 */
import { accessories } from './accessories'
import { baby } from './baby'
import { balls } from './balls'
import { bites } from './bites'
import { brews } from './brews'
import { chilled } from './chilled'
import { devices } from './devices'
import { fruit } from './fruit'
import { gadgets } from './gadgets'
import { garments } from './garments'
import { gear } from './gear'
import { grooming } from './grooming'
import { handbags } from './handbags'
import { kitchen } from './kitchen'
import { larder } from './larder'
import { livingRoom } from './livingRoom'
import { luggage } from './luggage'
import { makeUp } from './makeUp'
import { pets } from './pets'
import { playthings } from './playthings'
import { shoes } from './shoes'
import { skinCare } from './skinCare'
import { stationery } from './stationery'
import { sweets } from './sweets'
import { washing } from './washing'

/** The departments and what they sell. */
export const bags = { ...shoes, ...handbags, ...luggage }
export const clothes = { ...garments, ...accessories }
export const electronics = { ...devices, ...gadgets }
export const beauty = { ...makeUp, ...skinCare }
export const care = { ...washing, ...grooming }
/**
 * An entry in `livingRoom` would win over one of the same name in `kitchen`, such as `pan`.
 */
export const home = { ...kitchen, ...livingRoom }
export const fresh = { ...fruit, ...larder }
export const snacks = { ...sweets, ...bites }
export const drinks = { ...chilled, ...brews }
export const sports = { ...balls, ...gear }
export const toys = { ...playthings, ...stationery }
export const family = { ...baby, ...pets }
