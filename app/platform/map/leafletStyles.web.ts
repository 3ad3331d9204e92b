/**
 * The necessary parts of Leaflet's style sheet, and the maps' look. Kept in code because the bundler would load a style
 * sheet at every start.
 */
const STYLES = `
.leaflet-container {
  overflow: hidden;
  touch-action: none;
  background: #cfe3ec;
  font: 14px/18px TavoSans-Regular, sans-serif;
  -webkit-tap-highlight-color: transparent;
}
.leaflet-pane, .leaflet-layer, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon, .leaflet-pane > svg {
  position: absolute;
  left: 0;
  top: 0;
}
.leaflet-pane { z-index: 400 }
.leaflet-tile-pane { z-index: 200 }
.leaflet-marker-pane { z-index: 600 }
.leaflet-popup-pane { z-index: 700 }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1) }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none }
.leaflet-tile { visibility: hidden; user-select: none }
.leaflet-tile-loaded { visibility: inherit }
/* Wider than their place, or white seams show between them at zoom levels in between. */
.leaflet-container img.leaflet-tile { min-width: 257px; min-height: 257px }
.leaflet-pane > svg path, .leaflet-tile-container, .leaflet-marker-icon { pointer-events: none }
.leaflet-marker-icon.leaflet-interactive, .leaflet-pane > svg path.leaflet-interactive {
  pointer-events: auto;
  cursor: pointer;
}
.leaflet-marker-icon > * { position: absolute; width: max-content }
.leaflet-popup { position: absolute; margin-bottom: 20px }
.leaflet-popup-content-wrapper { border-radius: 12px; background: #fff; box-shadow: 0 3px 14px rgba(0, 0, 0, 0.4) }
.leaflet-popup-content { width: max-content; max-width: 300px; padding: 10px 14px }
.leaflet-popup-content strong { display: block }
.leaflet-popup-tip-container {
  position: absolute;
  left: 50%;
  width: 40px;
  height: 20px;
  margin-left: -20px;
  overflow: hidden;
  pointer-events: none;
}
.leaflet-popup-tip { width: 17px; height: 17px; margin: -10px auto 0; transform: rotate(45deg); background: #fff }
`;

let isThere = false;

export function addLeafletStyles(): void {
  if (isThere) return;
  isThere = true;
  const element = document.createElement('style');
  element.textContent = STYLES;
  document.head.append(element);
}
