namespace Tovana.Contents.Exp.E0963;

/// <summary>The dung comes to the gas factory, and in the evening there is light on the farm.</summary>
internal static class LightStory
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    public const float LampsY = 390;

    private const float WorksHeight = 420, LampApart = 330;

    public static Storyboard Unloads()
    {
        var story = new Storyboard(Backdrops.Pasture);
        story.Add(MapPictures.GasWorks, new(-430, story.Ground + (WorksHeight / 2) - 20), WorksHeight);
        var bimo = story.Add(Cast.Bimo, x: 740, order: 3);
        var truck = story.Add(Vehicles.Get("dump truck"), x: -1250, order: 2);
        Actor[] load = [.. Enumerable.Range(0, 3).Select(i => story.Add(Pictures.Get("pile of poo"), new(20 - (i * 30), story.Ground + 230), 110, order: 3))];
        truck.Run(150);
        story.Wait(2.2f);
        bimo.Say("Into the tank with the dung!", "clear");
        truck.Act("work");
        story.Wait(0.7f);
        foreach (var lump in load)
        {
            lump.Appear().Hop(new(-330, story.Ground + 230));
            story.Wait(0.3f);
            lump.Vanish();
        }
        story.Sound("bubble");
        story.Effect(Particles.Bubbles, new(-430, story.Ground + 300));
        bimo.Say("It bubbles in there, and lots and lots of gas comes out!", "talk");
        return story;
    }

    public static Storyboard HasLight()
    {
        var (story, farmer, dodu) = AtHome();
        farmer.Say("My whole farm is lit up, and all of it from dung!", "dance");
        dodu.Say("Let's take a photo!", "correct");
        return story;
    }

    public static Storyboard ShowsThePhoto()
    {
        var (story, farmer, dodu) = AtHome(aside: 160);
        story.Music("BGM010", 0.2f);
        story.Cue(Photo);
        story.Sound("sparkle");
        dodu.Say("Look, there's our photo! You made light out of dung.", "correct");
        farmer.Say("I'll hang this photo up in my barn.", "smile");
        story.Wait(1);
        return story;
    }

    /// <summary>Goes on and on, until the child has chosen a face.</summary>
    public static Storyboard Wonders()
    {
        var story = new Storyboard(Backdrops.FarmYard.At(Daytime.Night));
        Lamps(story);
        var dodu = story.Add(Cast.Dodu, x: 0, y: -330, size: 1.7f, order: 2);
        dodu.Act("curious");
        story.Wait(2.4f);
        dodu.Act("greeting");
        story.Wait(2);
        return story;
    }

    /// <param name="aside">How far all stand to the right, where something needs room beside them.</param>
    private static (Storyboard Story, Actor Farmer, Actor Dodu) AtHome(float aside = 0)
    {
        var story = new Storyboard(Backdrops.FarmYard.At(Daytime.Night));
        Lamps(story);
        story.Add(Animals.Get("cow"), x: 620 + aside, y: story.Ground + 30, size: 0.9f);
        return (story, story.Add(Guests.Get("farmer"), x: 60 + aside, order: 2), story.Add(Cast.Dodu, x: 330 + aside, order: 2));
    }

    private static void Lamps(Storyboard story) => story.Add(LampString, new(0, LampsY), LampString.Size.Y, order: 1);

    /// <summary>Over the yard, from one side to the other.</summary>
    public static Picture LampString { get; } = Picture.Draw("string of lamps", 2300, 260, static p =>
    {
        var lamp = PlantPictures.Lamp(isOn: true);
        for (var x = -1150f; x < 1150; x += LampApart)
        {
            p.Stroke(Shape.Draw(o => o.Move(x, 90).Curve(x + 90, 20, x + LampApart - 90, 20, x + LampApart, 90)), Color.Rgb(0x55617C), 6);
            p.Draw(lamp, Rect.Around(new(x + (LampApart / 2), -6), new(150)));
        }
    });
}
