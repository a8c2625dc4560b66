namespace Tovana.Contents.Exp.E1162;

/// <summary>The story after the rides.</summary>
internal static class RidesForAll
{
    private const float Deck = SlothOnARope.Deck, Size = 0.8f, RideSeconds = 2;

    /// <summary>At the other end the sloth is hugged, and has to think of the way home.</summary>
    public static Storyboard MeetsTheKoala()
    {
        var story = SlothOnARope.Trees();
        var koala = new StoryLine(story, SlothOnARope.Raised, 0, at: 1).Koala;
        var sloth = story.Add(SlothTrees.Sloth, x: 520, y: Deck, size: Size, order: 3).Wear(ZipLine.Helmet);
        story.Look(new Vector2(480, 100), 1.6f, 0.5f);
        koala.Say("You're here! And it's still morning!", "correct");
        story.Sound("clear");
        story.Effect(Particles.Confetti, new(480, 300));
        sloth.Say("I was as fast as the wind!", "greeting");
        story.Effect(Particles.Hearts, new(580, 200));
        sloth.Say("But how do I get back up?");
        story.LookBack();
        return story;
    }

    /// <summary>Bimo pulls up the koala, and it slides down again.</summary>
    public static Storyboard OneAfterTheOther()
    {
        var story = SlothOnARope.Trees();
        var line = new StoryLine(story, SlothOnARope.Raised, 0, at: 1);
        var (bimo, sloth) = (story.Add(Cast.Bimo, x: -470, y: Deck, size: Size, order: 3), story.Add(SlothTrees.Sloth, x: 520, y: Deck, size: Size, order: 3));
        foreach (var friend in new[] { line.Vezez, bimo, sloth })
            friend.Wear(ZipLine.Helmet);
        line.Board(line.Koala);
        bimo.Act("tug", then: "tug");
        story.Sound("creak");
        line.Move(line.Koala, 0, RideSeconds);
        story.Wait(RideSeconds);
        bimo.Act("idle");
        line.Vezez.Say("Hooray!", "correct");
        story.Sound("ziplinedown");
        line.Move(line.Koala, 1, RideSeconds);
        line.Koala.Say("Wheee!");
        story.Wait(1);
        sloth.Say("Again, again! Who'll pull us up?", "greeting");
        bimo.Say("Phew! My arms are tired.", "wrong");
        // He says goodbye right after it, and can't be in two places.
        story.Look(new Vector2(480, 100), 1.6f, 1);
        story.Wait(1);
        return story;
    }
}
