namespace Tovana.Modules.Printing;

/// <summary>A piece of road that is paved or painted from the side where one comes in to the side where one goes on. In a bend its front turns with the road.</summary>
public sealed class RoadFill : Component
{
    /// <summary>A quarter of a circle that begins in a corner reaches the opposite one.</summary>
    private const float Reach = 1.5f;

    private Node _mask = null!;
    private Vector2 _from, _to;
    private float _size;

    /// <summary>How much of it is there, from 0 to 1.</summary>
    public float Share
    {
        get;
        set
        {
            field = value;
            Node.IsSwitchedOn = value > 0;
            if (_from == -_to)
                Slide(value);
            else
                Turn(value);
        }
    }

    /// <summary>Nothing of it is there at first.</summary>
    /// <param name="piece">How it looks in the end.</param>
    public static RoadFill Add(Node parent, Picture piece, Sides from, Sides to, float size, int order = 0)
    {
        var fill = new Node($"fill {piece.Name}", parent).Add<RoadFill>();
        (_, fill._mask) = SideFill.Cover(fill.Node, piece, size, order);
        (fill._from, fill._to, fill._size) = (from.Step(), to.Step(), size);
        fill.Share = 0;
        return fill;
    }

    private void Slide(float share)
    {
        var across = new Vector2(MathF.Abs(_to.Y), MathF.Abs(_to.X));
        var along = Vector2.One - across;
        _mask.LocalScale = new(_size * ((along * share) + across), 1);
        _mask.LocalPosition = new(_from * _size * (1 - share) / 2, 0);
    }

    /// <summary>Around the corner in which both sides meet.</summary>
    private void Turn(float share)
    {
        var turn = (1 - share) * (MathF.PI / 2) * ((_from.X * _to.Y) - (_from.Y * _to.X));
        var corner = (_from + _to) * _size / 2;
        var middle = Vector2.Transform(-(_from + _to) * _size * Reach / 2, Matrix3x2.CreateRotation(turn));
        _mask.LocalScale = new(_size * Reach, _size * Reach, 1);
        _mask.LocalPosition = new(corner + middle, 0);
        _mask.LocalAngles = new(0, 0, float.RadiansToDegrees(turn));
    }
}
