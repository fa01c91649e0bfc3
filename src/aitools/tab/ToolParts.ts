import { Remembered } from '@/app/requests/Remembered';
import { succeeds } from '@/app/requests/succeeds';
import { UserApi } from '@/app/session/UserApi';
import { asList } from '@/app/tools/untrusted';
import { ProductApi } from '@/products/ProductApi';
import { categories } from '../categories/categories';
import { MonitorApi } from '../MonitorApi';

/** What stands above the campaigns. Every part comes by itself; one that fails stays as it was. */
export class ToolParts {
  readonly suggestions = new Remembered('user', 'ai_suggestions', async () => asList(await UserApi.listSuggestions()));
  readonly monitors = new Remembered('user', 'ai_monitors', MonitorApi.count);
  readonly lastDay = new Remembered('everybody', 'ai_last_day', ProductApi.getSalesOfDay);
  /** The first products that the AI has picked for the user. */
  readonly picks = new Remembered('user', 'ai_picks', async () => {
    const answer = await ProductApi.listPickedByAI({ page: 1, limit: 3, saleLogStatus: 1 });
    return answer?.list ?? [];
  });

  /** Whether nothing has ever come, and nothing is on its way: then one failure for the whole page is enough. */
  get areMissing() {
    return this.all.every(({ missing }) => missing);
  }

  private get all() {
    return [this.suggestions, this.monitors, this.lastDay, this.picks];
  }

  load = () => {
    for (const part of this.all) succeeds(part.load());
    categories().loadSelected();
    categories().loadMain(); // their names come in the language of the interface
  };
}
