namespace Tovana.Common.Script.Manager.API;

/// <summary>A round that parents have signed.</summary>
public sealed class ParentConfirmPageDetailInfo
{
    public int round { get; set; }
    public string? signature { get; set; }
}
