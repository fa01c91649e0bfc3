/*
 * Goes through the community as a member and as a guest: liking, scrolling, deleting, reading
 * tips, and signing in halfway. Each test starts on the Community tab, where the first list of
 * posts is already loading. Tests change the server's posts, its rules or the creator's token
 * while the application runs, then look at what the lists make of it. The posts and their numbers
 * of likes, such as 186 and 342, come from the server's sample world, so the tests depend on that
 * data and its order.
 */
import { PostKind } from '@/community/records';
import { Post } from '../server/world/Post';
import { expect, test } from './journey';
import { signInAs } from './signInAs';

// Inside the community a second tab bears the same name. last() comes here from elsewhere, as from
// "Home", while first() further down leads back from "Vantaro Tips".
test.beforeEach(({ page }) => page.getByRole('tab', { name: 'Community' }).last().click());

test('a like shows wherever the post is listed, and can be taken back', async ({ page, server }) => {
  const likes = (count: number) => page.getByRole('button', { name: `Like ${count}` }).first();
  // A double click has to count as one like: 186 becomes 187, and does not fall back to 186
  // through a second press that takes it away.
  await likes(186).dblclick();
  await expect(likes(187)).toHaveAttribute('aria-selected', 'true');
  expect(server.community.posts[0]?.likedBy).toEqual(new Set([server.creator]));

  await page.getByRole('tab', { name: 'Vantaro Tips' }).click();
  await expect(likes(187)).toBeVisible();
  // The first attempt to take the like back fails, so the count must return to 187. The second
  // press looks for that very number, and 186 follows once the server has agreed.
  server.rules.push({ path: '/praise', method: 'DELETE', nth: 1, status: 500 });
  await likes(187).click();
  await page.waitForTimeout(500); // it fails in silence
  await likes(187).click();
  await expect(likes(186)).toHaveAttribute('aria-selected', 'false');
});

test('the posts keep their place, and none comes twice', async ({ page, server }) => {
  const post = (text: string) => page.getByText(text);
  // The first page of the list must have arrived before the new post is put in front. Otherwise
  // the list would start with it, and no post would move from one page to the next.
  await expect(post('Paket sampel pertamaku')).toBeVisible();
  const { author, body } = server.community.posts[0] as Post;
  // The body is copied with another content, so the post it is taken from keeps its own text.
  const news = new Post(99, author, Date.now(), { ...body, content: 'Newer than all' });
  news.state = 'public';
  server.community.posts.unshift(news); // what was the tenth post comes again on the second page

  // The wheel turns whatever lies under the mouse, so the mouse has to be over the list first.
  await page.getByText('Paket sampel pertamaku').hover();
  const eleventh = post('Sebelum dan sesudah meja kerjaku');
  // Further posts load while the list is scrolled, so one turn may not reach the eleventh. Each
  // round scrolls 700 further and looks for up to 300 ms.
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    await expect(eleventh).toBeInViewport({ timeout: 300 });
  }).toPass();
  await expect(post('kenapa komisiku masih tertulis')).toHaveCount(1);

  await page.getByRole('tab', { name: 'Vantaro Tips' }).click();
  // The tips open at their own beginning, though the other list was far down. Going back must then
  // find that list where it was left.
  await expect(post('Mulai dari sini')).toBeInViewport();
  await page.getByRole('tab', { name: 'Community' }).first().click();
  await expect(eleventh).toBeInViewport();
});

test('what becomes of a post on its page shows in the list', async ({ page, server }) => {
  const { community, creator } = server;
  const own = community.posts.find(({ author }) => author === creator) as Post;
  // Puts the creator's post in front, so that it is in view and the first "Comment" button below
  // belongs to it. The reload makes the application fetch the new order, and it also undoes the
  // choice of tab made before the test.
  community.posts = [own, ...community.posts.filter((post) => post !== own)];
  await page.reload();
  await page.getByRole('tab', { name: 'Community' }).last().click();

  const text = page.getByText(own.body.content.split('\n')[0] ?? '').first();
  const likes = own.recordFor(creator).numPraise as number;
  await text.click();
  // The list stays in the document beneath the post's page and may have a button of the same name.
  // The last one belongs to the page on top.
  await page
    .getByRole('button', { name: `Like ${likes}` })
    .last()
    .click();
  await page.getByRole('button', { name: 'Back' }).click();
  // Waits until the list is back on top. The count that follows is then read there and not on the
  // post's page.
  await expect(page.getByRole('tab', { name: 'Vantaro Tips' })).toBeVisible();
  await expect(page.getByRole('button', { name: `Like ${likes + 1}` })).toBeVisible();

  await page.getByRole('button', { name: 'Comment' }).first().click();
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByText('Delete', { exact: true }).click();
  await page.getByText('Okay').click();
  await expect(page.getByText('Paket sampel pertamaku')).toBeInViewport();
  await expect(text).toBeHidden();
});

