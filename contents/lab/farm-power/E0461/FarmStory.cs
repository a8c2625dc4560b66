namespace Tovana.Contents.Exp.E0461;

/// <summary>The story around a day on the farm.</summary>
internal static class FarmStory
{
    /// <summary>So long the child can wave, or call like an animal.</summary>
    private const float PlaySeconds = 5;

    /// <summary>The farmer on the telephone, near and alone, with all that she has to do.</summary>
    public static Storyboard NeedsHelp()
    {
        var (story, farmer) = OnThePhone();
        farmer.Say("Hello! It's me, the farmer.", "greeting");
        farmer.Say("I've got so much to do today! Can you help me?", "wrong");
        return story;
    }

    /// <summary>The child waves to her and clucks, and can see itself. Then she asks for eggs.</summary>
    public static Storyboard CallsAgain()
    {
        var (story, farmer) = OnThePhone();
        farmer.Say("Hello, my helper! My horses are so happy in the meadow. Thank you!", "correct");
        story.SeeYourself();
        farmer.Say("Can you see me? Wave to me!", "greeting");
        story.Wait(PlaySeconds);
        farmer.Say("Do you know what my chickens say? Cluck like a chicken!", "curious");
        story.Wait(PlaySeconds);
        farmer.Say("Cluck, cluck! That's what they say. And now neigh like a horse!", "surprise");
        story.Wait(PlaySeconds);
        farmer.Say("And what do my sheep say? Call it out loud!", "curious");
        story.Wait(PlaySeconds);
        farmer.Say("Baa, baa! That's what my sheep say.", "correct");
        story.SeeTheFriendAlone();
        farmer.Think(Pictures.Get("egg")).Say("My chickens have laid eggs in the grass. Can you find them?", "curious");
        return story;
    }

    /// <summary>Goes on behind the basket that the child gives her.</summary>
    public static Storyboard WaitsForTheEggs()
    {
        var (story, farmer, _) = Meet(Backdrops.FarmYard);
        farmer.Stay("curious");
        story.Wait(3);
        story.NoMusic();
        return story;
    }

    public static Storyboard TakesTheEggs()
    {
        var (story, farmer, bimo) = Meet(Backdrops.FarmYard);
        farmer.Hold(EggHunt.FullBasket, 190).Say("Ten eggs! That's enough for a big pancake.", "surprise");
        bimo.Say("We love pancakes!", "clear");
        story.NoMusic();
        return story;
    }

    /// <summary>Bimo holds up his hand, and waits.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var (story, farmer, bimo) = Meet(Backdrops.FarmYard);
        farmer.Hold(EggHunt.FullBasket, 190);
        bimo.Stay("smile");
        story.Wait(3);
        story.NoMusic();
        return story;
    }

    public static Storyboard EveningComes()
    {
        var (story, farmer, bimo) = Meet(Backdrops.FarmYard.At(Daytime.Evening));
        farmer.Say("It's getting dark. The animals want to go home.", "curious");
        bimo.Say("We'll help you!", "correct");
        return story;
    }

    /// <summary>She has a robot that could do this, if it only knew a hen from a horse.</summary>
    public static Storyboard HasAnIdea()
    {
        var (story, farmer, bimo) = Meet(Backdrops.FarmYard.At(Daytime.Night));
        farmer.Say("Thank you! Now I can go to bed, too.", "yawn");
        var robot = story.Add(Guests.Get("farm robot"), x: 660, order: 2);
        robot.Enter().Say("Beep! I want to help tomorrow. But what is a chicken?", "curious");
        bimo.Say("We can teach you that!", "correct");
        return story;
    }

    private static (Storyboard Story, Actor Farmer) OnThePhone()
    {
        var story = new Storyboard(Backdrops.FarmYard);
        return (story, story.Add(Guests.Get("farmer"), x: -60, y: -500, size: 1.35f, order: 2));
    }

    private static (Storyboard Story, Actor Farmer, Actor Bimo) Meet(Backdrop where)
    {
        var story = new Storyboard(where);
        story.Music("BGM010", 0.2f);
        return (story, story.Add(Guests.Get("farmer"), x: 330), story.Add(Cast.Bimo, x: -260, order: 1));
    }
}
