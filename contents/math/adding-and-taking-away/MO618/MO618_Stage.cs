namespace Tovana.Contents.Math.MO618;

/// <summary>Vuda has something to paint, and is glad about each thing that gets its colour.</summary>
public class MO618_Stage : SumPaintStage
{
    private static readonly string[] s_thanks = [MO618_SoundKey.characterClear, MO618_SoundKey.characterClear_1, MO618_SoundKey.characterClear_2];

    public SkeletonRenderer pong = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        // She looks where the paint has gone.
        foreach (var tool in tools)
            tool.piece.Slipped += _ => pong.State.PlayOnce("curious");
    }

    protected override Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.mn607_09_whoosh);
        return base.Arrive();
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
        return Say(MO618_SoundKey.characterCorrect[(Index + thing) % MO618_SoundKey.characterCorrect.Count]);
    }

    protected override void OnPick(PaintTool tool) => SoundLoader.PlaySfxFromKey(MO618_SoundKey.bucketSelect);

    protected override void PlayWrong(int? thing)
    {
        base.PlayWrong(thing);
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
        await Say(s_thanks[Index % s_thanks.Length]);
        clear.PlayOnce();
        await Task.WhenAll(Leave(), Say(MO618_SoundKey.stageClear));
        CompleteStage();
    }

    /// <summary>What becomes of the things when all are painted.</summary>
    protected virtual Task Leave() => Task.CompletedTask;
}
