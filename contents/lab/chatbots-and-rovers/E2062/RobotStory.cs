namespace Tovana.Contents.Exp.E2062;

/// <summary>The story of a robot that wants to help in the café, and doesn't know yet how people talk there.</summary>
internal static class RobotStory
{
    private const float Size = 1.2f;

    private static Picture Telephone => Pictures.Get("telephone");

    public static Storyboard OffersAnUmbrella()
    {
        var (story, vezez, robot) = InTheCafe();
        story.Sound("phone");
        story.Wait(0.8f);
        robot.Hold(Telephone, 110).Say("Beep! Would you like an umbrella?", "talk");
        vezez.Say("No, no! We only sell cake. Let's teach it!", "surprise");
        return story;
    }

    public static Storyboard IsReady()
    {
        var (story, vezez, robot) = InTheCafe();
        vezez.Say("Now the robot can answer! Who'd like to chat with it?", "talk");
        var komi = story.Add(Cafe.FirstGuest, x: 900, size: Size, order: 6);
        komi.Run(520);
        story.Wait(1.1f);
        komi.Hold(Pictures.Get("mobile phone"), 100).Say("Me! I'm hungry.", "jump");
        robot.Act("greeting");
        story.Wait(0.8f);
        return story;
    }

    public static Storyboard ServesEverybody()
    {
        var story = new Storyboard(Cafe.Tables);
        story.Music("BGM010", 0.2f);
        var komi = story.Add(Cafe.FirstGuest, x: -480, size: Size, order: 5);
        var ziri = story.Add(Cafe.SecondGuest, x: -240, size: Size, order: 6);
        var robot = story.Add(Cafe.Robot, x: 900, size: Size, order: 7);
        robot.Hold(CafeCakes.Strawberry, 130).Run(60);
        story.Wait(1.6f);
        robot.Say("Beep! Strawberry cake for you.", "talk");
        robot.Hold(null);
        komi.Hold(CafeCakes.Strawberry, 120);
        ziri.Say("Thank you, robot!", "jump");
        var vezez = story.Add(Cast.Vezez, x: 900, size: Size, order: 8);
        vezez.Run(400);
        story.Wait(1.1f);
        vezez.Say("Wonderful! Now I have time to bake more cakes.", "correct");
        return story;
    }

    private static (Storyboard Story, Actor Vezez, Actor Robot) InTheCafe()
    {
        var story = new Storyboard(Cafe.Counter);
        foreach (var (thing, at, height) in Cafe.OnCounter)
            story.Add(thing, at, height);
        return (story, story.Add(Cast.Vezez, x: -260, size: Size, order: 5), story.Add(Cafe.Robot, x: 180, size: Size, order: 5));
    }
}
