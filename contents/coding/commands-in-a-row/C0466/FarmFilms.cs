/*
 * Builds the two films that C0466Scene names in Videos. Both start from Begin, which sets up the
 * farmyard with Dozo and the robot, then add the animals and end with a line by Dozo.
 */
namespace Tovana.Contents.Coding.C0466;

/// <summary>Who is hungry in the morning, and who isn't any more.</summary>
internal static class FarmFilms
{
    public static Storyboard Opening()
    {
        var (story, dozo, robot) = Begin();
        story.Add(Animals.Get("pig"), x: 380);
        story.Add(Animals.Get("sheep"), x: 640);
        robot.Act("greeting");
        dozo.Say("Good morning! The animals are hungry. Will you help my robot to feed them?", "greeting");
        return story;
    }

    public static Storyboard Ending()
    {
        // Pig and sheep stand at the same x as in Opening, so a change there belongs here too.
        var (story, dozo, robot) = Begin();
        story.Add(Animals.Get("pig"), x: 380).Act("clear", then: "clear");
        story.Add(Animals.Get("sheep"), x: 640).Act("clear", then: "clear");
        robot.Act("dance", then: "dance");
        story.Sound("cheer");
        dozo.Say("Nobody is hungry any more! You only told the robot once, and it fed them all.", "clear");
        return story;
    }

    private static (Storyboard Story, Actor Dozo, Actor Robot) Begin()
    {
        var story = new Storyboard(Backdrops.FarmYard.In(Season.Autumn));
        return (story, story.Add(Cast.Dozo, x: -420), story.Add(Guests.Get("farm robot"), x: -60));
    }
}
