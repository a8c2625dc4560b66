namespace Tovana.Contents.Exp.E0962;

/// <summary>The story of a cold house, and of what makes it warm.</summary>
internal static class WinterStory
{
    private const float DoorHeight = 560, Beyond = 330;

    /// <summary>The order of those who have gone into the house.</summary>
    private const int Inside = -2;

    public static Backdrop Home => Backdrops.Room.In(Season.Winter);

    public static Backdrop HomeAtNight => Home.At(Daytime.Night);

    public static Backdrop House => Backdrops.HouseFront.In(Season.Winter).At(Daytime.Evening);

    /// <summary>The door of the cold house, held by its threshold.</summary>
    public static SkeletonData Door => Rigs.Opener(Things.Door(Colors.Green), OpenDoor, DoorHeight);

    public static Vector2 DoorAt { get; } = new(-20, House.Where(Place.Ground).Bottom);

    /// <summary>Warm light shines out of it.</summary>
    private static Picture OpenDoor => Picture.Draw("open door of a warm house", Things.Door().Size.X, Things.Door().Size.Y, static p =>
    {
        p.Fill(Craft.Box(0, -26, 208, 372), Paint.Linear(new(0, 160), new(0, -212), Color.Rgb(0xF7B45F), Color.Rgb(0xFFE3A8)));
        p.Draw(Things.Door(Colors.Green, open: 1), Rect.Around(default, Things.Door().Size));
    });

    /// <summary>The house and its open door without what one sees through it: whoever has gone in walks on behind it.</summary>
    private static Picture Wall(Backdrop house) => Picture.Draw("wall around an open door", Backdrop.Width, Backdrop.Height, p =>
    {
        var (door, scale) = (Things.Door(Colors.Green), DoorHeight / Things.Door().Size.Y);
        var middle = DoorAt + new Vector2(0, DoorHeight * (0.5f - door.Foot));
        var way = Craft.Box(middle.X + (27 * scale), middle.Y - (26 * scale), 154 * scale, 372 * scale);
        p.Within(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height).Cut(way), p =>
        {
            p.Draw(house.ToPicture(), Rect.Around(default, new(Backdrop.Width, Backdrop.Height)));
            p.Draw(OpenDoor, Rect.Around(middle, door.Size * scale));
        });
    });

    public static Storyboard IsCold()
    {
        var (story, dodu, bimo) = AtHome(Home, isHot: false);
        dodu.Stay("shiver");
        dodu.Say("Brr! It's so cold, and we have no wood left.", "shiver");
        bimo.Say("But there's plenty of dung on the farm!", "correct");
        return story;
    }

    /// <summary>Dodu opens the door, and is the first to run in.</summary>
    public static Storyboard BringsItHome()
    {
        var (story, dodu, bimo) = Meet(House, doduAt: -330, bimoAt: 250);
        foreach (var x in new[] { -385, 365 })
            story.Add(Things.Window(), new(x, 20), 280);
        var door = story.Add(Door, DoorAt.X, DoorAt.Y, order: Inside - 1);
        Node wall = null!;
        story.Do(() =>
        {
            var look = Rigs.Prop(Wall(House.AsSeenFrom(door.Figure.Node)), Backdrop.Height);
            wall = new Node("wall", door.Figure.Node.Parent, active: false) { LocalPosition = new(0, -Backdrop.Height / 2, 0) };
            wall.Add<SkeletonRenderer>(own => (own.Data, own.SortingLayer, own.SortingOrder) = (look, SortingLayers.Object, Inside + 1));
        });
        var cart = story.Add(StoveRoom.FullCart, new(1400, story.Ground + 130), 340, order: 3);
        bimo.Enter();
        cart.Slide(new(560, story.Ground + 130), 1.7f);
        bimo.Say("Here comes your fuel!", "greeting");
        story.Sound("door");
        door.Act("open", "opened");
        dodu.Say("Hurry in! The farmer has already lit the stove.", "correct");
        story.Do(() => wall.IsSwitchedOn = true);
        foreach (var friend in new[] { dodu, bimo })
        {
            var beyond = DoorAt.X - MathF.CopySign(Beyond, friend.Place.X);
            friend.Run(DoorAt.X);
            story.Wait(0.8f);
            story.Do(() => friend.Figure.SortingOrder = Inside);
            friend.Run(beyond);
        }
        return story;
    }

    public static Storyboard WonderedAboutLight()
    {
        var (story, dodu, bimo) = AtHome(HomeAtNight, isHot: true);
        // No child is alone with a fire.
        story.Add(Guests.Get("farmer"), x: -640);
        dodu.Say("Now the whole house is warm. Thank you!", "clear");
        dodu.Think(Pictures.Get("light bulb")).Say("The farmer says that dung can make light, too.", "curious");
        bimo.Say("Light? I don't believe it!", "surprise");
        dodu.Think(null);
        return story;
    }

    /// <summary>On both sides of the stove.</summary>
    private static (Storyboard Story, Actor Dodu, Actor Bimo) AtHome(Backdrop room, bool isHot)
    {
        var (story, dodu, bimo) = Meet(room, doduAt: -400, bimoAt: 330);
        var stove = StoveRoom.Stove(isHot);
        story.Add(stove, StoveRoom.StoveMiddle, stove.Size.Y);
        return (story, dodu, bimo);
    }

    private static (Storyboard Story, Actor Dodu, Actor Bimo) Meet(Backdrop where, float doduAt, float bimoAt)
    {
        var story = new Storyboard(where);
        story.Music("BGM009", 0.2f);
        return (story, story.Add(Cast.Dodu, x: doduAt, order: 1), story.Add(Cast.Bimo, x: bimoAt, order: 2));
    }
}
