namespace Tovana.Contents.Exp.E2061;

/// <summary>Fills the café. What is needed stands where the child begins; more guests sit further on.</summary>
internal static class CafeRoom
{
    private const float Width = 1100, GuestHeight = 400, Floor = -505, TableY = -455, SeatApart = 280, SeatHeight = 90, FarTable = 1500, ForAFinger = 96;
    private const int Behind = 2, OnCounter = 10, Chairs = 20, Sitting = 22, Table = 30, Standing = 40;

    public static void Fill(E2061_Stage2 stage)
    {
        var node = stage.Node;
        Cafe.Counter.AddTo(node);
        Cafe.Tables.AddTo(node).Node.LocalPosition = new(Backdrop.Width, 0, 0);
        var ground = new Node("room", node) { LocalPosition = new(Width / 2, 0, 5) };
        ground.Area(new(Width + 2600, 1080));
        stage.dragRoot = ground.Add<BackgroundDrag>(static drag => (drag.minPositionX, drag.maxPositionX) = (0, Width));

        var machine = OnTop(CafeThings.CoffeeMachine, -560, 300);
        machine.Add<E2061_Cafe>(cafe =>
        {
            var cup = Food(machine.Picture(CafeThings.Cup, CafeThings.CupPlace, 100, OnCounter + 2).Node, isDrink: true, E2061_SoundKey.ForAGuest);
            cup.isMade = true;
            (cafe.drinkCol, cafe.steam) = (cup.piece, machine.Effect(Particles.Puff, at: new(0, -20), order: OnCounter + 3));
        });
        var strawberry = Food(OnTop(CafeCakes.Strawberry, -300, 200), isDrink: false, E2061_SoundKey.TouchStrawberry);
        var chocolate = Food(OnTop(CafeCakes.Chocolate, -55, 200), isDrink: false, E2061_SoundKey.TouchChocolate);
        var juice = Food(OnTop(Things.Glass(0.8f, Colors.Orange), 125, 170), isDrink: true, E2061_SoundKey.TouchJuice);
        var till = Changing(OnTop(CafeThings.Till(0), 300, 300), Enumerable.Range(1, 3).Select(static lines => (CafeThings.Till(lines), E2061_SoundKey.e2061_cal)));
        till.Get<E2061_ClickPlayObject>()!.ends = true;
        var lamp = Changing(node.Picture(CafeThings.Lamp(false), new(-180, 370), 420, Behind).Node, [(CafeThings.Lamp(true), E2061_SoundKey.e2061_light_on), (CafeThings.Lamp(false), E2061_SoundKey.e2061_light_off)]);
        lamp.Area(new(190, 130), new(0, -50));
        var fridge = Changing(OnFloor(CafeThings.Fridge(false), 1180, 560), [(CafeThings.Fridge(true), E2061_SoundKey.e0562_refrigerator_1), (CafeThings.Fridge(false), E2061_SoundKey.e0562_refrigerator_2)]);
        var oven = Changing(OnFloor(CafeThings.Oven(false), 890, 420), [(CafeThings.Oven(true), E2061_SoundKey.e2061_oven_open), (CafeThings.Oven(false), E2061_SoundKey.e2061_oven_close)]);
        Fill(fridge, CafeThings.InFridge);
        Fill(oven, CafeThings.InOven);
        stage.bell = OnTop(Pictures.Get("bellhop bell"), 500, 130);

        node.Picture(CafeThings.Table, new(0, TableY), order: Table);
        // Each guest has a chair of its own, in the color of what it wears or of its fur.
        stage.characters =
        [
            Guest(node, Cafe.FirstGuest, -500, E2061_SoundKey.kr_E2061_cus1_01, Seat(node, -SeatApart / 2, Color.Rgb(0xF7B84B))),
            Guest(node, Cafe.SecondGuest, 500, E2061_SoundKey.kr_E2061_cus2_01, Seat(node, SeatApart / 2, Color.Rgb(0xEE92B4))),
        ];
        stage.things = TellingThings.Add(node, stage.bell, enough: 5, machine, strawberry.Node, chocolate.Node, juice.Node, till, lamp, oven, fridge);
        stage.things.goOn = E2061_SoundKey.kr_E2061_bi_04;
        stage.grip = new Node("grip", ground) { LocalPosition = new(0, 130, 0) };
        node.Picture(CafeThings.Table, new(FarTable, TableY), order: Table);
        // Two wait for a seat, two have one.
        stage.others = [.. new[] { (Cafe.ThirdGuest, 800f, false), (Cast.Zoder, 1010, false), (Cast.Rudov, FarTable - 130, true), (Cast.Vovev, FarTable + 130, true) }.Select(guest =>
        {
            var (who, x, sits) = guest;
            var figure = node.Figure(who, new(x, sits ? Floor + SeatHeight : Floor), order: sits ? Sitting : Standing, height: GuestHeight);
            figure.Node.Area(new(200, 240), new(0, 270));
            HungryGuest.Add(figure, Standing + 5);
            return figure;
        })];

        Node OnTop(Picture thing, float x, float height) => Touchable(node.Picture(thing, new(x, Cafe.Top + (height / 2)), height, OnCounter).Node, thing, height);

        Node OnFloor(Picture thing, float x, float height) => Touchable(node.Picture(thing, new(x, -250 + (height / 2)), height, Behind).Node, thing, height);
    }

