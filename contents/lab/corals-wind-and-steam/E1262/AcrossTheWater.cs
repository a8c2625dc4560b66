namespace Tovana.Contents.Exp.E1262;

/// <summary>The turtle band travels to a birthday on the other side of the water.</summary>
internal static class AcrossTheWater
{
    /// <summary>The moments between which the child can paddle along.</summary>
    public const string Paddling = "paddling", Tired = "tired";

    /// <summary>Where the water is, seen from its side.</summary>
    public const float Surface = 120, FishSize = 0.7f;

    /// <summary>Who lives in it.</summary>
    public static readonly (string Name, Vector2 At)[] Fish = [("pink fish", new(-230, -150)), ("green fish", new(20, -290)), ("fish", new(330, -170))];

    public static Backdrop Shallows => Backdrops.Waterline;

    /// <summary>Fog comes up as soon as they have set out.</summary>
    public static Storyboard FogComesUp()
    {
        var (story, boat) = OnTheWater();
        var fog = E1262FogContents.Places.Select((at, i) => story.Add(E1262FogContents.Puff, at + new Vector2(at.X < 0 ? -1500 : 1500, 0), E1262FogContents.PuffHeight, order: 20 + i)).ToArray();
        boat.Blue.Say("We're off to Tiger's birthday party!", "greeting");
        foreach (var (puff, at) in fog.Zip(E1262FogContents.Places))
            puff.Slide(at, 2.4f);
        story.Sound("wind", 0.4f);
        boat.Pink.Say("Oh no, here comes the fog!", "surprise");
        return story;
    }

    /// <summary>They look about, and see nothing.</summary>
    public static Storyboard SeesNothing()
    {
        var (story, boat) = OnTheWater();
        foreach (var turtle in boat.Crew)
        {
            turtle.Act("curious");
            story.Wait(1.2f);
        }
        story.Wait(1);
        return story;
    }

    /// <summary>Paddles push the water back, and the boat goes forward, until all arms are tired.</summary>
    public static Storyboard Paddles()
    {
        var (story, boat) = OnTheWater();
        story.Music("BGM017", 0.2f);
        boat.Yellow.Say("The fog is gone! But our boat isn't moving.", "curious");
        boat.TakePaddles();
        boat.Purple.Say("Let's paddle! We push the water back, and the boat goes forward.", "correct");
        story.Cue(Paddling);
        boat.Drift(170, 22);
        boat.Blue.Say("Splish, splash! Come on, paddle with us!", "greeting");
        boat.Paddle(strokes: 12);
        story.Cue(Tired);
        boat.PutPaddlesAway();
        boat.Pink.Say("Phew! My arms are so tired.", "wrong");
        boat.Blue.Say("The water isn't deep here. A long pole can reach the ground!", "correct");
        return story;
    }

    /// <summary>The wind has carried them across. But where the party is, there is no power.</summary>
    public static Storyboard Arrives()
    {
        var story = new Storyboard(Backdrops.Beach);
        story.Music("BGM017", 0.2f);
        var tiger = story.Add(Guests.Get("tiger"), x: 480, size: 1.1f);
        story.Add(Pictures.Get("birthday cake"), new(250, story.Ground + 60), 150, order: 1);
        var blue = story.Add(BandTurtles.Blue, x: -60, size: 0.95f).Enter();
        var pink = story.Add(BandTurtles.Pink, x: -260, size: 0.95f).Enter();
        story.Add(BandTurtles.Yellow, x: -460, size: 0.95f).Enter();
        story.Add(BandTurtles.Purple, x: -660, size: 0.95f).Enter();
        tiger.Say("You made it! How did you get here?", "surprise");
        blue.Say("We paddled, we pushed with a pole, and then the wind carried us!", "correct");
        pink.Say("Happy birthday, Tiger! We'll play for you!", "greeting");
        story.Do(() => BandInstrument.Guitar.Give(blue.Figure));
        blue.Say("Oh! My electric guitar makes no sound.", "wrong");
        story.Cue(FarewellStage.NearlyOver);
        tiger.Say("Oh dear, there's no power on the beach!", "wrong");
        story.EndGladly("greeting", tiger, blue);
        return story;
    }

    private static (Storyboard Story, FilmBoat Boat) OnTheWater()
    {
        var story = new Storyboard(Shallows);
        foreach (var (fish, at) in Fish)
            story.Add(Animals.Get(fish), at.X, at.Y, FishSize, order: 1);
        return (story, new FilmBoat(story, new(-60, Surface)));
    }
}
