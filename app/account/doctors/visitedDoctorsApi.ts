import { api } from "app/api/api";
import { getList } from "app/api/calls";
import { convertPersonnel } from "app/api/converters";
import type { PageRange } from "app/core/PagedList";

/** The doctors whom the patient has seen most. */
export const getTopPersonnel = (query: { userId?: number } & PageRange) =>
  getList(api.mainClient, "/Personnel", convertPersonnel, {
    ...query,
    top: true,
    scope: "Extended",
    role: "Doctor",
  });
