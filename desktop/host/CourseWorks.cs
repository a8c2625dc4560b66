using System.Globalization;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Utils;

namespace Tovana.Desktop.Host;

/// <summary>The pictures that children made in lectures, each a file, and one list that says what they are.</summary>
public sealed class CourseWorks(Game game)
{
    /// <summary>Stands for the number of a copy that was sent, as long as the server hasn't told it.</summary>
    public const int OnItsWay = -1;

    private const string Folder = "works", Ending = ".jpg";

    private readonly KeptFile<List<Work>> _file = new(game, $"{Folder}/works.json");
    private List<Work>? _all;

    /// <summary>Told when a server has a copy of a picture that was thrown away, with the child's number and the copy's.</summary>
    public event Action<int, int>? CopyLeft;

    /// <summary>The numbers of all copies that the server has.</summary>
    public IEnumerable<int> Copies => All.Where(IsThere).Select(static work => work.copy);

    /// <summary>The copies of pictures that were thrown away.</summary>
    public IReadOnlyList<(int Kid, int Copy)> CopiesLeft => [.. All.Where(IsThere).Where(static work => work is { isGone: true, copy: > 0 }).Select(static work => (work.kid, work.copy))];

    /// <summary>The pictures that were sent, and whose copies have no known number yet.</summary>
    public IReadOnlyList<(int Kid, CourseWorkInfo Picture)> Sent => [.. All.Where(IsThere).Where(static work => work.copy == OnItsWay).Select(static work => (work.kid, work.info))];

    /// <summary>Each server has numbers of its own.</summary>
    private string? Server => RemoteSchool.AddressOf(game)?.Host;

    private IEnumerable<Work> Here => All.Where(static work => !work.isGone);

    /// <summary>Read again as long as somebody keeps the list for himself.</summary>
    private List<Work> All => _all is null || _file.IsUnknown ? _all = _file.Read() : _all;

    /// <summary>Whether there is a picture of this child, or may be.</summary>
    public bool MayHave(int kid) => Here.Any(work => work.kid == kid) || _file.IsUnknown;

    /// <summary>
    /// Keeps a picture, given as a Base64 text. One that isn't a picture is refused. Where there is no room for it, it is there as long as the app runs, and
    /// saved as soon as there is.
    /// </summary>
    public bool Add(int kid, string list, int lecture, string picture)
    {
        if (LectureCatalogue.Find(LectureLists.CodeOf(lecture)) is not { } known || Decode(picture) is not { } bytes)
            return false;
        var all = All;
        // What no list names would be tidied away.
        if (_file.IsUnknown)
            return false;
        var info = new CourseWorkInfo
        {
            id = lecture,
            title = $"{known.Title}",
            subject = known.Subject.ToKo(),
            uniqueKey = NextKey(),
            registerDate = game.Clock.Shown.ToString("yyyy-MM-dd'T'HH:mm:ss", CultureInfo.InvariantCulture),
            type = list.ToUpperInvariant(),
        };
        info.imagePath = $"{APIUtils.StoredScheme}:{FileOf(info.uniqueKey)}";
        game.Files.Write(FileOf(info.uniqueKey), bytes, isKept: true);
        return _file.Keep(_all = [.. all, new Work(kid, info)]);
    }

    /// <summary>Keeps a picture that a server has, as older than all others. What isn't a picture is passed over.</summary>
    /// <param name="kid">Whose it is.</param>
    /// <param name="copy">What the server tells of it.</param>
    /// <param name="picture">The file.</param>
    public bool Adopt(int kid, CourseWorkInfo copy, byte[] picture)
    {
        // Somebody else may have brought it meanwhile.
        if (Copies.Contains(copy.uniqueKey) || Decode(Convert.ToBase64String(picture)) is null)
            return true;
        var (info, key) = (Json.Copy(copy), NextKey());
        (info.uniqueKey, info.imagePath) = (key, $"{APIUtils.StoredScheme}:{FileOf(key)}");
        game.Files.Write(FileOf(key), picture);
        return Save([new Work(kid, info, copy.uniqueKey, server: Server), .. All]);
    }

    /// <summary>A child's pictures from one list or from all, the latest first.</summary>
    public IReadOnlyList<CourseWorkInfo> Of(int kid, string? list) => [.. Here
        .Where(work => work.kid == kid && (string.IsNullOrEmpty(list) || list.Equals(work.info.type, StringComparison.OrdinalIgnoreCase)))
        .Select(static work => work.info).Reverse()];

