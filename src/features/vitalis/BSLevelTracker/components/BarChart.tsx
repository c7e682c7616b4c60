/*
 * Draws one rounded bar for each entry with readings, and leaves the grid, labels and tap targets
 * to `Chart`, which supplies the scales through `draw`.
 */
import { Rect } from 'react-native-svg';
import { COLORS } from '@/base/theme/palette';
import { type Bar, hasReadings, spanOf } from '../chartData';
import { Chart, type ChartProps } from './Chart';

const LEAST_HEIGHT = 2;

/** Each bar reaches from the lowest to the highest reading of its days. */
export function BarChart({ data, ...chart }: ChartProps & { data: Bar[] }) {
  // The position is fixed before empty bars are filtered out, so `selected` still indexes `data`.
  // Each bar sits mid-slot: the first of 7 is at 0.5 / 7, about 0.07 of the width.
  const bars = data.map((bar, position) => ({ ...bar, position, at: (position + 0.5) / data.length }));
  const filled = bars.filter(hasReadings);
  const across = data.length > 7 ? 12 : 15;
  return (
    <Chart
      {...chart}
      levels={data.map(({ high }) => high)}
      ticks={bars.map(({ at, label, position }) => ({ at, text: label, isBold: position === chart.selected }))}
      targets={filled.map(({ at, position, title, low, high }) => ({
        at,
        position,
        label: `${title}, ${low} - ${high} mmol/L`,
      }))}
      draw={(x, y) =>
        filled.map(({ at, position, low, high }) => {
          const { bottom, top } = spanOf(low ?? 0, high ?? 0);
          // SVG y grows downwards, so the bottom has the larger y. A bar raised to the least
          // height grows upwards from its lowest level.
          const height = Math.max(LEAST_HEIGHT, y(bottom) - y(top));
          return (
            <Rect
              key={position}
              x={x(at) - across / 2}
              y={y(bottom) - height}
              width={across}
              height={height}
              rx={Math.min(across, height) / 2}
              fill={COLORS.blue1}
            />
          );
        })
      }
    />
  );
}
