namespace Tovana.Contents.Exp.E0261;

/// <summary>The story around the first question: a face tells how somebody feels.</summary>
internal static class HowDoduFeels
{
    /// <summary>Where his dinner and his ball lie, and he looks at neither.</summary>
    public static Backdrop Garden { get; } = PuppyCase.Garden.With(static garden =>
    {
        var ground = PuppyCase.Garden.Where(Place.Ground).Bottom;
        garden.Picture(Pictures.Get("meat on bone"), new(380, ground + 45), 130, order: 2);
        garden.Picture(Pictures.Get("soccer ball"), new(570, ground + 60), 120, order: 2);
    });

    /// <summary>He sits beside his dinner. There is room below for the answers.</summary>
    public static Storyboard DoesNotEat()
    {
        var (story, puppy, _) = Begin(Mood.Sad);
        puppy.Act("curious");
        story.Wait(2.5f);
        puppy.Act("wrong");
        story.Wait(2.5f);
        return story;
    }

    /// <summary>What an angry puppy would do.</summary>
    public static Storyboard WouldGrowl()
    {
        var (story, puppy, detective) = Begin(Mood.Angry);
        detective.Say("An angry puppy looks like this:");
        puppy.Act("stamp", then: "stamp");
        story.Sound("dog");
        puppy.Say("Grrr! Grrr!", "roar");
        puppy.Feel(Mood.Sad);
        puppy.Act("idle");
        detective.Say("But Dodu is quiet, and his mouth turns down.", "curious");
        return story;
    }

    public static Storyboard IsSad()
    {
        var (story, puppy, detective) = Begin(Mood.Sad);
        story.Look(puppy);
        detective.Say("Yes, Dodu is sad. His eyes and his mouth tell us.", "correct");
        puppy.Feel(Mood.Crying);
        story.Sound("cry", 0.4f);
        puppy.Act("wrong");
        story.Wait(1);
        story.LookBack();
        detective.Hold(Pictures.Get("magnifying glass"));
        detective.Say("But why is he sad? Let's look for clues!", "greeting");
        return story;
    }

    public static (Actor Puppy, Actor Detective) Meet(Storyboard story, Mood mood) =>
        (story.Add(PuppyCase.Puppy, x: 0, size: 1.5f, order: 1).Feel(mood), story.Add(PuppyCase.Detective, x: -560, size: 1.2f, order: 3));

    private static (Storyboard Story, Actor Puppy, Actor Detective) Begin(Mood mood)
    {
        var story = new Storyboard(Garden);
        var (puppy, detective) = Meet(story, mood);
        return (story, puppy, detective);
    }
}
