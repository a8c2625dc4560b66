namespace Tovana.Contents.Math.Clocks;

/// <summary>A stage in which the child plays with its clock for as long as it likes. Once the hand shows a child who waits how that ends, the words say it, too.</summary>
public abstract class FreeClockStage : StageBase
{
    private bool ShowsEnd => NoReactionGuide is { Hints: > 1 } && this is IKnowsNextMoves own && own.NextMoves().FirstOrDefault() is Move.Confirm;

    protected override Task RepeatTask(CancellationToken token) => ShowsEnd ? Remind(Clock_SoundKey.kr_mn452_na_01_b, token) : base.RepeatTask(token);
}
