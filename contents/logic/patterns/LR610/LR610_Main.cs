namespace Tovana.Contents.Logic.LR610;

/// <summary>What is seen in all places.</summary>
public sealed class LR610_Main : RuskelShareData
{
    /// <summary>Hides whoever hurries away or comes back.</summary>
    public ParticleSystem fXBigDustBox = null!;

    /// <summary>Flies up where somebody tidies.</summary>
    public ParticleSystem fXMiniDustBox = null!;

    public ParticleSystem fXStageClear = null!, fXColorPaper = null!;
}
