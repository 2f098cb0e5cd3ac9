import { collections } from "../data/content.ts";
import { readPicture } from "../data/pictures.ts";
import { file } from "../http/answers.ts";
import { oneOf } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { openCall } from "../http/route.ts";

/** The content service has one fixed key for all apps; a patient's session token isn't one. */
const isContentKey = (bearer: string) => bearer !== "" && bearer.split(".").length !== 3;

export const contentCalls = [
  ...Object.entries(collections).map(([name, read]) =>
    openCall("GET", `/strapi/api/${name}`, ({ bearer, query }) => {
      if (!isContentKey(bearer)) throw new Refusal(401, "Missing or invalid credentials");
      query({ populate: oneOf("*") });
      return { data: read() };
    }),
  ),

  openCall("GET", "/strapi/uploads/:file", ({ params }) => {
    const picture = readPicture(params.file ?? "");
    if (!picture) throw new Refusal(404, "Not Found");
    return file(picture, "image/webp");
  }),
];