    /// <summary>The number of a picture's copy; null when the picture is forgotten.</summary>
    public int? CopyOf(int key) => All.Find(work => work.info.uniqueKey == key)?.copy;

    /// <summary>Remembers by which number a server knows its copy of a picture. The child may have thrown that away meanwhile.</summary>
    public void SetCopy(int key, int copy)
    {
        if (Save(All.ConvertAll(work => work.info.uniqueKey == key ? work with { copy = copy, server = Server } : work)) && All.Find(work => work.info.uniqueKey == key) is { isGone: true, copy: > 0 } left)
            CopyLeft?.Invoke(left.kid, copy);
    }

    /// <summary>Forgets a picture that was thrown away here, and now on the server, too.</summary>
    public void ForgetCopy(int copy) => Save(All.FindAll(work => !work.isGone || work.copy != copy || !IsThere(work)));

    public bool Delete(int key) => Delete(work => work.info.uniqueKey == key);

    /// <summary>Deletes all that a child has made.</summary>
    public void DeleteAll(int kid) => Delete(work => work.kid == kid);

    /// <summary>
    /// Deletes the pictures that the list doesn't name: the app ended before it came to them. As long as a damaged list may still know them, they stay.
    /// </summary>
    public void Tidy()
    {
        if (_file.Find() is not { } all || _file.HasDamage)
            return;
        _all = all;
        var known = Here.Select(static work => FileOf(work.info.uniqueKey)).ToHashSet();
        foreach (var file in game.Files.List(Folder).Select(static name => $"{Folder}/{name}").Where(file => file.EndsWith(Ending, StringComparison.Ordinal) && !known.Contains(file)))
            game.Files.Delete(file);
    }

    private bool Delete(Predicate<Work> which)
    {
        var gone = Here.Where(work => which(work)).ToList();
        if (gone.Count == 0 || !Save(All.ConvertAll(work => gone.Contains(work) ? work with { isGone = true } : work)))
            return false;
        gone.ForEach(work => game.Files.Delete(FileOf(work.info.uniqueKey)));
        foreach (var work in gone.Where(work => work.copy > 0 && IsThere(work)))
            CopyLeft?.Invoke(work.kid, work.copy);
        return true;
    }

    /// <summary>Whether its copy, if it has one, is on the server that is asked now.</summary>
    private bool IsThere(Work work) => work.server is null || work.server == Server;

    /// <summary>What was thrown away is remembered only as long as a server may have a copy: it would come back from there.</summary>
    private bool Save(List<Work> all)
    {
        all = [.. all.Where(static work => work is not { isGone: true, copy: 0 }).Select(static work => work.isGone ? work with { info = TraceOf(work) } : work)];
        if (!_file.Write(all))
            return false;
        _all = all;
        return true;
    }

    /// <summary>No more of a picture than what finds its copy: as long as that has no known number, the lecture and the date.</summary>
    private static CourseWorkInfo TraceOf(Work work)
    {
        var trace = new CourseWorkInfo { uniqueKey = work.info.uniqueKey };
        if (work.copy == OnItsWay)
            (trace.id, trace.registerDate) = (work.info.id, work.info.registerDate);
        return trace;
    }

    /// <summary>Higher than any before, also of a picture that the list has lost.</summary>
    private int NextKey() => All.Select(static work => work.info.uniqueKey)
        .Concat(game.Files.List(Folder).Select(static file => SchoolRequest.NumberOf(Path.GetFileNameWithoutExtension(file))))
        .DefaultIfEmpty().Max() + 1;

    private static string FileOf(int key) => $"{Folder}/{key}{Ending}";

    private static byte[]? Decode(string picture)
    {
        try
        {
            var bytes = Convert.FromBase64String(picture);
            Texture.Decode(bytes).Dispose();
            return bytes;
        }
        catch (FormatException)
        {
            return null;
        }
    }

    /// <param name="copy">The number of a server's copy, <see cref="OnItsWay"/>, or 0.</param>
    /// <param name="isGone">Whether the child has thrown it away.</param>
    /// <param name="server">The server that has the copy; null where it was noted by an older version of the app.</param>
    private sealed record Work(int kid, CourseWorkInfo info, int copy = 0, bool isGone = false, string? server = null);
}
