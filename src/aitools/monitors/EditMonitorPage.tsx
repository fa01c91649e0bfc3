/*
 * Lets the user create, change or delete a product monitor, with the form itself as the
 * component's state. The route's `data` decides which: with an id, confirming updates that monitor
 * and a delete button appears; without one, it saves a new monitor. Saving and deleting both go
 * through `_submit`, which hands `submit` the request together with a way to look up in the user's
 * monitors whether it took effect.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { sentContent, submit } from '@/app/requests/submit';
import { getPriceUnit } from '@/app/tools/money';
import { asRecord } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { SelectCategoryModal } from '@/products/market/SelectCategoryModal';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { ActiveButton } from '@/ui/forms/ActiveButton';
import { ChooseRowView } from '@/ui/forms/ChooseRowView';
import { FormScroll } from '@/ui/forms/FormScroll';
import { RangeFields } from '@/ui/forms/RangeFields';
import { isReversed, type Range } from '@/ui/forms/ranges';
import { Switch } from '@/ui/forms/Switch';
import { NavBar } from '@/ui/NavBar';
import { showCenterAlert } from '@/ui/overlays/CenterAlert';
import { Modal } from '@/ui/overlays/Modal';
import { Toast } from '@/ui/overlays/Toast';
import { MonitorApi } from '../MonitorApi';
import type { ProductMonitor } from '../records';
import { MOST_MONITORS } from './addMonitor';
import { bodyOf, changeOf, formOf, isSameRule, type MonitorForm } from './monitorForm';
import { SalesSection } from './SalesSection';
import { SettingRow } from './SettingRow';

/** Why the server may refuse a monitor. */
const refusals: Record<number, TextKey> = { 150107: 'monitor.maxMonitorList', 150108: 'monitor.haveCategory' };

/** The form for a new product monitor, or for one that is changed or deleted. */
export class EditMonitorPage extends Component<PageProps<'EditMonitorPage'>, MonitorForm> {
  /**
   * These three fields depend on each other in this order: `name` is made from `edited`, and
   * `state` reads both.
   */
  private edited = asRecord(this.props.route.params?.data);
  private name = changeOf(this.edited);
  /**
   * For an existing monitor, content sent earlier under the same name comes before the monitor's
   * own values. A deletion sends null as its content, and `??` then falls back to `formOf`. For a
   * new monitor `sentContent` isn't asked at all.
   */
  state = (this.edited && sentContent<MonitorForm | null>(this.name)) ?? formOf(this.edited);

  render() {
    // Undefined for a new monitor. `!!id` below then passes `false` to the bar, not a bare value.
    const id = this.edited?.id;
    // `price` tells two things: undefined means no limit, and an object, even an empty one, means
    // the switch is on and the fields show. Switching off therefore drops both bounds, and
    // switching on again starts with empty fields.
    const { categoryName, days, calculateDays, hundreds, price } = this.state;
    const priceRange = `${I18n.t('monitor.priceRange')} (${getPriceUnit()})`;
    return (
      <View style={styles.page}>
        <NavBar
          title={I18n.t('monitor.navTitle')}
          renderRight={
            !!id && (
              <UIButtonWithImage
                source={require('@/res/aiTools/delete.png')}
                label={I18n.t('delete')}
                btnStyle={styles.delete}
                onPress={() => this._askToDelete(id)}
              />
            )
          }
        />
        <FormScroll>
          <ChooseRowView
            text={I18n.t('monitor.monitorCategory')}
            placeholder={I18n.t('monitor.category')}
            value={categoryName}
            onPress={this._chooseCategory}
          />
          <SalesSection
            days={days}
            calculateDays={calculateDays}
            hundreds={hundreds}
            onChange={(sales) => this.setState(sales)}
          />
          <SettingRow name={priceRange}>
            <Switch
              label={priceRange}
              value={!!price}
              onValueChange={(isLimited) => this.setState({ price: isLimited ? {} : undefined })}
            />
          </SettingRow>
          {price && (
            <View style={styles.price}>
              <RangeFields range={price} onChange={this._type} />
            </View>
          )}
          <ActiveButton title={I18n.t('confirm')} enabled={!!categoryName} action={this._save} />
        </FormScroll>
      </View>
    );
  }

  /**
   * The whole path is kept so that the modal can open with it again, while the row shows only the
   * name of its last category. An empty path leaves no name, which disables the confirm button.
   */
  _chooseCategory = () =>
    Modal.show(
      <SelectCategoryModal
        categoryList={this.state.path}
        unNeedAll
        onChange={(path) => this.setState({ path, categoryName: path.at(-1)?.name })}
      />,
    );

  /** A lower price of 0 is none. */
  _type = ({ min, max }: Range) => this.setState({ price: { min: min || undefined, max } });

  /**
   * A reversed range stops here with a message, before anything is sent.
   */
  _save = () => {
    const { price } = this.state;
    if (price && isReversed(price)) return Toast.info(I18n.t('monitor.minLowerThanMax'));
    const id = this.edited?.id;
    // Built once, so that the list is later compared with exactly what was sent, even if the form
    // has changed since.
    const body = bodyOf(this.state);
    // The save counts as done as soon as one of the monitors has the same rule. A new monitor's id
    // isn't known here, so the rule is what identifies it.
    this._submit(
      this.state,
      () => (id ? MonitorApi.update({ ...body, id }) : MonitorApi.save(body)),
      (monitors) => monitors.some((monitor) => isSameRule(monitor, body)),
    );
  };

  /**
   * Nothing is sent until the user confirms the alert.
   */
  _askToDelete = (id: number) =>
    showCenterAlert({ title: I18n.t('aitools.deleteDesc'), confirm: () => this._delete(id) });

  /**
   * `every` is also true of an empty list, so deleting the last monitor counts as done.
   */
  _delete(id: number) {
    this._submit(
      null,
      () => MonitorApi.delete({ id }),
      (monitors) => monitors.every((monitor) => monitor.id !== id),
    );
  }

  /** Once that is done, the page has no more to do. The user's monitors tell whether it is. */
  _submit(content: MonitorForm | null, send: () => Promise<unknown>, isDone: (monitors: ProductMonitor[]) => boolean) {
    const { navigation, route } = this.props;
    submit(navigation, {
      name: this.name,
      content,
      send,
      // One page of `MOST_MONITORS` is meant to hold all the user's monitors: a deletion is judged
      // by an id being absent, which a partial list can't show. If the list can't be loaded, this
      // rejects instead of answering no.
      hasArrived: async () => isDone((await MonitorApi.list({ page: 1, limit: MOST_MONITORS })).list),
      closes: route,
      // Only a page opened with `come` set to "tab" moves on to the monitors.
      showSuccess: () => route.params?.come === 'tab' && NavigationService.navigate('MonitorsPage'), // or the list below shows it
      // Codes that `refusals` doesn't list get the general failure text.
      refusal: ({ code }) => I18n.t(refusals[code] ?? 'fail'),
    });
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  delete: { padding: 10 },
  price: { marginTop: 12, marginHorizontal: 16 },
});
