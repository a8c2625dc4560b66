namespace Tovana.Contents.Exp.E1163;

/// <summary>The picnic on the mountain.</summary>
internal static class OnTop
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string ShowPhoto = "show photo";

    public static Storyboard LooksAtThePhoto()
    {
        var story = Picnic(out var sloth, out var vezez);
        story.Wait(0.5f);
        story.Cue(ShowPhoto);
        story.Sound("sparkle");
        sloth.Say("Look, there's our photo! You built our cable car.", "greeting");
        vezez.Say("I'd love to hang it up in the station!", "correct");
        story.Wait(1);
        return story;
    }

    /// <summary>There is room for the faces below.</summary>
    public static Storyboard Waits()
    {
        var story = Picnic(out var sloth, out var vezez);
        sloth.Act("curious");
        story.Wait(2.5f);
        vezez.Act("greeting");
        story.Wait(2.5f);
        story.NoMusic();
        return story;
    }

    public static Storyboard IsGlad()
    {
        var story = Picnic(out var sloth, out _);
        story.Effect(Particles.Confetti, new(0, 300));
        sloth.Say("I loved it, too! Now I can come up here every day.", "clear");
        sloth.Say("Thank you for your help. Bye-bye!", "greeting");
        return story;
    }

    public static Storyboard WillTryAgain()
    {
        var story = Picnic(out var sloth, out var vezez);
        vezez.Say("You've worked so hard today!", "correct");
        story.Effect(Particles.Hearts, new(0, 250));
        sloth.Hold(Pictures.Get("mango")).Say("Have a mango, and a good rest. Bye-bye!", "greeting");
        return story;
    }

    /// <summary>Between them there is room for the photo.</summary>
    private static Storyboard Picnic(out Actor sloth, out Actor vezez)
    {
        var story = Summit.Story();
        story.Add(Cast.Dozo, x: -665, y: Summit.Ground);
        story.Add(Cast.Bimo, x: 665, y: Summit.Ground);
        sloth = story.Add(SlothTrees.Sloth, x: -450, y: Summit.Ground, order: 1);
        vezez = story.Add(Cast.Vezez, x: 430, y: Summit.Ground, order: 1);
        return story;
    }
}
