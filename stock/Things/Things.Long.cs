using System.Runtime.CompilerServices;

namespace Tovana.Stock;

/// <content>Things of any length: drawn for it, not stretched. Their pictures are exactly as long as they are.</content>
public static partial class Things
{
    /// <summary>A pencil that lies with its tip to the right, or stands with its tip up.</summary>
    public static Picture Pencil(float length, Color? color = null, bool stands = false, float thickness = 62) => Long(length, thickness, stands, p =>
    {
        var (paint, half, end) = (color ?? Colors.Yellow, thickness / 2, length / 2);
        var tip = MathF.Min(thickness * 1.15f, length * 0.4f);
        var (neck, rubber) = (end - tip, MathF.Min(thickness * 0.45f, length * 0.14f));
        p.Fill(Shape.Polygon(new(neck, half), new(neck, -half), new(end, 0)), Color.Rgb(0xF6D9AE));
        p.Fill(Shape.Polygon(new(end - (tip * 0.36f), half * 0.36f), new(end - (tip * 0.36f), -half * 0.36f), new(end, 0)), paint.Darker(0.25f));
        var wood = Shape.Box(new(-end + rubber, -half, neck + end - rubber, thickness));
        p.Fill(wood, paint);
        p.Within(wood, p =>
        {
            p.Fill(Craft.Box(0, half * 0.68f, length, half * 0.66f), paint.Lighter(0.3f));
            p.Fill(Craft.Box(0, -half * 0.68f, length, half * 0.66f), paint.Darker(0.14f));
        });
        p.Fill(Craft.Box(-end + rubber, 0, rubber * 1.6f, thickness, rubber * 0.7f), Colors.Pink);
        p.Fill(Craft.Box(-end + (rubber * 1.4f), 0, rubber * 0.9f, thickness, 3), Colors.Steel);
    }, $"{color}");

    /// <summary>A cucumber that lies with its stalk to the left, or stands with its stalk down.</summary>
    public static Picture Cucumber(float length, bool stands = false, float thickness = 92) => Long(length, thickness, stands, p =>
    {
        var (skin, stalk) = (Color.Rgb(0x4E9F3D), MathF.Min(26, length * 0.1f));
        var body = Shape.Box(new((-length / 2) + (stalk * 0.7f), -thickness / 2, length - (stalk * 0.7f), thickness), thickness * 0.48f);
        p.Fill(Craft.Box((-length / 2) + (stalk / 2) + 3, 0, stalk + 6, 18, 7), Color.Rgb(0x8CBF5A));
        p.Solid(body, skin, 12);
        p.Within(body, p =>
        {
            p.Fill(Craft.Box(0, thickness * 0.2f, length - thickness, thickness * 0.1f, 5), skin.Lighter(0.28f));
            var bumps = Math.Max(2, (int)(length / 62));
            for (var i = 0; i < bumps; i++)
                p.Fill(Shape.Circle(new(((i + 0.5f) / bumps * (length - 70)) - (length / 2) + 40, i % 2 == 0 ? -thickness * 0.16f : thickness * 0.02f), 5.5f), skin.Lighter(0.42f));
        });
    }, "");

    /// <summary>An eggplant that lies with its stalk to the left, or stands with its stalk down.</summary>
    public static Picture Eggplant(float length, bool stands = false, float thickness = 118) => Long(length, thickness, stands, p =>
    {
        var (skin, leaf, end, half) = (Color.Rgb(0x6B3FA0), Color.Rgb(0x5CAF50), length / 2, thickness / 2);
        var (neck, belly) = (-end + 24, end - half);
        var body = Shape.Draw(o => o.Move(neck, half * 0.56f)
            .Curve(0, half * 0.62f, belly - (half * 0.9f), half, belly, half).Curve(belly + (half * 1.34f), half, belly + (half * 1.34f), -half, belly, -half)
            .Curve(belly - (half * 0.9f), -half, 0, -half * 0.62f, neck, -half * 0.56f).Close());
        p.Solid(body, skin, 12);
        p.Within(body, p => p.Fill(Craft.Box(belly - (length * 0.16f), half * 0.5f, length * 0.4f, thickness * 0.1f, 6), Color.White.WithAlpha(0.35f)));
        p.Fill(Craft.Box(-end + 17, 0, 34, 20, 8), leaf.Darker(0.12f));
        p.Fill(Shape.Rounded(7, new(neck - 6, half * 0.62f), new(neck + 44, half * 0.66f), new(neck + 22, half * 0.3f), new(neck + 62, 0), new(neck + 22, -half * 0.3f), new(neck + 44, -half * 0.66f), new(neck - 6, -half * 0.62f)), leaf);
    }, "");

    /// <summary>Draws a thing that lies, and turns it for whoever wants it to stand.</summary>
    private static Picture Long(float length, float thickness, bool stands, Action<Painter> draw, string details, [CallerMemberName] string name = "") => stands
        ? Make(thickness, length, p => p.At(Craft.Turned(0, 0, 90), draw), $"standing {details}", name)
        : Make(length, thickness, draw, details, name);
}
