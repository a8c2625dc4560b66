/*
 * Makes the films of the drive to the mountain, and holds the pictures and places of what the
 * child presses or rubs over them. WaitsForTheSiren, StandsBeforeSnow and LooksUp are played in a
 * loop while the child has something to do; the others run once and carry the story on. Films that
 * follow each other in one place start from the same positions, through AddEngine, s_engine and
 * AtTheEnd, so a change to one of these must suit both the waiting film and the one after it.
 */
namespace Tovana.Contents.Exp.E0761;

/// <summary>The story of the way up: the fire engine comes far, but not far enough.</summary>
internal static class UpTheMountain
{
    /// <summary>
    /// The game takes these as the height of each thing and works out the width from the picture: a
    /// heap of 260 by 230 stays 260 wide.
    /// </summary>
    public const float HeapHeight = 230, CloudHeight = 430;

    /// <summary>
    /// The height at which AddEngine's callers put the fire engine, so that it stays on one line
    /// from film to film.
    /// </summary>
    private const float Lane = -455;

    /// <summary>
    /// Static values are set from top to bottom, so s_milo must stay above Cloud, which is reckoned
    /// from it.
    /// </summary>
    private static readonly Vector2 s_engine = new(-430, Lane), s_milo = new(420, 120), s_pavement = new(-620, -330);

    public static Backdrop Village { get; } = Backdrops.Street.In(Season.Winter).WithRoad;

    /// <summary>On the road before the fire engine.</summary>
    public static IReadOnlyList<Vector2> Heaps { get; } = [new(90, -368), new(340, -368), new(590, -368)];

    /// <summary>Before the goat.</summary>
    public static Vector2 Cloud { get; } = s_milo + new Vector2(0, 10);

