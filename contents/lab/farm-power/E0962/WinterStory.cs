namespace Tovana.Contents.Exp.E0962;

/// <summary>The story of a cold house, and of what makes it warm.</summary>
internal static class WinterStory
{
    public static Storyboard IsCold()
    {
        var (story, dodu, bimo) = Meet(Backdrops.Room.In(Season.Winter));
        dodu.Stay("shiver");
        dodu.Say("Brr! It's so cold, and we've got no wood left.", "shiver");
        bimo.Say("But there's plenty of dung on the farm!", "correct");
        return story;
    }

    public static Storyboard BringsItHome()
    {
        var (story, dodu, bimo) = Meet(Backdrops.HouseFront.In(Season.Winter).At(Daytime.Evening));
        var cart = story.Add(StoveRoom.FullCart, new(900, story.Ground + 130), 340, order: 2);
        cart.Slide(new(520, story.Ground + 130), 1.6f);
        bimo.Say("Here comes your fuel!", "greeting");
        dodu.Say("Hurry in! The farmer has already lit the stove.", "correct");
        story.Wait(0.3f);
        return story;
    }

    public static Storyboard WonderedAboutLight()
    {
        var (story, dodu, bimo) = Meet(Backdrops.Room.In(Season.Winter).At(Daytime.Night));
        dodu.Say("Now the whole house is warm. Thank you!", "clear");
        dodu.Think(Pictures.Get("light bulb")).Say("The farmer says that dung can make light, too.", "curious");
        bimo.Say("Light? I don't believe it!", "surprise");
        dodu.Think(null);
        return story;
    }

    private static (Storyboard Story, Actor Dodu, Actor Bimo) Meet(Backdrop where)
    {
        var story = new Storyboard(where);
        story.Music("BGM019", 0.2f);
        return (story, story.Add(Cast.Dodu, x: -210), story.Add(Cast.Bimo, x: 230, order: 1));
    }
}
