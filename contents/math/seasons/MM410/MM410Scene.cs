using static Tovana.Contents.Math.MM410.EMM410_ObjectType;

namespace Tovana.Contents.Math.MM410;

/// <summary>Winter: friends get skis, skates and sledges; down the hills they slide, and on the rink they skate.</summary>
public sealed class MM410Scene : OpenWorldScene
{
    private const float Width = 3600, Farthest = -150, FriendSize = 0.58f, DriftHeight = 110;

    private static readonly Color s_snow = Color.Rgb(0xFAFDFF), s_shade = Color.Rgb(0xA9C6E2);

    private static readonly Vector2 s_pond = new(760, 150), s_pondAt = new(-330, -250);

    private static readonly Hill[] s_hills = [new(680, 1000, 270), new(-1330, 860, 230)];

    protected override void Build() => Build<MM410_Stage, ItemRecord>(Backdrops.Meadow.In(Season.Winter), Width, Farthest, static stage =>
    {
        stage.items = WinterThings.All;
        // The trees of the backdrop pass by more slowly than the hills: their roots lie under the snow, or a hill's edge would cut them.
        var drift = stage.Node.Picture(s_drift, new(0, Farthest - 4 - (DriftHeight / 2)));
        (drift.SortingLayer, drift.SortingOrder) = (SortingLayers.Background, 9);
        stage.slidingAreas = [.. s_hills.Select(hill => Slope(stage.Node, hill))];
        stage.skateArea = new Node("ice", stage.Node).Add<MM410_SkateArea>(area =>
        {
            area.dropArea = stage.Node.LandPlace(s_pondAt, Shape.Ellipse(Rect.Around(Vector2.Zero, s_pond)), DrawPond());
            area.playArea = Rect.Around(s_pondAt, s_pond * new Vector2(0.76f, 0.55f));
        });
        stage.basin = stage.skateArea.dropArea;
        AddFriends(stage);
        stage.AddTray(Color.Rgb(0xD6E6F6),
        [
            .. WinterThings.All.Select(item => new[] { item.InTray(stage.Node) }),
            [.. new[] { Snowman, SnowCastle1, SnowCastle2, SnowCastle3, SnowCastle4 }.Select(type => new ObjectPair((int)type, Look(type), () => Build(stage.Node, type)))],
            [InTray(stage, Ch3), InTray(stage, Ch4), InTray(stage, Ch5), InTray(stage, Ch6)],
            [InTray(stage, Dodu), InTray(stage, Vuda)],
        ]);
    });

    private static void AddFriends(MM410_Stage stage)
    {
        Wish(Vezo, new(150, -190), SnowSleigh, MM410_SoundKey.kr_mm410_na_00);
        Wish(Dozo, new(1290, -230), Snowball, MM410_SoundKey.kr_mm410_na_01);
        Live(Bimo, new(-900, -200)).Wishes(stage.Guides, MM410_SoundKey.kr_mm410_na_02, Look(Snowman), static type => type is >= (int)SnowCastle1 and <= (int)Snowman);
        Wish(Ch1, new(-620, -165), IceSleigh, MM410_SoundKey.kr_mm410_na_03);
        Wish(Veziz, new(-1620, -210), Ski, MM410_SoundKey.kr_mm410_na_04);
        // One skates from the beginning, so that everybody sees what the rink is for.
        Live(Ch2, new(-230, -250)).Item = WinterThings.Get(Skate);

        void Wish(EMM410_ObjectType type, Vector2 at, EMM410_ObjectType item, string line) =>
            Live(type, at).Wishes(stage.Guides, line, WinterThings.Get(item).Picture, found => found == (int)item, wantsItself: true);

        // He stays where he is, and needs nothing. Whoever is put down there stands before him.
        var watcher = stage.Node.Figure(Guests.InWinter("grandfather"), new(-100, Farthest + 10), FriendSize).Placeable<MM410_Object>(static own => (own.mm410ObjectType, own.destroyable) = (Watcher, false), MM410_SoundKey.kr_mm410_na_05, "greeting");
        watcher.BeginDragPredicate += static (_, _) => false;
        stage.watcher = watcher;
        watcher.Refused += watcher.Node.Get<PlavoOpenWorldReactionObject>()!.PlayReaction;

        MM410_Character Live(EMM410_ObjectType type, Vector2 at)
        {
            var friend = Friend(stage, type, at);
            friend.destroyable = false;
            stage.characters.Add(friend);
            return friend;
        }
    }

