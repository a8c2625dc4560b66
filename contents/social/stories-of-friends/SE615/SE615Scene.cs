namespace Tovana.Contents.Social.SE615;

/// <summary>Four stories of things, on a washing line. The last picture is missing: what comes of it?</summary>
public sealed class SE615Scene : StoryRowScene
{
    private static readonly Color[] s_blocks = [Colors.Red, Colors.Yellow, Colors.Blue, Colors.Green, Colors.Orange, Colors.Purple, Colors.Pink];

    protected override Vector2 PictureSize => new(330, 290);

    protected override Color Cover => Color.Rgb(0xFFC2B0);

    protected override IReadOnlyList<Story> Stories => field ??=
    [
        new(Backdrops.Orchard, Cast.Zerodavi, SE615_SoundKey.hi_0, SE615_SoundKey.task_0, Missing: 1,
        [
            new(Tower(2, 0), SE615_SoundKey.tell_0_0),
            new(Tower(5, 0), SE615_SoundKey.tell_0_1),
            new(Tower(6, 9), SE615_SoundKey.tell_0_2),
            new(Page(Colors.Yellow).Friend(Cast.Vezo, -85, Mood.Surprised, size: 1.15f).Thing(Heap, 60, 120), SE615_SoundKey.tell_0_3),
        ], Stray: new(Page(Colors.Yellow).Friend(Cast.Vezo, -85, Mood.Glad, size: 1.15f).Thing("tulip", 20, 130).Thing("sunflower", 75, 160).Thing("tulip", 130, 130), WhyNot: SE615_SoundKey.no_0)),

        new(Backdrops.Beach, Cast.Vovev, SE615_SoundKey.hi_1, SE615_SoundKey.task_1, Missing: 1,
        [
            new(Page(Colors.Blue).Friend(Cast.Dodu, -50, Mood.Glad, "give", 0.5f).Thing("soft ice cream", 62, 120, 66), SE615_SoundKey.tell_1_0),
            new(Page(Colors.Blue).Friend(Cast.Dodu, -70, Mood.Glad, "kick", 0.5f).Thing("soccer ball", 25, 50, 40).Thing(Things.Table(), 110, 74).Thing("soft ice cream", 110, 96, 62), SE615_SoundKey.tell_1_1),
            new(Page(Colors.Blue).Thing("sun", -70, 150, 90).Thing(Things.Table(), 60, 100).Thing("soft ice cream", 60, 120, 86), SE615_SoundKey.tell_1_2),
            new(Page(Colors.Blue).Friend(Cast.Dodu, -75, Mood.Sad).Thing(Things.Table(), 75, 100).Thing(Melted, 75, 56, 70), SE615_SoundKey.tell_1_3),
        ], Stray: new(Page(Colors.Blue).Friend(Cast.Dodu, -80, Mood.Surprised).Thing("soft ice cream", 65, 230), WhyNot: SE615_SoundKey.no_1)),

        new(Backdrops.FarmYard.In(Season.Spring), Cast.Bimo, SE615_SoundKey.hi_2, SE615_SoundKey.task_2, Missing: 1,
        [
            new(Page(Colors.Green).Friend(Guests.Get("girl"), -70, Mood.Calm, "give", 0.5f).Thing(Pot(null, 0), 75, 200).Thing(Seed, 70, 26, 120), SE615_SoundKey.tell_2_0),
            new(Page(Colors.Green).Friend(Guests.Get("girl"), -80, Mood.Calm, "give", 0.5f).Thing(Pot(null, 0), 90, 200).Thing(Things.WateringCan(Colors.Blue), 30, 64, 120).Thing("droplet", 88, 30, 108), SE615_SoundKey.tell_2_1),
            new(Page(Colors.Green).Thing("sun", -80, 130, 105).Thing(Pot("seedling", 70), 60, 200), SE615_SoundKey.tell_2_2),
            new(Page(Colors.Green).Friend(Guests.Get("girl"), -80, Mood.Glad, "clear").Thing(Pot("sunflower", 130), 70, 200), SE615_SoundKey.tell_2_3),
        ], Stray: new(Page(Colors.Green).Friend(Guests.Get("girl"), -80, Mood.Surprised).Thing(Pot("teddy bear", 110), 70, 200), WhyNot: SE615_SoundKey.no_2)),

        new(Backdrops.Park.At(Daytime.Evening), Cast.Dozo, SE615_SoundKey.hi_3, SE615_SoundKey.task_3, Missing: 1,
        [
            new(Blown(60), SE615_SoundKey.tell_3_0),
            new(Blown(110), SE615_SoundKey.tell_3_1),
            new(Blown(150), SE615_SoundKey.tell_3_2),
            new(Page(Colors.Blue).Friend(Cast.Bimo, -85, Mood.Surprised, "surprise", 0.5f).Thing(Drops, 60, 190, 50), SE615_SoundKey.tell_3_3, Sound: SE615_SoundKey.pop),
        ], Stray: new(Blown(34), WhyNot: SE615_SoundKey.no_3)),
    ];

