namespace Tovana.Engine;

/// <summary>Something that lies under a point of the screen.</summary>
/// <param name="Target">The graphic or the collider that was hit.</param>
/// <param name="Camera">The camera that shows it; null on an overlay.</param>
public readonly record struct PointerHit(Component Target, Camera? Camera)
{
    public Node Node => Target.Node;
}
