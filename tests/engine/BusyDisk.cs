namespace Tovana.Engine.Tests;

/// <summary>
/// A disk on which another program opens each file that is new or has changed, as scanners do: so it can't be replaced or deleted for a while, just as on
/// Windows. Any system has it, and it needs no other program.
/// </summary>
internal sealed class BusyDisk : Disk
{
    private readonly Dictionary<string, int> _held = [];

    /// <summary>So often each such file is refused before it is free again.</summary>
    public int Refusals { get; set; }

    /// <summary>The endings of files that nobody else may even read.</summary>
    public string[] Kept { get; set; } = [];

    public int Refused { get; private set; }

    public override byte[] Read(string path) => IsKept(path) ? throw Refuse() : base.Read(path);

    public override void Replace(string from, string to)
    {
        Hold(from, to);
        base.Replace(from, to);
        _held[to] = Refusals;
    }

    public override void Delete(string path)
    {
        Hold(path);
        base.Delete(path);
    }

    private bool IsKept(string path) => Array.Exists(Kept, ending => path.EndsWith(ending, StringComparison.Ordinal));

    private void Hold(params string[] paths)
    {
        foreach (var path in paths)
        {
            if (_held.GetValueOrDefault(path) is > 0 and var left)
                _held[path] = left - 1;
            else if (!IsKept(path))
                continue;
            throw Refuse();
        }
    }

    private IOException Refuse()
    {
        Refused++;
        return new("Another program has it.", unchecked((int)0x80070020));
    }
}
