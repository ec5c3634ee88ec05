// An iPhone caches answers as plain text on its disk, even if the request says not to. This cache leaves out answers to
// requests with a token, which hold the customer's own data.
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
