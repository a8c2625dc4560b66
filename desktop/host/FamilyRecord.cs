using Tovana.Common.Script.Manager.GameData;

namespace Tovana.Desktop.Host;

/// <summary>What is kept of the whole family.</summary>
public sealed record FamilyRecord
{
    /// <summary>Stands for this installation.</summary>
    public string InstallKey { get; init; } = "";

    public List<ChildRecord> Children { get; init; } = [];
    public int Chosen { get; init; }

    /// <summary>Who was removed, until all that they have left is gone.</summary>
    public List<int> Removed { get; init; } = [];

    /// <summary>The highest number that a child was ever given.</summary>
    public int LastId { get; init; }

    public FamilySettings Settings { get; init; } = new("en-US", HasMusic: true);
    public bool HasAgreed { get; init; }

    /// <summary>The server that parents read of when they agreed.</summary>
    public string? AgreedServer { get; init; }

    /// <summary>The same family, in which somebody plays and new children get numbers of their own: a file may have been edited by hand.</summary>
    public FamilyRecord InOrder()
    {
        var children = Children.DistinctBy(static one => one.Child.Id).ToList();
        return children.Count == 0 ? this : this with
        {
            InstallKey = InstallKey.Length > 0 ? InstallKey : $"{Guid.NewGuid()}",
            Children = children,
            Chosen = children.Exists(one => one.Child.Id == Chosen) ? Chosen : children[0].Child.Id,
            LastId = Math.Max(LastId, children.Max(static one => one.Child.Id)),
        };
    }
}
