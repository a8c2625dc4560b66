namespace Tovana.Modules.Pabbo;

/// <summary>Turns as something else does.</summary>
public sealed class RotationFollower : Follower
{
    public Node? target;

    /// <summary>Degrees that it is turned further.</summary>
    public Vector3 offset;

    protected override void Follow()
    {
        if (target is { IsAlive: true } other)
            Node.Rotation = other.Rotation * Angles.ToRotation(offset);
    }
}
