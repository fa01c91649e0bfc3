/*
 * One list carries the whole page: the tool sections are its header and the unfinished campaigns
 * its rows. The sections draw their data from one ToolParts, which is loaded through keepCurrent
 * and on a refresh, while whenBack renews the rows. A step chosen in the sections comes back
 * through _go, which shows the rows or opens another page.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { keepCurrent, whenBack } from '@/app/navigation/whenShown';
import { CampaignApi } from '@/campaigns/CampaignApi';
import { CampaignPlaceholders } from '@/campaigns/CampaignPlaceholders';
import type { Task } from '@/campaigns/records';
import { Look, lookOf } from '@/ui/Look';
import { PagedList } from '@/ui/lists/PagedList';
import { Sky } from '@/ui/Sky';
import { OpenCampaignCard } from './OpenCampaignCard';
import { SectionTitle } from './SectionTitle';
import type { Step } from './suggestions';
import { ToolParts } from './ToolParts';
import { ToolSections } from './ToolSections';
import { ToolsHeader } from './ToolsHeader';

/** The AI tools: what to do next, what sells in the user's categories, and the campaigns that they are working on. */
export class AIToolsPage extends Component<PageProps<'aiTools' | 'AIToolsPage'>> {
  /**
   * Made once for each page. Its load is passed on as a bare function, so it must not depend on
   * the object that it is called on.
   */
  private parts = new ToolParts();
  /**
   * Empty until the list is mounted and again after it is gone, hence the `?.` at each use.
   */
  private list = createRef<PagedList<Task>>();
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    const { navigation } = this.props;
    this.stopListening = [
      keepCurrent(navigation, this.parts.load),
      whenBack(navigation, () => this.list.current?.renew()),
    ];
  }

  componentWillUnmount() {
    // Otherwise the navigation would go on calling into a page that is gone.
    for (const stop of this.stopListening) stop();
  }

  render() {
    // The page sets its own look for everything inside, whatever look surrounds it.
    const look = lookOf(true);
    return (
      <Look value={look}>
        <View style={[styles.page, { backgroundColor: look.page }]}>
          <Sky color="dark" />
          <ToolsHeader isMainPage={this.props.route.name === 'aiTools'} />
          <PagedList
            ref={this.list}
            api={CampaignApi.listUnfinished}
            pageSize={10}
            onRefresh={this.parts.load}
            header={<ToolSections parts={this.parts} onStep={this._go} />}
            caption={<SectionTitle title={I18n.t('aitools.campaign')} />}
            placeholder={<CampaignPlaceholders />}
            emptyKind={null}
            renderItem={renderCampaign}
          />
        </View>
      </Look>
    );
  }

  /**
   * An arrow function, so that `this` is still the page when ToolSections calls it.
   */
  _go = (step: Step) => {
    // With 'campaigns' ruled out, the step has to be a key of pages, so the compiler objects to a
    // step that has no page.
    if (step === 'campaigns') this.list.current?.showRows();
    else NavigationService.navigate(pages[step]);
  };
}

const pages = {
  categories: 'CategoriesPage',
  followers: 'MutualFollowPage',
  teams: 'LeadersPage',
} as const;

const renderCampaign = ({ item }: { item: Task }) => <OpenCampaignCard task={item} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
});
