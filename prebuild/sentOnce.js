// When a connection breaks before the answer, Android's HTTP kit sends the request again, and might order something
// twice. It doesn't repeat a request whose body can be read only once, so each change gets such a body. Each change
// also gets a new connection: the operator may have closed one that is left from an earlier request, and the change
// would fail on it.
const { withMainApplication } = require('expo/config-plugins');
const { addCode } = require('./nativeCode');

const body = {
  tag: 'sent-once',
  before: /^class MainApplication/,
  code: `private class SentOnce(private val body: okhttp3.RequestBody?) : okhttp3.RequestBody() {
  override fun contentType() = body?.contentType()
  override fun contentLength() = body?.contentLength() ?: 0
  override fun isOneShot() = true
  override fun writeTo(sink: okio.BufferedSink) {
    body?.writeTo(sink)
  }
}
`,
};

const use = {
  tag: 'use-sent-once',
  after: /super\.onCreate\(\)/,
  code: `    // One for all: two caches in the same folder would spoil each other's files.
    val cache = okhttp3.Cache(cacheDir.resolve("http-cache"), 10_000_000)
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      val connections = okhttp3.ConnectionPool()
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .cache(cache)
        .connectionPool(connections)
        .addInterceptor { chain ->
          val request = chain.request()
          if (request.method == "GET" || request.method == "HEAD") return@addInterceptor chain.proceed(request)
          connections.evictAll()
          chain.proceed(request.newBuilder().method(request.method, SentOnce(request.body)).build())
        }
        .build()
    }`,
};

module.exports = (project) => withMainApplication(project, (file) => addCode(addCode(file, body), use));
