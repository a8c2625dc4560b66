namespace Tovana.Stock;

/// <content>Streets and what stands along them.</content>
public static partial class Backdrops
{
    /// <summary>Small houses behind a pavement, and a road before it.</summary>
    public static Backdrop Street { get; } = new("street", -330)
    {
        Places = { [Place.Road] = new(-700, -470, 1400, 200) },
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-420, 430);
            s.Cloud(330, 400, 0.8f, 2);
            s.Away(0.5f).Hills(0, 70, -10, 60, 20, 0);
        },
        Middle = static s =>
        {
            s.Hills(-200, -200);
            (Color Wall, Color Roof, int Kind)[] houses =
            [
                (Palette.Butter, Palette.Coral, 0), (Palette.Mint, Palette.Teal, 1), (Palette.Peach, Palette.Brick, 2),
                (Palette.Mist, Palette.Plum, 0), (Palette.Cream, Palette.Orange, 1), (Palette.Blush, Palette.Ocean, 2),
            ];
            for (var i = 1; i < houses.Length; i++)
                s.Away(0.12f).Tree(-1200 + (i * 400), -224, 0.68f, i);
            for (var i = 0; i < houses.Length; i++)
                s.House(-1000 + (i * 400), -226, houses[i].Wall, houses[i].Roof, 1.03f, houses[i].Kind);
        },
        Near = static s =>
        {
            s.Fill(Shape.Box(new(-1200, -262, 2400, 40)), s.Light.Land);
            s.Pavement(-262, -390);
            s.Road(-390, -540);
        },
    };

    /// <summary>The wall of a house, with room for a large window or door in its middle.</summary>
    public static Backdrop HouseFront { get; } = new("house front", -345)
    {
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-830, 360, 1.1f);
            s.Cloud(980, 150, 0.8f, 1);
            s.Away(0.5f).Hills(-40, 40, -60, 50, -20, -40);
        },
        Middle = static s =>
        {
            s.Away(0.2f).Hills(-160, -110, -190, -130, -170, -160);
            s.Tree(-900, -220, 1.4f);
            s.Tree(920, -220, 1.25f, 2);
        },
        Near = static s =>
        {
            s.Hills(-300, -290, -306, -290, -300);
            s.LargeHouse(Palette.Cream, Palette.Coral);
            s.Bush(-650, -336, 1.05f);
            s.Bush(655, -336, 1.15f, 2);
            s.Flowers(new(-1100, -470, 420, 100), 7);
            s.Flowers(new(680, -470, 420, 100), 7, 4);
            s.Tufts(new(-1180, -520, 2360, 130), 16);
        },
    };
}
