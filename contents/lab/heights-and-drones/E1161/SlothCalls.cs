namespace Tovana.Contents.Exp.E1161;

/// <summary>The story before the lianas: the sloth calls from high up, and a bird knows the way.</summary>
internal static class SlothCalls
{
    private const float Boards = -165, Top = 445, Small = 0.62f, FriendSize = 0.8f, PaperX = 120, PaperHeight = 190, PaperTilt = 14, TiltSeconds = 0.5f;

    /// <summary>Where the paper lands, when it is as high as this.</summary>
    public static Vector2 Paper(float height) => new(PaperX, Boards + (height / 2));

    /// <summary>The sloth on the telephone, near and alone.</summary>
    public static Storyboard CallsFromAbove()
    {
        var story = new Storyboard(Backdrops.Treetops);
        story.Add(SlothTrees.Bough(2400), new(0, 440), 220, order: 1);
        var sloth = story.Add(SlothTrees.Sloth, x: -160, y: 440 - (SlothTrees.HangingHeight * 2), size: 2, order: 2);
        sloth.Stay("hang");
        story.Sound("yawn");
        story.Wait(1);
        sloth.Say("Hello!");
        story.SeeYourself();
        sloth.Say("Can you see me up here?");
        sloth.Say("I followed the tasty leaves, up and up.");
        story.SeeTheFriendAlone();
        sloth.Say("Will you visit me?");
        return story;
    }

    /// <summary>The friends stand far below it. There is room for the answers.</summary>
    public static Storyboard IsTooHighUp()
    {
        var (story, bimo, dozo) = Below();
        bimo.Act("curious");
        story.Wait(2.5f);
        dozo.Act("watch");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard JumpsOnATrampoline()
    {
        const float Mat = Boards + Things.TrampolineMat;
        var (story, bimo, dozo) = Below();
        story.Add(Things.Trampoline(Colors.Red), new(80, Boards + 80), 160, order: 2).Appear();
        bimo.Hop(new(80, Mat));
        story.Wait(0.6f);
        foreach (var height in new[] { 40, 70, 90 })
        {
            var middle = bimo.Middle;
            story.Sound("boing");
            bimo.Act("arms_up").Slide(middle + new Vector2(0, height), 0.4f);
            story.Wait(0.4f);
            bimo.Slide(middle, 0.4f);
            story.Wait(0.45f);
        }
        bimo.Say("Phew! That isn't high enough.", "wrong");
        dozo.Say("Who else knows how to get up there?", "curious");
        return story;
    }

    /// <summary>A paper comes down to them, now to the left, now to the right.</summary>
    public static Storyboard AsksTheBird()
    {
        var (story, bimo, dozo) = Below();
        var bird = story.Add(Animals.Get("bird"), x: 1150, y: 200, size: 1.1f, order: 5);
        bird.Act("fly", then: "fly");
        story.Sound("flap");
        bird.Slide(new(200, 90), 1.6f);
        story.Wait(1.6f);
        bimo.Say("Little bird, how do we get up to the sloth?", "greeting");
        bird.Say("Tweet! Wait, I'll draw it for you.", "fly");
        story.Sound("flap");
        bird.Act("fly", then: "fly").Slide(new(300, 800), 1);
        story.Wait(1.2f);
        var paper = story.Add(LianaPaper.Picture, new(0, 480), PaperHeight, order: 6).Appear();
        dozo.Act("surprise");
        foreach (var (x, y) in new[] { (-430, 300), (360, 240), (-340, 180), (400, 120), (PaperX, Paper(PaperHeight).Y) })
        {
            story.Sound("whoosh", 0.4f);
            paper.Hop(new(x, y - (PaperHeight / 2)));
            var tilt = x == PaperX ? 0 : MathF.Sign(x) * -PaperTilt;
            story.Do(() => paper.Figure.Node.TurnLocalTo(tilt, TiltSeconds));
            story.Wait(0.8f);
        }
        return story;
    }

    public static Storyboard WaitsForThePaper()
    {
        var (story, bimo, dozo) = Below();
        bimo.Act("surprise");
        story.Wait(2.5f);
        dozo.Act("curious");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard ShowsTheLianas()
    {
        var (story, bimo, dozo) = Below();
        // It comes near from where it lay.
        var paper = story.Add(LianaPaper.Picture, Paper(PaperHeight), PaperHeight, order: 6);
        story.Sound("paper");
        story.Do(() =>
        {
            paper.Figure.Node.ScaleTo(2.9f, 0.7f).Ease(Ease.OutBack);
            paper.Figure.Node.MoveLocalTo(new Vector2(PaperX + 60, Boards), 0.7f);
        });
        story.Wait(0.8f);
        dozo.Say("Vines! They hang down from the trees like ropes.", "curious");
        bimo.Say("Then let's climb up!", "correct");
        return story;
    }

    private static (Storyboard Story, Actor Bimo, Actor Dozo) Below()
    {
        var story = new Storyboard(Backdrops.Treetops);
        SlothTrees.AddPlatform(story, 1240, new(-180, Boards));
        story.Add(SlothTrees.Bough(1200), new(860, Top), 110, order: 1);
        story.Add(SlothTrees.Sloth, x: 430, y: Top - (SlothTrees.HangingHeight * Small), size: Small, order: 2).Stay("hang");
        return (story, story.Add(Cast.Bimo, x: -230, y: Boards, size: FriendSize, order: 3), story.Add(Cast.Dozo, x: -500, y: Boards, size: FriendSize, order: 3));
    }
}
