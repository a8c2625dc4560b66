namespace Tovana.Contents.Math.MM402;

/// <summary>A sand castle that can be carried. From the tray it doesn't come into the water.</summary>
public sealed class MM402_Object : PlavoPlacementObject
{
    private static readonly Vector3 s_beside = new(200, 0, 0);

    public EMM402_ObjectType objectType;

    /// <summary>Whether it stands on the beach already.</summary>
    public bool isBuilt;

    public bool IsInWater => Node.FindAbove<ItemStage>()!.water!.Holds(Node.Position);

    public override int GetObjectType() => (int)objectType;

    public override bool CheckPlacement()
    {
        // Over the sea hangs the picture of whoever wishes for it: on that it means the sand beside them.
        if (!isBuilt && Game.Scenes.FindAll<PlavoOpenWorldGuideObject>().FirstOrDefault(guide => guide.wish(GetObjectType()) && guide.IsOverBubble(Node.ExGetSeenMiddle())) is { } friend)
            Node.Position = friend.Node.Position + s_beside;
        return isBuilt || !IsInWater;
    }
}
