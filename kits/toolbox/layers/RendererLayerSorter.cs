/*
 * Turns a place into a whole drawing rank: on enabling, and on later moves unless it runs once,
 * the base class calls UpdateSortOrder, which scales one coordinate, adds the offset and passes
 * the sum to SetOrder.
 */
namespace Tovana.Common.Script.BaseFramework.Etc.SortingLayer;

/// <summary>Draws what stands lower on the screen in front: a picture, or a whole group.</summary>
public sealed class RendererLayerSorter : LayerSorterBase
{
    public int offset;
    public int layerMultiplier = 1;
    public SortingOrigin sortingSelector;

    /// <summary>
    /// Y is negated so that lower ranks higher: Y = -120 with multiplier 2 gives 240.
    /// </summary>
    public float PositionToSortingOrder(Vector2 position) => (sortingAxis == SortingAxis.Y ? -position.Y : position.X) * layerMultiplier;

    public override void UpdateSortOrder(Node node) => SetOrder(PositionToSortingOrder(PointOf(node)) + offset);

    protected override void SetOrder(float order)
    {
        // The cast cuts towards zero, so 3.2 and 3.9 share rank 3.
        var rank = (int)order;
        if (Node.Get<SortingGroup>() is { } group)
            group.SortingOrder = rank;
        else if (Node.Get<Renderer>() is { } renderer)
            renderer.SortingOrder = rank;
        base.SetOrder(rank);
    }

    private Vector2 PointOf(Node node)
    {
        var place = new Vector2(node.Position.X, node.Position.Y);
        // Without a renderer there are no bounds, so the node's position serves.
        if (sortingSelector == SortingOrigin.Pivot || Node.Get<Renderer>() is not { Bounds: var bounds })
            return place;
        return sortingSelector switch
        {
            SortingOrigin.Bottom => new Vector2(bounds.Center.X, bounds.Bottom),
            SortingOrigin.Top => new Vector2(bounds.Center.X, bounds.Top),
            SortingOrigin.Left => new Vector2(bounds.Left, bounds.Center.Y),
            _ => new Vector2(bounds.Right, bounds.Center.Y),
        };
    }
}
