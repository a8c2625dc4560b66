namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What is known of one build.</summary>
public sealed record BuildRecord
{
    public string? buildNumber { get; init; }
    public string? unityTargetBranch { get; init; }
    public string? nativeTargetBranch { get; init; }
    public string? uploadTarget { get; init; }
    public string? uploadSymbol { get; init; }
    public string? buildEditorVersion { get; init; }

    /// <summary>The name of an <see cref="EAddressableProfile"/>.</summary>
    public string? addressableProfile { get; init; }

    public BuildVersionInfo? versionInfo { get; init; }

    /// <summary>The groups of assets that came with the app.</summary>
    public string[]? localBundleGroupNames { get; init; }
}
