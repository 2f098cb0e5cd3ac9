import type { PopularityData } from "app/search/filters/servicesOrder";

/** What all patients book most, for guests and for when the backend can't tell. More than are shown: some may be gone. */
export const GUEST_TRENDING_DATA: PopularityData = {
  trending: [
    5119, 5137, 5856, 511, 5135, 509, 5905, 5857, 6886, 5858, 518, 941, 937, 901, 918, 1827, 916, 1693, 935, 1803, 5864,
    887,
  ],
  userRecent: [],
};
