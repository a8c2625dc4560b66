namespace Tovana.Modules.Pabbo;

/// <summary>Is always where something else is.</summary>
public sealed class PositionFollower : Follower
{
    public Node? target;

    /// <summary>What is added to that.</summary>
    public Vector3 offset;

    protected override void Follow()
    {
        if (target is { IsAlive: true } other)
            Node.Position = other.Position + offset;
    }
}
