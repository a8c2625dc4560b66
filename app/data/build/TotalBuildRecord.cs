namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The file that every build carries.</summary>
public sealed record TotalBuildRecord
{
    /// <summary>What the last build was made for: "Develop" or "Release".</summary>
    public string? latestBuildMode { get; init; }

    /// <summary>The one that counts.</summary>
    public BuildRecord? release { get; init; }

    public BuildRecord? develop { get; init; }
}
