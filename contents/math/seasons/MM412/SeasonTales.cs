namespace Tovana.Contents.Math.MM412;

internal static class SeasonTales
{
    private const float BallSize = 190;

    private static readonly Picture s_snowball = Picture.Draw("snowball", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(98), Color.Rgb(0xC5DCF0));
        p.Fill(Shape.Circle(new(6, 8), 88), Color.White);
    });

    private static readonly Vector2 s_beside = new(170, 0);

    public static IReadOnlyList<SeasonTale> All => field ??=
    [
        new(Backdrops.Garden.In(Season.Spring), Cast.Vovev,
            new("Look, a tiny plant! It's thirsty.", "curious", null, Plant("seedling", 120)),
            new("I give it some water every day.", "idle", Things.WateringCan(), Plant("seedling", 120)) { Does = Water },
            new("And now it's a big pink tulip!", "clear", null, Plant("tulip", 280)),
            new("", "idle", Pictures.Get("umbrella"), Plant("seedling", 120))),

        new(Backdrops.Beach, Cast.Dodu,
            new("Phew! It's so hot, I can't play anymore.", "wrong", null, Ball()),
            new("Mmm, cold ice cream!", "idle", Pictures.Get("ice cream"), Ball()) { HeldHeight = 200, Hat = Hats.Straw },
            new("Now I feel fine. Catch the ball!", "clear", Pictures.Get("volleyball")) { HeldHeight = 140, Hat = Hats.Straw },
            new("", "idle", Pictures.Get("steaming bowl"), Ball()) { HeldHeight = 170, Hat = Hats.Straw }),

        new(Backdrops.Park.In(Season.Autumn), Cast.Rudov,
            new("Oh, there are leaves all over the path!", "curious", null, Leaves(-30, 12, 740, 20)),
            new("I'll fetch my broom, and sweep, and sweep!", "idle", Pictures.Get("broom"), Leaves(s_beside.X, 10, 370, 70)) { Does = Sweep },
            new("What a big pile of leaves! Now I can jump into it!", "clear", null, Leaves(s_beside.X, 16, 300, 150)),
            new("", "idle", Pictures.Get("guitar"), Leaves(s_beside.X, 10, 370, 70))),

        new(Backdrops.SnowField, Cast.Veziz,
            new("I'm rolling a big, big snowball.", "push", null, Snowball(s_beside)) { Does = Roll },
            new("And I'll put another one on top!", "clear", null, Snowball(s_beside), Snowball(s_beside + new Vector2(0, 150))),
            new("Eyes, a nose and a hat: hello, snowman!", "greeting", null, (Pictures.Get("snowman"), s_beside + new Vector2(0, 180), 380)),
            new("", "clear", null, Snowball(s_beside), Snowball(s_beside + new Vector2(155, 0)))),
    ];

    /// <summary>The can reaches as far as the plant, and rains on it.</summary>
    private static void Water(Storyboard story, Actor friend, Actor plant)
    {
        friend.Walk(plant.Place.X - 270);
        story.Wait(0.6f);
        story.Effect(Particles.Shower(70, 130) with { Loops = false, Duration = 2, Rate = 45, Speed = (300, 380), Life = 0.4f, Size = (18, 30) }, plant.Place + new Vector2(0, 210));
    }

    /// <summary>To and fro, with the broom in the leaves.</summary>
    private static void Sweep(Storyboard story, Actor friend, Actor leaf)
    {
        friend.Act("walk", then: "walk").Slide(friend.Middle + new Vector2(170, 0), 2.4f);
        story.Sound("brush", 0.4f);
    }

    /// <summary>It comes rolling to its place, and he is behind it.</summary>
    private static void Roll(Storyboard story, Actor friend, Actor ball)
    {
        const float Way = 300, Seconds = 3;
        foreach (var (actor, act) in new[] { (friend, "push"), (ball, "roll") })
        {
            story.Do(() => actor.Figure.Node.LocalPosition -= new Vector3(Way, 0, 0));
            actor.Act(act, then: act).Slide(actor.Middle, Seconds);
        }
    }

    private static (Picture, Vector2, float) Plant(string name, float height) => (Pictures.Get(name), s_beside + new Vector2(0, height / 2), height);

    private static (Picture, Vector2, float) Ball() => (Pictures.Get("volleyball"), s_beside + new Vector2(0, 70), 140);

    private static (Picture, Vector2, float) Snowball(Vector2 at) => (s_snowball, at + new Vector2(0, BallSize / 2), BallSize);

    /// <summary>So many leaves on the ground, over such a width about a middle, piled up to such a height.</summary>
    private static (Picture, Vector2, float)[] Leaves(float middle, int count, float width, float height) =>
    [
        .. Enumerable.Range(0, count).Select(i =>
        {
            var x = ((i * 7 % count) + 0.5f) / count * 2 - 1;
            return (Pictures.Get(i % 3 == 0 ? "fallen leaf" : "maple leaf"), new Vector2(middle + (x * width / 2), 30 + (height * (1 - (x * x)) * (i % 4) / 3)), 96f);
        }),
    ];
}
