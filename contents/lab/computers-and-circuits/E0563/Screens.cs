namespace Tovana.Contents.Exp.E0563;

/// <summary>Puts the computer on its table, with friends around it, and fills its screen.</summary>
internal static class Screens
{
    private const int LaptopOrder = 10, IconOrder = LaptopOrder + 3, WindowOrder = IconOrder + 2, PieceOrder = 50, FriendOrder = 60, EffectOrder = 80;
    private const float LaptopSize = 0.95f, Aside = 0.85f, IconSize = 150;

    private static readonly Vector2 s_hinge = new(0, -110), s_button = new(620, -430);
    private static readonly IconType[] s_all = Enum.GetValues<IconType>();

    /// <summary>The screen with all apps, as one picture.</summary>
    public static Picture Desktop { get; } = Picture.Draw("desktop with apps", LaptopPictures.ScreenSize.X, LaptopPictures.ScreenSize.Y, static p =>
    {
        var wallpaper = Wallpaper;
        p.Draw(wallpaper, Rect.Around(default, wallpaper.Size));
        foreach (var (app, at) in s_all.Zip(Places))
            p.Draw(Apps.IconOf(app), Rect.Around(at, new(IconSize)));
    });

    private static Picture Wallpaper => LaptopPictures.Wallpaper(Colors.Green.Lighter(0.2f));

    /// <summary>Three above, two below.</summary>
    private static IEnumerable<Vector2> Places => [.. Arrange.Row(3, 230).Select(static at => at + new Vector2(0, 95)), .. Arrange.Row(2, 230).Select(static at => at - new Vector2(0, 95))];

    public static void ShowTwoApps(E0563_Interactive1 stage)
    {
        var screen = Set(stage, s_hinge, LaptopSize, Cast.Dozo, Cast.Zerodavi);
        stage.buttons = stage.Node.Add<FilmButtons>();
        stage.software = WordBubble.Add(stage.Node, GlobalStringKeyDefine.E0563_0, new(0, 340), EffectOrder);
        (stage.BimoIconRoot, stage.MessageIconRoot) = (Icon(screen, IconType.Bimo, new(-150, 0), 190), Icon(screen, IconType.Message, new(150, 0), 190));

        var play = stage.ScreenWindowRoot = AppWindow.Add(screen, IconType.Bimo, Colors.Yellow, WindowOrder);
        play.Room.Picture(Things.Tile("1", Colors.Red, 110), new(-230, 40), order: WindowOrder + 2);
        play.Room.Picture(Things.Tile("2", Colors.Blue, 110), new(230, 40), order: WindowOrder + 2);
        stage.player = play.Room.Figure(Cast.Bimo, new(0, -140), order: WindowOrder + 3, height: 270);

        var chat = stage.MessageRoot = AppWindow.Add(screen, IconType.Message, Colors.Green, WindowOrder);
        stage.messages = [.. new[] { ("waving-hand", -230f, 50f, -0.5f), ("red-heart", 230, 10, 0.5f), ("soccer-ball", -20, -50, -0.5f) }.Select(one =>
        {
            var message = chat.Room.Picture(Pictures.Get(one.Item1).InBubble(one.Item4), new(one.Item2, one.Item3), 190, WindowOrder + 2).Node;
            message.IsSwitchedOn = false;
            return message;
        })];
    }

    public static void OfferApps(E0563_Interactive2 stage)
    {
        var screen = Set(stage, new(235, -110), Aside);
        // It stands behind the table.
        var board = stage.Node.Picture(Things.Board(400, 440), new(-480, 165), order: 3).OnPosts();
        (stage.LeftIconRoot, stage.ComputerRoot) = (board.Node, screen.Parent!);
        stage.Node.Figure(Cast.Bimo, new(-470, -525), order: FriendOrder, height: 400);
        stage.desktop = new Node("places for apps", screen);
        stage.SlotItem = [.. Arrange.Row(3, 210).Select(at =>
        {
            var slot = stage.desktop.Picture(Things.Slot(170, 170, 44), at + new Vector2(0, 75), order: IconOrder).Node;
            slot.Area(new(200));
            return slot.Add<DropPlace>(static place => place.LetsGo = place.Exchanges = true);
        })];
        Vector2[] places = [new(-570, 300), new(-390, 300), new(-570, 165), new(-390, 165), new(-480, 30)];
        stage.DragItem = Game.Current.Random.Shuffle(s_all).Zip(places, (app, at) =>
        {
            var icon = Icon(stage.Node, app, at, 122, PieceOrder);
            icon.Area(new(128));
            return (Piece: icon.Add<LoosePiece>(), App: app);
        }).ToDictionary(static one => one.Piece, static one => one.App);
        stage.buttons = stage.Node.Add<FilmButtons>();
        stage.ButtonRoot = screen.Picture(Things.Button(Symbol.Play, Colors.Green, 150), new(0, -125), order: PieceOrder + 5).Node;
        stage.ButtonRoot.IsSwitchedOn = false;
        stage.film = screen.Picture(LaptopPictures.Wallpaper(Colors.Purple), default, order: WindowOrder).Node;
        stage.film.IsSwitchedOn = false;
        stage.dancers = [.. new[] { (Cast.Vezez, -230f), (Cast.Dozo, 0), (Cast.Vovev, 230) }.Select(one => stage.film.Figure(one.Item1, new(one.Item2, -190), order: WindowOrder + 2, height: 290))];
        stage.ClearEffect = stage.Node.Effect(Particles.Confetti, order: EffectOrder);
        stage.notes = stage.film.Effect(Particles.Notes, order: EffectOrder);
    }

    public static void ShowAllApps(E0563_Interactive3 stage)
    {
        var screen = Set(stage, s_hinge, LaptopSize, Cast.Bimo, Cast.Dozo);
        stage.TouchItem = Game.Current.Random.Shuffle(s_all).Zip(Places)
            .ToDictionary(one => Icon(screen, one.First, one.Second, IconSize), one => (one.First, stage.Node.Effect(Apps.EffectOf(one.First), order: EffectOrder)));
        stage.telling = TellingThings.Add(stage.Node, s_button, EffectOrder, enough: s_all.Length, [.. stage.TouchItem.Keys]);
        stage.telling.sound = "";
    }

    /// <summary>The laptop on its table, its screen on; friends stand behind the table on both sides.</summary>
    private static Node Set(StageBase stage, Vector2 hinge, float size, params SkeletonData[] friends)
    {
        Backdrops.Nursery.AddTo(stage.Node);
        foreach (var (i, friend) in friends.Index())
            stage.Node.Figure(friend, new(i == 0 ? -600 : 600, -300), 1.25f, order: 2);
        stage.Node.AddTabletop(Colors.Wood.Lighter(0.15f), order: 5);
        var screen = Laptop.Add(stage.Node, hinge, LaptopOrder, size).Screen;
        screen.Picture(Wallpaper, default, order: LaptopOrder + 2);
        return screen;
    }

    private static Node Icon(Node parent, IconType app, Vector2 at, float size, int order = IconOrder) => parent.Picture(Apps.IconOf(app), at, size, order).Node;
}
