namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>A soft hill behind the ground of a landscape. One can stand on all of it.</summary>
/// <param name="Middle">Where its top is.</param>
/// <param name="Width">From foot to foot.</param>
/// <param name="Height">How far its top is over the ground.</param>
public sealed record Hill(float Middle, float Width, float Height)
{
    /// <summary>How far it rises over the ground here.</summary>
    public float HeightAt(float x) => MathF.Abs(x - Middle) < Width / 2 ? Height * (1 + MathF.Cos(MathF.Tau * (x - Middle) / Width)) / 2 : 0;

    /// <summary>What is seen of it: its ground fades into that before it.</summary>
    internal Picture Draw(Color color, float foot) => Picture.Draw($"{this} {color}", Width, Height + foot, p =>
    {
        const int steps = 40;
        var ground = foot - ((Height + foot) / 2);
        var slope = Enumerable.Range(0, steps + 1).Select(step => step * Width / steps).Select(x => new Vector2(x - (Width / 2), ground + HeightAt(Middle - (Width / 2) + x)));
        var shape = Shape.Polygon([.. slope, new(Width * 0.3f, ground - foot), new(-Width * 0.3f, ground - foot)]);
        p.Fill(shape, Paint.Linear(new(0, ground + (Height * 0.3f)), new(0, ground - foot), color, color.WithAlpha(0)));
    });
}
