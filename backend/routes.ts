import { authCalls } from "./calls/auth.ts";
import { controlCalls } from "./control/controlCalls.ts";
import type { Route } from "./http/route.ts";

export const routes: Route[] = [...controlCalls, ...authCalls];
