namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The children who play on this computer, and what their parents have set. One child is always there, ready to play.</summary>
public interface IFamily
{
    /// <summary>A full family: so many faces fit on one page.</summary>
    public const int MostChildren = 6;

    /// <summary>In the order in which they came.</summary>
    IReadOnlyList<Child> Children { get; }

    /// <summary>Who plays.</summary>
    Child Chosen { get; }

    FamilySettings Settings { get; }

    /// <summary>The server that also gets what children do; null when all stays on this computer.</summary>
    string? Server { get; }

    /// <summary>Adds a child, who isn't chosen by that. A failed save is thrown, here and below, and changes nothing.</summary>
    Child Create(string name, string picture, string level);

    /// <summary>Gives the child with this number another name, picture or level.</summary>
    void Change(Child child);

    void Choose(int id);

    /// <summary>Forgets a child and all that it has done; when it was chosen, the first of the others is. After the last one comes a new guest.</summary>
    void Remove(int id);

    void Change(FamilySettings settings);

    /// <summary>What a child has played, the latest first.</summary>
    IReadOnlyList<PlayedLecture> LastPlayed(int id, int count);
}
