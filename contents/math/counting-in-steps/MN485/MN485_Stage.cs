using Tovana.Contents.Math.MN481;

namespace Tovana.Contents.Math.MN485;

/// <summary>In steps of seven.</summary>
public sealed class MN485_Stage : MN481_DrawingStage
{
    protected override float OrthoSizeTarget => IsLastStage ? 290 : 310;

    protected override bool ShowsHow => !IsLastStage;

    protected override string Tune => MN485_SoundKey.dancesuccess02;
}
