namespace Tovana.Contents.Exp.E0562;

/// <summary>Fills Zerodavi's room: its furniture, and what one sees in each piece from near.</summary>
internal static class RoomPieces
{
    /// <summary>Over all that lies in a piece of furniture.</summary>
    public const int EffectOrder = 80;

    private const int ViewOrder = 40, FriendOrder = 85;
    private const float Board = Views.Board, Aside = 205, PartSize = 0.95f, InfoSize = 1.35f, InfoWidth = 500;

    public static void Fill(E0562_Interactive1_Main stage)
    {
        Backdrops.Nursery.AddTo(stage.Node);
        stage.Node.Figure(Cast.Vezez, new(-610, -500), 1.15f, FriendOrder);
        stage.Node.Figure(Cast.Bimo, new(620, -500), 1.15f, FriendOrder, looksLeft: true);
        (stage.owner, stage.ownersPlace) = (stage.Node.Figure(Cast.Zerodavi, new(1400, -420), 1.1f, order: 12), new(330, -420));
        stage.buttons = stage.Node.Add<FilmButtons>();
        stage.clear = stage.Node.Effect(Particles.Confetti, order: EffectOrder);

        stage.closet = Furnish(stage, Rigs.Opener(Things.Wardrobe(), Things.Wardrobe(isOpen: true), 520), new(-300, -300), E0562_SoundKey.e0562_closet, Views.Wardrobe);
        stage.table = Furnish(stage, Rigs.Opener(Things.Drawers(), Things.Drawers(open: 2), 330), new(90, -310), E0562_SoundKey.e0562_drawer_1, Views.Drawer);
        stage.refrigerator = Furnish(stage, Rigs.Opener(Things.Fridge(Colors.Yellow), Things.Fridge(Colors.Yellow, isOpen: true), 450), new(400, -300), E0562_SoundKey.e0562_refrigerator_2, Views.Fridge);
        stage.box = Furnish(stage, Rigs.Opener(Things.Box(), Things.Box(isOpen: true), 230), new(130, -490), E0562_SoundKey.e0562_boxopen_2, Views.Box, order: 14);

        var biscuit = Decoy(stage.closet, "cookie", Departures.IsEaten, E0562_SoundKey.kr_E0562_po_02);
        var brush = Decoy(stage.table, "paintbrush", Departures.FliesOff, E0562_SoundKey.kr_E0562_po_05);
        stage.dumpling = Decoy(stage.refrigerator, "dumpling", Departures.IsNoUse, E0562_SoundKey.kr_E0562_bi_03, E0562_SoundKey.kr_E0562_py_02);
        (stage.dumpling.breath, stage.dumpling.nearness, stage.dumpling.isNamedAtOnce) = (1, 1.7f, true);
        Hide(stage.closet, ComputerParts.Processor, biscuit, E0562_SoundKey.kr_E0562_bi_01, E0562_SoundKey.kr_E0562_cpu_na_1);
        Hide(stage.table, ComputerParts.Memory, brush, E0562_SoundKey.kr_E0562_bi_02, E0562_SoundKey.kr_E0562_ram_na_1);
        Hide(stage.box, ComputerParts.GraphicsCard, null, E0562_SoundKey.kr_E0562_po_08, E0562_SoundKey.kr_E0562_gpu_na_01);

        Introduce(stage.closet, ComputerParts.Processor, GlobalStringKeyDefine.E0562_0, E0562_SoundKey.kr_E0562_po_03, E0562_SoundKey.kr_E0562_cpu_touch,
            E0562_SoundKey.kr_E0562_cpu_na_2, E0562_SoundKey.kr_E0562_cpu_na_3, E0562_SoundKey.kr_E0562_cpu_na_4, E0562_SoundKey.kr_E0562_cpu_na_5);
        Introduce(stage.table, ComputerParts.Memory, GlobalStringKeyDefine.E0562_1, E0562_SoundKey.kr_E0562_po_06, E0562_SoundKey.kr_E0562_ram_touch,
            E0562_SoundKey.kr_E0562_ram_na_2, E0562_SoundKey.kr_E0562_ram_na_3, E0562_SoundKey.kr_E0562_ram_na_4, E0562_SoundKey.kr_E0562_ram_na_5);
        Introduce(stage.box, ComputerParts.GraphicsCard, GlobalStringKeyDefine.E0562_2, E0562_SoundKey.kr_E0562_po_09, E0562_SoundKey.kr_E0562_gpu_touch,
            E0562_SoundKey.kr_E0562_gpu_na_02, E0562_SoundKey.kr_E0562_gpu_na_03, E0562_SoundKey.kr_E0562_gpu_na_04, E0562_SoundKey.kr_E0562_gpu_na_05);
    }

