namespace Tovana.Engine;

/// <summary>
/// Files of a folder on the web that this computer holds. Each is kept under its digest, so what did not change between two
/// versions of the folder is not fetched again.
/// </summary>
internal sealed class ContentStore(Game game, string address) : IDisposable
{
    private const string Folder = $"{RemoteContent.Folder}/files";
    private const int AtOnce = 4;

    private readonly Dictionary<string, Fetching> _running = [];
    private readonly SemaphoreSlim _turns = new(AtOnce);

    public bool Holds(ContentFile file) => game.Files.Exists(NameOf(file));

    public byte[] Read(ContentFile file) => game.Files.Read(NameOf(file)) ?? throw new FileNotFoundException($"{file.Path} is not held any more.");

    /// <summary>Deletes those that were damaged on this computer, so that they are fetched again.</summary>
    public void DropDamaged(IEnumerable<ContentFile> files)
    {
        foreach (var file in files)
            if (game.Files.Read(NameOf(file)) is { } content && !FileDigest.Sha256(file.Digest).Matches(content))
                game.Files.Delete(NameOf(file));
    }

    /// <summary>Fetches a file, once for all who ask meanwhile. It is given up when none of them wants it any more.</summary>
    public (Transfer Transfer, Task Arrival) Fetch(ContentFile file, CancellationToken token)
    {
        if (!_running.TryGetValue(file.Digest, out var fetching) || fetching.IsGivenUp)
        {
            var before = fetching?.Arrival;
            _running[file.Digest] = fetching = new Fetching(file.Size);
            fetching.Arrival = Run(file, fetching, before);
        }
        return (fetching.Transfer, fetching.Join(token));
    }

    public void Clear(IEnumerable<ContentFile> files)
    {
        foreach (var file in files)
            if (Holds(file))
                game.Files.Delete(NameOf(file));
    }

    /// <summary>Deletes all but these, and what is just coming.</summary>
    public void KeepOnly(IEnumerable<ContentFile> files)
    {
        var kept = files.Select(static file => file.Digest).Concat(_running.Keys).ToHashSet();
        foreach (var name in game.Files.List(Folder))
            if (!kept.Contains(Path.GetFileNameWithoutExtension(name)))
                game.Files.Delete($"{Folder}/{name}");
    }

    public void Dispose() => _turns.Dispose();

    private static string NameOf(ContentFile file) => $"{Folder}/{file.Digest}";

    private async Task Run(ContentFile file, Fetching fetching, Task? before)
    {
        try
        {
            // What was given up has to let go of the file first.
            await Task.WhenAny(before ?? Task.CompletedTask);
            await _turns.WaitAsync(fetching.Token);
            try
            {
                await game.Services.Get<Web>().Download(
                    $"{address}/{string.Join('/', file.Path.Split('/').Select(Uri.EscapeDataString))}",
                    NameOf(file), FileDigest.Sha256(file.Digest), fetching.Transfer, fetching.Token);
            }
            finally
            {
                _turns.Release();
            }
        }
        finally
        {
            if (_running.GetValueOrDefault(file.Digest) == fetching)
                _running.Remove(file.Digest);
            fetching.Dispose();
        }
    }

    private sealed class Fetching(long size) : IDisposable
    {
        private readonly CancellationTokenSource _giveUp = new();
        private int _users;

        public Transfer Transfer { get; } = new(size);
        public Task Arrival { get; set; } = Task.CompletedTask;
        public CancellationToken Token => _giveUp.Token;
        public bool IsGivenUp { get; private set; }

        public async Task Join(CancellationToken token)
        {
            _users++;
            try
            {
                await Arrival.WaitAsync(token);
            }
            finally
            {
                if (--_users == 0 && !Arrival.IsCompleted)
                {
                    IsGivenUp = true;
                    _giveUp.Cancel();
                }
            }
        }

        public void Dispose() => _giveUp.Dispose();
    }
}
