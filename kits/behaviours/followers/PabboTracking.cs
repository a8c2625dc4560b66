namespace Tovana.Modules.Pabbo;

/// <summary>Follows something softly: a camera its hero, a duckling its mother.</summary>
public sealed class PabboTracking : Follower
{
    public Node? m_target;

    /// <summary>Which of its own coordinates it keeps.</summary>
    public (bool X, bool Y) freezeAxis;

    /// <summary>How eagerly it follows.</summary>
    public float fSpeed = 10;

    protected override void Follow()
    {
        if (m_target is not { IsAlive: true, Position: var goal })
            return;
        var own = Node.Position;
        Node.Position = Vector3.Lerp(own, new(freezeAxis.X ? own.X : goal.X, freezeAxis.Y ? own.Y : goal.Y, own.Z), Share(fSpeed));
    }
}