test('whose session ends goes on at the same place', async ({ page, server }) => {
  await page.getByText('Paket sampel pertamaku').hover();
  const like = page.getByRole('button', { name: 'Like 342' });
  await page.mouse.wheel(0, 500);
  await expect(like).toBeInViewport();
  // Code 501 ends the session, and the like is not counted. That is why the button still says 342
  // after signing in and has to be pressed again to reach 343.
  server.rules.push({ path: '/praise', nth: 1, code: 501 });
  await like.click();
  await signInAs(page, 'Sinta Maharani');
  await expect(page.getByRole('tab', { name: 'Vantaro Tips' })).toBeVisible();
  await expect(like).toBeInViewport();
  await page.waitForTimeout(300); // nobody signs in as fast as here: the press would count as a double tap
  await like.click();
  await expect(page.getByRole('button', { name: 'Like 343' })).toBeInViewport();
});

test.describe('a guest', () => {
  test.use({ role: 'nobody' });

  test('reads, and signs in to like', async ({ page }) => {
    // The press of a guest leads to signing in and is not made up for afterwards. The button still
    // says 186 until it is pressed a second time.
    await page.getByRole('button', { name: 'Like 186' }).click();
    await signInAs(page, 'Sinta Maharani');
    await page.getByRole('button', { name: 'Like 186' }).click();
    await expect(page.getByRole('button', { name: 'Like 187' })).toBeVisible();
  });
});

test('a tip in pictures counts as read once it was opened', async ({ page, server }) => {
  const { community } = server;
  const tip = community.postsOf(1).find(({ body }) => body.resourceType === PostKind.pictures) as Post;
  await page.getByRole('tab', { name: 'Vantaro Tips' }).click();
  const unread = page.getByRole('img', { name: 'Unread' });
  // count() does not wait for anything. Without this line it could read 0 before the tips have
  // arrived, and the check at the end would expect -1.
  await unread.first().waitFor();
  const count = await unread.count();
  const [title = ''] = tip.body.content.split('\n');
  await page.getByText(title).last().click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(unread).toHaveCount(count - 1);
});

test('what failed can be tried again, and comes by itself once the line is back', async ({ page, server }) => {
  // Without nth the rule stays in force until pop() takes it away, so "Try again" fails as well
  // and the button is offered once more.
  server.rules.push({ path: '/recommend/task', status: 500 });
  await page.getByRole('tab', { name: 'Vantaro Tips' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  server.rules.pop();
  // Leaving and coming back is all that happens after the line is mended. The tips must load
  // without another press on "Try again".
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Community' }).last().click();
  await expect(page.getByText('Mulai dari sini')).toBeVisible();
});

test('a guest sees no hearts of whoever was signed in before', async ({ page, server }) => {
  const liked = page.getByLabel('Like').and(page.locator('[aria-selected=true]'));
  await page.getByRole('button', { name: 'Like 186' }).first().click();
  await expect(liked.first()).toBeVisible();
  // The token that the page still sends is no longer the creator's, so the next like ends the
  // session. Closing the offer to sign in leaves a guest before the same list.
  server.creator.token = 'another';
  await page.getByRole('button', { name: 'Like 342' }).first().click();
  await page.getByRole('button', { name: 'Close' }).click();
  // Has to come before the count of hearts, which an empty list would pass too. The number stays
  // at 187, since the server has kept the like, but the heart is gone for a guest.
  await expect(page.getByRole('button', { name: 'Like 187' }).first()).toBeVisible();
  await expect(liked).toHaveCount(0);
});
