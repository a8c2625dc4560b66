namespace Tovana.Contents.Exp.E1162;

/// <summary>The story before the ride: what lies level doesn't slide.</summary>
internal static class SlothOnARope
{
    public const float Deck = -60, Raised = 150;

    private const float Side = 560, SlothSize = 0.8f;

    /// <summary>The sloth dreams of its friend, who lives far away.</summary>
    public static Storyboard WantsToVisit()
    {
        var story = Trees();
        story.Music("BGM009", 0.2f);
        story.Add(Guests.Get("koala"), x: Side, y: Deck, size: 0.8f, order: 3).Act("greeting");
        var sloth = story.Add(SlothTrees.Sloth, x: -Side - 70, y: Deck, size: SlothSize, order: 3);
        var vezez = story.Add(Cast.Vezez, x: -410, y: Deck, size: 0.9f, order: 4);
        sloth.Say("I'd love to visit my friend. But I'm so slow!", "greeting");
        vezez.Say("Then let's build a zip line!", "correct");
        return story;
    }

    public static Storyboard DoesNotSlide()
    {
        var (story, line, sloth) = OnTheRope(0, 0);
        line.Vezez.Say("Three, two, one, go!", "greeting");
        story.Wait(0.8f);
        sloth.Say("Hmm. I'm not moving.");
        return story;
    }

    /// <summary>There is room below for the answers.</summary>
    public static Storyboard Waits()
    {
        var (story, line, _) = OnTheRope(0, 0);
        line.Vezez.Act("curious");
        story.Wait(3);
        line.Koala.Act("greeting");
        story.Wait(3);
        return story;
    }

    /// <summary>With the far end higher the way leads uphill.</summary>
    public static Storyboard WouldHaveToGoUp()
    {
        var (story, line, sloth) = OnTheRope(0, Raised);
        line.Vezez.Say("Now the far end is higher. Go!", "greeting");
        story.Wait(0.6f);
        sloth.Say("But that's uphill! I can't slide up.");
        return story;
    }

    public static Storyboard SlidesByItself()
    {
        var (story, line, sloth) = OnTheRope(Raised, 0);
        line.Vezez.Say("Now it's downhill. Go!", "greeting");
        story.Sound("ziplinedown");
        line.Move(sloth, 1, 2.4f);
        sloth.Say("I'm sliding, all by myself!");
        return story;
    }

    /// <summary>A picture of the rope with one end higher, for the cards.</summary>
    public static Picture Card(bool isBeginningHigher) => Picture.Draw($"slope {isBeginningHigher}", 300, 260, p =>
    {
        var (left, right) = isBeginningHigher ? (96f, 6f) : (6, 96);
        foreach (var (x, top) in new[] { (-124f, left), (124, right) })
            p.Solid(Craft.Box(x, (top - 120) / 2, 22, top + 120, 8), Color.Rgb(0xB97F4D), 4);
        p.Stroke(Shape.Draw(o => o.Move(-124, left - 8).Line(124, right - 8)), Color.Rgb(0x7A5A34), 9);
        p.Draw(SlothTrees.Face, Rect.Around(new(-66, -30), new(104 * SlothTrees.Face.Size.X / SlothTrees.Face.Size.Y, 104)));
        // Which end goes up.
        var (at, tip) = isBeginningHigher ? (-124f, left) : (124, right);
        p.Solid(Shape.Polygon(new(at - 24, tip + 4), new(at + 24, tip + 4), new(at, tip + 34)), Colors.Red, 4);
    });

    /// <summary>Two trees with boards around them.</summary>
    public static Storyboard Trees()
    {
        var story = new Storyboard(Backdrops.Treetops);
        foreach (var side in new[] { -1, 1 })
            SlothTrees.AddPlatform(story, 560, new(side * (Side + 40), Deck));
        return story;
    }

    /// <summary>The sloth on its seat, at the beginning of the rope.</summary>
    private static (Storyboard Story, StoryLine Line, Actor Sloth) OnTheRope(float raisedLeft, float raisedRight)
    {
        var story = Trees();
        var line = new StoryLine(story, raisedLeft, raisedRight);
        return (story, line, line.Seat(SlothTrees.Sloth, SlothSize));
    }
}
