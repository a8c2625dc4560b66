namespace Tovana.Contents.Exp.E0162;

/// <summary>The story of the little cart, which is too weak for papa bear.</summary>
internal static class CartStory
{
    private static readonly Picture s_wheel = OpenVehicles.CartWheel("round");

    /// <summary>Papa has slept the whole night in the woods.</summary>
    public static Storyboard MorningComes()
    {
        var story = new Storyboard(BearFamily.MorningWoods);
        story.Music("BGM010", 0.2f);
        var papa = story.Add(BearFamily.Papa, x: 60, size: 1.25f);
        papa.Act("sleep", then: "sleep");
        story.Sound("snore");
        var tobi = story.Add(BearFamily.Tobi, x: -330);
        var bimo = story.Add(Cast.Bimo, x: 460, order: 1);
        tobi.Say("Papa has slept here all night!", "surprise");
        bimo.Think(s_wheel).Say("Then let's build a wagon and take him home.", "correct");
        return story;
    }

    /// <summary>They lay papa onto it, and it breaks.</summary>
    public static Storyboard CartBreaks()
    {
        const float X = 60;
        var story = new Storyboard(BearFamily.MorningWoods);
        var cart = story.Add(LittleCart.Look.Front, X, size: LittleCart.Size, order: 3);
        var papa = story.Add(BearFamily.Papa, x: 410, size: 1.1f, order: 2);
        papa.Act("sleep", then: "sleep");
        var vezez = story.Add(Cast.Vezez, x: -560, order: 1);
        var bimo = story.Add(Cast.Bimo, x: 680, order: 1);
        bimo.Face(papa).Say("Up you go, papa bear! One, two, three!", "push");
        papa.Hop(new(X, story.Ground + (LittleCart.Look.Rim * LittleCart.Size)));
        story.Wait(0.5f);
        story.Sound("crack");
        story.Do(() => TakeOffWheels(cart));
        foreach (var side in new[] { -1, 1 })
        {
            var wheel = story.Add(s_wheel, new(X + (side * 100), story.Ground + 55), 110, order: 4).Appear();
            wheel.Act("roll", then: "roll").Slide(new(X + (side * 1200), story.Ground + 55), 2.6f);
        }
        foreach (var fallen in new[] { cart, papa })
            fallen.Slide(fallen.Middle - new Vector2(0, 70), 0.3f);
        story.Wait(0.6f);
        bimo.Say("Crash! The little cart is too weak.", "surprise");
        vezez.Say("Papa needs a big, strong wagon. I'll get one!", "correct");
        return story;
    }

    private static void TakeOffWheels(Actor cart)
    {
        foreach (var slot in new[] { "wheel1", "wheel2" })
            cart.Figure.Skeleton.SetAttachment(slot, null);
    }
}
