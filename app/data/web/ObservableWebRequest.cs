using System.Text;

namespace Tovana.Common.Script.Manager.API;

/// <summary>
/// Asks addresses on the web, once for each subscriber; unsubscribing cancels silently. A refusal or a missing answer ends the stream with a
/// <see cref="UnityWebRequestErrorException"/>. Progress goes from 0 to 1, once a frame.
/// </summary>
public static class ObservableWebRequest
{
    private static readonly Encoding s_text = Encoding.UTF8;

    public static Observable<string> Get(string url, IReadOnlyDictionary<string, string>? headers = null, IProgress<float>? progress = null) =>
        GetRequest(url, headers, progress).Select(static answer => answer.Text);

    public static Observable<byte[]> GetAndGetBytes(string url, IReadOnlyDictionary<string, string>? headers = null, IProgress<float>? progress = null) =>
        GetRequest(url, headers, progress).Select(static answer => answer.Body);

    public static Observable<WebAnswer> GetRequest(string url, IReadOnlyDictionary<string, string>? headers = null, IProgress<float>? progress = null) =>
        ToRequestObservable(new WebRequest("GET", url) { Headers = headers }, progress);

    /// <summary>Sends a form of any kind.</summary>
    public static Observable<string> Post(string url, HttpContent form, IReadOnlyDictionary<string, string>? headers = null, IProgress<float>? progress = null) =>
        PostForm(url, form, headers, progress).Select(static answer => answer.Text);

    /// <summary>Sends a form of several parts, such as a picture and its name.</summary>
    public static Observable<string> Post(string url, IReadOnlyList<HttpContent> sections, IReadOnlyDictionary<string, string>? headers = null, IProgress<float>? progress = null)
    {
        var form = new MultipartFormDataContent();
        foreach (var section in sections)
            form.Add(section);
        return Post(url, form, headers, progress);
    }

    public static Observable<string> Post(string url, string text, IReadOnlyDictionary<string, string>? headers = null, IProgress<float>? progress = null) =>
        Post(url, new StringContent(text, s_text, "application/x-www-form-urlencoded"), headers, progress);

    public static Observable<string> Post(string url, IReadOnlyDictionary<string, string> fields, IReadOnlyDictionary<string, string>? headers = null, IProgress<float>? progress = null) =>
        PostRequest(url, fields, headers, progress).Select(static answer => answer.Text);

    public static Observable<byte[]> PostAndGetBytes(string url, IReadOnlyDictionary<string, string> fields, IProgress<float>? progress = null) =>
        PostAndGetBytes(url, fields, null, progress);

    public static Observable<byte[]> PostAndGetBytes(string url, IReadOnlyDictionary<string, string> fields, IReadOnlyDictionary<string, string>? headers, IProgress<float>? progress = null) =>
        PostRequest(url, fields, headers, progress).Select(static answer => answer.Body);

    public static Observable<WebAnswer> PostRequest(string url, IReadOnlyDictionary<string, string> fields, IProgress<float>? progress = null) =>
        PostRequest(url, fields, null, progress);

    public static Observable<WebAnswer> PostRequest(string url, IReadOnlyDictionary<string, string> fields, IReadOnlyDictionary<string, string>? headers, IProgress<float>? progress = null) =>
        PostForm(url, new FormUrlEncodedContent(fields), headers, progress);

    /// <summary>Sends a JSON text as it is; the headers say what it is.</summary>
    public static Observable<string> PostBodyJson(string url, string postJsonData, IReadOnlyDictionary<string, string>? headers = null, IProgress<float>? progress = null) =>
        ToObservable(new WebRequest("POST", url) { Body = s_text.GetBytes(postJsonData), Headers = headers }, progress);

    public static Observable<string> ToObservable(WebRequest request, IProgress<float>? progress = null) =>
        ToRequestObservable(request, progress).Select(static answer => answer.Text);

    public static Observable<byte[]> ToBytesObservable(WebRequest request, IProgress<float>? progress = null) =>
        ToRequestObservable(request, progress).Select(static answer => answer.Body);

    public static Observable<WebAnswer> ToRequestObservable(WebRequest request, IProgress<float>? progress = null) =>
        Game.Current.Services.Get<Web>().Ask(request, progress)
            .Catch((WebException error) => Observable.Throw<WebAnswer>(new UnityWebRequestErrorException(request, error)));

    private static Observable<WebAnswer> PostForm(string url, HttpContent form, IReadOnlyDictionary<string, string>? headers, IProgress<float>? progress)
    {
        var body = new MemoryStream();
        form.CopyTo(body, null, CancellationToken.None);
        var all = form.Headers.ToDictionary(static header => header.Key, static header => string.Join(", ", header.Value));
        foreach (var (name, value) in headers ?? new Dictionary<string, string>())
            all[name] = value;
        return ToRequestObservable(new WebRequest("POST", url) { Body = body.ToArray(), Headers = all }, progress);
    }
}
