namespace Tovana.Contents.Math.MO618;

/// <summary>Vuda has something to paint, and is glad about each thing that gets its colour.</summary>
public class MO618_Stage : SumPaintStage
{
    private const float FadeSeconds = 0.5f, SecondsToSum = 0.5f, SecondsToAnswer = 2, SecondsToPaint = 1.5f;

    private static readonly string[] s_thanks = [MO618_SoundKey.characterClear, MO618_SoundKey.characterClear_1, MO618_SoundKey.characterClear_2];

    /// <summary>How she is glad about a color, and sorry about a wrong one.</summary>
    private static readonly string[] s_glad = ["correct", "dance"], s_sorry = ["wrong", "curious"];

    public SkeletonRenderer pong = null!;

    /// <summary>In the first two stages one hears first what she wants.</summary>
    protected override float? SecondsToTools => Index < 2 ? 2 : null;

    protected override async Task Arrive()
    {
        if (SecondsToTools is not { } seconds)
            return;
        await Pause(seconds);
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.mn607_09_whoosh);
    }

    protected override void Confirm()
    {
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.correct);
        Act(s_glad);
    }

    protected override async Task Prove(int thing)
    {
        await Pause(SecondsToSum);
        await Task.WhenAll(base.Prove(thing), Pause(SecondsToAnswer));
        // The answer is on it.
        Picked?.look.Pulse(1.1f, 0.6f);
        await Pause(SecondsToPaint);
    }

    protected override Task Praise(int thing)
    {
        // Of the last one she speaks with all others.
        if (Array.TrueForAll(targets, static target => target.IsPainted))
            return Task.CompletedTask;
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.canvasCorrect);
        Act(s_glad);
        return Say(MO618_SoundKey.characterCorrect[(Index + thing) % MO618_SoundKey.characterCorrect.Count]);
    }

    protected override void OnPick(PaintTool tool) => SoundLoader.PlaySfxFromKey(MO618_SoundKey.bucketSelect);

    protected override void PlayWrong(int? thing)
    {
        base.PlayWrong(thing);
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.fail);
        Act(s_sorry);
    }

    protected override void PlayBrush() => SoundLoader.PlaySfxFromKey(MO618_SoundKey.Draw);

    protected override async Task Finish()
    {
        NoReactionGuide?.StopDelayGuide();
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.canvasClear);
        Act(s_glad);
        foreach (var paper in Things)
            paper.Pulse(1.08f, 1, 2);
        await Say(s_thanks[Index % s_thanks.Length]);
        pong.State.Set(0, "clear", loop: true);
        // After the last one all are celebrated together.
        if (!IsLastStage)
            clear.PlayOnce();
        await Task.WhenAll(Leave(), Say(MO618_SoundKey.stageClear));
        CompleteStage();
    }

    /// <summary>What becomes of the things when all are painted. She takes her drawings along.</summary>
    protected virtual Task Leave()
    {
        foreach (var paper in Things)
            paper.ExFadeActive(false, FadeSeconds);
        return Pause(FadeSeconds);
    }

    private void Act(string[] ways) => pong.State.PlayOnce(Game.Random.Pick(ways));
}
