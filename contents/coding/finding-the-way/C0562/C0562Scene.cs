/*
 * Builds one stage for each fairy, from day through evening to night. The light of the round's
 * time colours the land and the things beside the road, while house and onlooker are dimmed only
 * by half. AddHouse makes the goal with its door and puts the fairy behind it; C0562PlayStage
 * later lets her out and sends both along the round's Exit. That stage casts its pawn and goal to
 * the C0562 controllers, so both must be created with those types.
 */
namespace Tovana.Contents.Coding.C0562;

/// <summary>On a winter's day Dodu brings letters to five fairies. The child builds the paths through the snow, and it gets dark meanwhile.</summary>
public sealed class C0562Scene : PathScene
{
    private const float HouseSize = 0.5f, FigureHeight = 150;

    /// <summary>How much of the dark the lamps take away from houses and friends.</summary>
    private const float Lamplight = 0.5f;

    /// <summary>
    /// Its Land is for daylight; Build makes a tinted copy for each stage and leaves this one
    /// unchanged.
    /// </summary>
    private static readonly Paving s_path = new(Color.Rgb(0xD8B08C), Color.Rgb(0xB98A68), Color.Rgb(0xC79A76), Color.Rgb(0xF7FBFF));

    /// <summary>The light of a warm room.</summary>
    private static readonly Picture s_glow = Picture.Draw("light before a door", 190, 120, static p =>
        p.Fill(Shape.Ellipse(Rect.Around(default, new(190, 120))), Paint.Radial(default, 95, Color.Rgb(0xFFDF85, 0.9f), Color.Rgb(0xFFDF85, 0))));

