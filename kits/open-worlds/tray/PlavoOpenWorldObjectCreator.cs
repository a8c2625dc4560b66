namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>The tray of a landscape: what is pulled out of it keeps to the ground, and stays where the child puts it.</summary>
public sealed class PlavoOpenWorldObjectCreator : PlavoObjectCreater
{
    private const float HalfInSight = (SampleWidth / 2) - 5;

    /// <summary>What can be pulled out now without pulling the tray first.</summary>
    public IEnumerable<PlavoObjectSample> InSight()
    {
        var window = UIUtils.GetWorldRect(scrollRect.Rect);
        return ObjectSamples.Where(sample => sample.Next is not null && sample.Node.Position.X > window.Left + HalfInSight && sample.Node.Position.X < window.Right - HalfInSight);
    }

    protected override void TakeInHand(PlavoPlacementObject thing, PointerEvent pointer) => thing.TakeInHand(pointer);

    protected override void Carry(PlavoPlacementObject thing, PointerEvent pointer) => thing.OnDrag(pointer);

    protected override void OnEndDragDragObject(PlavoPlacementObject thing, PointerEvent pointer) => thing.OnEndDrag(pointer);
}
