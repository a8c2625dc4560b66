namespace Tovana.Contents.Exp.E0261;

/// <summary>The story after each search: what the clues tell, and what they don't.</summary>
internal static class CluesTellMore
{
    public static Storyboard WasAllAlone()
    {
        var story = new Storyboard(PuppyCase.Garden.At(Daytime.Evening));
        var bimo = story.Add(Cast.Bimo, x: 260, size: 1.2f);
        var detective = story.Add(PuppyCase.Detective, x: -260, size: 1.2f);
        detective.Think(Pictures.Get("paw prints")).Say("Dodu went back inside. He didn't eat, and he didn't play.", "curious");
        bimo.Say("And then? What did he do all day?", "surprise");
        detective.Think(null);
        detective.Say("Nobody saw him. We need something that remembers!", "correct");
        bimo.Say("Let's look in his room!", "greeting");
        return story;
    }

    public static Storyboard MayWeLook()
    {
        var (story, puppy, detective) = AtHome();
        puppy.Feel(Mood.Sad);
        detective.Hold(Pictures.Get("mobile phone"));
        detective.Say("Dodu, these are your things. May we look at them?", "curious");
        puppy.Say("Yes, please! Maybe you'll find out what's wrong with me.");
        detective.Say("Thank you. We'll be very careful with them.", "correct");
        return story;
    }

    /// <summary>The detective is proud of her helper.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var (story, puppy, detective) = AtHome();
        puppy.Feel(Mood.Sad);
        detective.Act("greeting");
        story.Wait(2.5f);
        detective.Act("correct");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard FeelsBetter()
    {
        var (story, puppy, detective) = AtHome();
        puppy.Say("You are all so kind to me. I feel a little better.", "greeting");
        story.Change(PuppyCase.Room.At(Daytime.Night), puppy, detective);
        story.Cue(FarewellStage.NearlyOver);
        detective.Say("Sleep well, Dodu! Tomorrow we'll go on.", "greeting");
        puppy.Act("sleep", then: "sleep");
        story.Sound("snore", 0.5f);
        story.Wait(1.5f);
        return story;
    }

    private static (Storyboard Story, Actor Puppy, Actor Detective) AtHome()
    {
        var story = new Storyboard(PuppyCase.Room.At(Daytime.Evening));
        return (story, story.Add(PuppyCase.Puppy, x: 420, size: 1.3f), story.Add(PuppyCase.Detective, x: -300, size: 1.3f));
    }
}
