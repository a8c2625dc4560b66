namespace Tovana.Contents.Logic.LS609;

/// <summary>A block, and where it is in a building. Places are counted in blocks, from the left and from the ground.</summary>
public sealed record PlannedBlock(BlockForm Form, Color Color, float X, float Y)
{
    /// <summary>The side of a cube.</summary>
    public const float Unit = 104;

    private const float Thickness = 12;

    private Vector2 Units => Form switch
    {
        BlockForm.Pillar => new(1, 2),
        BlockForm.Brick or BlockForm.Roof or BlockForm.Arch => new(2, 1),
        BlockForm.Beam => new(3, 1),
        _ => Vector2.One,
    };

    public Vector2 Size => Units * Unit;

    public float Right => X + Units.X;

    /// <summary>What it looks like.</summary>
    public Picture Picture => Picture.Draw($"{Form} {Color}", Size.X, Size.Y, p =>
    {
        p.Solid(Outline, Color, Thickness);
        if (Form == BlockForm.Wheel)
            p.Fill(Shape.Circle(new(0, 4), Unit * 0.16f), Color.Darker(0.25f));
    });

    /// <summary>The empty place for it. The color isn't seen: that is in the picture.</summary>
    public Picture Gap => Picture.Draw($"place for a {Form}", Size.X, Size.Y, p =>
    {
        p.Fill(Outline, Color.White.WithAlpha(0.55f));
        p.Stroke(Outline, Colors.Ink.WithAlpha(0.45f), 5);
    });

    private Shape Outline
    {
        get
        {
            var (right, top) = ((Size.X / 2) - 2, (Size.Y / 2) - 2);
            return Form switch
            {
                BlockForm.Peak or BlockForm.Roof => Shape.Rounded(10, new(-right, -top), new(0, top), new(right, -top)),
                BlockForm.Wheel => Shape.Circle(right),
                BlockForm.Arch => Shape.Draw(o => o.Move(-right, -top).Curve(-right, top * 0.4f, -right * 0.6f, top, 0, top).Curve(right * 0.6f, top, right, top * 0.4f, right, -top).Close()),
                _ => Craft.Box(0, 0, right * 2, top * 2, 12),
            };
        }
    }

    /// <summary>Whether this one would fall without the other.</summary>
    public bool RestsOn(PlannedBlock other) => other.Y + other.Units.Y == Y && other.X < Right && X < other.Right;
}
