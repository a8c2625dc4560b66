namespace Tovana.Modules.Talks;

/// <summary>Somebody slips, and is helped up.</summary>
public sealed class FallStage : MomentStage
{
    private const float SecondsToLand = 0.7f;

    /// <summary>Where it is slippery.</summary>
    public Vector2 slippery;

    public string ouch = "", thanks = "";

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, ouch);

    protected override async Task Happen()
    {
        friend.Skeleton.ScaleX = -1;
        SoundLoader.PlayFromKey(hi);
        await friend.Go(new(slippery, 0), Gait.Run, Visit);
        friend.State.Set(0, "fall", loop: false);
        friend.State.Add(0, "sit", loop: true);
        await Pause(SecondsToLand);
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.fall);
        friend.Feel(Mood.Sad);
        speaker.Feel(Mood.Surprised);
        await SoundLoader.Quiet(Visit);
        await Say(ouch);
        speaker.Feel(Mood.Calm);
    }

    protected override async Task GoOn()
    {
        await speaker.HelpUp(friend, Visit);
        friend.State.Set(0, "idle", loop: true);
        await Say(thanks);
    }
}
