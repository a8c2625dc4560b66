namespace Tovana.Contents.Social.SE612;

/// <summary>A boy comes into the garden next door, where a girl is having tea.</summary>
public sealed class NeighbourStage : ChatStage, IShowsOnCard
{
    private const float WalkSeconds = 1.4f, RunSeconds = 1.3f, Outside = 950;

    /// <summary>Where the boy stops.</summary>
    public Vector2 place;

    Node IShowsOnCard.OnCard => friend.Node;

    protected override async Task Happen()
    {
        await speaker.WalkTo(new(place, 0), WalkSeconds, Visit);
        friend.State.PlayOnce("greeting");
        await Say(hi);
    }

    protected override async Task GoOn()
    {
        speaker.State.Set(0, "run", loop: true);
        speaker.Skeleton.ScaleX = -1;
        await speaker.Node.MoveTo(speaker.Node.Position with { X = -Outside }, RunSeconds).Finished(Visit);
    }
}
