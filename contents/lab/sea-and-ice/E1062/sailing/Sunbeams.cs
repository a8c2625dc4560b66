namespace Tovana.Contents.Exp.E1062;

/// <summary>Light that falls from the sun of the sea onto something.</summary>
public sealed class Sunbeams : Component
{
    private const float Length = 900, FadeSeconds = 0.5f, SunWidth = 200;
    private const int Order = 8;

    private SpriteRenderer _beam = null!;
    private Vector2 _sun;

    /// <param name="where">The place whose sun it is.</param>
    internal static Sunbeams Add(Node stage, Backdrop where)
    {
        var beam = stage.Picture(s_beam, default, order: Order);
        beam.Color = Color.White.WithAlpha(0);
        return beam.Node.Add<Sunbeams>(own => (own._beam, own._sun) = (beam, where.AsSeenFrom(stage).Sun!.Value));
    }

    /// <summary>The sun itself, to be touched as long as the view stays where it is.</summary>
    internal Node AddSun(Node stage)
    {
        var sun = new Node("sun", stage) { Position = new(Game.Screen.MainCamera!.Node.Position.AsVector2() + _sun, 0) };
        sun.Area(new(SunWidth));
        return sun;
    }

    /// <summary>Shines for some seconds, and lets what it reaches glitter.</summary>
    internal async Task Shine(Node on, float seconds, CancellationToken token)
    {
        var camera = Game.Screen.MainCamera!.Node.Position.AsVector2();
        var (from, to) = (camera + _sun, on.Position.AsVector2());
        var way = to - from;
        Node.Position = new((from + to) / 2, Node.Position.Z);
        Node.LocalAngles = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        Node.LocalScale = new(way.Length() / Length, 1, 1);
        _beam.FadeTo(1, FadeSeconds);
        on.Effect(Particles.Stars, order: Order).PlayOnce();
        await Wait.Seconds(seconds, token);
        _beam.FadeTo(0, FadeSeconds);
    }

    /// <summary>It begins at the left, in the sun.</summary>
    private static readonly Picture s_beam = Picture.Draw("sunbeams", Length, 300, static p =>
        p.Fill(Shape.Polygon(new(-Length / 2, 40), new(-Length / 2, -40), new(Length / 2, -140), new(Length / 2, 140)), Color.Rgb(0xFFE98A, 0.6f)));
}
