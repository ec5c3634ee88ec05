// When a connection breaks before the answer, Android's HTTP kit sends the request again, also one that has ordered
// something. What can be read only once it sends only once. A change then needs a new connection: the operator may have
// closed the one that is left from an earlier request, which the kit notices only by a failure.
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
