namespace Tovana.Common.Script.Manager;

/// <summary>The labels that tell for which devices an asset is meant.</summary>
public enum ResourceLabelKey
{
    FHD,
    HD,

    /// <summary>For every device.</summary>
    Default,
    Atlas,
}
