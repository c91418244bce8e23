/*
 * Wraps a Leaflet map in a React component. One effect creates the map with its tiles and
 * listeners, a second places it at `center` and sets the marker, and each rest of the map is
 * reported through `onMove`. Two refs tell moves ordered by `center` from those of the reader. If
 * no tile address is set, tiles are drawn on a canvas instead.
 */
import 'leaflet/dist/leaflet.css';
import { Map as Chart, divIcon, GridLayer, marker, type Coords as TileCoords, tileLayer } from 'leaflet';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import type { Coords } from '@/services/messaging/chatMessage';
import { addresses } from '@/services/settings';

const ZOOM = 15;
const MAX_ZOOM = 19;
const TILE = 256;
const DIGITS = 4;

/** Without a service for tiles: water with its coordinates, drawn here. */
const Grid = GridLayer.extend({
  createTile(this: GridLayer & { _map: Chart }, at: TileCoords) {
    const paper = document.createElement('canvas');
    const ratio = window.devicePixelRatio || 1;
    // At a pixel ratio of 2 the canvas is 512 pixels wide; the scaled pen lets all drawing below
    // go on counting to 256.
    paper.width = TILE * ratio;
    paper.height = TILE * ratio;
    const pen = paper.getContext('2d')!;
    pen.scale(ratio, ratio);
    const isDark = document.documentElement.classList.contains('dark');
    const [water, line, text] = isDark
      ? ['#0b2a3f', '#1c4a68', '#8fb8d1']
      : ['#d3ebfa', '#a3d0ec', '#33607d'];
    pen.fillStyle = water!;
    pen.fillRect(0, 0, TILE, TILE);
    pen.strokeStyle = line!;
    // Half a pixel in, a line of width 1 fills one row of pixels sharply. The right and bottom
    // edges fall outside the canvas, so each tile draws its top and left and its neighbours supply
    // the rest.
    pen.strokeRect(0.5, 0.5, TILE, TILE);
    pen.setLineDash([2, 6]);
    pen.strokeRect(TILE / 2, -1, TILE, TILE / 2 + 1);
    // Tile number times tile size is the pixel of the tile's upper left corner, so the text names
    // that corner. Tile 0, 0 at zoom 0 reads 85.0511, -180.0000.
    const { lat, lng } = this._map.unproject(at.scaleBy(this.getTileSize()), at.z);
    pen.fillStyle = text!;
    pen.font = '500 11px Inter Variable, sans-serif';
    pen.fillText(`${lat.toFixed(DIGITS)}, ${lng.toFixed(DIGITS)}`, 8, 18);
    return paper;
  },
}) as unknown as new (
  options: object,
) => GridLayer;

type MapViewProps = {
  center: Coords;
  /** Stands on that point, 44 by 60 pixels, and moves with the map. */
  pin?: ReactNode;
  /** The map has come to rest with this point in its middle, led there by the reader or by `center`. */
  onMove?: (center: Coords, isByHand: boolean) => void;
  hasZoomButtons?: boolean;
};

/** A map that fills its place. */
export function MapView({ center, pin, onMove, hasZoomButtons = false }: MapViewProps) {
  const area = useRef<HTMLDivElement>(null);
  const chart = useRef<Chart>(null);
  // One element for the component's whole life: Leaflet puts it into the marker and React fills it
  // through a portal.
  const [flag] = useState(() => document.createElement('div'));
  // A boolean for the effect below, since a `pin` written inline is a new element on each render
  // and would have the marker rebuilt.
  const hasPin = pin !== undefined;
  const isBeingPlaced = useRef(false);
  const isByHand = useRef(false);
  const report = useEffectEvent(() => {
    // Brings the longitude back into range after a drag past the date line: 190 becomes -170.
    const middle = chart.current!.getCenter().wrap();
    onMove?.({ lat: middle.lat, lng: middle.lng }, isByHand.current);
  });
  // Has to stand before the placing effect. Effects run in order, and that one needs
  // `chart.current`.
  useEffect(() => {
    const made = new Chart(area.current!, { zoomControl: hasZoomButtons, attributionControl: false });
    chart.current = made;
    const layer = addresses.mapTiles
      ? tileLayer(addresses.mapTiles, { maxZoom: MAX_ZOOM })
      : new Grid({ maxZoom: MAX_ZOOM });
    made.setMaxZoom(MAX_ZOOM);
    layer.addTo(made);
    // A window that changes its size ends a move that nobody has begun.
    made.on('movestart', () => {
      isByHand.current = !isBeingPlaced.current;
    });
    made.on('moveend', () => report());
    return () => {
      made.remove();
    };
  }, [hasZoomButtons]);
  useEffect(() => {
    const point: [number, number] = [center.lat, center.lng];
    // Without animation `setView` fires its events before it returns, so the flag is up exactly
    // while they run.
    isBeingPlaced.current = true;
    chart.current!.setView(point, ZOOM, { animate: false });
    isBeingPlaced.current = false;
    if (!hasPin) return;
    // The anchor is half the width and the full height, which puts the foot of the pin on the
    // point. The empty class name keeps off Leaflet's default white box.
    const icon = divIcon({ className: '', iconSize: [44, 60], iconAnchor: [22, 60], html: flag });
    const mark = marker(point, { icon, interactive: false, keyboard: false }).addTo(chart.current!);
    return () => void mark.remove();
  }, [center, hasPin, flag]);
  return (
    <>
      <div ref={area} className="absolute inset-0 isolate bg-sky-100! dark:bg-[#0b2a3f]!" />
      {hasPin && createPortal(pin, flag)}
    </>
  );
}
