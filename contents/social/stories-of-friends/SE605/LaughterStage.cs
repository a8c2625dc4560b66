namespace Tovana.Contents.Social.SE605.Scripts;

/// <summary>Others laugh: it is fun to join them.</summary>
public sealed class LaughterStage : SE605_Stage
{
    private const float Beside = 310;

    public List<SkeletonRenderer> others = [];

    protected override float Sound()
    {
        foreach (var other in others)
        {
            other.Feel(Mood.Glad);
            other.State.PlayOnce("clear");
        }
        return base.Sound();
    }

    protected override async Task Do()
    {
        await friend.Go(friend.Node.Position with { X = others[0].Node.Position.X - Beside }, Gait.Walk, Visit);
        friend.State.Set(0, "clear", loop: true);
        Sound();
    }
}
