namespace Tovana.Modules.Pabbo;

/// <summary>Grows and shrinks as something else does.</summary>
public sealed class ScaleFollower : Follower
{
    public Node? target;

    /// <summary>What is added to that.</summary>
    public Vector3 offset;

    protected override void Follow()
    {
        if (target is { IsAlive: true } other)
            Node.LocalScale = other.LocalScale + offset;
    }
}
