using System.Security.Cryptography;
using System.Text;

namespace Tovana.Engine;

/// <summary>
/// A folder on the web with more content. Its catalogue is kept on this computer, so what was fetched once can be used without a network.
/// Beside the catalogue lies its digest, which tells in a few bytes whether there is a newer one.
/// </summary>
internal sealed class RemoteContent : IDisposable
{
    /// <summary>The catalogue's file, in the served folder and on this computer.</summary>
    public const string CatalogueName = "catalogue.json";

    /// <summary>The file in the served folder with the digest of the catalogue.</summary>
    public const string DigestName = "catalogue.sha256";

    /// <summary>Where all of it is kept on this computer.</summary>
    public const string Folder = "content";

    private const string KeptCatalogue = $"{Folder}/{CatalogueName}";

    /// <summary>The longest that the server may take to tell whether there is anything new, in seconds.</summary>
    private const float LongestQuestion = 5;

    private readonly Game _game;
    private string _digest = "";
    private Task? _updating;

    public RemoteContent(Game game, string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || (uri.Scheme != Uri.UriSchemeHttps && !uri.IsLoopback))
            throw new ArgumentException($"Content comes only over HTTPS or from this computer, not from \"{address}\".");
        (_game, Address) = (game, address);
        Store = new ContentStore(game, address.TrimEnd('/'));
    }

    public string Address { get; }

    public ContentStore Store { get; }

    /// <summary>What the folder has to offer; null until its catalogue was read.</summary>
    public ContentIndex? Index { get; private set; }

    private Web Web => _game.Services.Get<Web>();

    /// <summary>Reads the catalogue that this computer holds; fetches it when there is none, or a broken one.</summary>
    public async Task Open()
    {
        if (Index is not null)
            return;
        try
        {
            await ReadKept();
        }
        catch (Exception error) when (error is IOException or System.Text.Json.JsonException or InvalidDataException)
        {
            _game.Log.Exception(error, "The catalogue is fetched anew");
        }
        if (Index is null)
            await Update(await AskDigest());
    }

    /// <summary>The digest of a newer catalogue, or null when this is the newest.</summary>
    public async Task<string?> FindUpdate()
    {
        var digest = await AskDigest();
        return string.Equals(digest, _digest, StringComparison.OrdinalIgnoreCase) ? null : digest;
    }

    /// <summary>Fetches the catalogue with this digest and drops the files that it no longer names.</summary>
    public Task Update(string digest) => _updating is { IsCompleted: false } running ? running : _updating = FetchCatalogue(digest);

    public void Dispose() => Store.Dispose();

    private async Task FetchCatalogue(string digest)
    {
        const string Fetched = $"{KeptCatalogue}.fetched";
        await Web.Download(AddressOf(CatalogueName), Fetched, FileDigest.Sha256(digest));
        var content = _game.Files.Read(Fetched)!;
        _game.Files.Delete(Fetched);
        Index = ContentIndex.Read(Encoding.UTF8.GetString(content));
        _digest = digest;
        _game.Files.Write(KeptCatalogue, content);
        Store.KeepOnly(Index.Files);
    }

    private string AddressOf(string file) => $"{Address.TrimEnd('/')}/{file}";

    private async Task ReadKept()
    {
        if (_game.Files.Read(KeptCatalogue) is not { } content)
            return;
        Index = await _game.Work.Run(() => ContentIndex.Read(Encoding.UTF8.GetString(content)));
        _digest = Convert.ToHexString(SHA256.HashData(content));
    }

    /// <summary>Whoever opens a scene waits for this answer, so it must not take long. The usual tools write the file's name behind its digest.</summary>
    private async Task<string> AskDigest()
    {
        var request = new WebRequest("GET", AddressOf(DigestName)) { LongestWait = LongestQuestion };
        return (await Web.Ask(request).FirstAsync()).Text.Split(' ', 2)[0].Trim();
    }
}
