namespace Tovana.Contents.Math.MM407;

/// <summary>A wreath of petals: it belongs on a flower, and may lie on the ground.</summary>
public sealed class MM407_Petal : MM407_Object
{
    protected override bool StaysOnGround => false;

    public override bool CheckPlacement()
    {
        var flower = Game.Scenes.FindAll<MM407_Flower>().Where(flower => flower.IsMeantBy(Node.ExGetSeenMiddle()))
            .MinBy(flower => Vector3.Distance(flower.Node.Position, Node.Position));
        if (flower is null)
        {
            // It is held by its middle: right above the tray its lower edge is already below the ground.
            var ground = World.openWorldMap;
            if (Node.Position.Y < ground.Ground.Bottom)
                Node.Position = ground.GetClosestPoint(Node.Position);
            return base.CheckPlacement();
        }
        flower.SetPetal(GetObjectType());
        flower.Node.Get<PlavoOpenWorldReactionObject>()!.PlayReaction();
        Node.Destroy();
        return true;
    }
}
