namespace Tovana.Common.Script.Global;

/// <summary>
/// Where content is fetched from; settings of the build. Only safe connections are accepted, and this computer itself. As delivered, the app has
/// all content with it and asks none of them.
/// </summary>
public sealed class ContentServers
{
    public string Production { get; set => field = Check(value); } = "https://content.tovana.example/";

    public string Development { get; set => field = Check(value); } = "https://content-dev.tovana.example/";

    public string Staging { get; set => field = Check(value); } = "https://content-stage.tovana.example/";

    private static string Check(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri is { IsLoopback: true, IsFile: false }) && address.EndsWith('/')
            ? address
            : throw new ArgumentException($"Content may not come from \"{address}\".");
}
