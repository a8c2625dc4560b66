namespace Tovana.Contents.Exp.E0363;

/// <summary>How the machines make cupcakes: what happens before and between the games.</summary>
internal static class HundredCupcakes
{
    private const float OvenHeight = 560;

    /// <summary>There are a hundred cases, and one baker.</summary>
    public static Storyboard NeedHelp()
    {
        var story = new Storyboard(Bakery.Hall);
        story.Music("BGM010", 0.2f);
        Pile(story, new(-40, story.Ground + AddTable(story, -40, 800)), static flavour => CupcakePictures.Case(flavour, Mood.Calm), 68);
        var brad = story.Add(Bakery.Brad, x: -480, size: 1.25f, order: 2);
        brad.Say("A hundred paper cups, and all of them are empty!", "surprise");
        story.Add(Cast.Dozo, x: 480, size: 1.25f, order: 2).Say("My machines can fill them!", "correct");
        return story;
    }

    /// <summary>Into the oven they go flat, and out of it they come round.</summary>
    public static Storyboard Bake()
    {
        var story = new Storyboard(Bakery.Kitchen);
        story.Music("BGM010", 0.2f);
        var oven = story.Add(Rigs.Opener(Things.Oven(color: Colors.Red), Things.Oven(isOpen: true, Colors.Red), OvenHeight), x: 60, order: 1);
        var brad = story.Add(Bakery.Brad, x: -560, size: 1.25f, order: 4);
        var dozo = story.Add(Cast.Dozo, x: 620, size: 1.2f, order: 4);
        AddTable(story, -270, 340);
        var top = story.Ground + AddTable(story, 360, 230);
        var places = new[] { -340f, -200, 360 }.Select(x => new Vector2(x, top + 70)).ToArray();
        var raw = places.Select((at, i) => story.Add(CupcakePictures.Filled((Flavour)(i % 2)), at, 190, order: 5)).ToArray();
        oven.Act("open", then: "opened");
        brad.Say("Now the cupcakes go into the oven!", "correct");
        foreach (var cupcake in raw)
        {
            story.Sound("jump");
            cupcake.Hop(oven.Middle);
            story.Wait(0.5f);
            cupcake.Vanish();
        }
        oven.Act("close", then: "closed");
        story.Wait(0.5f);
        // They are seen through the window.
        var inside = Enumerable.Range(0, raw.Length).Select(i => story.Add(CupcakePictures.Filled((Flavour)(i % 2)), oven.Middle + new Vector2((i - 1) * 96, -45), 100, order: 2).Appear()).ToArray();
        story.Sound("oven");
        dozo.Say("Mmm, it smells so good! They're growing in there.", "curious");
        story.Wait(0.6f);
        story.Sound("bell");
        foreach (var cupcake in inside)
            cupcake.Vanish();
        oven.Act("open", then: "opened");
        foreach (var (i, at) in places.Index())
        {
            var cupcake = story.Add(CupcakePictures.Whole((Flavour)(i % 2)), oven.Middle, 230, order: 5).Appear();
            story.Sound("jump");
            cupcake.Hop(new(at.X, top - 12));
            story.Wait(0.5f);
        }
        brad.Say("Soft and warm! Now they need something sweet on top.", "clear");
        return story;
    }

    /// <summary>The hundredth has nothing on it.</summary>
    public static Storyboard OneIsPlain()
    {
        var story = new Storyboard(Bakery.Kitchen.At(Daytime.Evening));
        story.Music("BGM010", 0.2f);
        Pile(story, new(-90, story.Ground + AddTable(story, -90, 800)), Sweets.Decorated, 104);
        var brad = story.Add(Bakery.Brad, x: -580, size: 1.25f, order: 2);
        var dozo = story.Add(Cast.Dozo, x: 620, size: 1.2f, order: 2);
        brad.Say("Ninety-eight, ninety-nine...", "curious");
        var last = story.Add(CupcakePictures.Whole(Flavour.Strawberry, mood: Mood.Sad), new(400, story.Ground + AddTable(story, 400, 230) + 135), 330, order: 3).Appear();
        story.Sound("pop");
        brad.Say("A hundred! Oh, but this one has nothing on it.", "surprise");
        last.Act("wrong");
        dozo.Say("Then somebody has to decorate it. I know who!", "correct");
        return story;
    }

    /// <summary>A low table, before which nobody stands. Gives how high it is.</summary>
    private static float AddTable(Storyboard story, float x, float width)
    {
        const float Height = 130;
        story.Add(Picture.Draw($"low table {width}", width, Height, p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Craft.Box(side * ((width / 2) - 40), -16, 26, Height - 32, 6), Colors.Wood.Darker(0.2f));
            p.Solid(Craft.Box(0, (Height / 2) - 18, width - 8, 32, 12), Colors.Wood.Lighter(0.2f), 7);
        }), new(x, story.Ground + (Height / 2) - 20), Height, order: 1);
        return Height - 34;
    }

    /// <summary>Many of them, one row on the other, each so much higher.</summary>
    private static void Pile(Storyboard story, Vector2 foot, Func<Flavour, Picture> look, float step)
    {
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 5 - row; i++)
                story.Add(look((Flavour)((row + i) % 2)), foot + new Vector2((i - ((4 - row) / 2f)) * 150, 100 + (row * step)), 200, order: 1);
    }
}
