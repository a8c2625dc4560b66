namespace Tovana.Contents.Exp.E1061;

/// <summary>A turtle that looks for its friends, and how they all say thank you.</summary>
internal static class SeaStory
{
    /// <summary>The water around somebody who looks out of it.</summary>
    private static readonly Picture s_ripples = Picture.Draw("water around somebody", 500, 92, static p =>
    {
        var pool = Shape.Ellipse(Rect.Around(default, new(490, 80)));
        p.Fill(pool, Color.Rgb(0xA9C6D9));
        p.Within(pool, p => p.Fill(pool.Move(0, -7), Color.Rgb(0x7DA5C2)));
    });

    public static Backdrop Shore => Backdrops.Bay.At(Daytime.Evening);

    public static Storyboard Calls()
    {
        var story = new Storyboard(Backdrops.UnderWater);
        foreach (var (i, piece) in new[] { Rubbish.Plastic[2], Rubbish.Cans[0], Rubbish.Plastic[0], Rubbish.Plastic[3] }.Index())
            story.Add(piece, new(-700 + (i * 190), 330 - (i % 2 * 130)), 120).Act("dance", then: "dance");
        var turtle = story.Add(Animals.Get("turtle"), x: -120, y: -330, size: 2.3f, order: 2);
        turtle.Say("Hello! I'm Toto, the turtle.", "greeting");
        story.SeeYourself();
        turtle.Say("My friends are lost in all this trash: the pelican and the dolphin!", "wrong");
        turtle.Say("I'll swim ahead and look for them. Please come quickly!", "surprise");
        turtle.Act("swim", then: "swim").Slide(new(1700, 200), 1.8f);
        story.Wait(1.4f);
        return story;
    }

    public static Storyboard SayThankYou()
    {
        var (story, turtle) = OnTheShore();
        turtle.Say("We're all free, and nothing hurts any more!", "correct");
        return story;
    }

    public static Storyboard WaitsForAHighFive()
    {
        var (story, turtle) = OnTheShore();
        turtle.Act("greeting");
        story.Wait(3);
        return story;
    }

    public static Storyboard HasAnIdea()
    {
        var story = new Storyboard(Shore);
        Rubbish.Float(story);
        var (bimo, dodu) = (story.Add(Cast.Bimo, x: -380, size: 1.25f, order: 2), story.Add(Cast.Dodu, x: 330, size: 1.3f, order: 2));
        bimo.Say("But there's still so much trash in the sea!", "wrong");
        dodu.Think(OpenVehicles.WhaleShip().Front.ToPicture()).Say("Hmm! I have an idea.", "correct");
        story.EndGladly("cheer", bimo);
        return story;
    }

    /// <summary>The dolphin looks out of the water, and the others stand on the sand.</summary>
    private static (Storyboard Story, Actor Turtle) OnTheShore()
    {
        var story = new Storyboard(Shore);
        story.Add(Animals.Get("dolphin"), x: 420, y: -75, size: 0.9f).Act("jump", then: "swim");
        story.Add(s_ripples, new(420, -72), 92);
        story.Add(Animals.Get("pelican"), x: -640, y: -330, size: 1.2f, order: 1).Act("correct");
        return (story, story.Add(Animals.Get("turtle"), x: -170, y: -430, size: 1.5f, order: 2));
    }
}
