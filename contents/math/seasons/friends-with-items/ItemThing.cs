namespace Tovana.Contents.Math.Seasons;

/// <summary>A thing that waits for somebody who needs it. In the air it is carried freely, and let go it falls to the ground.</summary>
public sealed class ItemThing : PlavoPlacementObject
{
    private const float FallSeconds = 0.25f;

    public FriendItem item = null!;

    protected override bool StaysOnGround => false;

    /// <summary>Where it comes to lie.</summary>
    public Vector3 Ground => World.openWorldMap.GetClosestPoint(Node.Position);

    public override int GetObjectType() => item.Type;

    public override bool CheckPlacement() => Node.FindAbove<ItemStage>()!.HasPlaceFor(this);

    public void Fall() => Node.MoveTo(Ground, FallSeconds).Ease(Ease.InQuad);
}
