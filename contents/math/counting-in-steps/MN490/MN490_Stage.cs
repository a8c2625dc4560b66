using Tovana.Contents.Math.MN481;

namespace Tovana.Contents.Math.MN490;

/// <summary>In steps of nine, round somebody who lives in the sea.</summary>
public sealed class MN490_Stage : MN481_DrawingStage
{
    protected override float OrthoSizeTarget => 310;

    protected override bool ShowsHow => true;

    /// <summary>The first one ends without: its friend is still to come.</summary>
    protected override string Tune => IsFirstStage ? "" : MN490_SoundKey.hawaisuccess01;

    protected override bool IsQuietWhileTuneRings => !IsFirstStage;
}
