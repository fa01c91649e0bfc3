/*
 * Three rows edit one Sales value that the parent owns, and a press sends up a whole new one. The
 * days go through withDays, which lowers the second figure too when it would exceed them.
 */
import { I18n } from '@/app/I18n';
import { type Sales, withDays } from './monitorForm';
import { NumberRow } from './NumberRow';

/**
 * Whatever isn't taken out by name counts as part of the Sales value, so a prop added here would
 * reach onChange with it.
 */
type Props = Sales & { onChange: (sales: Sales) => void };

/** How well a product must sell. */
export const SalesSection = ({ onChange, ...sales }: Props) => (
  <>
    <NumberRow
      name={I18n.t('monitor.timeRange')}
      note={I18n.t('monitor.inWeek')}
      value={sales.days}
      max={7}
      onChange={(days) => onChange(withDays(sales, days))}
    />
    <NumberRow
      name={I18n.t('monitor.duration')}
      value={sales.calculateDays}
      max={sales.days}
      unit={`(${I18n.t('day')})`}
      onChange={(calculateDays) => onChange({ ...sales, calculateDays })}
    />
    <NumberRow
      name={I18n.t('monitor.salesInCrease')}
      value={sales.hundreds}
      unit="x100"
      onChange={(hundreds) => onChange({ ...sales, hundreds })}
    />
  </>
);
