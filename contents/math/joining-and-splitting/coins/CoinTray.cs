namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A flat tray with a compartment for tens and one for ones.</summary>
internal static class CoinTray
{
    public const float Height = 252;

    private const float Compartment = 584;

    public static Picture Picture { get; } = Engine.Picture.Draw("coin tray", (2 * Compartment) + 60, Height, static p =>
    {
        var wood = Color.Rgb(0x6E7A9B);
        p.Solid(Craft.Box(0, 0, (2 * Compartment) + 44, Height - 10, 34), wood, 12);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Craft.Box(side * Compartment / 2, 5, Compartment - 16, Height - 44, 24), Color.Rgb(0x46506F));
            p.Fill(Craft.Box(side * Compartment / 2, -1, Compartment - 16, Height - 56, 24), Color.Rgb(0x566286));
        }
    });

    /// <summary>The middle of the compartment for coins of this value.</summary>
    public static Vector2 Middle(int value) => new(value == 10 ? -Compartment / 2 : Compartment / 2, 2);
}
