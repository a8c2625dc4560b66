using Tovana.Common.Script.Manager.GameData;

namespace Tovana.Desktop.Host;

/// <summary>What is kept of the whole family.</summary>
public sealed record FamilyRecord
{
    /// <summary>Stands for this installation.</summary>
    public string InstallKey { get; init; } = "";

    public List<ChildRecord> Children { get; init; } = [];
    public int Chosen { get; init; }

    /// <summary>The highest number that a child was ever given.</summary>
    public int LastId { get; init; }

    public FamilySettings Settings { get; init; } = new("en-US", HasMusic: true);
    public bool HasAgreed { get; init; }
}
