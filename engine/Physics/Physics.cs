namespace Tovana.Engine;

/// <summary>
/// Colliders and bodies: what touches what, and what lies where. Answers hold for the places of this moment;
/// lists begin with what lies in front.
/// </summary>
public sealed class Physics
{
    /// <summary>The collider in front at a point of the world, or null.</summary>
    public Collider? At(Vector2 point, int layers = -1) => AllAt(point, layers).FirstOrDefault();

    public IReadOnlyList<Collider> AllAt(Vector2 point, int layers = -1) => [];

    /// <summary>The colliders that overlap this one.</summary>
    public IReadOnlyList<Collider> AllTouching(Collider collider, int layers = -1) => [];

    /// <summary>The first collider on a straight way, or null.</summary>
    public ColliderHit? Ray(Vector2 from, Vector2 direction, float length = float.MaxValue, int layers = -1) => null;

    /// <summary>The collider that a circle reaches into deepest, or null.</summary>
    public ColliderHit? Circle(Vector2 center, float radius, int layers = -1) => null;

    /// <summary>One fixed step.</summary>
    internal void Step(float seconds) { }

    /// <summary>Finds contacts in a frame without a fixed step.</summary>
    internal void FindContacts() { }
}
