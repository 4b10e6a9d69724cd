/** Packs pixels as GIF's own kind of LZW: codes that grow with the table, in blocks of 255 bytes. */
function packed(pixels) {
  const bytes = [];
  let held = 0;
  let bits = 0;
  const write = (code, size) => {
    held |= code << bits;
    for (bits += size; bits >= 8; bits -= 8, held >>>= 8) bytes.push(held & 255);
  };
  const [CLEAR, END] = [256, 257];
  let table = new Map();
  let size = 9;
  write(CLEAR, size);
  let known = pixels[0];
  for (const pixel of pixels.subarray(1)) {
    const key = (known << 8) | pixel;
    if (table.has(key)) {
      known = table.get(key);
      continue;
    }
    write(known, size);
    const next = 258 + table.size;
    if (next < 4096) {
      table.set(key, next);
      if (next === 1 << size) size += 1;
    } else {
      write(CLEAR, size);
      table = new Map();
      size = 9;
    }
    known = pixel;
  }
  write(known, size);
  write(END, size);
  if (bits) bytes.push(held & 255);
  const blocks = [8];
  for (let at = 0; at < bytes.length; at += 255) {
    const block = bytes.slice(at, at + 255);
    blocks.push(block.length, ...block);
  }
  return Buffer.from([...blocks, 0]);
}

const word = (number) => [number & 255, number >> 8];

/** Frames of RGBA pixels as one animation without end; `delay` in hundredths of a second. */
export function gif(frames, width, height, delay) {
  // Flat drawings have few colours: the most frequent stay, the rest become their neighbours.
  const coarse = (data, at) => ((data[at] >> 3) << 10) | ((data[at + 1] >> 3) << 5) | (data[at + 2] >> 3);
  const counts = new Map();
  for (const data of frames)
    for (let at = 0; at < data.length; at += 4) counts.set(coarse(data, at), (counts.get(coarse(data, at)) ?? 0) + 1);
  const colours = [...counts].sort((a, b) => b[1] - a[1]).slice(0, 256);
  const rgb = colours.map(([colour]) => [10, 5, 0].map((shift) => ((colour >> shift) & 31) * 8.226));
  const places = new Map(colours.map(([colour], place) => [colour, place]));
  const placeOf = (colour) => {
    if (!places.has(colour)) {
      const own = [10, 5, 0].map((shift) => ((colour >> shift) & 31) * 8.226);
      const far = rgb.map((one) => one.reduce((sum, value, channel) => sum + (value - own[channel]) ** 2, 0));
      places.set(colour, far.indexOf(Math.min(...far)));
    }
    return places.get(colour);
  };
  const palette = Buffer.alloc(768);
  rgb.forEach((colour, place) => void palette.set(colour.map(Math.round), 3 * place));
  return Buffer.concat([
    Buffer.from('GIF89a'),
    Buffer.from([...word(width), ...word(height), 0xf7, 0, 0]),
    palette,
    Buffer.from([0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0'), 3, 1, 0, 0, 0]),
    ...frames.flatMap((data) => [
      Buffer.from([0x21, 0xf9, 4, 4, ...word(delay), 0, 0]),
      Buffer.from([0x2c, 0, 0, 0, 0, ...word(width), ...word(height), 0]),
      packed(Uint8Array.from({ length: width * height }, (_, pixel) => placeOf(coarse(data, 4 * pixel)))),
    ]),
    Buffer.from([0x3b]),
  ]);
}
