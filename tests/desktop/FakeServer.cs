namespace Tovana.Desktop.Tests;

/// <summary>A server as good as a test needs it.</summary>
internal sealed class FakeServer : HttpMessageHandler
{
    /// <summary>What it says to whoever asks for a path.</summary>
    public Func<string, (int Status, string Text)> Answer { get; set; } = static _ => (200, "{}");

    /// <summary>The paths to which it never answers.</summary>
    public Predicate<string> Ignores { get; set; } = static _ => false;

    /// <summary>The paths that it was asked for.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>The headers with which records came.</summary>
    public List<Dictionary<string, string>> Records { get; } = [];

    public bool Has(string path)
    {
        lock (Asked)
            return Asked.Contains(path);
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var path = request.RequestUri!.AbsolutePath;
        lock (Asked)
            Asked.Add(path);
        if (Ignores(path))
            await new TaskCompletionSource().Task.WaitAsync(cancellationToken);
        if (path.EndsWith("/progress", StringComparison.Ordinal))
            lock (Records)
                Records.Add(request.Headers.ToDictionary(static header => header.Key, static header => string.Join(", ", header.Value)));
        var (status, text) = Answer(path);
        return new((System.Net.HttpStatusCode)status) { Content = new StringContent(text) };
    }
}
