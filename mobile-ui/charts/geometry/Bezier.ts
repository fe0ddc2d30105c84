import type { ILineDrawing, Point } from 'mobile-ui/charts/chartTypes';
import { bezierHelper } from './bezierHelper';
import { dataRange } from './dataRange';

interface ILine {
  points: readonly Point[];
}

const MAX_DROP = 15;

/** Maps lines into one box of pixels, on a shared scale, and writes their smoothed SVG paths. */
export class Bezier<Line extends ILine> {
  readonly xMin: number;
  readonly xMax: number;
  readonly yMin: number;
  readonly yMax: number;

  static draw<Line extends ILine>(
    dataset: readonly Line[] | undefined,
    width: number,
    height: number,
    floatingLine = false,
    smoothing = 0.2,
  ) {
    return new Bezier(dataset, width, height, floatingLine, smoothing, 0.1).draw();
  }

  constructor(
    readonly dataset: readonly Line[] | undefined,
    readonly width: number,
    readonly height: number,
    /** Moves the lower left corner of the area sideways, out of the box. */
    readonly floatingLine: boolean,
    /** The length of a control arm, as a share of the distance between the neighbours. */
    readonly smoothing: number,
    /** How far a control arm is pulled towards the horizontal. */
    readonly flattening: number,
  ) {
    const points = dataset?.flatMap((line) => line.points) ?? [];
    const xRange = dataRange(points.map(([x]) => x));
    const yRange = dataRange(points.map(([, y]) => y));
    this.xMin = xRange.smallest;
    this.xMax = xRange.largest;
    // Keeps the lowest point above the bottom. The drop is in the data's units, whatever their scale.
    this.yMin = yRange.smallest - Math.min(MAX_DROP, 0.1 * height);
    this.yMax = yRange.largest;
  }

  draw(): (Line & ILineDrawing)[] | undefined {
    if (!this.dataset?.length) return undefined;
    return this.dataset.map((line) => ({ ...line, ...this.drawing(this.pointsPositions(line.points)) }));
  }

  pointsPositions(points: readonly Point[]): Point[] {
    return points.map(([x, y]) => [
      bezierHelper.map(x, this.xMin, this.xMax, 0, this.width),
      bezierHelper.map(y, this.yMin, this.yMax, this.height, 0),
    ]);
  }

  line([fromX, fromY]: Point, [toX, toY]: Point) {
    return { length: Math.hypot(toX - fromX, toY - fromY), angle: Math.atan2(toY - fromY, toX - fromX) };
  }

  controlPoint(current: Point, previous = current, next = current, reverse = false): Point {
    const guide = this.line(previous, next);
    const flatness = bezierHelper.map(Math.cos(guide.angle) * this.flattening, 0, 1, 1, 0);
    const angle = guide.angle * flatness + (reverse ? Math.PI : 0);
    const length = guide.length * this.smoothing;
    return [current[0] + Math.cos(angle) * length, current[1] + Math.sin(angle) * length];
  }

  /** The segment that ends at `point`, which is `positions[index]`. The last one closes the path. */
  bezierCommand(point: Point, index: number, positions: readonly Point[]): string {
    const previous = positions[index - 1] ?? point;
    const start = this.controlPoint(previous, positions[index - 2], point);
    const end = this.controlPoint(point, previous, positions[index + 1], true);
    return `C ${start.join()} ${end.join()} ${point.join()}${index === positions.length - 1 ? ' z' : ''}`;
  }

  private drawing(pointPositions: Point[]): ILineDrawing {
    const [first, ...later] = pointPositions;
    if (!first) return { pointPositions, draw: '', curve: '' };

    const [lastX] = later.at(-1) ?? first;
    const cornerX = this.floatingLine ? first[0] - this.height : first[0];
    const segments = later.map((point, index) => this.bezierCommand(point, index + 1, pointPositions));
    const alongPoints = [first.join(), ...segments].join(' ');
    return {
      pointPositions,
      // The corner lies as deep as the box is wide: out of sight, so the area shows no bottom edge.
      draw: `M ${lastX},${this.height}\n\tL ${cornerX},${this.width} L ${alongPoints}`,
      curve: `M ${alongPoints.replace(/ z$/, '')}`,
    };
  }
}
