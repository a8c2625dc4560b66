namespace Tovana.Contents.Math.MN665;

/// <summary>Divers with nets, into which animals swim.</summary>
public sealed class MN665_NetStage : QueueStage
{
    private const float NetHeight = 150, Closeness = 1.04f, Seconds = 0.3f;
    private const int Rows = 3;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var diver in friends)
            diver.Hold(SeaFloor.EmptyNet, NetHeight);
    }

    protected override Task Serve(Bundle group, int count)
    {
        friends[count - 1].Hold(null);
        group.Untie();
        var look = group.Items[0].Get<SpriteRenderer>()!;
        var size = new Vector2(look.LocalBounds.Height * Closeness);
        foreach (var (animal, place) in group.Items.Zip(Arrange.Rows(group.Items.Count, Rows, size)))
            animal.MoveLocalTo(place, Seconds);
        group.Node.Picture(SeaFloor.Net(size * Rows), default, order: look.SortingOrder + 1);
        return base.Serve(group, count);
    }
}
