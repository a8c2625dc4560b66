namespace Tovana.Contents.Math.MN625;

/// <summary>The numbers are wagons: when none is missing, the train leaves with all of them.</summary>
public sealed class TrainStage : LostNumbersStage
{
    /// <summary>How far above the rails the middle of a wagon is.</summary>
    public const float WagonHeight = 46;

    private const float Away = 1900, Seconds = 4.5f;

    public SkeletonRenderer engine = null!;

    /// <summary>Comes out of the chimney.</summary>
    public ParticleSystem smoke = null!;

    protected override bool HidesGap => true;

    protected override void Greet(LostNumber number)
    {
        base.Greet(number);
        number.tile.ShakeTurn(8, 0.6f);
    }

    protected override async Task Celebrate()
    {
        SoundLoader.PlaySfxFromKey(sounds.Finale);
        engine.State.Set(0, "move", loop: true);
        smoke.Play();
        foreach (var part in numbers.Select(static number => number.Node).Append(engine.Node))
            part.MoveBy(new(Away, 0), Seconds).Ease(Ease.InQuad);
        await Pause(Seconds);
    }
}
