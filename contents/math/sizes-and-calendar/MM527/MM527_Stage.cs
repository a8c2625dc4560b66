namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>Bimo and Vezez look at a calendar together.</summary>
public abstract class MM527_Stage : AskingStage
{
    private const float Near = 1.45f, ZoomSeconds = 1, LookSeconds = 0.5f, PageSeconds = 0.5f;

    public SkeletonRenderer bimo = null!, vezez = null!;
    public FlipCalendar calendar = null!;

    /// <summary>What all stages share.</summary>
    protected MM527_ShareData sd => (MM527_ShareData)shareData!;

    /// <summary>The stage's course, to its end.</summary>
    protected abstract override Task Run();

    protected Task Turn(Month month, bool isKnown = true)
    {
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.pass);
        return calendar.Turn(month, PageSeconds, Visit, isKnown);
    }

    /// <summary>Goes near to the calendar, or back.</summary>
    protected async Task CalenderZoomIn(bool zoomIn)
    {
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.scroll);
        await Node.ScaleTo(zoomIn ? Near : 1, ZoomSeconds).Finished(Visit);
        await Pause(LookSeconds);
    }

    protected async Task Celebrate(string line)
    {
        foreach (var friend in new[] { bimo, vezez })
            friend.State.Set(0, "clear", loop: true);
        await Say(line);
        // After the last stage the whole lecture is cheered.
        if (!IsLastStage)
            sd.stageClearParticle.PlayOnce(calendar.Node.Position);
        await CompleteStage(MM527_SoundKey.stageClear);
    }
}
