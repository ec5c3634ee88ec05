// An iPhone keeps answers as plain text on its disk, whatever their requests say of that. Its cache is to leave out what
// was asked for with a token, which is the person's own.
const { withAppDelegate } = require('expo/config-plugins');
const { addCode } = require('./nativeCode');

const cache = {
  tag: 'public-cache',
  before: /^@main/,
  code: `class PublicCache: URLCache, @unchecked Sendable {
  override func storeCachedResponse(_ cachedResponse: CachedURLResponse, for dataTask: URLSessionDataTask) {
    if dataTask.originalRequest?.value(forHTTPHeaderField: "Authorization") != nil { return }
    super.storeCachedResponse(cachedResponse, for: dataTask)
  }
}
`,
};

const use = {
  tag: 'use-public-cache',
  before: /let delegate = ReactNativeDelegate\(\)/,
  code: '    URLCache.shared = PublicCache(memoryCapacity: 4_000_000, diskCapacity: 50_000_000)',
};

module.exports = (project) => withAppDelegate(project, (file) => addCode(addCode(file, cache), use));
