namespace Tovana.Contents.Exp.E1762;

/// <summary>The story of the robot that looks for whale sharks.</summary>
internal static class DivingStory
{
    public static Storyboard WantsToLearn()
    {
        var story = new Storyboard(Backdrops.Bay);
        story.Music("BGM017", 0.2f);
        var robot = story.Add(DivingRobot.Figure, x: 220, size: 1.25f);
        story.Do(() => DivingRobot.Dress(robot.Figure.Skeleton));
        var dodu = story.Add(Cast.Dodu, x: -250, order: 1);
        dodu.Say("Robot, dive and find a whale shark!", "greeting");
        robot.Say("Beep! What is a whale shark?", "curious");
        return story;
    }

    public static Storyboard Dives()
    {
        var (story, robot) = Dive(480, 600);
        robot.Slide(new(480, -60), 2);
        story.Sound("splash");
        story.Wait(1.6f);
        var one = story.Add(Animals.Get("whale shark"), x: -1500, y: -80, size: 1.2f);
        one.Slide(new(-190, -80), 2);
        story.Wait(1.8f);
        robot.Say("White spots! A whale shark! What should I do now?", "surprise");
        return story;
    }

    public static Storyboard SaysThankYou()
    {
        var (story, robot) = Dive(500, -120);
        var one = story.Add(Animals.Get("whale shark"), x: -190, y: -60, size: 1.25f);
        var other = story.Add(DivingRobot.Figure, x: 700, y: -330, size: 0.8f, order: 3).Stay("float");
        story.Do(() => DivingRobot.Dress(other.Figure.Skeleton));
        robot.Act("greeting");
        one.Say("Hello, little robots! Thank you for visiting us.", "greeting");
        one.Say("Tell everybody up there to keep our sea clean!", "smile");
        story.Effect(Particles.Bubbles, new(480, 260));
        return story;
    }

    private static (Storyboard Story, Actor Robot) Dive(float x, float y)
    {
        var story = new Storyboard(Backdrops.UnderWater);
        story.Music("BGM017", 0.2f);
        var robot = story.Add(DivingRobot.Figure, x: x, y: y, order: 2);
        story.Do(() => DivingRobot.Dress(robot.Figure.Skeleton));
        robot.Stay("float");
        return (story, robot);
    }
}
