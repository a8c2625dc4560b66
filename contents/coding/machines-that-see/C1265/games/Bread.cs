namespace Tovana.Contents.Coding.C1265;

/// <summary>Something that was baked.</summary>
/// <param name="Whole">What it looks like before the first bite.</param>
/// <param name="HateLine">The key of what is said to whoever doesn't like it.</param>
/// <param name="Remedy">What helps then.</param>
/// <param name="RemedySound">The key of what that sounds like.</param>
/// <param name="SoundSeconds">How long only that is heard, before anybody speaks.</param>
public sealed record Bread(Picture Whole, string HateLine, Picture Remedy, string RemedySound, float SoundSeconds = 0)
{
    public const int Bites = 3;

    private const float Size = 300, BiteSize = 62;

    public static IReadOnlyList<Bread> All { get; } =
    [
        new(Pictures.Get("pretzel"), C1265_SoundKey.kr_c1265_na3_40, Pictures.Get("glass of milk"), C1265_SoundKey.Milk),
        new(Pictures.Get("croissant"), C1265_SoundKey.kr_c1265_na3_41, Pictures.Get("broom"), C1265_SoundKey.Broom, 1),
        new(Pictures.Get("baguette bread"), C1265_SoundKey.kr_c1265_na3_42, Pictures.Get("bowl with spoon"), C1265_SoundKey.Soup),
        new(Pictures.Get("cupcake"), C1265_SoundKey.kr_c1265_na3_43, Pictures.Get("glass of milk"), C1265_SoundKey.Milk),
        new(Pictures.Get("doughnut"), C1265_SoundKey.kr_c1265_na3_44, Pictures.Get("soap"), C1265_SoundKey.Soap),
    ];

    /// <summary>What is left after so many bites.</summary>
    public Picture After(int bites) => Picture.Draw($"{Whole.Name} after {bites} bites", Size, Size, p =>
    {
        var rest = Craft.Box(0, 0, Size, Size);
        for (var i = 0; i < bites; i++)
            foreach (var side in new[] { -1, 0, 1 })
                rest = rest.Cut(Shape.Circle(new(side * BiteSize * 1.1f, (Size / 2) - 20 - (i * 96) - (side * side * -12)), BiteSize + 14));
        p.Within(rest, p => p.Draw(Whole, Rect.Around(default, new(Size - 20))));
    });
}
