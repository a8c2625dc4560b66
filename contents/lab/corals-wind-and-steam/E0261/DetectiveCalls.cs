namespace Tovana.Contents.Exp.E0261;

/// <summary>The story before the first question: a puppy doesn't eat, and a detective calls who needs a helper.</summary>
internal static class DetectiveCalls
{
    private const float Near = 2.2f, FeetOfNear = -620;

    public static Storyboard WantsNoDinner()
    {
        var story = new Storyboard(PuppyCase.Garden);
        story.Music("BGM001", 0.2f);
        var puppy = story.Add(PuppyCase.Puppy, x: 180, size: 1.2f);
        var bimo = story.Add(Cast.Bimo, x: -220, size: 1.2f);
        puppy.Feel(Mood.Sad);
        bimo.Hold(Pictures.Get("meat on bone"));
        bimo.Say("Dinner time, Dodu! Your favorite!", "greeting");
        puppy.Say("No, thank you.", "wrong");
        bimo.Say("Oh! What's the matter?", "surprise");
        return story;
    }

    /// <summary>The detective on the telephone, near and alone.</summary>
    public static Storyboard LooksForAHelper()
    {
        var (story, detective) = Call();
        detective.Hold(Pictures.Get("magnifying glass"));
        detective.Say("Hello! It's me, Zerodavi. Today I'm a detective!", "greeting");
        story.SeeYourself();
        detective.Say("A detective needs bright eyes, and sharp ears!", "curious");
        detective.Say("You'll be my helper. A friend needs us!", "correct");
        story.SeeTheFriendAlone();
        detective.Hold(null);
        detective.Say("It's... it's... ah... ah...", "wrong");
        return story;
    }

    /// <summary>He sneezes again and again.</summary>
    public static Storyboard Sneezes()
    {
        var (story, detective) = Call();
        detective.Feel(Mood.Tired);
        story.Wait(0.4f);
        story.Sound("sneeze");
        story.Wait(0.95f);
        detective.Feel(Mood.Disgusted);
        detective.Act("surprise");
        story.Effect(Particles.Puff, new(0, 40));
        story.Wait(1.2f);
        detective.Feel(Mood.Tired);
        story.Wait(1);
        return story;
    }

    public static Storyboard TellsOfThePuppy()
    {
        var (story, detective) = Call();
        detective.Hold(E0261_Handkerchief.Picture);
        story.Sound("trumpet");
        detective.Act("drink");
        story.Wait(1.2f);
        detective.Say("Aah! That's better. Thank you, helper!", "clear");
        detective.Hold(null);
        story.SeeYourself();
        detective.Say("Detectives look very closely. Open your eyes as wide as you can!", "curious");
        story.Wait(1.5f);
        detective.Say("And now let's visit our friend.", "correct");
        story.SeeTheFriendAlone();
        story.Change(HowDoduFeels.Garden);
        var (_, here) = HowDoduFeels.Meet(story, Mood.Sad);
        here.Say("It's Dodu! He loves his dinner, and he loves his ball.");
        here.Say("But today he doesn't eat, and he doesn't play!", "wrong");
        return story;
    }

    private static (Storyboard Story, Actor Detective) Call()
    {
        var story = new Storyboard(Backdrops.Room);
        return (story, story.Add(PuppyCase.Detective, x: 0, y: FeetOfNear, size: Near));
    }
}
