namespace Tovana.Contents.Social.SE401.Scripts;

/// <summary>Something white comes in the evening: a friend under a sheet.</summary>
public sealed class GhostStage : SE401_Stage
{
    private const float ComeSeconds = 1.8f, LiftSeconds = 0.6f, Up = 850;

    /// <summary>Who is under the sheet.</summary>
    public SkeletonRenderer other = null!;
    public Node sheet = null!;

    protected override async Task Happen()
    {
        await Say(SE401_SoundKey.kr_se401_ch_06_1);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.ls420_ghostappear_1);
        sheet.ExFadeActive(true, ComeSeconds);
        await sheet.MoveXTo(other.Node.Position.X, ComeSeconds).Ease(Ease.OutSine).Finished(Visit);
    }

    protected override async Task Comfort()
    {
        other.Node.IsSwitchedOn = true;
        sheet.MoveYTo(Up, LiftSeconds).Ease(Ease.InQuad);
        other.State.PlayOnce("greeting");
        await Say(SE401_SoundKey.sheet);
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.laugh);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        sheet.IsSwitchedOn = false;
        other.Node.IsSwitchedOn = false;
    }
}
