namespace Tovana.Contents.Exp.E0561;

/// <summary>The story of the old computer that comes in a parcel.</summary>
internal static class ParcelStory
{
    private const float LaptopHeight = 400, Folded = 60, InParcel = 340, ParcelHeight = 400, TableTop = -60;

    private static readonly Vector2 s_laptop = new(0, 65);

    /// <summary>Bimo on the telephone, near and alone.</summary>
    public static Storyboard Calls()
    {
        var story = new Storyboard(Backdrops.Nursery);
        var bimo = story.Add(Cast.Bimo, x: -120, y: -470, size: 2.2f, order: 2);
        bimo.Say("Hello! There you are!", "greeting");
        story.SeeYourself();
        bimo.Say("Can you see me? Wave to me!", "greeting");
        story.Wait(1.5f);
        bimo.Say("I'm with Zerodavi. Come and look at her package!", "curious");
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
        // What comes out of it is before its back, and behind its front.
        var front = story.Add(Rigs.Prop(Things.Box(isOpen: true, depth: Depth.Front), ParcelHeight), parcel.Place.X, parcel.Place.Y, order: 4);
        story.Do(() => front.Figure.Node.IsSwitchedOn = false);
        parcel.Act("open", then: "opened");
        story.Sound("paper");
        story.Wait(0.6f);
        story.Do(() => front.Figure.Node.IsSwitchedOn = true);
        var laptop = story.Add(LaptopPictures.Whole(), parcel.Middle, Folded, order: 3).Appear();
        story.Wait(0.3f);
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
        var hinge = s_laptop + (LaptopPictures.HingeOfWhole * scale);
        var keyboard = story.Add(LaptopPictures.Keyboard, hinge, LaptopPictures.Keyboard.Size.Y * scale, order: 3);
        story.Music("BGM004", 0.2f);
        zerodavi.Say("Now let's really look inside! Mom has unplugged it for us.");
        story.Sound("panel");
        keyboard.Slide(hinge + new Vector2(0, 900), 1.2f);
        story.Wait(0.8f);
        bimo.Say("No gears! And no fairies!", "surprise");
        story.Look(s_laptop + new Vector2(0, -90), 1.7f, 1);
        vezez.Say("It's a green board with golden lines.", "curious");
        foreach (var gap in LaptopPictures.Gaps)
            story.Add(Pictures.Get("red question mark"), hinge + (gap * scale), LaptopPictures.GapSize * scale, order: 5).Appear();
        story.Sound("question");
        zerodavi.Say("But three parts are missing!", "wrong");
        story.LookBack();
        story.Wait(0.5f);
        return story;
    }

    /// <summary>It goes on behind the open hand.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var (story, _, zerodavi, _) = AroundTheTable(LaptopPictures.Whole(inside: LaptopPictures.BoardWithGaps));
        zerodavi.Act("greeting");
        story.Wait(4);
        return story;
    }

    private static (Storyboard Story, Actor Bimo, Actor Zerodavi, Actor Parcel) Parcel()
    {
        var story = new Storyboard(Backdrops.Nursery);
        var parcel = story.Add(Rigs.Opener(Things.Box(), Things.Box(isOpen: true), ParcelHeight), x: 0, y: -420, order: 2);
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
