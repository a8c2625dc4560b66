namespace Tovana.Common.Script.BaseFramework.Etc.SortingLayer;

/// <summary>Draws a thing always so many steps before another one, whatever that one's rank is.</summary>
public sealed class PlavoParentLayerFollower : Component
{
    public int orderOffset;
    public Renderer targetRenderer = null!;

    protected override void OnLateUpdate() => Node.Get<Renderer>()!.SortingOrder = targetRenderer.SortingOrder + orderOffset;
}
