namespace Tovana.Contents.Exp.E1461;

/// <summary>The sun or a planet, under grey dust until the child has rubbed it clean.</summary>
public sealed class Planet : Component
{
    private const float Enough = 0.72f, Nearly = 0.96f, Finger = 0.42f, SmallestFinger = 74, Shade = 0.4f, ShadeSeconds = 0.5f;

    public PaintSurface Dust { get; private set; } = null!;

    internal PlanetKind Kind { get; private set; } = null!;

    /// <summary>Lies in the shade as long as nobody can rub it.</summary>
    public void Cover(bool isCovered)
    {
        var light = isCovered ? Color.White.Darker(Shade) : Color.White;
        foreach (var look in new[] { Node, Dust.Node })
            look.Get<SpriteRenderer>()!.ColorTo(light, ShadeSeconds);
    }

    /// <summary>Whether there is still dust below a finger.</summary>
    public bool IsDustyAt(Vector3 finger) => Dust is { TakesPaint: true, IsFinished: false } && Vector2.Distance(finger.AsVector2(), Node.Position.AsVector2()) < (Kind.Height + Dust.Brush.Width) / 2;

    internal static Planet Add(Node parent, PlanetKind kind, int order)
    {
        var look = parent.Picture(kind.Look, kind.At, kind.Height, order).Node;
        var size = new Vector2(MathF.Round(kind.Height * kind.Look.Size.X / kind.Look.Size.Y), kind.Height);
        look.Area(size);
        var dust = look.PaintSurface(default, size, order + 1, cover: kind.Grey);
        (dust.Goal, dust.Brush, dust.TakesPaint) = (Enough, PaintBrush.Eraser(MathF.Max(SmallestFinger, kind.Height * Finger)), false);
        dust.Finished += () => dust.Node.IsSwitchedOn = false;
        // Whoever still rubs may go on; with the finger lifted, most of it is enough.
        var finger = Vector3.Zero;
        dust.Painted += at => finger = at;
        dust.IsPainting.Subscribe(isPainting =>
        {
            dust.Goal = isPainting ? Nearly : Enough;
            if (!isPainting && dust is { IsPainted: true, IsFinished: false } && dust.Done >= Enough)
                dust.Paint(finger, finger);
        }).AddTo(dust);
        return look.Add<Planet>(planet => (planet.Dust, planet.Kind) = (dust, kind));
    }
}
