namespace Tovana.Modules.Pabbo;

/// <summary>Turns towards something, wherever that goes: an arrow, a telescope, a sunflower.</summary>
public sealed class PabboLookAt : Follower
{
    private const float Pace = 5;

    public Node? m_target;

    /// <summary>Where its picture looks when it isn't turned, in degrees: 0 is right, 90 is up.</summary>
    public float fAngle;

    protected override void Follow()
    {
        if (m_target is not { IsAlive: true, Position: var goal })
            return;
        var way = goal - Node.Position;
        var turn = MathF.Atan2(way.Y, way.X) - float.DegreesToRadians(fAngle);
        Node.Rotation = Quaternion.Slerp(Node.Rotation, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, turn), Share(Pace));
    }
}
