namespace Tovana.Modules.OpenWorld;

/// <summary>Something that has its bed in the garden. In the child's hand it is pale as long as it isn't over any bed.</summary>
public class PabboOpenWorldPlatformItem : PlavoPlacementObject
{
    private const float Pale = 0.55f;

    /// <summary>The number of its bed.</summary>
    public int platformCorrectIndex;

    /// <summary>The key of what is said when it is dropped into another's bed. Without one the child hears whose that is.</summary>
    public string look = "";

    protected override bool StaysOnGround => false;

    public override int GetObjectType() => platformCorrectIndex;

    public override bool CheckPlacement() => Place is PabboOpenWorldPlatform;

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        var middle = Node.ExGetSeenMiddle();
        Node.ExSetAlpha(Game.Scenes.FindAll<PabboOpenWorldPlatform>().Any(bed => bed.Node.Get<Collider>()!.Contains(new(middle.X, middle.Y))) ? 1 : Pale);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        base.OnEndDragContents(pointer);
        Node.ExSetAlpha(1);
    }
}
