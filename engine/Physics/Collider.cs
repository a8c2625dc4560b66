namespace Tovana.Engine;

/// <summary>
/// An area that pointers hit and that other colliders touch. Two of them report their contact
/// when one is a trigger and one has a <see cref="Body"/>.
/// </summary>
public abstract class Collider : Component, IDisposable
{
    private readonly Subject<Collider> _entered = new(), _stayed = new(), _exited = new();

    /// <summary>Whether it only reports what touches it.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>Where the middle is, in the node's own space.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>What it covers in the world; nothing while it is switched off.</summary>
    public Rect Bounds => default;

    /// <summary>Another collider begins to touch this one.</summary>
    public Observable<Collider> Entered => _entered;

    /// <summary>Another collider still touches this one; once a step.</summary>
    public Observable<Collider> Stayed => _stayed;

    /// <summary>Another collider no longer touches this one, or was switched off.</summary>
    public Observable<Collider> Exited => _exited;

    /// <summary>Whether a point of the world lies in it.</summary>
    public bool Contains(Vector2 point) => false;

    public bool Touches(Collider other) => false;

    /// <summary>The point of the collider that is nearest to a point of the world; that point itself when it lies inside.</summary>
    public Vector2 ClosestPoint(Vector2 point) => point;

    public void Dispose()
    {
        _entered.Dispose();
        _stayed.Dispose();
        _exited.Dispose();
    }
}
