namespace Tovana.Contents.Math.MN509;

/// <summary>Lives through the whole visit to the fair.</summary>
public sealed class MN509_Manager : FennikNormalShareData
{
    /// <summary>The mistakes of all rounds.</summary>
    public int failCount;
}
