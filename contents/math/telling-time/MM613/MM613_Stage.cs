namespace Tovana.Contents.Math.MM613;

/// <summary>At the right time a train comes, and takes the friend along.</summary>
public sealed class MM613_Stage : SpokenHourStage
{
    private const float StopX = 850, AwayX = 2300, MoveSeconds = 1.6f;

    /// <summary>The train: passengers ride in its wagon.</summary>
    public SkeletonRenderer engine = null!, wagon = null!;

    /// <summary>It sounds like a touched card.</summary>
    protected override string Bell => choice.WasTouched ? "" : MM613_SoundKey.mo503_03_touch;

    protected override void OnWrongCard() => clock.Strike();

    protected override async Task Celebrate()
    {
        friend.State.Set(0, "correct", loop: true);
        SoundLoader.PlaySfxFromKey(MM613_SoundKey.mn404_06_trainstop);
        Roll("move");
        engine.Node.MoveLocalXTo(StopX, MoveSeconds).Ease(Ease.OutQuad).OnComplete(() =>
        {
            Roll("idle");
            SoundLoader.PlaySfxFromKey(MM613_SoundKey.mn607_07_marimba_03);
        });
        await Say(answer);
        await Pause(0.3f);
        sign.Node.Parent!.ExFadeActive(false, 0.3f);
        friend.Node.IsSwitchedOn = false;
        wagon.Seat(friend.Data!).State.Set(0, "greeting", loop: true);
        await Pause(0.8f);
        SoundLoader.PlaySfxFromKey(MM613_SoundKey.mn404_07_trainstart);
        Roll("move");
        engine.Node.MoveLocalXTo(AwayX, MoveSeconds).Ease(Ease.InQuad);
        await Pause(MoveSeconds);
    }

    private void Roll(string animation)
    {
        foreach (var car in new[] { engine, wagon })
            car.State.Set(0, animation, loop: true);
    }
}
