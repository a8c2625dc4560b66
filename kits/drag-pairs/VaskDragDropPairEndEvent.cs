namespace Tovana.VaskLab;

/// <summary>A thing was let go.</summary>
/// <param name="InitialPos">Where it lay in the beginning.</param>
/// <param name="PairItem">The thing, and its place.</param>
/// <param name="Result">Whether it is there.</param>
public sealed record VaskDragDropPairEndEvent(Vector3 InitialPos, VaskDragDropPairItem PairItem, bool Result)
{
    /// <summary>Brings it onto its place, or back to where it lay in the beginning.</summary>
    public void MoveDropItem(float delay) => PairItem.DragObject.MoveTo(Result ? PairItem.DropTarget.Position : InitialPos, delay);
}
