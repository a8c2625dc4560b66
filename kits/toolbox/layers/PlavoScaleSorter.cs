namespace Tovana.Common.Script.BaseFramework.Etc.SortingLayer;

/// <summary>Makes a thing smaller the farther up it stands, as in a landscape.</summary>
public sealed class PlavoScaleSorter : LayerSorterBase
{
    public float maxScale = 1;
    public float minScale;
    public float maxY = 540;
    public float minY = -540;
    public float yOffSet;

    public override void UpdateSortOrder(Node node)
    {
        var share = (Math.Clamp(node.Position.Y + yOffSet, minY, maxY) - minY) / (maxY - minY);
        SetOrder(float.Lerp(maxScale, minScale, share));
    }

    protected override void SetOrder(float order)
    {
        Node.LocalScale = new(order);
        base.SetOrder(order);
    }
}
