namespace Tovana.Contents.Exp.E2062;

/// <summary>The story of a robot that wants to help in the café, and doesn't know yet how people talk there.</summary>
internal static class RobotStory
{
    private const float Size = 1.2f;

    private static Picture Telephone => Pictures.Get("telephone");

    public static Storyboard OffersAnUmbrella()
    {
        var (story, vezez, robot) = InTheCafe();
        var telephone = story.Add(Telephone, Cafe.TelephoneAt, 150);
        story.Sound("phone");
        telephone.Act("dance");
        story.Wait(1);
        telephone.Vanish();
        robot.Hold(Telephone, 110).Think(Pictures.Get("umbrella")).Say("Beep! Would you like an umbrella?", "talk");
        robot.Think(null);
        vezez.Say("No, no! We only sell cake. Let's teach it!", "surprise");
        return story;
    }

    public static Storyboard IsReady()
    {
        var (story, vezez, robot) = InTheCafe();
        vezez.Say("Now the robot can answer! Who'd like to chat with it?", "talk");
        var komi = story.Add(Cafe.FirstGuest, x: 520, size: Size, order: 6).Enter();
        komi.Hold(Pictures.Get("mobile phone"), 100).Say("Me! I'm hungry.", "jump");
        robot.Act("greeting");
        story.Wait(0.8f);
        return story;
    }

    public static Storyboard ServesEverybody()
    {
        var story = new Storyboard(Cafe.Tables);
        story.Music("BGM010", 0.2f);
        story.Add(Cafe.FirstGuest, x: -560, size: Size, order: 5);
        // What the first one has ordered was the child's choice.
        var ziri = story.Add(Cafe.SecondGuest, x: -270, size: Size, order: 6);
        var robot = story.Add(Cafe.Robot, x: 60, size: Size, order: 7).Enter();
        robot.Hold(CafeCakes.Strawberry, 130).Say("Beep! Strawberry cake for you.", "talk");
        robot.Hold(null);
        ziri.Hold(CafeCakes.Strawberry, 120);
        ziri.Say("Thank you!", "jump");
        story.Add(Cast.Vezez, x: 400, size: Size, order: 8).Enter().Say("Wonderful! Now I have time to bake more cakes.", "correct");
        return story;
    }

    private static (Storyboard Story, Actor Vezez, Actor Robot) InTheCafe()
    {
        var story = new Storyboard(Cafe.OpenCounter);
        return (story, story.Add(Cast.Vezez, x: -370, size: Size, order: 5), story.Add(Cafe.Robot, x: 180, size: Size, order: 5));
    }
}
