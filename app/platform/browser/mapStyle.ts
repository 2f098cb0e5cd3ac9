/** Places the map library's layers; its own style sheet would weigh on every first load. */
export const MAP_STYLE = `
.leaflet-container { position: relative; overflow: hidden; height: 100%; z-index: 0; outline-offset: -2px; touch-action: none;
  background: #e9ede6; }
.map-without-streets { background: linear-gradient(#fff, #fff) 0 40px / 100% 5px no-repeat,
  linear-gradient(#fff, #fff) 0 170px / 100% 2px no-repeat, linear-gradient(90deg, #fff, #fff) 90px 0 / 5px 100% no-repeat,
  linear-gradient(90deg, #fff, #fff) 200px 0 / 2px 100% no-repeat; }
.leaflet-pane, .leaflet-layer, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-zoom-box,
.leaflet-pane > svg { position: absolute; left: 0; top: 0; }
.leaflet-tile, .leaflet-marker-icon { user-select: none; }
.leaflet-tile { visibility: hidden; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-overlay-pane { z-index: 400; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-marker-icon { width: 0; height: 0; cursor: pointer; }
.leaflet-marker-icon:focus-visible { outline: none; }
.leaflet-marker-icon:focus-visible > div > div { outline: auto; outline-offset: 4px; }
.leaflet-grab { cursor: grab; }
.leaflet-pane > svg { pointer-events: none; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s cubic-bezier(0, 0, .25, 1); }
.leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
.leaflet-control-attribution { position: absolute; right: 0; bottom: 0; z-index: 800; padding: 1px 6px; background: #fffc;
  font: 11px/1.4 system-ui, sans-serif; }`;
