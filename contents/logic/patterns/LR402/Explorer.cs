namespace Tovana.Contents.Logic.LR402;

/// <summary>An explorer who sets out in pyjamas, and finds one warm thing after the other.</summary>
internal static class Explorer
{
    private static readonly Color s_pyjamas = Color.Rgb(0x9CC9F5), s_jacket = Color.Rgb(0xE8503A), s_trousers = Color.Rgb(0x3F5FA8), s_boots = Color.Rgb(0x7A4A2B);

    /// <summary>With so many of the five things: boots, jacket, trousers, hat, umbrella.</summary>
    public static SkeletonData With(int things)
    {
        var look = Guests.LookOf("boy") with { Name = $"explorer with {things} things", Shirt = s_pyjamas, Trousers = s_pyjamas, Shoes = Color.Rgb(0xFBD3B0) };
        if (things > 0)
            look = look with { Shoes = s_boots };
        if (things > 1)
            look = look with { Shirt = s_jacket, Arms = s_jacket };
        if (things > 2)
            look = look with { Trousers = s_trousers };
        if (things > 3)
            look = look with { Hat = Hats.Woolly };
        return Cast.Of(look);
    }

    /// <summary>The hand holds the middle of the picture, and the umbrella is above the head.</summary>
    public static Picture OpenUmbrella { get; } = Picture.Draw("umbrella held high", 460, 1560, static p =>
    {
        const float Left = -230, Bottom = 320, Size = 440;
        p.Stroke(Shape.Draw(static o => o.Move(-10, -20).Line(-10, Bottom + (Size * 0.6f))), Colors.Wood, 12);
        // Its own handle is too short.
        p.Within(Shape.Box(new(Left, Bottom + (Size / 2), Size, Size / 2)), static p => p.Draw(Pictures.Get("umbrella"), new(Left, Bottom, Size, Size)));
    });
}
