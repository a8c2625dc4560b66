namespace Tovana.Engine;

/// <summary>
/// Asks addresses on the web. Nothing is sent before somebody subscribes, and unsubscribing cancels. An address without a scheme is a file that
/// came with the app. Simulated games are offline unless they are given somebody who answers.
/// </summary>
public sealed partial class Web(Game game) : IDisposable
{
    private HttpClient? _client;

    public Web() : this(Game.Current) { }

    /// <summary>Answers instead of the network.</summary>
    public HttpMessageHandler? Handler { get; set; }

    public Observable<WebAnswer> Get(string address, IReadOnlyDictionary<string, string>? headers = null) => Ask("GET", address, null, headers);

    public Observable<WebAnswer> Post(string address, byte[] body, IReadOnlyDictionary<string, string>? headers = null) =>
        Ask("POST", address, body, headers);

    public void Dispose() => _client?.Dispose();

    /// <summary>Asks with any method.</summary>
    public Observable<WebAnswer> Ask(string method, string address, byte[]? body, IReadOnlyDictionary<string, string>? headers) =>
        Observable.FromAsync(token => new ValueTask<WebAnswer>(Uri.TryCreate(address, UriKind.Absolute, out var uri) && !uri.IsFile
            ? Send(new HttpMethod(method), uri, body, headers, token)
            : game.Work.Run(() => ReadFile(address))));

    private async Task<WebAnswer> Send(HttpMethod method, Uri uri, byte[]? body, IReadOnlyDictionary<string, string>? headers, CancellationToken token)
    {
        var client = ClientFor(uri);
        var answer = await game.Work.Start(async () =>
        {
            using var request = new HttpRequestMessage(method, uri) { Content = body is null ? null : new ByteArrayContent(body) };
            foreach (var (name, value) in headers ?? new Dictionary<string, string>())
                if (!request.Headers.TryAddWithoutValidation(name, value))
                    request.Content?.Headers.TryAddWithoutValidation(name, value);
            try
            {
                using var response = await client.SendAsync(request, token);
                return new WebAnswer(
                    (int)response.StatusCode,
                    response.Headers.Concat(response.Content.Headers).ToDictionary(static header => header.Key, static header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase),
                    await response.Content.ReadAsByteArrayAsync(token));
            }
            catch (HttpRequestException error)
            {
                throw new WebException($"{uri} does not answer.", error);
            }
        });
        return answer.Status < 400 ? answer : throw new WebException(uri.ToString(), answer);
    }

    private HttpClient ClientFor(Uri uri)
    {
        if (Handler is null && game.Options.Simulated)
            throw new WebException($"{uri} was not asked: a simulated game is offline.");
        return _client ??= Handler is null ? new HttpClient() : new HttpClient(Handler, disposeHandler: false);
    }

    private WebAnswer ReadFile(string file)
    {
        var path = game.Files.ContentPathOf(file);
        return File.Exists(path)
            ? new WebAnswer(200, new Dictionary<string, string>(), File.ReadAllBytes(path))
            : throw new WebException($"There is no file {file}.");
    }
}
