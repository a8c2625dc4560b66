namespace Tovana.Contents.Social.SE403;

/// <summary>Somebody dances, and steps on a friend's foot.</summary>
public sealed class FootStage : MomentStage
{
    private const float Near = 200, DanceSeconds = 2.2f;

    public string ouch = "";

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, ouch);

    protected override async Task Happen()
    {
        var home = speaker.Node.Position;
        SoundLoader.PlayFromKey(hi);
        speaker.State.Set(0, "dance", loop: true);
        await speaker.Node.MoveTo(friend.Node.Position - new Vector3(Near, 0, 0), DanceSeconds).Ease(Ease.Linear).Finished(Visit);
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.fall);
        speaker.State.Set(0, "idle", loop: true);
        speaker.Feel(Mood.Surprised);
        friend.Feel(Mood.Crying);
        friend.State.PlayOnce("jump");
        await SoundLoader.Quiet(Visit);
        await Task.WhenAll(Say(ouch), speaker.Go(home, Gait.Walk, Visit));
        speaker.Skeleton.ScaleX = 1;
        speaker.Feel(Mood.Sad);
    }

    protected override async Task GoOn()
    {
        speaker.Feel(Mood.Calm);
        foreach (var one in new[] { speaker, friend })
            one.State.Set(0, "dance", loop: true);
        await Pause(1.5f);
    }
}
