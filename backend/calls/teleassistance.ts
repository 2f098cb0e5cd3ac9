import { html } from "../http/answers.ts";
import { filledText, oneOf } from "../http/checks.ts";
import { openCall } from "../http/route.ts";
import { callbackPage, emergencyPage, teleassistancePage } from "../pages/teleassistancePages.ts";

const PATH = "/teleassistance";

export const teleassistanceCalls = [
  openCall("GET", PATH, ({ backend }) => html(teleassistancePage(backend.address + PATH))),
  openCall("GET", `${PATH}/emergency`, ({ backend }) => html(emergencyPage(backend.address + PATH))),
  openCall("POST", PATH, ({ body }) =>
    html(callbackPage(body({ matter: oneOf("symptoms", "drugs", "other"), phone: filledText }).phone)),
  ),
];
