/*
 * Builds two storyboards: in the garden the four turtles hear of the birthday, and in the dressing
 * room one of them asks the child for help. Each call makes a new storyboard, adds its actors,
 * lines and waits in the order of the film, and returns it for the caller to play.
 */
namespace Tovana.Contents.Exp.E1261;

/// <summary>The band is invited to a birthday, and calls a helper.</summary>
internal static class LetterFromTiger
{
    /// <summary>
    /// About twice the 1.05 to 1.1 of the garden; the low feet go with this size, so change both
    /// together.
    /// </summary>
    private const float Near = 2.1f, FeetOfNear = -600;

    public static Storyboard IsRead()
    {
        var story = new Storyboard(Backdrops.Garden);
        story.Music("BGM001", 0.2f);
        var blue = story.Add(BandTurtles.Blue, x: -130, size: 1.1f, order: 1);
        var pink = story.Add(BandTurtles.Pink, x: 190, size: 1.1f, order: 1);
        var (yellow, purple) = (story.Add(BandTurtles.Yellow, x: -430, size: 1.05f), story.Add(BandTurtles.Purple, x: 480, size: 1.05f));
        story.Do(() => TakeCapes(blue, pink, yellow, purple));
        pink.Hold(Pictures.Get("love letter"), 110);
        pink.Say("A letter from Tiger! It's his birthday.", "surprise");
        yellow.Act("jump");
        purple.Act("clear");
        blue.Say("Then our band must play for him!", "correct");
        return story;
    }

    /// <summary>The pink turtle on the telephone, near and alone.</summary>
    public static Storyboard AsksForHelp()
    {
        var story = new Storyboard(Backdrops.DressingRoom);
        var pink = story.Add(BandTurtles.Pink, x: 0, y: FeetOfNear, size: Near);
        story.Do(() => TakeCapes(pink));
        pink.Say("Hello! I'm Pink, and I play in the turtle band.", "greeting");
        // From here to SeeTheFriendAlone the child is asked to wave and to drum, and each wait of
        // 2 seconds leaves time to do so.
        story.SeeYourself();
        pink.Say("There you are! It's so nice to meet you.", "correct");
        pink.Say("Can you wave to me?", "greeting");
        story.Wait(2);
        pink.Say("Let's drum in the air together! Boom, boom, boom!", "drum");
        story.Wait(2);
        pink.Say("We're off to Tiger's birthday. Will you help us get ready?", "curious");
        story.SeeTheFriendAlone();
        pink.Say("Thank you! Come in, Bimo is here, too.", "clear");
        return story;
    }

    /// <summary>
    /// Leaves them without capes: E1261Turtle starts the same way and puts one on later with
    /// GiveCape.
    /// </summary>
    private static void TakeCapes(params Actor[] turtles)
    {
        foreach (var turtle in turtles)
            turtle.Figure.TakeCape();
    }
}
