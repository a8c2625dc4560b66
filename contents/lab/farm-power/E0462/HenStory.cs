namespace Tovana.Contents.Exp.E0462;

/// <summary>The story of the robot that doesn't know what a hen is.</summary>
internal static class HenStory
{
    private static readonly string[] s_hens = ["chicken", "brown hen", "black hen", "speckled hen", "crested hen"];

    public static Storyboard AsksForHens()
    {
        var story = Begin(Backdrops.FarmYard);
        var sheep = story.Add(Animals.Get("sheep"), x: 520);
        var robot = story.Add(Guests.Get("farm robot"), x: 200, order: 1);
        var farmer = story.Add(Guests.Get("farmer"), x: -330, order: 1);
        farmer.Say("Robot, please bring me a chicken!", "greeting");
        sheep.Enter().Face(robot);
        story.Wait(0.8f);
        robot.Say("Beep! Here's a chicken.", "correct");
        story.Sound("sheep");
        sheep.Act("surprise");
        farmer.Say("Oh no, that's a sheep!", "surprise");
        return story;
    }

    public static Storyboard BringsMoreCards()
    {
        var story = Begin(Backdrops.Orchard);
        var robot = story.Add(Guests.Get("farm robot"), x: 260);
        var vezez = story.Add(Cast.Vezez, x: -300);
        vezez.Hold(FarmPhotos.Card("pony", Colors.Blue));
        vezez.Enter().Say("Hello! I've got some more cards. But they aren't all chickens!", "greeting");
        robot.Say("I'm ready. Beep!", "clap");
        return story;
    }

    /// <summary>They run to their house in the evening. Somebody is left whom the robot doesn't know.</summary>
    public static Storyboard BringsTheHensHome()
    {
        var story = Begin(Backdrops.FarmYard.At(Daytime.Evening));
        var house = story.Add(HenHouse.Picture, new(520, story.Ground + 190), 420);
        var robot = story.Add(Guests.Get("farm robot"), x: -470, order: 1);
        Actor[] hens = [.. s_hens.Select((name, i) => story.Add(Animals.Get(name), x: -250 + (i * 125), y: story.Ground - (i % 2 * 70), order: 2 + (i % 2)))];
        robot.Say("A beak, feathers and two legs. You are chickens! Go home, please.", "greeting");
        story.Sound("hen");
        foreach (var hen in hens.Reverse())
        {
            hen.Run(400);
            story.Wait(0.4f);
        }
        foreach (var hen in hens.Reverse())
        {
            hen.Hop(house.Middle + HenHouse.Sill);
            story.Wait(0.5f);
            hen.Vanish();
        }
        var farmer = story.Add(Guests.Get("farmer"), x: 170, order: 1);
        farmer.Enter().Say("All my chickens are home! Thank you, robot.", "clap");
        var horse = story.Add(Animals.Get("horse"), x: -170, order: 3);
        horse.Enter().Face(robot);
        story.Sound("horse");
        robot.Say("And who are you? You don't look like a chicken!", "curious");
        return story;
    }

    private static Storyboard Begin(Backdrop place)
    {
        var story = new Storyboard(place);
        story.Music("BGM011", 0.2f);
        return story;
    }
}
