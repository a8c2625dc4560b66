namespace Tovana.Contents.Social.SE617;

/// <summary>Four stories in which something goes wrong among friends. The last picture is missing: how is all well again?</summary>
public sealed class SE617Scene : StoryRowScene
{
    private const float Edge = 26, Pole = 30, Foot = -230, Small = 0.93f;

    protected override Vector2 PictureSize => new(330, 290);

    /// <summary>Also a picture that is let go near the gap was meant for it, the wrong one, too.</summary>
    protected override Vector2 GapArea => new(550);

    protected override float CardPause => 0.3f;

    protected override bool KeepsMistakes => false;

    protected override bool ShowsEveryTime => true;

    protected override float LookSeconds(int story) => 0.5f;

    protected override Color Cover => Color.Rgb(0xBBD7F7);

    /// <summary>Has come off, and lies before the car.</summary>
    private static readonly Picture s_wheel = Picture.Draw("wheel of a toy car", 34, 34, static p => p.At(Matrix3x2.CreateScale(17 / 14f), static p => Wheel(p, 0, 0)));

    private static SkeletonData Girl => field ??= Guests.InWinter("girl");

    private static SkeletonData Boy => field ??= Guests.InWinter("boy");

    protected override IReadOnlyList<Story> Stories => field ??=
    [
        new(Backdrops.ToyRoom, Cast.Rudov, SE617_SoundKey.hi_0, SE617_SoundKey.task_0, Missing: 1,
        [
            new(Page(Colors.Yellow).Friend(Cast.Dozo, -95, Mood.Glad, size: Small).Friend(Cast.Vezo, 95, Mood.Glad, looksLeft: true, size: 1.1f).Thing(Car(true), 0, 76), SE617_SoundKey.tell_0_0),
            new(Page(Colors.Yellow).Friend(Cast.Dozo, -95, Mood.Sad, size: Small).Friend(Cast.Vezo, 95, Mood.Sad, looksLeft: true, size: 1.1f).Thing(Car(false), 0, 76).Thing(s_wheel, 118, 34), SE617_SoundKey.tell_0_1),
            new(Page(Colors.Yellow).Friend(Cast.Zerodavi, -75, Mood.Calm, "give", 0.5f, size: Small).Thing("toolbox", 10, 76, 66).Thing(Car(false), 80, 76).Thing(s_wheel, -22, 34), SE617_SoundKey.tell_0_2),
            new(Page(Colors.Yellow).Friend(Cast.Zerodavi, 0, Mood.Glad, size: Small).Friend(Cast.Dozo, -105, Mood.Glad, "clear", size: Small).Friend(Cast.Vezo, 105, Mood.Glad, "correct", 0.1f, looksLeft: true, size: 1.1f).Thing(Car(true), 0, 76), SE617_SoundKey.tell_0_3),
        ], Stray: new(Page(Colors.Yellow).Friend(Cast.Zerodavi, -85, Mood.Calm, "give", 0.5f, size: Small).Thing(Car(false), 65, 76).Thing(s_wheel, -35, 34).Thing("ice cream", 0, 90, 70), WhyNot: SE617_SoundKey.no_0)),

        new(Backdrops.Kitchen, Cast.Vezez, SE617_SoundKey.hi_1, SE617_SoundKey.task_1, Missing: 1,
        [
            new(Page(Colors.Pink).Friend(Cast.Rudov, -85, Mood.Glad, size: Small).Friend(Cast.Bimo, 80, Mood.Glad, looksLeft: true, size: Small).Thing("cupcake", -50, 70, 46).Thing("cupcake", 45, 70, 46), SE617_SoundKey.tell_1_0),
            new(Page(Colors.Pink).Friend(Cast.Bimo, -95, Mood.Calm, size: Small).Thing("cupcake", -50, 70, 46).Friend(Cast.Vovev, 75, Mood.Sad, looksLeft: true, size: Small), SE617_SoundKey.tell_1_1),
            new(Page(Colors.Pink).Friend(Cast.Bimo, -40, Mood.Surprised, "greeting", 0.3f, size: Small).Thing("cupcake", -10, 70, 46).Thing("light bulb", 95, 110, 120), SE617_SoundKey.tell_1_2),
            new(Page(Colors.Pink).Friend(Cast.Bimo, -85, Mood.Glad, size: Small).Thing(Half(-1), -40, 70, 46).Friend(Cast.Vovev, 80, Mood.Glad, looksLeft: true, size: Small).Thing(Half(1), 45, 70, 46), SE617_SoundKey.tell_1_3),
        ], Stray: new(Page(Colors.Pink).Friend(Cast.Bimo, -95, Mood.Calm, "give", 0.5f, size: Small).Thing("umbrella", 45, 250, 10).Friend(Cast.Vovev, 80, Mood.Sad, looksLeft: true, size: 0.82f), WhyNot: SE617_SoundKey.no_1)),

        new(Backdrops.SnowField, Cast.Bimo, SE617_SoundKey.hi_2, SE617_SoundKey.task_2, Missing: 1,
        [
            new(Page(Colors.Blue).Thing("snowman", 0, 170).Friend(Girl, -105, Mood.Glad, size: Small).Friend(Boy, 105, Mood.Glad, looksLeft: true, size: Small), SE617_SoundKey.tell_2_0),
            new(Page(Colors.Blue).Thing("snowflake", 100, 56, 170).Thing("snowflake", -115, 44, 150).Friend(Girl, 0, Mood.Sad, "shiver", size: Small), SE617_SoundKey.tell_2_1),
            new(Page(Colors.Blue).Thing(Things.Door(Colors.Red, 1), 112, 240).Friend(Guests.Get("boy"), 25, Mood.Calm, "greeting", 0.3f, looksLeft: true, size: Small).Friend(Girl, -100, Mood.Sad, "shiver", size: Small), SE617_SoundKey.tell_2_2),
            new(Page(Colors.Orange).Friend(Guests.Get("girl"), -85, Mood.Glad, size: Small).Friend(Guests.Get("boy"), 85, Mood.Glad, looksLeft: true, size: Small).Thing("hot beverage", -60, 80, 50).Thing("hot beverage", 60, 80, 50), SE617_SoundKey.tell_2_3),
        ], Stray: new(Page(Colors.Blue).Friend(Girl, -85, Mood.Sad, "shiver", size: Small).Friend(Boy, 85, Mood.Calm, looksLeft: true, size: Small).Thing("soft ice cream", 0, 120, 50), WhyNot: SE617_SoundKey.no_2)),

        new(Backdrops.Park.In(Season.Spring), Cast.Zerodavi, SE617_SoundKey.hi_3, SE617_SoundKey.task_3, Missing: 1,
        [
            new(Page(Colors.Green).Friend(Cast.Dodu, -30, Mood.Glad, "greeting", 0.3f, size: Small).Thing("balloon", 75, 130, 120), SE617_SoundKey.tell_3_0),
            new(Page(Colors.Green).Thing("deciduous tree", 70, 230).Thing("balloon", 70, 90, 140).Friend(Cast.Dodu, -85, Mood.Crying, size: Small), SE617_SoundKey.tell_3_1),
            new(Page(Colors.Green).Thing("deciduous tree", 95, 230).Thing("balloon", 95, 90, 140).Friend(Cast.Dodu, -105, Mood.Sad, size: 0.82f).Friend(Cast.Dozo, 0, Mood.Calm, "greeting", 0.3f), SE617_SoundKey.tell_3_2),
            new(Page(Colors.Green).Friend(Cast.Dozo, 85, Mood.Glad, looksLeft: true).Friend(Cast.Dodu, -85, Mood.Glad, size: 0.82f).Thing("balloon", -15, 130, 110), SE617_SoundKey.tell_3_3),
        ], Stray: new(Page(Colors.Green).Thing("deciduous tree", 70, 230).Thing("balloon", 70, 90, 140).Friend(Cast.Dozo, -70, Mood.Tired, "sleep"), WhyNot: SE617_SoundKey.no_3)),
    ];