    private static Picture Heap => Picture.Draw("heap of blocks", 200, 120, static p =>
    {
        foreach (var (i, (x, y, turn)) in new[] { (-70f, -36f, 0f), (-18, -36, 12), (40, -36, -8), (80, -34, 30), (-44, 10, 24), (16, 12, -20), (-14, 44, 40) }.Index())
            p.At(Craft.Turned(x, y, turn), p => Block(p, s_blocks[i]));
    });

    private static Picture Melted => Picture.Draw("melted ice cream", 190, 80, static p =>
    {
        var cream = Color.Rgb(0xFFF4DC);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -18), new(180, 40))).Add(Shape.Ellipse(Rect.Around(new(-40, -24), new(100, 30)))), cream.Darker(0.12f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -13), new(174, 36))), cream);
        p.At(Craft.Turned(20, 4, 80), static p => p.Fill(Shape.Rounded(6, new(-24, 34), new(24, 34), new(0, -46)), Color.Rgb(0xE0A45C)));
    });

    private static Picture Seed => Picture.Draw("seed", 20, 26, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(18, 26))), Color.Rgb(0x6B4A32)));

    /// <summary>Pictures hang on a line with pegs.</summary>
    protected override void AddHolder(Node stage, IReadOnlyList<Vector2> spots)
    {
        var line = spots[0].Y + (PictureSize.Y / 2) + 8;
        stage.Picture(Line, new(0, line), order: 15);
        foreach (var spot in spots)
            foreach (var side in new[] { -1, 1 })
                stage.Picture(Peg, new(spot.X + (side * PictureSize.X * 0.34f), line - 8), 54, 30);
    }

    private static Picture Line => Picture.Draw("washing line", 2400, 12, static p => p.Fill(Craft.Box(0, 0, 2400, 8, 4), Color.Rgb(0xF4EBDD)));

    private static Picture Peg => Picture.Draw("peg", 20, 54, static p => p.Solid(Craft.Box(0, 0, 18, 52, 6), Colors.Wood, 4));

    private static void Block(Painter p, Color color) => p.Solid(Craft.Box(0, 0, 42, 42, 7), color, 5);

    /// <summary>A flower pot, and what looks out of it.</summary>
    private static Picture Pot(string? plant, float tall) => Picture.Draw($"pot with {plant}", 130, 200, p =>
    {
        const float Foot = -100, Rim = Foot + 72;
        var clay = Color.Rgb(0xD9764A);
        if (plant is not null)
            p.Draw(Pictures.Get(plant), Rect.Around(new(0, Rim - 8 + (tall / 2)), new(tall)));
        p.Fill(Shape.Polygon(new(-46, Rim), new(46, Rim), new(34, Foot), new(-34, Foot)), clay);
        p.Solid(Craft.Box(0, Rim, 106, 24, 8), clay.Lighter(0.1f), 5);
    });

    private StoryPicture Tower(int blocks, float lean) => Page(Colors.Yellow).Friend(Cast.Vezo, -85, lean > 0 ? Mood.Surprised : Mood.Glad, "give", 0.5f, size: 1.15f)
        .Thing(Picture.Draw($"tower of {blocks}", 150, 260, p =>
        {
            for (var i = 0; i < blocks; i++)
                p.At(Craft.Turned(-20 + (lean * i * i * 0.25f), -109 + (i * 40), -lean * i * 0.4f), p => Block(p, s_blocks[i]));
        }), 60, 260);

    private StoryPicture Blown(float size) => Page(Colors.Blue).Friend(Cast.Bimo, -95, Mood.Calm, "blow", 0.5f).Thing(Wand, -20, 110, 34).Thing(Bubble(size), -14 + (size / 2), size, 118 - (size / 2));

    private static Picture Wand => Picture.Draw("wand for soap bubbles", 60, 110, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, -50).Line(0, 12)), Colors.Red, 8);
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 30), new(20, 36))), Colors.Red, 7);
    });

    /// <summary>It hangs on the ring of the wand.</summary>
    private static Picture Bubble(float size) => Picture.Draw($"soap bubble of {size}", size, size, p =>
    {
        var skin = Shape.Circle((size / 2) - 4);
        p.Fill(skin, Color.Rgb(0xE8F8FF, 0.75f));
        p.Stroke(skin, Color.Rgb(0xE58FD0), 6);
        p.Stroke(Shape.Circle((size / 2) - 9), Color.Rgb(0x7FD8F2), 4);
        p.Fill(Shape.Ellipse(Rect.Around(new(size * 0.16f, size * 0.2f), new(size * 0.24f, size * 0.14f))), Color.White);
    });

    /// <summary>What is left of a soap bubble.</summary>
    private static Picture Drops => Picture.Draw("drops of a soap bubble", 190, 190, static p =>
    {
        for (var i = 0; i < 10; i++)
            p.At(Craft.Turned(0, 0, i * 36), p => p.Fill(Shape.Ellipse(Rect.Around(new(0, i % 2 == 0 ? 78 : 56), new(13, 26))), i % 2 == 0 ? Color.Rgb(0xE58FD0) : Color.White));
    });
}
