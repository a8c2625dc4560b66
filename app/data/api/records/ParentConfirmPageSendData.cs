namespace Tovana.Common.Script.Manager.API;

/// <summary>The child and the round that a page is about.</summary>
public sealed class ParentConfirmPageSendData
{
    public int kidID { get; set; }
    public int roundID { get; set; }
}
