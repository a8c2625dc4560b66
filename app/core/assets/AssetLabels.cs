namespace Tovana.Common.Script.Manager;

/// <summary>The labels under which content is found.</summary>
public static class AssetLabels
{
    /// <summary>The labels of what belongs to a lecture or a part of the app on every device and in every language.</summary>
    public static string[] Of(string name) => [name, nameof(ResourceLabelKey.Default)];
}
