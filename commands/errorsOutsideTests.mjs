import { writeFile } from 'node:fs/promises';

export const OUTSIDE_REPORT = 'node_modules/.cache/errors-outside-tests.json';

/** Notes what failed while no test waited for it, and in which file: the test runner's JSON leaves that out. */
export default class {
  onTestRunEnd(_, errors) {
    const faults = errors.map(({ VITEST_TEST_PATH: file, stack, message }) => ({
      file,
      message: stack ?? message,
    }));
    return writeFile(OUTSIDE_REPORT, JSON.stringify(faults));
  }
}
