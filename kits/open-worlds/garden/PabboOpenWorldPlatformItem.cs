namespace Tovana.Modules.OpenWorld;

/// <summary>
/// Something that has its bed in the garden. In the child's hand it is pale as long as it isn't over any bed. Beside its own one it stays on the ground, and can
/// be carried on from there.
/// </summary>
public class PabboOpenWorldPlatformItem : PlavoPlacementObject
{
    private const float Pale = 0.35f;
    private const int BeforeAll = 1000;

    /// <summary>The number of its bed.</summary>
    public int platformCorrectIndex;

    /// <summary>The key of what is said when it is dropped into another's bed. Without one the child hears whose that is.</summary>
    public string look = "";

    protected override bool StaysOnGround => false;

    /// <summary>What is planted later doesn't hide what still has to be carried on.</summary>
    protected override int Depth => Place is null ? base.Depth + BeforeAll : base.Depth;

    public override int GetObjectType() => platformCorrectIndex;

    public override bool CheckPlacement() => Place is PabboOpenWorldPlatform;

    internal override bool FallsDown()
    {
        var ground = World.openWorldMap.GetClosestPoint(Node.Position);
        // Out of the sky it goes back into the tray.
        if (Node.Position.Y > ground.Y + PabboOpenWorldPlatform.Reach)
            return false;
        Node.Position = ground;
        return true;
    }

    /// <summary>Wherever it was, it has no place now.</summary>
    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        IsNew = true;
        base.OnBeginDragContents(pointer);
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        var middle = Node.ExGetSeenMiddle();
        Node.ExSetAlpha(Game.Scenes.FindAll<PabboOpenWorldPlatform>().Any(bed => bed.Covers(middle)) ? 1 : Pale);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        base.OnEndDragContents(pointer);
        Node.ExSetAlpha(1);
    }
}
