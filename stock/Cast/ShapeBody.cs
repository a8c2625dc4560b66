namespace Tovana.Stock;

/// <summary>A head that is all of the body, too: a shape with a face.</summary>
internal sealed class ShapeBody : IHead
{
    /// <summary>The middle of a face, seen from the neck.</summary>
    public const float FaceHeight = 58;

    private const float Thickness = 9;

    private static readonly Color s_cheek = Color.Rgb(0xFF5F7E, 0.4f);

    /// <param name="shape">Whose body it is.</param>
    /// <param name="face">Where the face is on the outline.</param>
    /// <param name="size">How large the face is beside others, and so the bone that carries this.</param>
    public ShapeBody(ShapeFriend shape, Vector2 face, float size)
    {
        var place = Matrix3x2.CreateTranslation(-face) * Matrix3x2.CreateScale(1 / size) * Matrix3x2.CreateTranslation(0, FaceHeight);
        var outline = shape.Outline.Transform(place);
        var area = outline.Bounds;
        var reach = 2 * new[] { -area.Left, area.Right, -area.Bottom, area.Top }.Max(MathF.Abs);
        Skull = BodyParts.Part("head", reach + 20, reach + 20, new(0.5f), p =>
        {
            p.Fill(outline, shape.Color.Darker(0.17f));
            p.Within(outline, p => p.Fill(outline.Move(0, Thickness / size), shape.Color, shape.Pattern, 1 / size));
            if (shape.Marks is { } marks)
                p.At(place, p => p.Within(shape.Outline, marks));
        });
        Top = area.Top;
    }

    public Attachment Skull { get; }

    public Attachment Muzzle { get; } = HeadParts.Part("muzzle", static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(57 * side, 46), new(26, 17))), s_cheek);
    });

    public Face Face { get; } = new() { Eye = new(32, 78), Mouth = new(0, 40), IsPlain = true };

    public float Top { get; }

    public bool IsWholeBody => true;
}
