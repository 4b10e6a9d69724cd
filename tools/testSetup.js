// The registry furnishes core, as it does when the app starts. A test's own mocks stand by then.
beforeAll(() => {
  require('../app/registry');
});
