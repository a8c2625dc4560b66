namespace Tovana.Contents.Exp.E0561;

/// <summary>The story of the old computer that comes in a parcel.</summary>
internal static class ParcelStory
{
    private const float LaptopHeight = 400, Folded = 60, InParcel = 340, TableTop = -60;

    private static readonly Vector2 s_laptop = new(0, 65);

    /// <summary>Bimo on the telephone, near and alone.</summary>
    public static Storyboard Calls()
    {
        var story = new Storyboard(Backdrops.Nursery);
        var bimo = story.Add(Cast.Bimo, x: -120, y: -470, size: 2.2f, order: 2);
        bimo.Say("Hello! There you are!", "greeting");
        story.SeeYourself();
        bimo.Say("Can you see yourself, too?", "correct");
        bimo.Say("I'm with Zerodavi. Come and look at his parcel!", "curious");
        return story;
    }

    /// <summary>It goes on behind the scissors.</summary>
    public static Storyboard WaitsForTheScissors()
    {
        var (story, _, zerodavi, _) = Parcel();
        zerodavi.Act("curious");
        story.Wait(4);
        return story;
    }

    public static Storyboard Opens()
    {
        var (story, bimo, zerodavi, parcel) = Parcel();
        parcel.Act("open", then: "opened");
        story.Sound("paper");
        var laptop = story.Add(LaptopPictures.Whole(), parcel.Middle, Folded, order: 1).Appear();
        story.Wait(0.6f);
        laptop.Slide(parcel.Middle + new Vector2(0, 110), 1.2f);
        story.Do(() => laptop.Figure.Node.ScaleTo(InParcel / Folded, 1.2f));
        story.Sound("twinkle");
        bimo.Say("A computer!", "surprise");
        zerodavi.Say("It's my grandpa's old computer. Now it's mine!", "correct");
        bimo.Say("I wonder what's inside.", "curious");
        return story;
    }

    /// <summary>It goes on behind the question, and leaves room for the cards.</summary>
    public static Storyboard WhatIsInside()
    {
        var (story, bimo, _, vezez) = AroundTheTable(LaptopPictures.Whole());
        bimo.Act("curious");
        vezez.Act("curious");
        story.Wait(4);
        return story;
    }

    /// <summary>The keyboard is lifted off for real: nobody has guessed right.</summary>
    public static Storyboard IsQuiteDifferent()
    {
        var (story, bimo, zerodavi, vezez) = AroundTheTable(LaptopPictures.Whole(inside: LaptopPictures.Board));
        var scale = LaptopHeight / LaptopPictures.WholeHeight;
        // Whatever is empty below a thing doesn't count where it stands.
        var lift = (Empty(LaptopPictures.Keyboard) - Empty(LaptopPictures.Whole())) * scale;
        var hinge = s_laptop + (LaptopPictures.HingeOfWhole * scale) + new Vector2(0, lift);
        var keyboard = story.Add(LaptopPictures.Keyboard, hinge, LaptopPictures.Keyboard.Size.Y * scale, order: 3);
        story.Music("BGM003", 0.2f);
        zerodavi.Say("Now let's really look inside! Mum has pulled the plug.");
        story.Sound("panel");
        keyboard.Slide(hinge + new Vector2(0, 900), 1.2f);
        story.Wait(0.8f);
        bimo.Say("No gears! And no fairies!", "surprise");
        story.Look(s_laptop + new Vector2(0, -90), 1.7f, 1);
        vezez.Say("It's a green board with golden lines.", "curious");
        foreach (var x in new[] { -90, 10, 110 })
            story.Add(Pictures.Get("red question mark"), new(x, 22), 70, order: 5).Appear();
        story.Sound("question");
        zerodavi.Say("But three parts are missing!", "wrong");
        story.LookBack();
        story.Wait(0.5f);
        return story;
    }

    private static float Empty(Picture thing) => thing.Foot * thing.Size.Y;

    /// <summary>It goes on behind the open hand.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var (story, _, zerodavi, _) = AroundTheTable(LaptopPictures.Whole(inside: LaptopPictures.Board));
        zerodavi.Act("greeting");
        story.Wait(4);
        return story;
    }

    private static (Storyboard Story, Actor Bimo, Actor Zerodavi, Actor Parcel) Parcel()
    {
        var story = new Storyboard(Backdrops.Nursery);
        var parcel = story.Add(Rigs.Opener(Things.Box(), Things.Box(isOpen: true), 400), x: 0, y: -420, order: 2);
        return (story, story.Add(Cast.Bimo, x: -470, size: 1.3f, order: 3), story.Add(Cast.Zerodavi, x: 470, size: 1.3f, order: 3), parcel);
    }

    private static (Storyboard Story, Actor Bimo, Actor Zerodavi, Actor Vezez) AroundTheTable(Picture laptop)
    {
        var story = new Storyboard(Backdrops.Nursery);
        story.Add(Things.Table(Colors.Wood), new(0, TableTop - 170), 380, order: 1);
        story.Add(laptop, s_laptop, LaptopHeight, order: 2);
        return (story, story.Add(Cast.Bimo, x: -380, size: 1.3f, order: 3), story.Add(Cast.Zerodavi, x: 400, size: 1.3f, order: 3), story.Add(Cast.Vezez, x: -660, size: 1.3f, order: 2));
    }
}
