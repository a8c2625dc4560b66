namespace Tovana.Stock;

/// <content>Parks, gardens and woods.</content>
public static partial class Backdrops
{
    public static Backdrop Park { get; } = new("park", -345)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-600, 410);
            s.Cloud(120, 430, 0.7f, 1);
            s.Away(0.62f).Skyline(-60, Palette.Slate);
            s.Away(0.4f).Hills(-30, 10, -20, 20, -20, -30);
        },
        Middle = static s =>
        {
            var far = s.Away(0.25f);
            for (var i = 0; i < 8; i++)
                far.Tree(-1080 + (i * 300) + (i % 2 * 40), -96, 0.55f, i);
            s.Hills(-150, -140, -165, -150, -150);
            // The middle is for those who play here: nobody shall stand in the water, or have a lamp on the head.
            s.Pond(330, -176, 340);
            s.Tree(-870, -190, 1.3f);
            s.Tree(870, -200, 1.25f, 2);
            s.StreetLamp(-740, -200, 0.95f);
            s.Bench(-560, -215);
        },
        Near = static s =>
        {
            s.Fill(Land.Line(-262, -256, -262), Palette.Sand, Palette.Sand.Lighter(0.4f));
            s.Hills(-420, -414, -420);
            s.Flowers(new(-1150, -520, 600, 70), 8);
            s.Flowers(new(560, -520, 600, 70), 8, 3);
        },
    };

    public static Backdrop Garden { get; } = new("garden", -345)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-260, 420, 0.9f);
            s.Cloud(250, 340, 0.7f, 1);
            s.Away(0.45f).Hills(10, 70, 0, 60, 20, 10);
        },
        Middle = static s =>
        {
            for (var i = 0; i <= 12; i++)
                s.Away(0.1f).Bush(-1200 + (i * 200), -130, 1.25f, i % 2 * 2);
            s.Fence(-190, Palette.Cream);
            s.Hills(-186, -182, -186);
            s.Tree(-870, -210, 1.25f);
            s.Shed(1010, -206);
            // Beds lie at the edges, so that nobody stands in them.
            s.Bed(-800, -226, 300, static (s, x, y) => s.Flower(x, y, 1.7f, x % 2 == 0 ? Palette.Rose : Palette.Sun));
            s.Bed(740, -226, 240, static (s, x, y) => s.Cabbage(x, y));
        },
        Near = static s =>
        {
            s.Hills(-290, -284, -290);
            s.Tufts(new(-1180, -510, 2360, 190), 22);
            s.Flowers(new(-1160, -450, 380, 90), 6);
            s.WateringCan(850, -330);
        },
    };

    /// <summary>A wide lawn behind which bathing huts stand, with room for a pool.</summary>
    public static Backdrop Lido { get; } = new("lido", -320)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-700, 410, 0.8f);
            s.Cloud(240, 370, 0.6f, 2);
            s.Cloud(980, 430, 0.9f, 1);
            s.Away(0.45f).Hills(-60, 50, -30, 70, -10, -60);
        },
        Middle = static s =>
        {
            s.Away(0.15f).Hills(-90, -70, -100, -80, -90);
            s.Tree(-1000, -110, 1.1f, 1);
            s.Tree(330, -110, 1.05f);
            Color[] colors = [Palette.Coral, Palette.Honey, Palette.Teal, Palette.Rose, Palette.Blue];
            for (var i = 0; i < colors.Length; i++)
            {
                s.Hut(-780 + (i * 170), -128, colors[i]);
                if (i > 0)
                    s.Hut(400 + (i * 170), -128, colors[^i]);
            }
        },
        Near = static s =>
        {
            s.Hills(-124, -116, -128, -112, -124);
            s.Tufts(new(-1180, -500, 2360, 330), 24);
            s.Flowers(new(-1160, -500, 420, 130), 7, 3);
            s.Flowers(new(620, -500, 500, 130), 8);
        },
    };
}
