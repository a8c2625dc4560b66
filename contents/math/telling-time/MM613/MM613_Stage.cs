namespace Tovana.Contents.Math.MM613;

/// <summary>At the right time a train comes, and takes the friend along.</summary>
public sealed class MM613_Stage : SpokenHourStage
{
    private const float StopX = 500, AwayX = 1700, MoveSeconds = 1.6f;

    public SkeletonRenderer train = null!;

    protected override async Task Celebrate()
    {
        friend.State.Set(0, "correct", loop: true);
        SoundLoader.PlaySfxFromKey(MM613_SoundKey.mn404_06_trainstop);
        train.State.Set(0, "move", loop: true);
        train.Node.MoveLocalXTo(StopX, MoveSeconds).Ease(Ease.OutQuad).OnComplete(() => train.State.Set(0, "idle", loop: true));
        await Say(answer);
        await Pause(0.3f);
        sign.Node.Parent!.ExFadeActive(false, 0.3f);
        friend.Node.IsSwitchedOn = false;
        train.Seat(friend.Data!).State.Set(0, "greeting", loop: true);
        await Pause(0.8f);
        SoundLoader.PlaySfxFromKey(MM613_SoundKey.mn404_07_trainstart);
        SoundLoader.PlaySfxFromKey(MM613_SoundKey.mn607_07_marimba_03);
        train.State.Set(0, "move", loop: true);
        train.Node.MoveLocalXTo(AwayX, MoveSeconds).Ease(Ease.InQuad);
        await Pause(MoveSeconds);
    }
}
