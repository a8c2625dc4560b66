namespace Tovana.Contents.Exp.E1862;

/// <summary>The story of the robot that goes to school.</summary>
internal static class RobotSchool
{
    public static Storyboard WantsToLearn()
    {
        var (story, robot, _) = Meet(Backdrops.Orchard);
        robot.Say("Beep! Show me what is ripe.", "curious");
        return story;
    }

    public static Storyboard HasADrone()
    {
        var (story, robot, bimo) = Meet(Backdrops.FarmYard);
        robot.Say("Now I know what is ripe! But which trees should I go to?", "curious");
        bimo.Think(Vehicles.Get("drone").ToPicture()).Say("Vezo has a drone. It can find out!", "correct");
        return story;
    }

    public static Storyboard IsProud()
    {
        var (story, robot, bimo) = Meet(Backdrops.FarmYard.At(Daytime.Evening));
        robot.Say("Beep! I've learned so much today.", "clear");
        bimo.Say("You're the cleverest robot on the farm!", "clap");
        robot.Act("dance");
        story.Wait(1.5f);
        return story;
    }

    private static (Storyboard Story, Actor Robot, Actor Bimo) Meet(Backdrop where)
    {
        var story = new Storyboard(where);
        story.Music("BGM011", 0.2f);
        return (story, story.Add(Guests.Get("farm robot"), x: 200, size: 1.2f), story.Add(Cast.Bimo, x: -220, order: 1));
    }
}
