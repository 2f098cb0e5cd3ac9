import { FailedLoad } from "app/components/lists/FailedLoad";
import { Announcement } from "app/components/texts/Announcement";

type VisitProblemProps = { problem: "failed" | "gone"; onRetry: () => unknown };

/** In place of a visit that can't be shown. */
export const VisitProblem = ({ problem, onRetry }: VisitProblemProps) =>
  problem === "gone" ? (
    <Announcement preset="description" tx="bookings.visitGone" />
  ) : (
    <FailedLoad tx="bookings.visitFailed" onRetry={onRetry} />
  );
