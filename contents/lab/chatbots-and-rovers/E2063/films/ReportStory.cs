namespace Tovana.Contents.Exp.E2063;

/// <summary>The story of a robot that remembers every order, and of what one can learn from that.</summary>
internal static class ReportStory
{
    /// <summary>The moment in which the child's photo comes.</summary>
    public const string Photo = "photo";

    private const float Size = 1.2f;

    /// <summary>The cat who bakes all the cakes.</summary>
    public static SkeletonData Baker { get; } = Guests.Get("baker");

    public static Picture Report => Pictures.Get("clipboard");

    public static Storyboard RemembersEverything()
    {
        var story = InTheCafe();
        var baker = story.Add(Baker, x: -230, size: Size, order: 5);
        var robot = story.Add(Cafe.Robot, x: 200, size: Size, order: 5);
        baker.Say("How many cakes should I bake? I never know!", "curious");
        robot.Say("Beep! I remember every order. Let's count!", "jump");
        return story;
    }

    public static Storyboard BringsTheReport()
    {
        var story = InTheCafe();
        var baker = story.Add(Baker, x: -230, size: Size, order: 5);
        var robot = story.Add(Cafe.Robot, x: 180, size: Size, order: 6).Enter();
        robot.Hold(Report, 130).Say("I've written a report! It has three pages.", "talk");
        baker.Say("Oh! Please help me read it.", "correct");
        return story;
    }

    /// <summary>More guests come in the morning.</summary>
    public static Storyboard GetsUpEarly()
    {
        var story = new Storyboard(Backdrops.Kitchen.At(Daytime.Night));
        var baker = story.Add(Baker, x: -180, size: Size, order: 5);
        story.Sound("rooster");
        baker.Act("sleep", then: "idle");
        story.Wait(1);
        baker.Hold(CafeCakes.Strawberry, 130).Say("Then I'll bake before breakfast, while it's still dark!", "talk");
        return story;
    }

    public static Storyboard IsFullOnSaturday()
    {
        var story = new Storyboard(Cafe.Tables);
        SkeletonData[] guests = [Cast.Rudov, Cafe.FirstGuest, Cast.Vovev, Cast.Dozo, Cafe.SecondGuest, Cast.Zoder, Cast.Veziz];
        foreach (var (i, guest) in guests.Index())
            story.Add(guest, -600 + (i * 165), size: 1, order: 5 + i).Act(i % 2 == 0 ? "greeting" : "clap", then: "idle");
        var vezez = story.Add(Cast.Vezez, x: 560, size: Size, order: 20);
        vezez.Say("There's no school on Saturday. Everybody comes!", "surprise");
        return story;
    }

    public static Storyboard BakesTen()
    {
        const float Tall = 108;
        var story = new Storyboard(Cafe.Counter);
        var baker = story.Add(Baker, x: 620, size: Size, order: 5);
        for (var i = 0; i < 10; i++)
        {
            story.Add(i % 3 == 0 ? CafeCakes.Strawberry : CafeCakes.Chocolate, new(-655 + (i * 124), Cafe.Top + (Tall / 2)), Tall, order: 2).Appear();
            story.Wait(0.15f);
        }
        baker.Say("Ten cakes, and nobody goes home hungry!", "jump");
        return story;
    }

    /// <summary>The report is good for something.</summary>
    public static Storyboard KnowsHowMany()
    {
        var story = InTheCafe();
        var baker = story.Add(Baker, x: -230, size: Size, order: 5);
        var robot = story.Add(Cafe.Robot, x: 200, size: Size, order: 5);
        baker.Hold(Report, 130).Say("Now I know how many cakes to bake!", "clear");
        robot.Say("Beep! That's because we counted together!", "jump");
        return story;
    }

    public static Storyboard HangsUpThePhoto()
    {
        var (story, bimo, baker) = AtTheEnd();
        story.Cue(Photo);
        baker.Say("Look, your photo is up in our café!", "correct");
        bimo.Say("What a lovely picture of you!", "surprise");
        return story;
    }

    public static Storyboard Waits()
    {
        var (story, bimo, _) = AtTheEnd();
        bimo.Act("greeting");
        story.Wait(3);
        return story;
    }

    public static Storyboard IsGlad()
    {
        var (story, bimo, _) = AtTheEnd();
        bimo.Say("Thank you for telling me! I liked the cake best.", "clear");
        return story;
    }

    public static Storyboard HasCakeForAll()
    {
        var story = new Storyboard(Cafe.Tables);
        story.Music("BGM002", 0.2f);
        var vezez = story.Add(Cast.Vezez, x: -380, size: Size, order: 5);
        var robot = story.Add(Cafe.Robot, x: -100, size: Size, order: 9);
        var baker = story.Add(Baker, x: 170, size: Size, order: 7);
        var bimo = story.Add(Cast.Bimo, x: 440, size: Size, order: 8);
        foreach (var friend in new[] { vezez, robot, baker, bimo })
            friend.Hold(CafeCakes.Chocolate, 120);
        robot.Say("Beep! Chocolate cake for everybody!", "talk");
        vezez.Act("jump");
        baker.Act("clap");
        bimo.Say("Thank you for your help! Come and see us again soon. Goodbye!", "greeting");
        story.Effect(Particles.Confetti, new(0, 200));
        story.Wait(1);
        return story;
    }

    /// <summary>Both stay where they are, from the photo until the last question.</summary>
    private static (Storyboard Story, Actor Bimo, Actor Baker) AtTheEnd()
    {
        var story = InTheCafe();
        return (story, story.Add(Cast.Bimo, x: -480, size: Size, order: 5), story.Add(Baker, x: 540, size: Size, order: 5));
    }

    private static Storyboard InTheCafe() => new(Cafe.OpenCounter);
}
