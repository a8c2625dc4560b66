namespace Tovana.Common.Script.BaseFramework.Etc.SortingLayer;

/// <summary>Puts what stands higher on the screen farther away.</summary>
public sealed class ZLayerSorter : LayerSorterBase
{
    public float offset;
    public float layerMultiplier = 1;

    /// <summary>Whether places below the parent count instead of those in the world.</summary>
    public bool isLocal;

    public float PositionToZOrder(Vector2 position) => layerMultiplier * (sortingAxis == SortingAxis.Y ? position.Y : position.X);

    public override void UpdateSortOrder(Node node)
    {
        var place = isLocal ? node.LocalPosition : node.Position;
        SetOrder(offset + PositionToZOrder(new Vector2(place.X, place.Y)));
    }

    protected override void SetOrder(float order)
    {
        if (isLocal)
            Node.LocalPosition = Node.LocalPosition with { Z = order };
        else
            Node.Position = Node.Position with { Z = order };
        base.SetOrder(order);
    }
}
