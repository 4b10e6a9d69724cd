/** What the phone itself shows of the app, outside of it. Stores and phones round the corners themselves. */
import { line, mark, picture, rect } from './kit.mjs';

const chevrons = (unit) =>
  line(`M${-unit * 0.46} ${unit * 0.12} 0 ${-unit * 0.4} ${unit * 0.46} ${unit * 0.12}`, '#fff', unit * 0.2) +
  line(`M${-unit * 0.24} ${unit * 0.44} 0 ${unit * 0.17} ${unit * 0.24} ${unit * 0.44}`, '#fff', unit * 0.2);

const drawn = (side, body) => ({ ...picture(side, side, body, { size: 1 }), type: 'png' });

export const phone = {
  icon: drawn(1024, rect(-512, -512, 1024, 1024, 0, 'orange') + chevrons(560)),
  /** Android cuts its own shape out of this; only the middle two thirds are always seen. */
  iconFront: drawn(1024, chevrons(400)),
  /** Stands in the middle while the phone loads the app, on the ground of the app's own greeting. */
  launch: drawn(512, mark(250)),
  notice: drawn(96, chevrons(84)),
};