    /// <summary>Down to the left one comes to a stop before the hill.</summary>
    private static MM410_SlidingArea Slope(Node stage, Hill hill)
    {
        stage.Add(hill, s_snow, s_shade.Lighter(0.45f));
        // It marks the top, behind whoever stands there.
        stage.Picture(Pictures.Get("triangular flag"), new(hill.Middle + 70, Farthest + hill.Height + 44), 110, order: -400);
        return new Node("slope", stage).Add<MM410_SlidingArea>(area =>
        {
            area.topArea = Rect.FromEdges(hill.Middle - (hill.Width * 0.2f), Farthest + (hill.Height * 0.25f), hill.Middle + (hill.Width * 0.2f), Farthest + hill.Height + 10);
            area.bottomArea = Rect.FromEdges(hill.Middle - (hill.Width * 0.52f), -330, hill.Middle - (hill.Width * 0.24f), -230);
        });
    }

    private static SkeletonData Figure(EMM410_ObjectType type) => type switch
    {
        Ch1 => Guests.InWinter("girl"),
        Ch2 => Guests.Get("rabbit"),
        Ch3 => Guests.Get("polar bear"),
        Ch4 => Guests.InWinter("boy"),
        Ch5 => Guests.Get("raccoon"),
        Ch6 => Guests.Get("wolf"),
        Dodu => Cast.Dodu,
        Veziz => Cast.Veziz,
        Vezo => Cast.Vezo,
        Dozo => Cast.Dozo,
        Vuda => Cast.Vuda,
        _ => Cast.Bimo,
    };

    private static ObjectPair InTray(MM410_Stage stage, EMM410_ObjectType type) => new((int)type, Figure(type).ToPicture("greeting", 0.3f), () => Friend(stage, type, default));

    private static MM410_Character Friend(MM410_Stage stage, EMM410_ObjectType type, Vector2 at)
    {
        var figure = stage.Node.Figure(Figure(type), at, FriendSize).Node;
        figure.Add<PlavoOpenWorldReactionObject>(static own => own.openingAction = true);
        return figure.Add<MM410_Character>(own =>
        {
            (own.objectType, own.skateArea) = ((int)type, stage.skateArea);
            own.trail = new Node("track", figure).Add<TrailRenderer>(static track => (track.Time, track.Color, track.SortingOrder, track.IsEmitting) = (1.6f, s_shade.WithAlpha(0.6f), -20, false));
        });
    }

    private static Picture Look(EMM410_ObjectType type) => type == Snowman ? Pictures.Get("snowman without snow") : Things.SnowCastle(type - SnowCastle1);

    private static MM410_Object Build(Node stage, EMM410_ObjectType type) =>
        stage.Figure(Rigs.Prop(Look(type), 190), default).Placeable<MM410_Object>(own => own.mm410ObjectType = type, MM410_SoundKey.mm410_07_wobble);

    /// <summary>All along the land, and lost in it towards the front.</summary>
    private static readonly Picture s_drift = Picture.Draw("snowdrift", Width + 400, DriftHeight, static p =>
    {
        const float Half = (Width / 2) + 200, Wave = 400, Top = (DriftHeight / 2) - 16, Middle = -10;
        var snow = Shape.Draw(static o =>
        {
            o.Move(-Half, Middle).Line(-Half, Top);
            for (var x = -Half; x < Half; x += Wave)
                o.Curve(x + (Wave / 2), Top + 24, x + Wave, Top);
            o.Line(Half, Middle).Close();
        });
        p.Fill(snow, s_shade.Lighter(0.6f));
        p.Fill(snow.Move(0, -5).Common(snow), s_snow);
        p.Fill(Shape.Box(new(-Half, -DriftHeight / 2, 2 * Half, Middle + 1 + (DriftHeight / 2))), Paint.Linear(new(0, Middle), new(0, -DriftHeight / 2), s_snow, s_snow.WithAlpha(0)));
    });

    private static Picture DrawPond() => Picture.Draw("frozen pond", s_pond.X + 80, s_pond.Y + 70, static p =>
    {
        // Low boards around it: a rink.
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -10), s_pond + new Vector2(64, 50))), Colors.Red);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 2), s_pond + new Vector2(64, 50))), Color.White);
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, s_pond + new Vector2(20, 14))), Color.Rgb(0x8FC9EC));
        p.Within(Shape.Ellipse(Rect.Around(Vector2.Zero, s_pond)), static p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 12), s_pond)), Color.Rgb(0xB5E0F7));
            foreach (var (x, y, length) in new[] { (-260, -10, 120), (-120, 30, 90), (40, -36, 150), (180, 20, 110), (-60, -52, 70) })
                p.At(Matrix3x2.CreateRotation(0.35f) * Matrix3x2.CreateTranslation(x, y), p => p.Fill(Shape.Box(new(0, 0, length, 8), 4), Color.White.WithAlpha(0.7f)));
        });
    });
}
