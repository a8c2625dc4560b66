namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>A soft hill behind the ground of a landscape. One can stand on all of it.</summary>
/// <param name="Middle">Where its top is.</param>
/// <param name="Width">From foot to foot.</param>
/// <param name="Height">How far its top is over the ground.</param>
public sealed record Hill(float Middle, float Width, float Height)
{
    /// <summary>How far it rises over the ground here.</summary>
    public float HeightAt(float x) => MathF.Abs(x - Middle) < Width / 2 ? Height * (1 + MathF.Cos(MathF.Tau * (x - Middle) / Width)) / 2 : 0;

    /// <summary>What is seen of it: it has its shade at the top, fades into the ground before it, and is light where it meets the sky.</summary>
    internal Picture Draw(Color color, Color shade, float foot) => Picture.Draw($"{this} {color} {shade}", Width, Height + foot, p =>
    {
        const int steps = 60;
        const float rim = 12;
        var ground = foot - ((Height + foot) / 2);
        Vector2[] slope = [.. Enumerable.Range(0, steps + 1).Select(step => step * Width / steps).Select(x => new Vector2(x - (Width / 2), ground + HeightAt(Middle - (Width / 2) + x)))];
        Vector2[] bottom = [new(Width * 0.42f, ground - (foot * 0.7f)), new(Width * 0.25f, ground - foot), new(-Width * 0.25f, ground - foot), new(-Width * 0.42f, ground - (foot * 0.7f))];
        var hill = Shape.Polygon([.. slope, .. bottom]);
        p.Fill(hill, color);
        p.Within(hill, p => p.Fill(Shape.Polygon([.. slope.Select(static point => point - new Vector2(0, rim)), .. bottom]),
            Paint.Linear(new(0, ground + Height), new(0, ground - (foot / 2)), shade, color)));
    });
}
