import { accountValidation } from "app/core/texts/pl/accountValidation";
import { alerts } from "app/core/texts/pl/alerts";
import { auth } from "app/core/texts/pl/auth";
import { common } from "app/core/texts/pl/common";
import { content } from "app/core/texts/pl/content";
import { error } from "app/core/texts/pl/error";
import { fields } from "app/core/texts/pl/fields";
import { notification } from "app/core/texts/pl/notification";
import { overlays } from "app/core/texts/pl/overlays";
import { portalPages } from "app/core/texts/pl/portalPages";
import { testResultsDownload } from "app/core/texts/pl/testResultsDownload";
import { web } from "app/core/texts/pl/web";

/** What the way to the sign-in shows. Everybody waits for it, so all other texts belong in `insideTexts`. */
export const firstTexts = {
  common,
  auth,
  error,
  alerts,
  accountValidation,
  notification,
  testResultsDownload,
  overlays,
  web,
  content,
  fields,
  settings: portalPages,
};
