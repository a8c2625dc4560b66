namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The versions of what a build shows.</summary>
public sealed record BuildVersionInfo
{
    /// <summary>Stands for an unknown version.</summary>
    public static BuildVersionInfo InvalidInfo { get; } = new() { contentVersion = "-1", cdnVersion = "-1", catalogVersion = "-1" };

    public string? contentVersion { get; init; }
    public string? cdnVersion { get; init; }
    public string? catalogVersion { get; init; }
}
