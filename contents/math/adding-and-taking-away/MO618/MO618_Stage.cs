namespace Tovana.Contents.Math.MO618;

/// <summary>Vuda has something to paint, and is glad about each thing that gets its colour.</summary>
public class MO618_Stage : SumPaintStage
{
    public SkeletonRenderer pong = null!;

    protected override async Task Tell()
    {
        await Pause(0.4f);
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.mn607_09_whoosh);
        await base.Tell();
    }

    protected override void Paint(int thing, Color color)
    {
        base.Paint(thing, color);
        pong.State.PlayOnce("correct");
    }

    protected override Task Praise(int thing)
    {
        // Of the last one she speaks with all others.
        if (Array.TrueForAll(targets, static target => target.IsPainted))
            return Task.CompletedTask;
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.canvasCorrect);
        pong.State.PlayOnce("correct");
        return Say($"characterCorrect_{1 + ((Index + thing) % 3)}");
    }

    protected override void OnPick(PaintTool tool) => SoundLoader.PlaySfxFromKey(MO618_SoundKey.bucketSelect);

    protected override void PlayWrong()
    {
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.fail);
        pong.State.PlayOnce("wrong");
    }

    protected override void PlayBrush() => SoundLoader.PlaySfxFromKey(MO618_SoundKey.Draw);

    protected override async Task Finish()
    {
        NoReactionGuide?.StopDelayGuide();
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.canvasClear);
        pong.State.Set(0, "clear", loop: true);
        foreach (var paper in Things)
            paper.Pulse(1.08f, 1, 2);
        await Say(SoundLoader.KeyFor(MO618_SoundKey.characterClear, $"{Index % 3}"));
        clear.PlayOnce();
        await Task.WhenAll(Leave(), Say(MO618_SoundKey.stageClear));
        CompleteStage();
    }

    /// <summary>What becomes of the things when all are painted.</summary>
    protected virtual Task Leave() => Task.CompletedTask;
}