    public static Picture Heap { get; } = Picture.Draw("heap of snow", 260, HeapHeight, static p =>
    {
        var heap = Shape.Soft(new(-124, -106), new(-112, -40), new(-76, 10), new(-40, 66), new(4, 106), new(50, 70), new(80, 14), new(114, -42), new(126, -106), new(0, -112));
        // The same outline, 2 lower and darker, is drawn first, so that only a thin rim shows
        // under the heap.
        p.Fill(heap.Move(0, -2), Color.Rgb(0xB9D2EA));
        p.Fill(heap, Paint.Linear(new(0, 106), new(0, -112), Color.White, Color.Rgb(0xDCEAF7)));
        p.Within(heap, static p =>
        {
            foreach (var (x, y, width) in new[] { (-44f, -40f, 80f), (52, -14, 66), (10, 40, 50), (0, -84, 110) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, width * 0.3f))), Color.Rgb(0xC9DDF0).WithAlpha(0.6f));
        });
    });

    /// <summary>The light on the roof of a fire engine, to press.</summary>
    public static Picture BlueLight { get; } = Picture.Draw("blue light", 280, 280, static p =>
    {
        p.Fill(Shape.Circle(138), Color.White);
        p.Fill(Shape.Circle(124), Color.Rgb(0xFFE3A6));
        // Its middle is at -62 and it is 44 high, so its top is at -40, just where the dome
        // begins.
        p.Solid(Craft.Box(0, -62, 176, 44, 14), Color.Rgb(0x6B6F88), 8);
        var dome = Shape.Draw(static o => o.Move(-70, -40).Curve(-70, 84, 0, 84).Curve(70, 84, 70, -40).Close());
        p.Solid(dome, Colors.Blue, 9);
        p.Fill(Shape.Ellipse(Rect.Around(new(-26, 30), new(26, 56))), Color.White.WithAlpha(0.75f));
    });

    /// <summary>The fire engine is ready; this one goes on and on.</summary>
    public static Storyboard WaitsForTheSiren()
    {
        var story = new Storyboard(Village);
        AddEngine(story, new(-120, Lane));
        story.Add(Cast.Bimo, s_pavement.X, s_pavement.Y, 0.9f);
        // Nothing moves here; the wait alone gives the loop its length.
        story.Wait(4);
        return story;
    }

    /// <summary>Bimo gets in from behind.</summary>
    public static Storyboard SetsOff()
    {
        var story = new Storyboard(Village);
        // The same place as in WaitsForTheSiren, so that the engine doesn't jump when the siren is
        // pressed.
        var engine = AddEngine(story, new(-120, Lane));
        var bimo = story.Add(Cast.Bimo, s_pavement.X, s_pavement.Y, 0.9f).Run(-270);
        story.Wait(0.9f);
        // Down from the pavement: the roof is higher than his star then.
        bimo.Slide(bimo.Middle - new Vector2(0, 95), 0.35f);
        // A little longer than the slide of 0.35 seconds, so that Bimo is down before he is
        // hidden.
        story.Wait(0.4f);
        story.Do(() => bimo.Figure.Node.IsSwitchedOn = false);
        story.Sound("siren", 0.5f);
        Drive(engine, 1500, 2.4f);
        // Shorter than the drive of 2.4 seconds: the film ends while the engine is still rolling.
        story.Wait(1.8f);
        return story;
    }

    /// <summary>Snow lies on the road.</summary>
    public static Storyboard StandsBeforeSnow()
    {
        var story = new Storyboard(Backdrops.Mountainside.In(Season.Winter).WithRoad);
        story.Effect(Particles.Snow, default);
        AddEngine(story, s_engine);
        story.Wait(4);
        return story;
    }

    public static Storyboard DrivesOn()
    {
        var story = new Storyboard(Backdrops.Mountainside.In(Season.Winter).WithRoad);
        story.Effect(Particles.Snow, default);
        // Where it stood before the snow, now that the road is free.
        var engine = AddEngine(story, s_engine);
        story.Sound("engine", 0.5f);
        Drive(engine, 1500, 3);
        story.Wait(2);
        return story;
    }

    /// <summary>The road has ended. High up, on the other side, stands Milo.</summary>
    public static Storyboard LooksUp()
    {
        var (story, _, _, _) = AtTheEnd();
        story.Wait(4);
        return story;
    }

    /// <summary>No ladder is that long.</summary>
    public static Storyboard CannotReachHim()
    {
        var (story, bimo, dozo, milo) = AtTheEnd();
        milo.Act("jump");
        dozo.Say("I'll put up my long ladder!", "correct");
        story.Sound("crane");
        // It slides out, piece by piece.
        for (var i = 0; i < 3; i++)
            story.Add(s_ladder, new(-640, -60), 200, order: -1).Slide(new(-640, -60 + (i * 35)), 0.1f + (i * 0.6f));
        // Longer than the slowest piece: the third needs 0.1 + 2 * 0.6 = 1.3 seconds, and ends 70
        // above the first, which stays where it is.
        story.Wait(1.6f);
        dozo.Say("Oh no! It's much too short.", "wrong");
        story.Look(s_milo, 1.9f, 1.2f);
        story.Wait(1.6f);
        // Bimo and Dozo stand far below Milo, so the view goes back before Bimo speaks.
        story.LookBack();
        bimo.Say("We can't climb up, and Milo can't climb down.", "wrong");
        bimo.Think(Vehicles.Get("drone").ToPicture()).Say("I know! We need something that flies!", "correct");
        story.EndGladly("clear", dozo);
        return story;
    }

    /// <summary>One piece of a ladder.</summary>
    private static readonly Picture s_ladder = Picture.Draw("piece of a long ladder", 90, 200, static p =>
    {
        foreach (var x in new[] { -32, 32 })
            p.Fill(Craft.Box(x, 0, 13, 200, 4), Colors.Steel.Lighter(0.15f));
        // Five rungs, 40 apart; each is 64 wide and so reaches from the middle of one rail to the
        // middle of the other.
        for (var y = -80; y <= 80; y += 40)
            p.Fill(Craft.Box(0, y, 64, 10, 4), Colors.Steel);
    });

    /// <summary>
    /// The picture that LooksUp and CannotReachHim share, so that the second goes on from the first
    /// without a jump. Each call adds the actors to a new storyboard.
    /// </summary>
    private static (Storyboard Story, Actor Bimo, Actor Dozo, Actor Milo) AtTheEnd()
    {
        var story = new Storyboard(Backdrops.SnowyPeaks);
        // Milo's place is to lie Snow below the top of the rock's picture, so its middle goes down
        // by half its height less Snow. Both are scaled by 0.66, as is the height, so the three
        // must change together.
        story.Add(MountainRescue.CragInClouds, s_milo - new Vector2(0, 0.66f * ((MountainRescue.CragInClouds.Size.Y / 2) - MountainRescue.Snow)), MountainRescue.CragInClouds.Size.Y * 0.66f, order: -3);
        var milo = story.Add(MountainRescue.Milo, s_milo.X, s_milo.Y, 0.6f, order: -2);
        story.Add(Vehicles.Get("fire engine"), -560, -350, 0.9f);
        return (story, story.Add(Cast.Bimo, -60, -400, order: 2), story.Add(Cast.Dozo, -270, -385, order: 1), milo);
    }

    /// <summary>
    /// Dozo takes his seat as a step of the film, and not while the storyboard is being put
    /// together.
    /// </summary>
    private static Actor AddEngine(Storyboard story, Vector2 at)
    {
        var engine = story.Add(Vehicles.Get("fire engine"), at.X, at.Y, 1.25f, order: 2);
        story.Do(() => engine.Figure.Seat(Cast.Dozo));
        return engine;
    }

    /// <summary>
    /// Only X changes, so the engine keeps its height. It doesn't wait for the slide; the caller's
    /// Wait decides how much of it is seen.
    /// </summary>
    private static void Drive(Actor engine, float to, float seconds)
    {
        engine.Act("move", then: "move");
        engine.Slide(engine.Middle with { X = to }, seconds);
    }
}
