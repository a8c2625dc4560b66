using Tovana.Common.Script.Manager.GameData;

namespace Tovana.Desktop.Host;

/// <summary>What is kept of a child, besides what it played.</summary>
public sealed record ChildRecord(Child Child, string Registered)
{
    /// <summary>When it saw the intro, if it has.</summary>
    public string? SawIntro { get; init; }

    /// <summary>Whether parents have made it older: that is celebrated when it plays.</summary>
    public bool HasGrown { get; init; }

    /// <summary>The codes of the lectures that it likes, the latest first.</summary>
    public List<string> Favourites { get; init; } = [];
}
