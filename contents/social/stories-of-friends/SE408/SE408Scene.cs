namespace Tovana.Contents.Social.SE408;

/// <summary>Four small stories, each with a beginning. What comes then, and what at last? Each picture shows what the one before has led to.</summary>
public sealed class SE408Scene : StoryRowScene
{
    private const float BoardEdge = 34;

    private static readonly Color s_green = Color.Rgb(0xA5D37A);

    protected override Vector2 PictureSize => new(400, 340);

    protected override Color Cover => Color.Rgb(0xFFD9A0);

    protected override float LookSeconds(int story) => story == 0 ? 1 : 0;

    protected override IReadOnlyList<Story> Stories => field ??=
    [
        new(Backdrops.AmusementPark, Cast.Rudov, SE408_SoundKey.hi_0, SE408_SoundKey.task_0, Missing: 2,
        [
            new(Page(Colors.Orange).Friend(Cast.Bimo, -90).Thing(Things.Table(), 75, 110).Thing("egg", 130, 34, 98).Thing(Things.Bowl(Colors.Blue), 50, 74, 92), SE408_SoundKey.tell_0_0),
            new(Page(Colors.Orange).Thing(Things.Oven(isOpen: true), 100, 210).Friend(Cast.Bimo, -90, Mood.Glad, "give", 0.5f).Thing(FreshCake, 2, 104, 76), SE408_SoundKey.tell_0_1, SE408_SoundKey.no_0_1),
            new(Page(Colors.Orange).Friend(Cast.Bimo, -115, Mood.Glad, "clear").Friend(Cast.Vezo, 115, Mood.Glad, "correct", 0.1f, looksLeft: true).Thing(Things.Table(), 0, 90).Thing("birthday cake", 0, 110, 76), SE408_SoundKey.tell_0_2, SE408_SoundKey.no_0_2),
        ]),
        new(Backdrops.Park.In(Season.Autumn), Cast.Dodu, SE408_SoundKey.hi_1, SE408_SoundKey.task_1, Missing: 2,
        [
            new(Page(Colors.Green).Friend(Cast.Vovev, -80, Mood.Crying).Thing(Pictures.Get("teddy bear").On(Things.ThoughtBubble(300, 250), new(180)), 90, 190, 110), SE408_SoundKey.tell_1_0),
            new(Page(Colors.Green).Thing("teddy bear", 60, 110, 10).Thing(Things.Bush(), 105, 110).Friend(Cast.Dodu, -90, Mood.Surprised, "give", 0.5f), SE408_SoundKey.tell_1_1, SE408_SoundKey.no_1_1),
            new(Page(Colors.Green).Friend(Cast.Dodu, 100, Mood.Glad, "clear", looksLeft: true).Friend(Cast.Vovev, -80, Mood.Glad, dress: Holds("teddy bear", 130)), SE408_SoundKey.tell_1_2, SE408_SoundKey.no_1_2),
        ]),
        new(Backdrops.Meadow.In(Season.Spring), Cast.Vezo, SE408_SoundKey.hi_2, SE408_SoundKey.task_2, Missing: 2,
        [
            new(Page(s_green).Friend(Cast.Dozo, -50, Mood.Calm, "walk", 0.2f, size: 0.85f).Thing("closed umbrella", 30, 110, 20).Thing(Pictures.Get("cloud").Tint(Color.Rgb(0x6F7C92)), 115, 120, 170), SE408_SoundKey.tell_2_0),
            new(Page(s_green).Thing("cloud with rain", 125, 130, 165).Thing("umbrella", -40, 270, 36).Friend(Cast.Dozo, -50, Mood.Calm, size: 0.72f), SE408_SoundKey.tell_2_1, SE408_SoundKey.no_2_1),
            new(Page(s_green).Thing("rainbow", 90, 190, 90).Thing(Puddle, -30, 40, -14).Friend(Cast.Dozo, -60, Mood.Glad, "jump", 0.5f, size: 0.72f), SE408_SoundKey.tell_2_2, SE408_SoundKey.no_2_2),
        ]),
        new(Backdrops.Playground, Cast.Vezez, SE408_SoundKey.hi_3, SE408_SoundKey.task_3, Missing: 2,
        [
            new(Page(Colors.Purple).Thing(Things.Door(Colors.Blue), 105, 250).Friend(Guests.Get("girl"), -70, Mood.Calm, "give", 0.5f), SE408_SoundKey.tell_3_0),
            new(Page(Colors.Purple).Thing(Things.Door(Colors.Blue, 1), 125, 250).Friend(Cast.Zerodavi, 118, Mood.Surprised, looksLeft: true, size: 0.9f).Friend(Guests.Get("girl"), -105, Mood.Glad, "give", 0.5f).Thing("bouquet", 5, 100, 80), SE408_SoundKey.tell_3_1, SE408_SoundKey.no_3_1),
            new(Page(Colors.Purple).Friend(Guests.Get("girl"), -115, Mood.Glad).Friend(Cast.Zerodavi, 115, Mood.Glad, looksLeft: true).Thing(Things.Table(), 0, 100).Thing("bouquet", -40, 110, 84).Thing("teapot", 45, 70, 84), SE408_SoundKey.tell_3_2, SE408_SoundKey.no_3_2),
        ]),
    ];

    /// <summary>Still without cream and candles, and held with oven gloves.</summary>
    private static Picture FreshCake => Picture.Draw("cake in oven gloves", 160, 120, static p =>
    {
        p.Solid(Craft.Box(6, 18, 122, 74, 22), Color.Rgb(0xC98747), 8);
        p.Fill(Craft.Box(6, 46, 108, 18, 9), Color.Rgb(0xE0A763));
        p.Solid(Craft.Box(6, -24, 142, 16, 8), Colors.Steel, 4);
        foreach (var x in new[] { -48f, 52 })
            p.Solid(Craft.Box(x, -32, 46, 46, 20), Colors.Red, 6);
    });

    private static Picture Puddle => Picture.Draw("puddle to jump in", 260, 50, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(260, 50))), Color.Rgb(0x5CB8EE)));

    /// <summary>The pictures hang on boards that stand in the open.</summary>
    protected override void AddHolder(Node stage, IReadOnlyList<Vector2> spots)
    {
        foreach (var spot in spots)
            stage.Picture(Things.Board(PictureSize.X + BoardEdge, PictureSize.Y + BoardEdge), spot, PictureSize.Y + BoardEdge, 5).OnPosts();
    }

    private static Action<Skeleton> Holds(string thing, float height) => figure => figure.Hold(Pictures.Get(thing), height);
}
