namespace Tovana.Contents.Logic.Photos;

/// <summary>What a photo shows: friends in a place.</summary>
public sealed record PhotoLook(Backdrop Where, params Sitter[] Sitters)
{
    public const float Width = 480, Height = 394, SitterHeight = 300, ThingHeight = 175, Feet = -165;

    private const float Border = 14;

    /// <summary>Whether all is as in a mirror.</summary>
    public bool IsFlipped { get; init; }

    /// <summary>Only the place, for friends who come to life in it.</summary>
    public Picture Place => field ??= Picture.Draw($"photo of the {Where} {Where.Season} {Where.Daytime}", Width, Height, DrawPlace);

    public Picture Draw() => _whole ??= Picture.Draw($"photo of {Name}", Width, Height, p => p.At(Matrix3x2.CreateScale(IsFlipped ? -1 : 1, 1), p =>
    {
        DrawPlace(p);
        p.Within(s_area, p =>
        {
            foreach (var sitter in Sitters)
                Draw(p, sitter);
        });
    }));

    /// <summary>With a white border, as a print to be chosen.</summary>
    public static Picture Bordered(Picture picture) => Picture.Draw($"print of {picture.Name}", picture.Size.X + (2 * Border), picture.Size.Y + (2 * Border), p =>
    {
        p.Solid(Craft.Box(0, 0, picture.Size.X + (2 * Border) - 4, picture.Size.Y + (2 * Border) - 4, 16), Color.White, 6);
        picture.Draw(p);
    });

    private Picture? _whole;

    private string Name => $"{string.Join(" and ", Sitters.Select(static sitter => $"{sitter.Who.Name} {sitter.X} {sitter.Thing} {sitter.Pose}"))} in the {Where} {Where.Season} {Where.Daytime} {IsFlipped}";

    private static readonly Shape s_area = Craft.Box(0, 0, Width, Height);

    private void DrawPlace(Painter p) => p.Within(s_area, p => p.Draw(Where.ToPicture(), Rect.Around(default, new(Height * Backdrop.Width / Backdrop.Height, Height))));

    private static void Draw(Painter p, Sitter sitter)
    {
        var look = sitter.Who.ToSprite(sitter.Pose, 0.5f, dress: skeleton => skeleton.Hold(sitter.Thing is { } thing ? Pictures.Get(thing) : null, ThingHeight));
        var size = SitterHeight / sitter.Who.Bounds.Height;
        var whole = look.Size * size;
        p.At(sitter.X, Feet, p =>
            p.Draw(look.Picture!, new Rect(-look.Pivot.X * whole.X, -look.Pivot.Y * whole.Y, whole.X, whole.Y)));
    }
}
