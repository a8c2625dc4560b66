using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Tovana.Engine;

/// <summary>
/// Files that couldn't be replaced or deleted, because another program has them open. What is to become of them counts at once. It is noted in a folder of
/// its own, done as soon as they are free, and if the app ends before, after its next start.
/// </summary>
internal sealed class LateFiles
{
    /// <summary>In seconds, between two tries.</summary>
    private const double Pause = 0.5;

    private readonly Disk _disk;
    private readonly string _folder, _notes;
    private readonly Lock _lock = new(), _trying = new();
    private readonly OrderedDictionary<string, Change> _changes = [];
    private int _lastNote;
    private double _nextTry;
    private bool _isBusy;

    /// <param name="disk">Where they lie.</param>
    /// <param name="folder">The folder in which all of them lie.</param>
    /// <param name="notes">That of the notes. It is there only as long as somebody holds something.</param>
    public LateFiles(Disk disk, string folder, string notes)
    {
        (_disk, _folder, _notes) = (disk, folder, notes);
        if (!Directory.Exists(notes))
            return;
        foreach (var (number, note) in Directory.GetFiles(notes).Select(static path => (int.TryParse(Path.GetFileName(path), CultureInfo.InvariantCulture, out var number) ? number : 0, path)).Order())
        {
            _lastNote = number;
            if (Read(note) is var (path, content))
                Remember(path, content, note);
        }
    }

    /// <summary>What such a file holds, or null when it is gone; false when it isn't one of these.</summary>
    public bool Find(string path, out byte[]? content)
    {
        lock (_lock)
        {
            var isLate = _changes.TryGetValue(path, out var change);
            content = change?.Content;
            return isLate;
        }
    }

    /// <summary>Those in a folder and below it, and whether they are there.</summary>
    public IReadOnlyList<(string Path, bool IsThere)> Below(string folder)
    {
        lock (_lock)
            return [.. _changes.Where(change => change.Key.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal)).Select(static change => (change.Key, change.Value.Content is not null))];
    }

    /// <summary>From now on a file holds this, or is gone where that is null. A failure is thrown when not even that can be noted.</summary>
    /// <param name="isNoted">Without a note it counts only as long as the app runs.</param>
    public void Add(string path, byte[]? content, bool isNoted = true)
    {
        lock (_lock)
            Remember(path, content, isNoted ? Write(new(Path.GetRelativePath(_folder, path), content)) : null);
    }

    /// <summary>Tries again in the background; called once a frame.</summary>
    public void Follow(Game game)
    {
        if (_changes.Count > 0 && !_isBusy && game.Clock.RealTime >= _nextTry)
            TryAgain(game).Forget();
    }

    /// <summary>Does what can be done by now.</summary>
    public void TryAgain()
    {
        lock (_trying)
        {
            KeyValuePair<string, Change>[] changes;
            lock (_lock)
                changes = [.. _changes];
            foreach (var (path, change) in changes)
                if (change.IsDone || (change.IsDone = Try(() => Do(path, change.Content))))
                    Forget(path, change);
        }
    }

    private async Task TryAgain(Game game)
    {
        _isBusy = true;
        await game.Work.Run(TryAgain);
        (_isBusy, _nextTry) = (false, game.Clock.RealTime + Pause);
    }

    private void Remember(string path, byte[]? content, string? note)
    {
        List<string> notes = [.. _changes.GetValueOrDefault(path)?.Notes ?? [], .. note is null ? Array.Empty<string>() : [note]];
        _changes[path] = new(content, notes);
        DropNotes(notes, but: 1);
    }

    private void Forget(string path, Change change)
    {
        lock (_lock)
        {
            // Somebody may have written it anew meanwhile.
            if (_changes.GetValueOrDefault(path) != change || !DropNotes(change.Notes))
                return;
            _changes.Remove(path);
            if (_changes.Count == 0 && Directory.Exists(_notes))
                Try(() => Directory.Delete(_notes));
        }
    }

    /// <summary>The oldest first: what is left when the app ends in between must not bring back what was there before.</summary>
    private bool DropNotes(List<string> notes, int but = 0)
    {
        while (notes.Count > but && Try(() => _disk.Delete(notes[0])))
            notes.RemoveAt(0);
        return notes.Count <= but;
    }

    private void Do(string path, byte[]? content)
    {
        if (content is not null)
        {
            _disk.Write(path, content);
            return;
        }
        if (File.Exists(path))
            _disk.Delete(path);
        // Its folder may have been deleted, too.
        for (var folder = Path.GetDirectoryName(path)!; folder != _folder && Directory.Exists(folder) && !Directory.EnumerateFileSystemEntries(folder).Any(); folder = Path.GetDirectoryName(folder)!)
            Directory.Delete(folder);
    }

    private string Write(Note note)
    {
        var path = Path.Combine(_notes, string.Create(CultureInfo.InvariantCulture, $"{++_lastNote}"));
        try
        {
            using var stream = Disk.Create(path);
            stream.Write(Encoding.UTF8.GetBytes(Json.Write(note)));
            stream.Flush(flushToDisk: true);
            return path;
        }
        catch
        {
            _disk.Drop(path);
            throw;
        }
    }

    private (string Path, byte[]? Content)? Read(string note)
    {
        try
        {
            var (file, content) = Json.ReadWhole<Note>(Encoding.UTF8.GetString(_disk.ReadPatiently(note)));
            return (FileStore.Within(_folder, file), content);
        }
        catch (Exception error) when (error is JsonException or ArgumentException)
        {
            // The app ended while it was written, and nobody was told that it is saved.
            _disk.Drop(note);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The next start may read it.
        }
        return null;
    }

    private static bool Try(Action act)
    {
        try
        {
            act();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private sealed record Note(string File, byte[]? Content);

    /// <param name="content">What the file is to hold; null when it is to be deleted.</param>
    /// <param name="notes">The notes that say so, the oldest first. As long as there is one, the file belongs to these.</param>
    private sealed class Change(byte[]? content, List<string> notes)
    {
        public byte[]? Content => content;
        public List<string> Notes => notes;
        public bool IsDone { get; set; }
    }
}
