namespace Tovana.Contents.Math.MO443;

/// <summary>An animal with two equal parts, of which the right one comes off.</summary>
internal sealed class HalfAnimal
{
    public const float Height = 460;

    /// <summary>Animals are drawn on so many squares.</summary>
    private const float Grid = 32, Square = Height / Grid;

    private readonly Picture _picture;
    private readonly Shape _part;
    private readonly Vector2 _size;
    private readonly Color? _fur;

    /// <param name="part">What comes off, in squares from the upper left.</param>
    /// <param name="middle">The middle of the part, in squares.</param>
    /// <param name="size">How many squares it takes.</param>
    /// <param name="fur">The colour of its body, where the picture is only a head.</param>
    private HalfAnimal(string picture, string partName, Shape part, Vector2 middle, Vector2 size, Color? fur = null)
    {
        (_picture, PartName, _fur) = (Pictures.Get(picture), partName, fur);
        _part = part.Transform(Matrix3x2.CreateTranslation(-Grid / 2, -Grid / 2) * Matrix3x2.CreateScale(Square, -Square));
        (Spot, _size) = (new((middle.X - (Grid / 2)) * Square, ((Grid / 2) - middle.Y) * Square), size * Square);
    }

    public static HalfAnimal Rabbit { get; } = new("rabbit-face", "ear of a rabbit",
        Shape.Draw(static o => o.Move(17.8f, 10.1f).Line(17.8f, 0).Line(26, 0).Line(26, 11).Line(22.1f, 11.8f).Curve(20, 12.2f, 17.8f, 10.1f).Close()), new(20.6f, 6.9f), new(6, 10.4f), Color.Rgb(0xCDC4D6));

    public static HalfAnimal Butterfly { get; } = new("butterfly", "wing of a butterfly",
        Shape.Polygon(new(17.4f, 32), new(17.4f, 10.4f), new(18, 8), new(20.4f, 3), new(20.4f, 0), new(32, 0), new(32, 32)), new(23.7f, 16), new(13, 29));

    public static HalfAnimal Crab { get; } = new("crab", "claw of a crab",
        Shape.Polygon(new(16.5f, 0), new(32, 0), new(32, 11.6f), new(16.5f, 11.6f)), new(22, 8.2f), new(9, 8));

    public static HalfAnimal Mouse { get; } = new("mouse-face", "ear of a mouse",
        Shape.Circle(new(23.6f, 12.5f), 8).Cut(Shape.Ellipse(Rect.Around(new(16, 21.4f), new(17.9f, 18.8f)))), new(23.8f, 12.6f), new(14, 14), Color.Rgb(0xCDC4D6));

    public string PartName { get; }

    /// <summary>Where the part belongs, seen from the middle of the animal.</summary>
    public Vector2 Spot { get; }

    /// <summary>How much of a body is seen below the head.</summary>
    public float Body => _fur is null ? 0 : 170;

    public Picture Whole => Picture.Draw($"whole {_picture.Name}", Height, Height + Body, p => Stand(p, Draw));

    public Picture Lacking => Picture.Draw($"half {_picture.Name}", Height, Height + Body, p => Stand(p, p =>
    {
        Draw(p);
        p.Erase(_part);
    }));

    public Picture Part => Picture.Draw(PartName, _size.X, _size.Y, p => p.At(-Spot.X, -Spot.Y, p => p.Within(_part, Draw)));

    /// <summary>The head sits on its body.</summary>
    private void Stand(Painter p, Action<Painter> drawHead)
    {
        if (_fur is { } fur)
        {
            var floor = -(Height + Body) / 2;
            p.Fill(Shape.Ellipse(Rect.Around(new(0, floor + 150), new(250, 300))), fur);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, floor + 120), new(150, 200))), fur.Lighter(0.6f));
            foreach (var x in new[] { -70, 70 })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, floor + 26), new(104, 52))), fur.Darker(0.08f));
        }
        p.At(0, Body / 2, drawHead);
    }

    private void Draw(Painter p) => p.Draw(_picture, Rect.Around(default, new(Height)));
}
