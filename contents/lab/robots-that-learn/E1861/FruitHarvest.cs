namespace Tovana.Contents.Exp.E1861;

/// <summary>The story around the harvest.</summary>
internal static class FruitHarvest
{
    /// <summary>The farmer on the telephone, near and alone.</summary>
    public static Storyboard Calls()
    {
        var story = new Storyboard(Backdrops.Orchard);
        var farmer = story.Add(Guests.Get("farmer"), x: -60, y: -500, size: 1.35f, order: 2);
        farmer.Say("Hello! It's me, the farmer.", "greeting");
        story.SeeYourself();
        farmer.Think(Pictures.Get("red apple")).Say("My apples are red now, so they're ripe!", "correct");
        farmer.Say("There are so many that I can't pick them all. Can you help me?", "curious");
        farmer.Think(null).Say("Wonderful! See you soon!", "clear");
        return story;
    }

    public static Storyboard Welcomes()
    {
        var (story, farmer, bimo) = Meet(Backdrops.Orchard);
        bimo.Enter().Say("Here we are! Oh, what a lot of apples!", "surprise");
        farmer.Say("I'm so happy you're here!", "greeting");
        return story;
    }

    public static Storyboard HasPersimmonsToo()
    {
        var (story, farmer, bimo) = Meet(Backdrops.PersimmonOrchard);
        farmer.Say("That was quick! But I have another kind of fruit.", "correct");
        bimo.Say("Which one?", "curious");
        farmer.Think(Things.Persimmon()).Say("Persimmons! They're as sweet as honey.", "smile");
        farmer.Think(null);
        return story;
    }

    public static Storyboard IsGrateful()
    {
        var (story, farmer, bimo) = Meet(Backdrops.PersimmonOrchard);
        farmer.Hold(Pictures.Get("red apple")).Say("Thank you! The best apple is for you, Bimo.", "smile");
        farmer.Hold(null);
        bimo.Hold(Pictures.Get("red apple"));
        bimo.Act("eat");
        story.Sound("crunch");
        story.Wait(1.2f);
        bimo.Hold(null).Say("Mmm, delicious!", "clear");
        story.Look(bimo, 2);
        return story;
    }

    /// <summary>Her robot could do this work, if it only knew how.</summary>
    public static Storyboard HasAnIdea()
    {
        var (story, farmer, bimo) = Meet(Backdrops.PersimmonOrchard.At(Daytime.Evening));
        // Both are still glad about the high five.
        farmer.Act("clear");
        bimo.Act("clear");
        story.Wait(1.2f);
        farmer.Say("But look at all those other trees! That'll take weeks!", "wrong");
        var robot = story.Add(Guests.Get("farm robot"), x: 660, order: 2);
        robot.Enter().Say("Beep! I can help. But what is ripe?", "curious");
        bimo.Say("We can teach you that!", "correct");
        story.EndGladly("clear", farmer);
        return story;
    }

    private static (Storyboard Story, Actor Farmer, Actor Bimo) Meet(Backdrop where)
    {
        var story = new Storyboard(where);
        story.Music("BGM019", 0.2f);
        return (story, story.Add(Guests.Get("farmer"), x: 330), story.Add(Cast.Bimo, x: -260, order: 1));
    }
}
