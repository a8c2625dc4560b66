namespace Tovana.Contents.Math.MM609;

/// <summary>The witch flies by on her broom, and comes back once more.</summary>
internal static class WitchFilm
{
    private const float High = 60, Apart = 330;

    private static readonly Vector2 s_bubble = new(290, 350);

    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.Castle);
        var places = Arrange.Row(SpellBound.All.Count, Apart);
        var children = SpellBound.All.Zip(places, (who, at) => story.Add(who.Child, at.X, size: 0.85f, order: 3)).ToArray();
        var witch = story.Add(Guests.Get("witch"), -1250, High, 0.68f, order: 8);
        witch.Act("fly", then: "fly");
        story.Do(() => witch.Figure.Bone("hip").Picture(Pictures.Get("broom"), new(0, -30), 380, order: 9).Node.LocalAngles = new(0, 0, -45));
        witch.Slide(new(0, High + 130), 3);
        story.Say("Oh, look! A witch is coming!");
        witch.Say("Hee hee hee! Abracadabra! Turn into animals, all of you!", "fly");
        story.Wait(-0.3f);
        witch.Slide(new(1300, High + 260), 2.5f);
        foreach (var (i, who) in SpellBound.All.Index())
        {
            story.Sound(i % 2 == 0 ? "twinkle" : "magic");
            story.Effect(Particles.Puff, new(places[i].X, story.Ground + 170));
            children[i].Vanish();
            story.Add(who.Animal, places[i].X, size: 0.85f, order: 3).Appear();
            story.Wait(0.5f);
            story.Sound(who.Voice);
            story.Wait(0.5f);
        }
        story.Wait(2);
        // She turns around, broom and all, and comes back to look at them.
        story.Do(() => witch.Figure.Node.LocalScale *= new Vector3(-1, 1, 1));
        witch.Slide(new(0, High + 130), 3);
        story.Wait(1.3f);
        witch.Say("Hee hee hee!", "fly");
        story.Wait(0.6f);
        var bubble = story.Add(Things.Clock(3).InBubble(), s_bubble, 260, order: 9).Appear();
        witch.Say("Only the right time on the clock can break my spell!", "fly");
        story.Wait(-1);
        bubble.Vanish();
        witch.Slide(new(-1250, High + 260), 2);
        return story;
    }
}
