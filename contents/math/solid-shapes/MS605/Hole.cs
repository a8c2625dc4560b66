namespace Tovana.Contents.Math.MS605;

/// <summary>A hole in the outline of a solid.</summary>
/// <param name="Refusal">The key of why others don't fit through.</param>
public sealed record Hole(Solid Solid, Fit Fit, string Refusal = "")
{
    /// <summary>So much larger than what falls through.</summary>
    private const float Room = 1.07f;

    private static readonly Color s_dark = Color.Rgb(0x4A3222);

    /// <summary>How the solid lies above the hole, seen from above.</summary>
    public Quaternion Lying => Fit == Fit.End ? Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2) : Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 2);

    /// <summary>Whether a solid that is turned so has its ends where the hole has them.</summary>
    public bool Takes(Quaternion turn)
    {
        const float Straight = 0.9f;
        var end = Vector3.Transform(Vector3.UnitY, turn);
        return MathF.Abs(Fit == Fit.End ? end.Y : end.X) > Straight;
    }

    public Picture Draw(float size) => Draw("hole", size, static (p, outline) =>
    {
        p.Fill(outline, s_dark);
        p.Fill(outline.Cut(outline.Move(0, -14)), s_dark.Darker(0.45f));
    });

    /// <summary>The light around it, which says that it can be touched.</summary>
    public Picture DrawEdge(float size) => Draw("edge of a hole", size, static (p, outline) => p.Stroke(outline, Color.White.WithAlpha(0.7f), 18));

    private Picture Draw(string name, float size, Action<Painter, Shape> paint)
    {
        var outline = Shape.Polygon(Solid.Outline(Lying)).Transform(Matrix3x2.CreateScale(size * Room));
        var bounds = outline.Bounds.Grow(16);
        var (width, height) = (2 * MathF.Max(-bounds.Left, bounds.Right), 2 * MathF.Max(-bounds.Bottom, bounds.Top));
        return Picture.Draw($"{name} {Solid} {Fit}", width, height, p => paint(p, outline));
    }

    /// <summary>Of all turns in which the solid lies so, the one that is nearest: its sides are all alike.</summary>
    public Quaternion Nearest(Quaternion turn)
    {
        var sides = Solid.Faces.Count - 2;
        return Enumerable.Range(0, 2 * sides)
            .Select(i => Quaternion.Concatenate(Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Tau * i / sides), i < sides ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI)))
            .Select(own => Quaternion.Concatenate(own, Lying))
            .MaxBy(lying => MathF.Abs(Quaternion.Dot(lying, turn)));
    }
}
