import { scatter } from "../random.ts";
import { services } from "./services.ts";

const FAVOURITES = [
  [5119, 25_024],
  [5137, 22_896],
  [5856, 13_414],
  [511, 7_209],
  [5135, 6_151],
  [509, 4_115],
  [5905, 3_874],
  [5857, 3_465],
  [6886, 2_761],
  [5858, 2_453],
  [518, 1_521],
  [941, 1_386],
  [937, 1_313],
  [901, 1_199],
  [918, 1_127],
  [1827, 823],
  [916, 801],
  [1693, 615],
  [935, 536],
  [1803, 482],
  [1050, 441],
  [1014, 402],
  [5864, 386],
  [887, 386],
] as const;

const BOOKED_SERVICES = 205;

const others = services
  .filter(({ id, isActive }) => isActive && !FAVOURITES.some(([favourite]) => favourite === id))
  .sort((one, other) => scatter(one.id) - scatter(other.id))
  .slice(0, BOOKED_SERVICES - FAVOURITES.length)
  .map(({ id }, index) => [id, Math.max(1, Math.round(380 * 0.966 ** index))] as const);

/** How often each service was booked last year, most often first. Some never were. */
export const bookingCounts = [...FAVOURITES, ...others].map(([serviceId, count]) => ({ serviceId, count }));
