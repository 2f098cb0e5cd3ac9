import { type Checked, checkRequest, type Shape } from "./checks.ts";
import { nestFields } from "./nestFields.ts";

type Read = <S extends Shape>(shape: S) => Checked<S>;

/**
 * The query and the body of a request, to be read by their shapes. No call takes both, so reading one refuses the
 * other; `refuseUnread` refuses both when the call has read neither.
 */
export const givenParts = (
  search: URLSearchParams,
  content: unknown,
): { query: Read; body: Read; refuseUnread: () => void } => {
  const fields = nestFields(search);
  let isRead = false;
  const read =
    (wanted: unknown, other: unknown): Read =>
    (shape) => {
      isRead = true;
      checkRequest(other, {});
      return checkRequest(wanted, shape);
    };
  const query = read(fields, content ?? {});
  return {
    query,
    body: read(content, fields),
    refuseUnread: () => {
      if (!isRead) query({});
    },
  };
};
