namespace Tovana.Contents.Exp.E1061;

/// <summary>How three pieces of rubbish got into the sea.</summary>
internal static class LostRubbish
{
    private const string Music = "BGM013";
    private const float Volume = 0.25f;

    public static Storyboard WrapFliesAway()
    {
        var story = new Storyboard(Backdrops.Bay);
        story.Music(Music, Volume);
        story.Add(Pictures.Get("basket"), new(-420, -280), 230, order: 1);
        story.Add(Pictures.Get("sandwich"), new(-180, -350), 130, order: 1);
        var wrap = story.Add(SeaWaste.Wrap, new(60, -330), 170, order: 2);
        story.Say("Somebody had a picnic, and left the plastic on the beach.");
        story.Sound("wind");
        wrap.Act("turn", then: "turn").Slide(new(420, 20), 2.6f);
        story.Say("Whoosh! The wind blew it into the sea.");
        story.Wait(0.6f);
        return story;
    }

    public static Storyboard RingIsWashedAway()
    {
        var story = new Storyboard(Backdrops.Street);
        story.Music(Music, Volume);
        story.Add(Rubbish.Plastic[0], new(-300, story.Ground + 100), 230, order: 1);
        var ring = story.Add(SeaWaste.Ring, new(-80, story.Ground + 60), 130, order: 2);
        story.Say("Somebody opened a bottle, and dropped its ring.");
        story.Effect(Particles.Rain, new(0, 500));
        story.Sound("rain");
        ring.Slide(new(1150, story.Ground - 40), 2.4f);
        story.Say("The rain washed it into a river, and the river took it to the sea.");
        story.Wait(-2.8f);
        story.Change(Backdrops.Bay);
        story.Add(SeaWaste.Ring, new(-420, 20), 110).Act("dance", then: "dance").Slide(new(-120, -20), 3);
        story.Wait(2.8f);
        return story;
    }

    public static Storyboard NetSinks()
    {
        var story = new Storyboard(Backdrops.Waterline);
        story.Music(Music, Volume);
        var boat = story.Add(OpenVehicles.Boat(2, Colors.Green).Front, x: -430, y: 110, size: 0.8f).Slide(new(-900, 200), 7);
        story.Sound("wind");
        foreach (var (x, height) in new[] { (-640f, 330f), (0, 380), (640, 440) })
        {
            story.Add(Pictures.Get("cloud"), new(x, 450), height, order: 4);
            story.Effect(Particles.Shower(height, 240) with { Loops = false, Duration = 3 }, new(x, 390));
        }
        story.Do(() => boat.Figure.Node.TurnLocalTo(12, 0.5f).From(Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -0.2f)).Ease(Ease.InOutSine).BackAndForth(8));
        var net = story.Add(SeaWaste.Net, new(-60, 90), 230, order: 3);
        story.Say("A fishing boat lost its net in a storm.");
        net.Slide(new(250, -130), 4);
        var dolphin = story.Add(Animals.Get("dolphin"), x: -1250, y: -250, order: 2);
        dolphin.Act("swim", then: "swim");
        dolphin.Slide(new(130, -140), 3.4f);
        story.Say("It drifted through the sea, and the dolphin didn't see it.");
        return story;
    }
}
