/*
 * Keeps the family in memory behind IFamily, so nothing outlasts the object. Each method that
 * changes something calls Save first, which throws while IsRefusing is set, so a refused change
 * leaves the state as it was. Children are found by their numbers through IndexOf, and Chosen is
 * kept in step with the list when its child is changed or removed.
 */
namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A family that lives only as long as the app, and can refuse when it is told to.</summary>
public sealed class LocalFamily : IFamily
{
    private readonly List<Child> _children = [new(1, "Mina", "BIMO", KidLevel.SixAge)];
    /// <summary>
    /// Only counts up, so the number of a removed child isn't given again.
    /// </summary>
    private int _lastId = 1;

    public IReadOnlyList<Child> Children => _children;
    public Child Chosen { get; private set; }
    public FamilySettings Settings { get; private set; } = new("en-US", HasMusic: true);

    public string? Server { get; set; }

    /// <summary>Whether nothing can be saved.</summary>
    public bool IsRefusing { get; set; }

    /// <summary>What the children have played, by their numbers.</summary>
    public Dictionary<int, List<PlayedLecture>> Played { get; } = [];

    public LocalFamily() => Chosen = _children[0];

    public Child Create(string name, string picture, string level)
    {
        Save();
        var child = new Child(++_lastId, name, picture, level);
        _children.Add(child);
        return child;
    }

    public void Change(Child child)
    {
        Save();
        _children[IndexOf(child.Id)] = child;
        // Child is immutable, so Chosen would keep the old name and picture unless it is replaced
        // too.
        if (Chosen.Id == child.Id)
            Chosen = child;
    }

    public void Choose(int id)
    {
        Save();
        Chosen = _children[IndexOf(id)];
    }

    public void Remove(int id)
    {
        Save();
        _children.RemoveAt(IndexOf(id));
        // The guest must come before Chosen is reset, which needs a first child: removing only
        // Mina, number 1, leaves the guest, number 2, as chosen.
        if (_children.Count == 0)
            _children.Add(new(++_lastId, "Guest", "BIMO", KidLevel.FourAge));
        Played.Remove(id);
        if (Chosen.Id == id)
            Chosen = _children[0];
    }

    public void Change(FamilySettings settings)
    {
        Save();
        Settings = settings;
    }

    public IReadOnlyList<PlayedLecture> LastPlayed(int id, int count) => [.. Played.GetValueOrDefault(id, []).OrderByDescending(static play => play.Time).Take(count)];

    /// <summary>
    /// An unknown number gives -1, at which the list throws before anything is changed.
    /// </summary>
    private int IndexOf(int id) => _children.FindIndex(child => child.Id == id);

    private void Save()
    {
        if (IsRefusing)
            throw new IOException("There is no room left.");
    }
}
