import type { Spot } from './BranchMap';

/** A map comes in square pictures; at zoom 0 one of them holds the whole world, and each step doubles its sides. */
export const TILE = 256;

export type Point = { x: number; y: number };

/** Where a place lies on the map of that zoom, in points from the world's upper left corner. */
export function pointOf({ latitude, longitude }: Spot, zoom: number): Point {
  const size = TILE * 2 ** zoom;
  const north = Math.sin((latitude * Math.PI) / 180);
  return {
    x: ((longitude + 180) / 360) * size,
    y: (0.5 - Math.log((1 + north) / (1 - north)) / (4 * Math.PI)) * size,
  };
}

export type Tile = { key: string; column: number; row: number };

/** The pictures that a view of that size needs around its middle, with one more on each side to move into. */
export function tilesAround({ x, y }: Point, { width, height }: { width: number; height: number }, zoom: number) {
  const across = 2 ** zoom;
  const range = (middle: number, length: number) => {
    const first = Math.floor((middle - length / 2) / TILE) - 1;
    const last = Math.floor((middle + length / 2) / TILE) + 1;
    return Array.from({ length: last - first + 1 }, (_, index) => first + index);
  };
  return range(y, height)
    .filter((row) => row >= 0 && row < across)
    .flatMap((row) => range(x, width).map((column): Tile => ({ key: `${zoom}/${column}/${row}`, column, row })));
}

/** The picture's address; east of the last column the world begins again. */
export const addressOf = (service: string, { column, row }: Tile, zoom: number) => {
  const across = 2 ** zoom;
  const names: Record<string, number> = { z: zoom, x: ((column % across) + across) % across, y: row };
  return service.replace(/\{([zxy])\}/g, (_, name: string) => String(names[name]));
};
