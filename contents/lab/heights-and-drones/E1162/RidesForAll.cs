namespace Tovana.Contents.Exp.E1162;

/// <summary>The story after the rides.</summary>
internal static class RidesForAll
{
    private const float Deck = -60;

    /// <summary>At the other end the sloth is hugged, and has to think of the way home.</summary>
    public static Storyboard MeetsTheKoala()
    {
        var story = SlothOnARope.Trees();
        var koala = story.Add(Guests.Get("koala"), x: 560, y: Deck, size: 0.9f, order: 3);
        var sloth = story.Add(SlothTrees.Sloth, x: 400, y: Deck, size: 0.9f, order: 3);
        story.Look(new Vector2(480, 100), 1.6f, 0.5f);
        koala.Say("You're here! And it's still morning!", "correct");
        sloth.Say("I was as fast as the wind!", "greeting");
        story.Effect(Particles.Hearts, new(480, 200));
        sloth.Say("But how do I get back up?");
        story.LookBack();
        return story;
    }

    public static Storyboard OneAfterTheOther()
    {
        var story = SlothOnARope.Trees();
        Vector2 from = new(-1100, 420), to = new(1100, 120);
        var rope = ZipLine.Rope(to - from);
        story.Add(rope, (from + to) / 2, rope.Size.Y, order: 2);
        var (bimo, sloth) = (story.Add(Cast.Bimo, x: -480, y: Deck, size: 0.9f, order: 3), story.Add(SlothTrees.Sloth, x: 560, y: Deck, size: 0.9f, order: 3));
        foreach (var (rider, cry) in new[] { (Cast.Vezez, "Hooray!"), (Guests.Get("koala"), "Wheee!") })
        {
            var at = from - new Vector2(0, ZipLine.SeatDepth);
            var (seat, friend) = (story.Add(ZipLine.Seat, from - new Vector2(0, 20 + (ZipLine.SeatHeight / 2)), ZipLine.SeatHeight, order: 4), story.Add(rider, at.X, at.Y + 30, 0.75f, order: 5).Stay("sit"));
            story.Sound("ziplinedown");
            foreach (var part in new[] { seat, friend })
                part.Slide(part.Middle + to - from, 2.6f);
            story.Wait(0.9f);
            friend.Say(cry);
            sloth.Act("correct");
            story.Wait(1.2f);
        }
        sloth.Say("Again, again! Who pulls us up?", "greeting");
        bimo.Say("Phew! My arms are tired.", "wrong");
        return story;
    }
}
