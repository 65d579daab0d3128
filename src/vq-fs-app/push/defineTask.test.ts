/*
 * Checks that importing ./defineTask defines the task without loading ./entryPoints.
 */
import { defineTask } from 'expo-task-manager';
import './defineTask';

const mockTask = jest.fn();
const mockLoad = jest.fn(() => ({ backgroundFsNotificationTask: mockTask }));
jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
// The factory runs when the module is first loaded, so a call of mockLoad means that the body was
// imported.
jest.mock('./entryPoints', () => mockLoad());

it('is defined at the start, and loads its body only when a push has come', async () => {
  const [[, task]] = jest.mocked(defineTask).mock.calls;
  expect(mockLoad).not.toHaveBeenCalled();

  const push = { messageId: 'push-1', notification: null, data: { dataString: '{}' } };
  await task({ data: push, error: null } as never);
  expect(mockTask).toHaveBeenCalledWith({ data: { notification: push }, error: null });
});
