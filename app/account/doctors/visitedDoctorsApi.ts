import { api } from "app/api/api";
import { getList } from "app/api/calls";
import { convertPersonnel } from "app/api/converters";

/** The doctors whom the patient has seen most. */
export const getTopPersonnel = (userId?: number) =>
  getList(api.mainClient, "/Personnel", convertPersonnel, {
    limit: 10,
    offset: 0,
    top: true,
    userId,
    scope: "Extended",
    role: "Doctor",
  });
