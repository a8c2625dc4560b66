namespace Tovana.Contents.Exp.E1863;

/// <summary>The story around the harvest with the robot.</summary>
internal static class HarvestDay
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    /// <summary>So much larger is the barn while the photo is hung up.</summary>
    public const float Nearness = 1.6f;

    private const float ArmHeight = 250;

    private static readonly Backdrop s_evening = Backdrops.FarmYard.At(Daytime.Evening);

    public static Storyboard Begins()
    {
        var (story, farmer, robot, _) = Meet(Backdrops.Orchard);
        farmer.Say("Harvest day! But where do we begin?", "curious");
        robot.Say("Beep! The photos will tell me.", "correct");
        return story;
    }

    public static Storyboard GetsAnArm()
    {
        var (story, farmer, robot, bimo) = Meet(Backdrops.FarmYard);
        robot.Think(Pictures.Get("deciduous tree")).Say("But the apples hang so high! I can't reach them.", "wrong");
        farmer.Hold(ArmPictures.Arm, ArmHeight).Say("Then take this arm. It can grow!", "correct");
        farmer.Hold(null);
        robot.Think(null).Hold(ArmPictures.Arm, 170).Act("cheer");
        bimo.Say("Wow! Off to the apple trees!", "cheer");
        return story;
    }

    public static Storyboard IsDone()
    {
        var (story, farmer, robot, _) = Meet(s_evening);
        Crates(story);
        robot.Say("Beep! All the ripe apples are picked.", "cheer");
        farmer.Say("Wonderful! Now we'll make something tasty.", "clap");
        return story;
    }

    /// <summary>It goes on behind the question, so nobody speaks, and there is room below for cards.</summary>
    public static Storyboard WhatShallWeMake()
    {
        var (story, farmer, _, bimo) = Meet(s_evening);
        Crates(story);
        farmer.Act("curious", then: "curious");
        bimo.Act("curious", then: "curious");
        story.Look(new Vector2(0, -130), 1.1f, 0);
        story.Wait(4);
        story.NoMusic();
        return story;
    }

    public static Storyboard Drinks()
    {
        var (story, farmer, robot, bimo) = Meet(s_evening);
        Crates(story);
        foreach (var friend in new[] { farmer, bimo })
            friend.Hold(Pictures.Get("beverage box"));
        farmer.Say("Apple juice! Freshly pressed.", "smile");
        foreach (var friend in new[] { farmer, bimo })
            friend.Act("drink");
        story.Wait(1.5f);
        bimo.Say("Mmm, how sweet!", "smile");
        robot.Say("I'd rather have oil!", "smile");
        return story;
    }

    public static Storyboard Eats()
    {
        var (story, farmer, robot, bimo) = Meet(s_evening);
        Crates(story);
        foreach (var friend in new[] { farmer, bimo })
            friend.Hold(Pictures.Get("pie"));
        farmer.Say("Apple pie, still warm!", "smile");
        foreach (var friend in new[] { farmer, bimo })
            friend.Act("eat");
        story.Wait(1.5f);
        bimo.Say("Mmm, it smells like apples!", "smile");
        robot.Say("I'd rather have oil!", "smile");
        return story;
    }

    public static Storyboard WaitsForAHighFive()
    {
        var story = new Storyboard(s_evening);
        var robot = story.Add(Guests.Get("farm robot"), x: -80, y: -480, size: 1.5f);
        robot.Act("smile", then: "smile");
        story.Wait(3);
        story.NoMusic();
        return story;
    }

    public static Storyboard HangsUpThePhoto()
    {
        var story = new Storyboard(s_evening);
        story.Music("BGM002", 0.2f);
        // The wall of the barn is large enough for a photo.
        story.Look(new Vector2(-500, 70), Nearness, 0);
        var farmer = story.Add(Guests.Get("farmer"), x: -310, order: 1);
        var robot = story.Add(Guests.Get("farm robot"), x: -130);
        story.Cue(Photo);
        farmer.Say("This photo will hang in my barn!", "correct");
        robot.Say("Beep! That's me, and that's my teacher.", "cheer");
        return story;
    }

    /// <summary>It goes on behind the last words.</summary>
    public static Storyboard Waves()
    {
        var (story, farmer, robot, bimo) = Meet(s_evening);
        Crates(story);
        foreach (var friend in new[] { farmer, robot, bimo })
            friend.Act("greeting", then: "greeting");
        story.Wait(4);
        story.NoMusic();
        return story;
    }

    /// <summary>What the robot has brought home.</summary>
    private static void Crates(Storyboard story)
    {
        story.Add(FruitCrate.Of(Fruit.Apple), new(-560, -300), 150, order: 3);
        for (var i = -1; i < 2; i++)
            story.Add(Pictures.Get("red apple"), new(-560 + (i * 66), -222), 80, order: 2);
    }

    private static (Storyboard Story, Actor Farmer, Actor Robot, Actor Bimo) Meet(Backdrop where)
    {
        var story = new Storyboard(where);
        story.Music("BGM002", 0.2f);
        return (story, story.Add(Guests.Get("farmer"), x: 350), story.Add(Guests.Get("farm robot"), x: 20, size: 1.1f, order: 1), story.Add(Cast.Bimo, x: -290, order: 1));
    }
}
