using nkast.Aether.Physics2D.Dynamics;
using Metres = nkast.Aether.Physics2D.Common.Vector2;
using Twin = nkast.Aether.Physics2D.Dynamics.Body;

namespace Tovana.Engine;

/// <summary>Something solid as the simulation knows it. Both sides can move it: the scene its node, and the simulation its twin.</summary>
internal abstract class SimulatedThing(World world, Node node, Collider[] parts, BodyType type)
{
    /// <summary>The simulation reckons in metres, and is at its best with things of about that size.</summary>
    protected const float Metre = 100;

    /// <summary>Smaller differences are only rounding.</summary>
    private const float Hair = 0.05f, HairAngle = 0.0005f;

    private Vector2[] _outline = [];
    private int _version;

    protected Twin Twin { get; } = world.CreateBody(default, 0, type);

    protected Vector2 Place { get; private set; }

    protected float Angle { get; private set; }

    protected abstract bool IsOver { get; }

    /// <summary>How it holds on to others and bounces off them.</summary>
    protected abstract (float Grip, float Bounce) Surface { get; }

    /// <summary>Leaves the simulation as soon as it doesn't belong there any more.</summary>
    public bool LeaveWhenOver()
    {
        if (!IsOver)
            return false;
        world.Remove(Twin);
        return true;
    }

    /// <summary>Whether the scene has given it another shape, or moved it.</summary>
    protected (bool IsReshaped, bool IsMoved) Compare()
    {
        var version = parts.Sum(static part => part.Placed.Version);
        if (version == _version)
            return default;
        _version = version;
        var (place, angle) = (node.Position.AsVector2(), float.DegreesToRadians(node.WorldAngles.Z));
        var back = Matrix3x2.CreateTranslation(-place) * Matrix3x2.CreateRotation(-angle) * Matrix3x2.CreateScale(1 / Metre);
        var outline = parts.SelectMany(part => part.Placed.Points.ToArray()).Select(point => Vector2.Transform(point, back)).ToArray();
        var isReshaped = outline.Length != _outline.Length || outline.Zip(_outline).Any(static pair => Vector2.Distance(pair.First, pair.Second) > Hair / Metre);
        if (isReshaped)
            Reshape(outline);
        var isMoved = Vector2.Distance(place, Place) > Hair || MathF.Abs(MathF.IEEERemainder(angle - Angle, MathF.Tau)) > HairAngle;
        if (isMoved)
            (Place, Angle) = (place, angle);
        return (isReshaped, isMoved);
    }

    protected void Jump() => Twin.SetTransform(ToTwin(Place), Angle);

    /// <summary>Takes the node to where its twin is.</summary>
    protected void MoveNode()
    {
        (Place, Angle) = (FromTwin(Twin.Position), Twin.Rotation);
        node.Position = new(Place, node.Position.Z);
        node.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Angle);
    }

    protected static Metres ToTwin(Vector2 way) => new(way.X / Metre, way.Y / Metre);

    protected static Vector2 FromTwin(Metres way) => new Vector2(way.X, way.Y) * Metre;

    private void Reshape(Vector2[] outline)
    {
        _outline = outline;
        foreach (var fixture in Twin.FixtureList.ToArray())
            Twin.Remove(fixture);
        var start = 0;
        foreach (var part in parts)
        {
            var shape = part.Placed;
            for (var end = start + shape.Points.Length; start < end; start += shape.PieceLength)
                foreach (var piece in SimulatedShapes.Of(outline.AsSpan(start, shape.PieceLength), shape.Radius / Metre))
                {
                    var fixture = Twin.CreateFixture(piece);
                    (fixture.Tag, fixture.Friction, fixture.Restitution) = (part, Surface.Grip, Surface.Bounce);
                }
        }
    }
}
