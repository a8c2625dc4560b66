namespace Tovana.Contents.Math.MN608;

/// <summary>A shop: whoever sells in it, and the purse of the child.</summary>
public sealed class MN608_Manager : FennikNormalShareData
{
    public MN608_Cashier cashier = null!;
    public MN608_Wallet wallet = null!;
}