    private static E0562_Interactive1_RoomTouchItem Furnish(StageBase stage, SkeletonData furniture, Vector2 at, string sound, Picture inside, int order = 5)
    {
        var figure = stage.Node.Figure(furniture, at, order: order);
        figure.State.Set(0, "closed", loop: true);
        var area = furniture.Bounds;
        figure.Node.Area(new(MathF.Min(area.Width, 300), area.Height), new(0, area.Height / 2));
        var view = new Node("view", stage.Node) { LocalPosition = new(0, -20, 0), IsSwitchedOn = false };
        view.Picture(inside, default, order: ViewOrder);
        return figure.Node.Add<E0562_Interactive1_RoomTouchItem>(item => (item.figure, item.sound, item.view) = (figure, sound, view));
    }

    private static E0562_Interactive1_Decoy Decoy(E0562_Interactive1_RoomTouchItem place, string thing, Func<Node, CancellationToken, Task> way, params string[] lines)
    {
        var shade = place.view.Picture(Views.Shade, default, order: EffectOrder - 1);
        shade.Color = Color.White.WithAlpha(0);
        return place.view.Picture(Pictures.Get(thing), new(0, Board + 95), 200, ViewOrder + 2).Node.Add<E0562_Interactive1_Decoy>(decoy => (decoy.lines, decoy.way, decoy.shade) = (lines, way, shade));
    }

    /// <summary>Lays a part into a piece of furniture, to the left or to the right of what else lies there.</summary>
    private static void Hide(E0562_Interactive1_RoomTouchItem place, ShapeFriend friend, E0562_Interactive1_Decoy? decoy, string question, string greeting)
    {
        var side = decoy is null ? 0 : Game.Current.Random.Pick([-1, 1]);
        var part = LivingShape.Add(place.view, friend, new(side * Aside, Board - (friend.Outline.Bounds.Bottom * PartSize)), PartSize, ViewOrder + 2);
        part.Touchable(margin: 10);
        part.AddBrightEdge();
        if (decoy is not null)
        {
            decoy.Node.LocalPosition = new(-side * Aside, Board + 95, 0);
            BrightEdge.Add(decoy.Node);
        }
        place.inside = place.view.Add<E0562_Interactive1_Inside>(inside => (inside.part, inside.decoy, inside.question, inside.greeting) = (part, decoy, question, greeting));
    }

    /// <summary>What it says about itself covers the place where it lay.</summary>
    private static void Introduce(E0562_Interactive1_RoomTouchItem place, ShapeFriend friend, string word, string meaning, string task, params string[] more)
    {
        var sheet = new Node("info", place.view) { IsSwitchedOn = false };
        sheet.Picture(Views.Sheet, default, order: ViewOrder + 10);
        var figure = sheet.Figure(friend.Make(), new(0, -290), MathF.Min(InfoSize, InfoWidth / friend.Outline.Bounds.Width), ViewOrder + 12);
        place.inside!.info = sheet.Add<E0562_Interactive1_Info>(info =>
        {
            (info.figure, info.meaning, info.task, info.more) = (figure, meaning, task, new(more));
            info.word = WordBubble.Add(sheet, word, new(0, 255), ViewOrder + 14);
            info.telling = TellingThings.Add(sheet, button: new(340, -280), ViewOrder + 14, enough: 1, figure.Node);
        });
    }
}
