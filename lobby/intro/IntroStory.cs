namespace Tovana.Lobby.Intro.Script;

/// <summary>The first thing that a child sees: friends who say hello, and how a finger taps and pulls.</summary>
public static class IntroStory
{
    /// <summary>The name of the video.</summary>
    public const string Name = "intro";

    private const float Size = 1.3f, Rest = 0.5f;

    public static Storyboard Write()
    {
        var story = new Storyboard(Backdrops.FairyLand);
        story.Music("BGM003", 0.6f);
        var bimo = story.Add(Cast.Bimo, -60, size: Size, order: 10);
        var vovev = story.Add(Cast.Vovev, 40, size: Size);
        var vezo = story.Add(Cast.Vezo, 320, size: Size);
        var dozo = story.Add(Cast.Dozo, 640, size: Size);
        var gift = story.Add(Rigs.Opener(Things.Gift(), Things.Gift(isOpen: true), 270), -190, -450, order: 20);
        var apple = story.Add(Rigs.Prop(Pictures.Get("red apple"), 150), -190, -330, order: 19);

        bimo.Enter().Say("Hello! I am Bimo.", "greeting");
        bimo.Say("I am so happy to see you!", "jump");
        story.Wait(Rest);
        bimo.Say("Look! Here come my friends.", "surprise");

        bimo.Walk(-520);
        vovev.Enter();
        story.Wait(0.6f);
        vezo.Enter();
        story.Wait(0.6f);
        dozo.Enter();
        vovev.Say("Hello!", "greeting");
        vezo.Say("Hi, hi!", "jump");
        dozo.Say("Hello, my friend.", "greeting");
        story.Wait(Rest);

        gift.Appear();
        story.Sound("appear");
        story.Wait(0.6f);
        bimo.Say("Oh, a present!", "surprise");
        story.Wait(Rest);
        story.Look(new(-260, -160), 1.35f, 1.5f);
        bimo.Say("Touch it with your finger. Like this!");
        story.Hand.Tap(gift);
        gift.Act("open", "opened");
        story.Sound("box open");
        story.Do(() => Particles.Burst.PlayAt(new(gift.Middle, 0)));
        story.Wait(0.3f);
        apple.Appear().Hop(new(30, -450));
        story.Wait(0.8f);

        story.Look(new(160, -60), 1.12f, 1.5f);
        dozo.Say("Mmm, an apple!", "curious");
        story.Wait(Rest);
        bimo.Say("Hold it with your finger, and pull it to Dozo.");
        story.Hand.Drag(apple, dozo.Middle + new Vector2(0, 40));
        apple.Vanish();
        dozo.Act("eat");
        story.Sound("eat");
        story.Wait(1.5f);
        dozo.Say("Thank you! That was yummy.", "correct");
        story.Wait(Rest);

        story.Look(default, 1, 1.5f);
        gift.Vanish();
        bimo.Say("Now you can do it, too.", "clear");
        story.Wait(Rest);
        foreach (var friend in new[] { vovev, vezo, dozo })
            friend.Act("dance", "dance");
        story.Do(static () => Particles.Confetti.PlayAt(new(0, -540, 0)));
        bimo.Say("Come in, and play with us!", "greeting");
        return story;
    }
}
