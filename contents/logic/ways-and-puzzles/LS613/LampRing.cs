namespace Tovana.Contents.Logic.LS613;

/// <summary>A ring of lamps around a planet. They shine when it is whole.</summary>
public sealed class LampRing : Component
{
    private const int Lamps = 20;
    private const float Radius = 288, Edge = 324, FadeSeconds = 1.5f;

    private static readonly Picture s_off = Draw("ring of lamps", Color.Rgb(0x6C6A9C), 0), s_on = Draw("ring of shining lamps", Color.Rgb(0xFFE27A), 0.45f);

    private Node _light = null!;

    public static LampRing Add(Node planet, int order)
    {
        var ring = new Node("lamps", planet).Add<LampRing>();
        ring.Node.Picture(s_off, default, 2 * Edge, order);
        ring._light = ring.Node.Picture(s_on, default, 2 * Edge, order + 1).Node;
        ring._light.IsSwitchedOn = false;
        return ring;
    }

    /// <summary>The lamps go on, and pulse.</summary>
    public void Shine()
    {
        _light.ExFadeActive(true, FadeSeconds);
        Node.Pulse(1.05f, times: 2);
    }

    private static Picture Draw(string name, Color lamp, float glow) => Picture.Draw(name, 2 * Edge, 2 * Edge, p =>
    {
        p.Stroke(Shape.Circle(Radius), Color.Rgb(0xB9C4D2), 22);
        p.Stroke(Shape.Circle(Radius - 7), Color.Rgb(0x8E9AB0), 5);
        for (var i = 0; i < Lamps; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Lamps);
            var at = new Vector2(cos, sin) * Radius;
            p.Fill(Shape.Circle(at, 32), lamp.WithAlpha(glow));
            p.Fill(Shape.Circle(at, 16), lamp);
            p.Fill(Shape.Circle(at + new Vector2(-5, 5), 5), Color.White.WithAlpha(0.6f));
        }
    });
}
