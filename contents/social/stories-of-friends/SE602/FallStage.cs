using Tovana.Contents.Social.SE602.Scripts;

namespace Tovana.Contents.Social.SE602;

/// <summary>Somebody slips on a puddle.</summary>
public sealed class FallStage : SE602_Stage
{
    private const float WalkSeconds = 1.7f, SecondsToLand = 0.7f;

    /// <summary>Where the puddle is.</summary>
    public Vector2 puddle;

    public string ouch = "", thanks = "";

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, ouch);

    protected override async Task Happen()
    {
        friend.Skeleton.ScaleX = -1;
        SoundLoader.PlayFromKey(hi);
        await friend.WalkTo(new(puddle, 0), WalkSeconds, Visit);
        friend.State.Set(0, "fall", loop: false);
        friend.State.Add(0, "sit", loop: true);
        await Pause(SecondsToLand);
        SoundLoader.PlaySfxFromKey(SE602_SoundKey.fall);
        friend.Feel(Mood.Sad);
        speaker.Feel(Mood.Surprised);
        await Wait.While(static () => SoundManager.Instance.IsPlayingNar, Visit).OrThrow();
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
