namespace Tovana.Modules.Pouring;

/// <summary>A bottle of this size and what is in it: so much, and in this colour.</summary>
public sealed record BottleLook(float Width, float Height, Color Drink, float Holds)
{
    private const float Wall = 8;

    public BottleShape Shape { get; init; }

    /// <summary>What is on its label, if it has one.</summary>
    public Picture? Label { get; init; }

    private float Neck => MathF.Min(Width * 0.42f, 74);

    private float NeckHeight => Height * 0.24f;

    /// <summary>The bottle as seen from its middle.</summary>
    internal Shape Outline(bool isInside)
    {
        var wall = isInside ? Wall : 0;
        var (half, top, bottom, neck) = ((Width / 2) - wall, Height / 2, (-Height / 2) + wall, (Neck / 2) - wall);
        var shoulder = top - NeckHeight;
        return Shape switch
        {
            BottleShape.Round => Engine.Shape.Ellipse(new(-half, bottom, 2 * half, shoulder - bottom + (Height * 0.05f) - wall)).Add(Craft.Box(0, top - (Height * 0.2f), 2 * neck, Height * 0.4f)),
            BottleShape.Cone => Engine.Shape.Rounded(20, new(-neck, shoulder + 30), new(-half, bottom), new(half, bottom), new(neck, shoulder + 30)).Add(Craft.Box(0, top - (NeckHeight / 2), 2 * neck, NeckHeight)),
            _ => Engine.Shape.Draw(o => o.Move(-neck, top).Line(-neck, shoulder).Curve(-neck, shoulder - (Height * 0.1f), -half, shoulder - (Height * 0.08f), -half, shoulder - (Height * 0.2f))
                .Line(-half, bottom + 18).Curve(-half, bottom, -half + 18, bottom, -half + 18, bottom).Line(half - 18, bottom).Curve(half, bottom, half, bottom + 18, half, bottom + 18)
                .Line(half, shoulder - (Height * 0.2f)).Curve(half, shoulder - (Height * 0.08f), neck, shoulder - (Height * 0.1f), neck, shoulder).Line(neck, top).Close()),
        };
    }

    /// <summary>Its shape as if it weren't of glass.</summary>
    public Picture Solid() => Picture.Draw($"solid {this}", Width + 30, Height + 30, p =>
    {
        p.Fill(Outline(false), Color.White);
        p.Fill(Engine.Shape.Ellipse(Rect.Around(new(0, Height / 2), new(Neck + 8, 18))), Color.White);
    });

    internal Picture Draw() => Picture.Draw($"bottle {this}", Width + 30, Height + 30, p =>
    {
        var (outside, inside) = (Outline(false), Outline(true));
        p.Fill(outside.Cut(inside), Color.Rgb(0xDCEFF7, 0.95f));
        p.Fill(inside, Color.White.WithAlpha(0.22f));
        p.Stroke(outside, Color.Rgb(0x7FB6D3), 5);
        p.Fill(Engine.Shape.Ellipse(Rect.Around(new(0, Height / 2), new(Neck + 8, 18))), Color.Rgb(0x7FB6D3));
        p.Fill(Engine.Shape.Ellipse(Rect.Around(new(0, Height / 2), new(Neck - 6, 9))), Color.Rgb(0x4E86A6));
        // One still sees what was in it when it is empty.
        p.Solid(Craft.Box(0, (Height / 2) - 34, Neck + 10, 18, 8), Drink.Darker(0.08f), 5);
        p.Fill(Craft.Box((-Width / 2) + 27, -Height * 0.18f, 10, Height * 0.3f, 5), Color.White.WithAlpha(0.55f));
        if (Label is not { } label)
            return;
        var size = Width * 0.62f;
        p.Fill(Craft.Box(0, -Height * 0.18f, size + 18, size + 18, 16), Colors.Cream);
        p.Draw(label, Rect.Around(new(0, -Height * 0.18f), label.Size * (size / MathF.Max(label.Size.X, label.Size.Y))));
    });
}
