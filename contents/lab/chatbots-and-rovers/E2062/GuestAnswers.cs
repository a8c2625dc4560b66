namespace Tovana.Contents.Exp.E2062;

/// <summary>What a guest can write to the robot.</summary>
internal static class GuestAnswers
{
    public static IReadOnlyList<Answer> Cakes { get; } = [new(E2062_SoundKey.Strawberry, CafeCakes.Strawberry), new(E2062_SoundKey.Chocolate, CafeCakes.Chocolate)];

    public static Answer ThankYou { get; } = new(E2062_SoundKey.ThankYou, Pictures.Get("red heart"), Pictures.Get("robot"));

    private static readonly string[] s_counts = [E2062_SoundKey.One, E2062_SoundKey.Two, E2062_SoundKey.Three, E2062_SoundKey.Four, E2062_SoundKey.Five];

    /// <summary>How large the cards are, when the guest can choose from so many.</summary>
    public static float CardSize(int count) => count > 2 ? 200 : 290;

    /// <summary>One to five of the cake that was chosen.</summary>
    public static IReadOnlyList<Answer> Counts(Picture cake) => [.. s_counts.Select((line, i) => new Answer(line, Bunch(cake, i + 1)))];

    private static Picture Bunch(Picture cake, int count) => Picture.Draw($"{count} of {cake.Name}", 300, 300, p =>
    {
        var size = count switch { 1 => 220f, 2 => 145, 5 => 95, _ => 120 };
        foreach (var at in Arrange.Rows(count, count > 2 ? 2 : 1, new(size * 1.04f, size * 1.1f)))
            p.Draw(cake, Rect.Around(at, cake.Size * (size / cake.Size.X)));
    });
}
