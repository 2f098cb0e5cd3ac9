/** A height in points, or a share of the screen such as "75%". */
export type SnapPoint = number | string;

export const toHeight = (snapPoint: SnapPoint, screenHeight: number) =>
  typeof snapPoint === "number" ? snapPoint : (screenHeight * Number.parseFloat(snapPoint)) / 100;

export const getHighestSnapPoint = (snapPoints: SnapPoint[], screenHeight: number) =>
  Math.max(...snapPoints.map((snapPoint) => toHeight(snapPoint, screenHeight)));
