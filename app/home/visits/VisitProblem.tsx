import { FailedLoad } from "app/components/lists/FailedLoad";
import { Text } from "app/components/texts/Text";

type VisitProblemProps = { problem: "failed" | "gone"; onRetry: () => unknown };

/** In place of a visit that can't be shown. */
export const VisitProblem = ({ problem, onRetry }: VisitProblemProps) =>
  problem === "gone" ? (
    <Text role="status" preset="description" tx="bookings.visitGone" />
  ) : (
    <FailedLoad tx="bookings.visitFailed" onRetry={onRetry} />
  );
