/*
 * Builds the short films of the robot in the farm yard: each call makes a new storyboard, on which
 * figures, lines, sounds and waits are put down one after the other. Films with robot and farmer
 * start from Meet, which sets place, music and both actors; the high five film sets up its own
 * board for Dozo alone. E0463_Stage08 plays the photo, the high five as a loop, and the good
 * night, in this order.
 */
namespace Tovana.Contents.Exp.E0463;

/// <summary>The story of the robot that knows only hens, and becomes a shepherd.</summary>
internal static class RobotShepherd
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    /// <summary>
    /// Evening and the night of the last film are made from this one, so another season here
    /// changes all the films alike.
    /// </summary>
    public static Backdrop Yard => Backdrops.FarmYard.In(Season.Autumn);

    public static Backdrop Evening => Yard.At(Daytime.Evening);

    /// <summary>It has learned what a hen is, and nothing else.</summary>
    public static Storyboard MeetsAHorse()
    {
        var (story, robot, farmer) = Meet(Yard);
        var horse = story.Add(Animals.Get("horse"), x: 560).Face(robot);
        robot.Say("Beep! I know chickens. But who's that?", "curious");
        story.Sound("horse");
        horse.Act("jump");
        farmer.Say("That's a horse, of course!", "smile");
        return story;
    }

    public static Storyboard WantsToTry()
    {
        var (story, robot, farmer) = Meet(Yard);
        farmer.Say("You know all the cards! Can you bring my animals home, too?", "correct");
        robot.Say("Beep! I have a very long arm.", "arms_up");
        return story;
    }

    public static Storyboard HasDoneIt()
    {
        var (story, robot, farmer) = Meet(Evening);
        story.Add(HenHouse.Picture, new(560, story.Ground + 190), 400);
        story.Add(Animals.Get("brown hen"), x: 560, y: story.Ground + 85, size: 0.5f, order: 1);
        farmer.Hold(Pictures.Get("teacup without handle")).Say("All the animals are at home, and I can drink my tea!", "clear");
        robot.Say("I've had a good teacher!", "dance");
        return story;
    }

    public static Storyboard ShowsThePhoto()
    {
        var (story, robot, farmer) = Meet(Evening, robotAt: 590, farmerAt: 290);
        // Meet has already set BGM019; this later call names the track that the stage hands to
        // ShowPhoto, too.
        story.Music("BGM001", 0.2f);
        // The stage passes the same constant to ShowPhoto, so both must keep sharing it. The cue
        // comes before the farmer's line, which speaks of the photo as already there.
        story.Cue(Photo);
        story.Sound("sparkle");
        farmer.Say("Look, there's your photo! You've taught my robot so much.", "correct");
        robot.Say("I know you, too! Two eyes, two ears: you're my friend.", "smile");
        story.Wait(1);
        return story;
    }

    /// <summary>Dozo holds up his hand, and waits.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        // No music is set here, unlike in Meet: the stage plays this as a loop with isPlayBgm on.
        var story = new Storyboard(Evening);
        story.Add(Cast.Dozo, x: -120, size: 1.3f, order: 1).Stay("smile");
        story.Wait(3);
        return story;
    }

    public static Storyboard SaysGoodNight()
    {
        var (story, robot, farmer) = Meet(Yard.At(Daytime.Night));
        story.Add(HenHouse.Picture, new(560, story.Ground + 180), 400);
        var hen = story.Add(Animals.Get("chicken"), x: 420, y: story.Ground - 60, order: 3);
        robot.Say("One chicken is still awake. Go home, please!", "greeting");
        story.Sound("hen");
        // The first part repeats the place of the hen house above; whoever moves the house must
        // change both, or the hen misses the sill.
        hen.Hop(new Vector2(560, story.Ground + 180) + HenHouse.Sill);
        story.Wait(0.6f);
        hen.Vanish();
        farmer.Say("Good night, robot. And good night, my clever helper!", "greeting");
        // Four seconds before the end.
        story.Wait(-2.5f);
        // The waits around the stars add up to -2.5 + 3 = 0.5 seconds, so they begin during the
        // farewell and the film gets only half a second longer.
        story.Effect(Particles.Stars, new(0, 300));
        story.Wait(3);
        return story;
    }

    /// <summary>
    /// Robot and farmer have orders 1 and 2, so the hen that hops past them takes 3. At 120 and
    /// -280 they leave room near 560 for the horse or the hen house.
    /// </summary>
    private static (Storyboard Story, Actor Robot, Actor Farmer) Meet(Backdrop where, float robotAt = 120, float farmerAt = -280)
    {
        var story = new Storyboard(where);
        story.Music("BGM019", 0.2f);
        return (story, story.Add(Guests.Get("farm robot"), x: robotAt, order: 1), story.Add(Guests.Get("farmer"), x: farmerAt, order: 2));
    }
}