    /// <summary>The pictures are on a scroll that is stretched between two poles.</summary>
    protected override void AddHolder(Node stage, IReadOnlyList<Vector2> spots)
    {
        var (width, height) = (spots[^1].X - spots[0].X + PictureSize.X, PictureSize.Y + (2 * Edge));
        stage.Picture(Picture.Draw("scroll", width, height, p => p.Solid(Craft.Box(0, 0, width, height), Color.Rgb(0xF7E3BC), 8)), new(0, spots[0].Y), height, 5);
        var top = spots[0].Y + (height / 2) + Edge;
        var pole = Picture.Draw("pole of a scroll", Pole, top - Foot, p =>
        {
            p.Solid(Craft.Box(0, 0, Pole, top - Foot, Pole / 2), Colors.Wood, 6);
            p.Solid(Craft.Box(0, ((top - Foot - height) / 2) - Edge, Pole, height, 8), Color.Rgb(0xEBCF9C), 4);
        });
        foreach (var side in new[] { -1, 1 })
            stage.Picture(pole, new(side * width / 2, (top + Foot) / 2), order: 6);
    }

    private static Picture Car(bool isWhole) => Picture.Draw(isWhole ? "toy car" : "car without a wheel", 150, 76, p =>
    {
        p.Solid(Craft.Box(-5, 16, 70, 40, 16), Colors.Blue.Lighter(0.3f), 4);
        p.Solid(Craft.Box(0, -8, 140, 36, 14), Colors.Red, 5);
        foreach (var x in isWhole ? new[] { -40, 40 } : [-40])
            Wheel(p, x, -24);
    });

    private static void Wheel(Painter p, float x, float y)
    {
        p.Fill(Shape.Circle(new(x, y), 14), Colors.Ink);
        p.Fill(Shape.Circle(new(x, y), 6), Colors.Steel);
    }

    /// <summary>Half a cupcake.</summary>
    private static Picture Half(int side) => Picture.Draw($"half a cupcake {side}", 40, 70, p =>
        p.Within(Craft.Box(0, 0, 40, 80), p => p.Draw(Pictures.Get("cupcake"), Rect.Around(new(side * -18, 0), new(70)))));
}