    private static Node Touchable(Node node, Picture thing, float height)
    {
        node.Area(new(MathF.Max(110, thing.Size.X * height / thing.Size.Y), MathF.Max(110, height)));
        return node;
    }

    /// <summary>Whoever opens it can carry what is in there to a guest, too.</summary>
    private static void Fill(Node furniture, IReadOnlyList<(string Food, Vector2 At, float Height)> inside)
    {
        var door = furniture.Get<E2061_ClickPlayObject>()!;
        var size = furniture.Get<SpriteRenderer>()!.Bounds.Height / door.steps[0].Look.Size.Y;
        foreach (var (food, at, height) in inside)
        {
            var node = furniture.Parent!.Picture(Pictures.Get(food), furniture.LocalPosition.AsVector2() + (at * size), height * size, Behind + 1).Node;
            node.Area(new(ForAFinger));
            node.IsSwitchedOn = false;
            door.inside.Add(Food(node, isDrink: food is "glass of milk" or "beverage box", E2061_SoundKey.ForAGuest));
        }
    }

    private static Node Changing(Node node, IEnumerable<(Picture Look, string Sound)> steps) => node.Add<E2061_ClickPlayObject>(thing => thing.steps = [.. steps]).Node;

    private static E2061_Food Food(Node node, bool isDrink, string line) =>
        node.Add<E2061_Food>(food => (food.piece, food.isDrink, food.line) = (node.Add<LoosePiece>(), isDrink, line));

    /// <summary>Whoever sits here is seen behind the table.</summary>
    private static Node Seat(Node stage, float x, Color color)
    {
        stage.Picture(CafeThings.ChairBack(color), new(x, -235), order: Chairs);
        var seat = new Node("chair", stage) { LocalPosition = new(x, -300, 0) };
        seat.Area(new(250, 360));
        seat.Add<DropPlace>(static place =>
        {
            (place.LetsGo, place.Wants) = (true, static _ => false);
            place.Takes = static piece => piece.Node.Get<E2061_CafeCharater>() is not null;
            place.Spot = static _ => new(0, Floor + SeatHeight + 300);
        });
        return seat;
    }

    private static E2061_CafeCharater Guest(Node stage, SkeletonData who, float x, string wish, Node chair)
    {
        var figure = stage.Figure(who, new(x, Floor), order: Standing, height: GuestHeight);
        figure.Node.Area(new(190, 360), new(0, 190));
        HungryGuest.Add(figure, Standing + 5);
        return figure.Node.Add<E2061_CafeCharater>(guest =>
        {
            (guest.anim, guest.dragEventObject) = (figure, figure.Node.Add<LoosePiece>());
            (guest.wish, guest.floor, guest.depth, guest.chair) = (wish, Floor, Standing - Sitting, chair);
        });
    }
}
