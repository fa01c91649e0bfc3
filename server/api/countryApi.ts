import { Hono } from 'hono';
import type { Control } from '../Control';
import type { Api } from '../session';
import type { World } from '../world/World';
import { account } from './account';
import { addresses } from './addresses';
import { aitools } from './aitools';
import { campaigns } from './campaigns';
import { common } from './common';
import { following } from './following';
import { home } from './home';
import { income } from './income';
import { invitations } from './invitations';
import { ladder } from './ladder';
import { marbel } from './marbel';
import { messages } from './messages';
import { monitors } from './monitors';
import { orders } from './orders';
import { dialogs, prizes } from './prizes';
import { productPage } from './productPage';
import { products } from './products';
import { rooms } from './rooms';
import { samples } from './samples';
import { settlements } from './settlements';
import { signUp } from './signUp';
import { taskWorks } from './taskWorks';
import { team } from './team';
import { teamRequests } from './teamRequests';
import { topUps } from './topUps';
import { uploads } from './uploads';
import { wallet } from './wallet';
import { whatsAppGroups } from './whatsAppGroups';

/** Every call of one country's server. */
export const countryApi = (world: World, control: Control) =>
  new Hono<Api>()
    .route('/api', common(control))
    .route('/api', account(world))
    .route('/api/addr', addresses(world))
    .route('/api', messages(world))
    .route('/api', home(world))
    .route('/api', prizes(world))
    .route('/app', dialogs(world))
    .route('/api/level', ladder(world))
    .route('/api/level', rooms())
    .route('/api/level', whatsAppGroups(world))
    .route('/api', campaigns(world))
    .route('/api', signUp(world))
    .route('/api', following(world))
    .route('/api/task/work', taskWorks())
    .route('/api/oss', uploads())
    .route('/api', aitools(world))
    .route('/api/monitor', monitors(world))
    .route('/api', products(world))
    .route('/api', productPage(world))
    .route('/api', samples(world))
    .route('/api', orders(world))
    .route('/api', invitations(world))
    .route('/api', team(world))
    .route('/api', teamRequests(world))
    .route('/api', marbel(world))
    .route('/api', income())
    .route('/api', topUps(world, control.store))
    .route('/api/coin', wallet(world))
    .route('/api/settlement', settlements());
