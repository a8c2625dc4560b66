namespace Tovana.Contents.Social.SE612;

/// <summary>A boy comes into the garden next door, where a girl is having tea.</summary>
public sealed class NeighbourStage : ChatStage, IShowsOnCard
{
    private const float Outside = 1150;

    /// <summary>Where the boy stops.</summary>
    public Vector2 place;

    Node IShowsOnCard.OnCard => friend.Node;

    protected override bool RepeatsExample => true;

    protected override async Task Happen()
    {
        await speaker.Go(new(place, 0), Gait.Walk, Visit);
        friend.State.PlayOnce("greeting");
        await Say(hi);
    }

    protected override async Task GoOn()
    {
        await speaker.Go(speaker.Node.Position with { X = -Outside }, Gait.Run, Visit);
    }
}