    /// <summary>Shows the way to the party, and shines on the snow.</summary>
    private static readonly Picture s_lantern = Picture.Draw("lantern in the snow", 180, 180, static p =>
    {
        // The two glows come first, so that the lantern is drawn over them. They fade to nothing
        // inside the picture, whose edge is 90 from the middle: the one on the snow reaches 88
        // sideways and 54 + 33 = 87 down.
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -54), new(176, 66))), Paint.Radial(new(0, -54), 88, Color.Rgb(0xFFD66B, 0.8f), Color.Rgb(0xFFD66B, 0)));
        p.Fill(Shape.Circle(86), Paint.Radial(default, 86, Color.Rgb(0xFFD66B, 0.6f), Color.Rgb(0xFFD66B, 0)));
        p.Draw(Pictures.Get("red paper lantern"), Rect.Around(new(0, -8), new(104)));
    });

    /// <summary>
    /// Exit holds offsets from where each friend stands when leaving. It may not be empty, and its
    /// last X may not be 0, since the sign of that X decides which way they face. Changing the
    /// order of the rounds also changes who goes hand in hand, which Build decides by index.
    /// </summary>
    private static Round[] Rounds =>
    [
        new(new("→↑→"), "bee fairy", Colors.Yellow, Daytime.Day, [new(300, -160), new(1300, -60)], C0562_SoundKey.NarLectureIntroduce1St, (C0562_SoundKey.C0562PawnGreet1Stage, C0562_SoundKey.C0562GoalFairyGreet1Stage)),
        new(new("←←←↑"), "ant boy", Color.Rgb(0xB9694A), Daytime.Day, [new(-260, -200), new(-1250, -120)], C0562_SoundKey.Ant, (C0562_SoundKey.C0562PawnGreet2Stage, C0562_SoundKey.C0562GoalFairyGreet2Stage)),
        new(new("→→→↑↑", Sides.Right | Sides.Down), "ladybird fairy", Colors.Red, Daytime.Evening, [new(200, 60), new(560, -180), new(1250, 120)], C0562_SoundKey.Ladybird, (C0562_SoundKey.C0562PawnGreet3Stage, C0562_SoundKey.C0562GoalFairyGreet3Stage)),
        new(new("↓←←←↑←", Sides.Up | Sides.Down), "beetle boy", Color.Rgb(0x3F9C9A), Daytime.Evening, [new(-150, 120), new(-460, -60), new(-1250, 200)], C0562_SoundKey.Beetle, (C0562_SoundKey.C0562PawnGreet4Stage, C0562_SoundKey.C0562GoalFairyGreet4Stage)),
        new(new("→→↑→→↑", Sides.Up | Sides.Down, Sides.Left | Sides.Down), "snail fairy", Colors.Pink, Daytime.Night, [new(260, -160), new(1300, -240)], C0562_SoundKey.Snail, (C0562_SoundKey.C0562PawnGreet5Stage, C0562_SoundKey.C0562GoalFairyGreet5Stage)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD9E8F8));
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<C0562PlayStage>(stage =>
            {
                var light = LightAt(round.Time);
                // Tinted once and used several times below. The lantern is left out, as it gives
                // light itself.
                var (tree, snowman, rock) = (Under(light, "evergreen tree"), Under(light, "snowman"), Under(light, "rock"));
                Grounds.Snow.At(round.Time).AddTo(stage.Node);
                stage.Road(round.Way, s_path with { Land = s_path.Land * light });
                AddHouse(stage, round);
                stage.mini = stage.Node.Figure(Cast.Vezo, new(-620, 290), order: 4, height: 130);
                stage.mini.Color = Color.Lerp(light, Color.White, Lamplight);
                // Spans x -700 to -540 and y 280 to 440, around Vezo at (-620, 290) with his
                // height of 130. Move the two together.
                stage.Keep(new(-700, 280, 160, 160));
                stage.Around((tree, 240));
                stage.Around((tree, 160), (snowman, 120), (tree, 150), (tree, 120), (s_lantern, 130));
                stage.Around((rock, 50));
                stage.Pawn<C0562PawnController>(Cast.Dodu);
                stage.pawn.figure!.Hold(Pictures.Get("love letter"));
                ((C0562PawnController)stage.pawn).trailParticle = stage.pawn.Node.Effect(Particles.FairyDust, "trail", new(0, 60));
                (stage.task, stage.greeting, stage.exit) = (round.Task, round.Greeting, round.Exit);
                // Counted from 0, so these are the ladybird and the beetle. With the others the
                // fairy sets off a moment after Dodu.
                stage.holdsHands = i is 2 or 3;
            });
    }

    /// <summary>The light on the snow, and on what stands in it.</summary>
    private static Color LightAt(Daytime time) => time switch
    {
        Daytime.Evening => Color.Rgb(0xFCDBD4),
        Daytime.Night => Color.Rgb(0x8492CE),
        _ => Color.White,
    };

    /// <summary>
    /// Draws the thing into a new picture of the same size. The tint goes back to white afterwards,
    /// so it covers this one drawing only.
    /// </summary>
    private static Picture Under(Color light, string thing)
    {
        var look = Pictures.Get(thing);
        return Picture.Draw($"{thing} under {light}", look.Size.X, look.Size.Y, p =>
        {
            p.Tint = light;
            look.Draw(p);
            p.Tint = Color.White;
        });
    }

    /// <summary>
    /// The side from which the road arrives decides where the two stand. If Ends.Last is Left, Dodu
    /// knocks 56 to the right of the door and steps back to 96, and the fairy comes out 62 to the
    /// left.
    /// </summary>
    private static void AddHouse(C0562PlayStage stage, Round round)
    {
        var home = new Node("home", stage.Node);
        var goal = stage.Goal<C0562GoalObjectController>(home, new Vector2(MushroomHouse.Width, MushroomHouse.Height + 80) * HouseSize);
        (var house, goal.door) = MushroomHouse.Add(home, new(0, -30), order: 25, round.Roof, Colors.Cream, hasSnow: true);
        // The same factor is already in the goal's size above, so the two stay in proportion.
        house.LocalScale = new(HouseSize);
        // Halfway to white: at night a red of 132 becomes about 194. Glow and fairy are added
        // after this loop and keep their own colours.
        foreach (var part in house.FindAll<Renderer>())
            part.Color = Color.Lerp(LightAt(round.Time), Color.White, Lamplight);
        // Order 24 is just under the house's 25, and the glow hangs on home, so the house's scale
        // doesn't shrink it.
        if (round.Time != Daytime.Day)
            home.Picture(s_glow, new(-12, -62), order: 24);
        goal.fairy = stage.Node.Figure(Guests.Get(round.Fairy), default, order: 31, height: FigureHeight);
        goal.door.Put(goal.fairy);
        (goal.stays, goal.isReachedFromRight) = (true, round.Way.Ends.Last == Sides.Left);
    }

    private sealed record Round(Way Way, string Fairy, Color Roof, Daytime Time, IReadOnlyList<Vector2> Exit, string Task, (string Pawn, string Fairy) Greeting);
}
