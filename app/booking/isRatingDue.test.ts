import { isRatingDue } from "app/booking/isRatingDue";
import { subTimeToDate } from "app/core/helpers/dates";

const daysAgo = (days: number) => subTimeToDate(new Date(), { days }).toISOString();
const info = { platform: "android" as const, hasRatedApp: false, hasEverRatedApp: false, lastSeenRateModal: undefined };

test.each([
  ["never asked before", info, true],
  ["asked 90 days ago", { ...info, lastSeenRateModal: daysAgo(90) }, false],
  ["asked 91 days ago", { ...info, lastSeenRateModal: daysAgo(91) }, true],
  ["rated, however long ago", { ...info, hasRatedApp: true, lastSeenRateModal: daysAgo(400) }, false],
  ["unknown to the backend on this platform", undefined, false],
])("a rating is due: %s", (_, given, expected) => expect(isRatingDue(given)).toBe(expected));
