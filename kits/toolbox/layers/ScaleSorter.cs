namespace Tovana.Common.Script.BaseFramework.Etc.SortingLayer;

/// <summary>Makes a thing larger the farther up, or to the right, it is.</summary>
public sealed class ScaleSorter : LayerSorterBase
{
    public float maxScale = 1;
    public float minScale;
    public float maxPos = 540;
    public float minPos = -540;
    public float offSet;

    /// <summary>From the way between the ends, 0 to 1, to the scale; a straight line unless it is set.</summary>
    public Curve? curve;

    public override void UpdateSortOrder(Node node)
    {
        var (low, high) = (MathF.Min(minPos, maxPos), MathF.Max(minPos, maxPos));
        var at = sortingAxis == SortingAxis.Y ? node.Position.Y + offSet : node.Position.X;
        var share = (Math.Clamp(at, low, high) - low) / (high - low);
        SetOrder(curve is { Keys.Count: > 0 } ? curve.Evaluate(share) : float.Lerp(minScale, maxScale, share));
    }

    protected override void SetOrder(float order)
    {
        Node.LocalScale = new Vector3(order);
        base.SetOrder(order);
    }
}
