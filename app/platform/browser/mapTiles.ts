import type * as Leaflet from "leaflet";
import { getEnv } from "app/core/config/getEnv";

const TILE_SERVICE = "https://tile.googleapis.com/v1";

/** A plain ground that moves along, so that the map can be used without any streets. */
const addGround = (leaflet: typeof Leaflet, map: Leaflet.Map) => {
  const Ground = leaflet.GridLayer.extend({
    createTile: () => {
      const tile = document.createElement("div");
      tile.className = "map-without-streets";
      return tile;
    },
  });
  new Ground().addTo(map);
};

/**
 * Lays streets under the markers and tells whether it could: they need a key. Without them the map still shows who is
 * where.
 */
export const addTiles = async (leaflet: typeof Leaflet, map: Leaflet.Map): Promise<boolean> => {
  addGround(leaflet, map);
  const key = getEnv("GOOGLE_API_KEY_WEB");
  if (!key) return false;
  const response = await fetch(`${TILE_SERVICE}/createSession?key=${key}`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ mapType: "roadmap", language: "pl-PL", region: "PL" }),
  });
  if (!response.ok) return false;
  const { session } = await response.json();
  leaflet
    .tileLayer(`${TILE_SERVICE}/2dtiles/{z}/{x}/{y}?session=${session}&key=${key}`, { attribution: "© Google" })
    .addTo(map);
  return true;
};
