import type * as Leaflet from "leaflet";
import { getEnv } from "app/core/config/getEnv";

const TILE_SERVICE = "https://tile.googleapis.com/v1";

/** Lays streets under the markers when the build has a key. Without them the map still shows who is where. */
export const addTiles = async (leaflet: typeof Leaflet, map: Leaflet.Map) => {
  const key = getEnv("GOOGLE_API_KEY_WEB");
  if (!key) return;
  const response = await fetch(`${TILE_SERVICE}/createSession?key=${key}`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ mapType: "roadmap", language: "pl-PL", region: "PL" }),
  });
  if (!response.ok) return;
  const { session } = await response.json();
  leaflet
    .tileLayer(`${TILE_SERVICE}/2dtiles/{z}/{x}/{y}?session=${session}&key=${key}`, { attribution: "© Google" })
    .addTo(map);
};
