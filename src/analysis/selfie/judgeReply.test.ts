import { makeTask } from 'testing/records';
import type { ColortypeTask } from '@/api/tasksAPI';
import { makeErrorInfo } from '../testData';
import { judgeReply } from './judgeReply';

const stopped = makeErrorInfo({ ml_error_id: 2 });
const tolerated = makeErrorInfo({ ml_skipped_error_ids: [9], skipped_errors: ['Poor light'] });

test.each<[string, Partial<ColortypeTask>, object]>([
  ['a clean analysis', {}, { kind: 'done' }],
  ['one that an error stopped', { status: 'FROZEN', ml_error_info: stopped }, { kind: 'declined', isUsable: false }],
  ['one that tolerated a fault', { ml_error_info: tolerated }, { kind: 'declined', isUsable: true }],
  ['one without landmarks', { face_landmarks: null }, { kind: 'useless' }],
  ['one without a style type', { archetype_id: null }, { kind: 'useless' }],
  ['one without a color type', { color_type_id: null }, { kind: 'useless' }],
  ['a frozen one without an error', { status: 'FROZEN' }, { kind: 'done' }],
  ['one of another kind', { task_type: 'CLASSIFY_BODY' as 'CLASSIFY_COLOR_TYPE' }, { kind: 'useless' }],
])('%s', (_, parts, verdict) => {
  expect(judgeReply({ task_group_id: 1, tasks: [makeTask(parts)] })).toMatchObject(verdict);
});

test.each([[null], [{}], [{ task_group_id: 1 }], [{ task_group_id: 1, tasks: [] }], [{ tasks: [makeTask()] }]])(
  'nothing to judge in %j',
  (reply) => expect(judgeReply(reply)).toEqual({ kind: 'useless' }),
);
