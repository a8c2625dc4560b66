namespace Tovana.Contents.Exp.E1262;

/// <summary>A pole that pushes against the ground of the sea. It stands on its foot.</summary>
public sealed class E1262Stick : E1262Game
{
    private const float Way = 230, Seconds = 3, Tilt = -20;

    protected override async Task Begin()
    {
        SoundLoader.PlayBgm(E1262_SoundKey.BGM001);
        await base.Begin();
    }

    protected override Task SetOff()
    {
        SoundLoader.PlaySfxFromKey(E1262_SoundKey.Splashing);
        // With one hand on the pole.
        captain.State.Set(0, "arms_out", loop: true);
        boat.MoveBy(new(Way, 0), Seconds).Ease(Ease.InOutSine);
        finished.TurnLocalTo(Tilt, Seconds).Ease(Ease.InOutSine);
        return Say(praise);
    }
}
