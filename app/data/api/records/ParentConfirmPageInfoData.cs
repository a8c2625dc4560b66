namespace Tovana.Common.Script.Manager.API;

/// <summary>What parents answered on the page about a round.</summary>
public sealed class ParentConfirmPageInfoData
{
    public int kidID { get; set; }
    public int roundID { get; set; }
    public bool confirmed { get; set; }
    public ParentConfirmPageDetailInfo? pageInfo { get; set; }
}
