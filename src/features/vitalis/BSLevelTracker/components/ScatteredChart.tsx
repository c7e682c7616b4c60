import { Circle, Line } from 'react-native-svg';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';
import { DAY_MINUTES, type Point, timingOf } from '../chartData';
import { Chart, type ChartProps } from './Chart';

const HOURS = [0, 6, 12, 18, 24];

/** The readings of one day as points. */
export function ScatteredChart({ data, ...chart }: ChartProps & { data: Point[] }) {
  const isBangla = useLocalization().language === 'bd';
  const points = data.map(({ minutesOfDay, reading }) => ({
    at: minutesOfDay / DAY_MINUTES,
    level: reading.bloodSugarLevel,
    label: `${timingOf(reading, isBangla)}, ${reading.bloodSugarLevel} mmol/L`,
  }));
  return (
    <Chart
      {...chart}
      levels={points.map(({ level }) => level)}
      ticks={HOURS.map((hour) => ({ at: (hour * 60) / DAY_MINUTES, text: `${hour}` }))}
      targets={points.map(({ at, label }, position) => ({ at, position, label }))}
      draw={(x, y) =>
        points.map(({ at, level }, position) => [
          position === chart.selected && (
            <Line key="strip" x1={x(at)} x2={x(at)} y1={0} y2={y(0)} stroke={COLORS.blue1} />
          ),
          <Circle key={at} cx={x(at)} cy={y(level)} r={position === chart.selected ? 6 : 4} fill={COLORS.blue1} />,
        ])
      }
    />
  );
}
