import { publishBuildKeys } from '../config/buildKeys';

publishBuildKeys();

// What tests draw is no page of a browser, and nothing on it can have the focus.
jest.mock('../src/platform/focus', () => ({ moveFocusTo: () => undefined }));
