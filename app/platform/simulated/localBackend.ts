import { getEnv } from "app/core/config/getEnv";

/** An address under which the local backend helps the simulated phone. */
export const controlAddress = (name: "mail" | "push" | "recommendations" | "visitEnd") =>
  new URL(`/control/${name}`, new URL(getEnv("API_URL"), window.location.href)).href;
