namespace Tovana.Contents.Exp.E0363;

/// <summary>How the machines make cupcakes: what happens before and between the games.</summary>
internal static class HundredCupcakes
{
    private const float BeltY = -215, BeltWidth = 2900, OvenY = BeltY + Belt.Top + 150, Apart = 340, CupcakeHeight = 300, RideSeconds = 1.2f, ComeSeconds = 2, StandSeconds = 0.5f, HeatSeconds = 0.5f, FlickerSeconds = 0.25f;
    private const int BeltOrder = 20, Flickers = 4, PlacesToOven = 2;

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

    /// <summary>The belt carries them through the oven, one after the other. They go in flat, and come out round.</summary>
    public static Storyboard Bake()
    {
        Belt belt = null!;
        var story = new Storyboard(Bakery.Hall.With(place => belt = place.Belt(new(0, BeltY), BeltWidth, Colors.Green, BeltOrder)));
        story.Music("BGM011", 0.2f);
        var brad = story.Add(Bakery.Brad, x: -620, y: BeltY + 30, size: 1.25f, order: 4);
        var dozo = story.Add(Cast.Dozo, x: 610, y: BeltY + 30, size: 1.25f, order: 4);
        story.Add(TunnelOven.Inside, new(0, OvenY), TunnelOven.Height, order: BeltOrder + 3);
        var light = story.Add(TunnelOven.Light, new(0, OvenY), TunnelOven.Height, order: BeltOrder + 4);
        var row = Enumerable.Range(1, 7).Select(i => (Raw: Put(CupcakePictures.Filled((Flavour)(i % 2)), i), Baked: Put(CupcakePictures.Whole((Flavour)(i % 2)), i))).ToArray();
        story.Add(TunnelOven.Front, new(0, OvenY), TunnelOven.Height, order: BeltOrder + 10);
        story.Do(() =>
        {
            light.Figure.Node.IsSwitchedOn = false;
            foreach (var (raw, baked) in row)
            {
                belt.Carry(raw.Figure.Node);
                belt.Carry(baked.Figure.Node);
                baked.Figure.Node.IsSwitchedOn = false;
            }
        });
        Ride(PlacesToOven, ComeSeconds);
        brad.Say("Now the cupcakes go into the oven!", "correct");
        story.Sound("oven");
        Heat(0);
        dozo.Say("Mmm, it smells so good! They're growing in there.", "curious");
        story.Wait(-2.7f);
        Finish();
        foreach (var i in new[] { 1, 2 })
        {
            Ride();
            story.Wait(RideSeconds + StandSeconds);
            Heat(i);
            story.Wait(Flickers * FlickerSeconds);
            Finish();
        }
        Ride();
        brad.Say("Soft and warm! Now they need something sweet on top.", "clear");
        return story;

        Actor Put(Picture look, int place) => story.Add(look, new(-(place + PlacesToOven - 1) * Apart, BeltY + Belt.Top + (CupcakeHeight / 2)), CupcakeHeight, order: BeltOrder + 5);

        void Ride(int places = 1, float seconds = RideSeconds)
        {
            story.Sound("machine", 0.4f);
            story.Do(() => Go(places, seconds).Forget());
        }

        async Task Go(int places, float seconds)
        {
            await belt.Run(places * Apart, seconds);
            foreach (var (raw, baked) in row)
            {
                Cupcake.Jolt(raw.Figure.Node);
                Cupcake.Jolt(baked.Figure.Node);
            }
        }

        // It rises while the light flickers.
        void Heat(int i)
        {
            story.Do(() => light.Figure.Node.ExFadeActive(true, HeatSeconds));
            story.Wait(HeatSeconds);
            story.Do(() =>
            {
                light.Figure.FadeTo(0.85f, FlickerSeconds / 2).From(1).BackAndForth(Flickers * 2);
                var (raw, baked) = row[i];
                (raw.Figure.Node.IsSwitchedOn, baked.Figure.Node.IsSwitchedOn) = (false, true);
                baked.Figure.Node.Pulse(1.12f, Flickers * FlickerSeconds);
            });
        }

        void Finish()
        {
            story.Do(() => light.Figure.Node.ExFadeActive(false, HeatSeconds));
            story.Sound("placed");
            story.Effect(Particles.Stars, new(0, OvenY));
            story.Wait(HeatSeconds + StandSeconds);
        }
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
