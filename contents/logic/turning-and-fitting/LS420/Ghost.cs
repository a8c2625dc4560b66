namespace Tovana.Contents.Logic.LS420;

/// <summary>A ghost, who differs from others in what it wears and holds.</summary>
internal sealed record Ghost(Color Scarf, string? Hat = null, string? Thing = null)
{
    private const float ThingHeight = 190;

    /// <summary>Whether it is as in a mirror.</summary>
    public bool IsMirrored { get; init; }

    public SkeletonData Figure => _figure ??= Cast.Of(Guests.LookOf("ghost") with { Name = $"ghost {Scarf} {Hat}", Scarf = Scarf, Hat = Hat is null ? null : Pictures.Get(Hat) });

    private static readonly Color s_night = Color.Rgb(0x6A5BB5);

    private SkeletonData? _figure;

    public void Dress(Skeleton ghost) => ghost.Hold(Thing is null ? null : Pictures.Get(Thing), ThingHeight);

    /// <summary>Lies around a card as long as it can be touched.</summary>
    public static Picture Frame(float width, float height) => Picture.Draw("frame of a ghost's card", width, height, p =>
        p.Stroke(Craft.Box(0, 0, width - 16, height - 16, 26), Color.White, 8));

    /// <summary>On a card as dark as the night, from which it stands out.</summary>
    public Picture OnCard(float width, float height)
    {
        var look = Figure.ToPicture(dress: Dress);
        var size = MathF.Min((width - 36) / look.Size.X, (height - 36) / look.Size.Y) * look.Size;
        return Picture.Draw($"card of a ghost with {Scarf} {Hat} {Thing} {IsMirrored}", width, height, p =>
        {
            p.Solid(Craft.Box(0, 0, width - 6, height - 6, 30), s_night, 10);
            p.At(Matrix3x2.CreateScale(IsMirrored ? -1 : 1, 1), p => p.Draw(look, Rect.Around(default, size)));
        });
    }
}
