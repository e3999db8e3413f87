import { Hono } from 'hono';
import { pageOf, queryList } from './lists';

const app = new Hono()
  .get('/list', (c) => c.json(queryList(c, 'ids')))
  .get('/page', (c) => c.json(pageOf(c, ['a', 'b', 'c', 'd'], 3)));
const get = async (path: string) => (await app.request(path)).json();

test.each([
  ['ids[]=1&ids[]=2', ['1', '2']],
  ['ids=1&ids=2', ['1', '2']],
  ['ids=1,2', ['1', '2']],
  ['ids=', []],
  ['', []],
])('the list in "%s"', async (query, list) => expect(await get(`/list?${query}`)).toEqual(list));

test.each([
  ['', ['a', 'b', 'c'], 3, 0],
  ['limit=2&offset=1', ['b', 'c'], 2, 1],
  ['limit=2&offset=9', [], 2, 9],
  ['limit=-1&offset=x', ['a', 'b', 'c'], 3, 0],
])('a page by "%s"', async (query, items, limit, offset) =>
  expect(await get(`/page?${query}`)).toEqual({ items, total_count: 4, limit, offset }),
);
