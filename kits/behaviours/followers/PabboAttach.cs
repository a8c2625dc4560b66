namespace Tovana.Modules.Pabbo;

/// <summary>Sticks to something that it doesn't belong to: a butterfly on a drum, a label on a train. It neither turns nor grows with it.</summary>
public sealed class PabboAttach : Follower
{
    public Node? m_parent;

    /// <summary>How far beside the middle of the other.</summary>
    public Vector2 vLocal;

    /// <summary>Sticks where it is now.</summary>
    public void ON(Node parent)
    {
        var way = Node.Position - parent.Position;
        (m_parent, vLocal, Enabled) = (parent, new(way.X, way.Y), true);
    }

    public void OFF() => Enabled = false;

    protected override void Follow()
    {
        if (m_parent is { IsAlive: true, Position: var middle })
            Node.Position = new(middle.X + vLocal.X, middle.Y + vLocal.Y, Node.Position.Z);
    }
}
