namespace Tovana.Modules.Common.Plavo.ComponentGroup;

/// <summary>An area made of all colliders below its node.</summary>
public class PlavoMonoCollider2DGroup : Component
{
    public bool OverlapPoint(Vector2 point) => Node.FindAll<Collider>().Any(collider => collider.Contains(point));
}
