/*
 * Builds the stages of the bakery lesson, from dough to garden party, and hands each stage the
 * nodes it works with. Build registers the stages in the order of the story, each with a function
 * that furnishes it; helpers shared by several of them set up the kitchen, the baker, the oven,
 * the tray and the plates. The functions here fix places, sizes and drawing orders, and the stage
 * classes do the moving and the listening. Places are shuffled with the game's own random source,
 * while the numbers of biscuits, tools and ingredients stay fixed.
 */
using static Tovana.Contents.Coding.C0264.C0264_Stage01Item;

namespace Tovana.Contents.Coding.C0264;

/// <summary>A day in the bakery: dough is rolled, tools are tidied up, two creams are stirred, and eight biscuits are decorated for tea in the garden.</summary>
public sealed class C0264Scene : ChartScene
{
    /// <summary>How large a biscuit is that lies on a plate.</summary>
    public const float OnPlate = 170;

    /// <summary>
    /// The tables are given by the height of their far edge: a higher number brings the edge
    /// further up and leaves more room to work on. RowTop is the middle of the first row of the
    /// chart, and the others follow RowStep below one another.
    /// </summary>
    private const float BigTable = 70, SmallTable = 20, BakerSize = 1.15f, RowStep = 140, RowTop = 340;

    private static readonly Color s_table = Color.Rgb(0xC98F5E);

    private static readonly Picture s_glow = Picture.Draw("glow behind a tool", 200, 200, static p => p.Fill(Shape.Circle(96), Color.Rgb(0xFFE36E, 0.9f)));

    /// <summary>
    /// The two stirring stages share a class and differ in their lines and ingredients. Strawberry
    /// comes before chocolate here and in the decorating stage, but nothing there depends on that
    /// order, as creams are looked up by key.
    /// </summary>
    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, C0264_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3B8));
        scene.Stage<C0264_IntroStage>(AddDough);
        scene.Stage<C0264_IntroStage02>(static stage =>
        {
            Bakery(stage, SmallTable - 120, new(-560, -190));
            stage.oven = AddOven(stage.Node);
            stage.pan = AddTray(stage.Node, Biscuits.Raw);
        });
        scene.Stage<C0264_Stage01>(AddTools);
        scene.Stage<C0264_Stage02>(static stage =>
        {
            (stage.task, stage.reading, stage.praise) = (C0264_SoundKey.kr_c0264_mini_08, C0264_SoundKey.ReadStrawberry, C0264_SoundKey.kr_c0264_mini_12);
            // The first stirring turns this on and the second leaves it as the class has it.
            stage.showsHand = true;
            AddBowl(stage, Cream.Strawberry, (Bakeware.Dollop(Color.Rgb(0xFFF6E0)), Colors.Yellow, 3), (Cream.Strawberry.Topping, Colors.Red, 5));
        });
        scene.Stage<C0264_Stage02>(static stage =>
        {
            (stage.task, stage.reading, stage.praise) = (C0264_SoundKey.kr_c0264_mini_09, C0264_SoundKey.ReadChocolate, C0264_SoundKey.kr_c0264_mini_13);
            // Three kinds instead of two: AddBowl then makes the chart's cells smaller. There are
            // 2 + 2 + 5 = 9 things to drop, against 3 + 5 = 8 for the strawberry cream.
            AddBowl(stage, Cream.Chocolate, (Pictures.GlassOfMilk, Colors.Blue, 2), (Bakeware.Dollop(Color.Rgb(0xFFF6E0)), Colors.Yellow, 2), (Cream.Chocolate.Topping, Colors.Brown, 5));
        });
        scene.Stage<C0264_InteractionStage>(AddDecorating);
        scene.Stage<C0264_Stage04>(AddParty);
    }

    /// <summary>The baker stands behind her table.</summary>
    private static void Bakery(BakerStage stage, float edge, Vector2 baker)
    {
        // The baker has order 5, the table 10 and the things on it 11, so the table hides her
        // lower half. A thing's foot stands 50 below the far edge whatever its height: for the
        // flour at edge 20 the middle is 20 - 50 + 115 = 85, and the foot -30.
        Backdrops.Kitchen.AddTo(stage.Node);
        stage.baker = AddBaker(stage, baker, BakerSize);
        stage.Node.AddTabletop(s_table, order: 10, edge);
        foreach (var (thing, x, height) in new[] { ("flour", 800f, 230f), ("honey pot", 920, 150), ("butter", -870, 110) })
            stage.Node.Picture(Pictures.Get(thing), new(x, edge - 50 + (height / 2)), height, order: 11);
    }

    /// <summary>In the bakery her bubble is beside her hat, and among guests above it.</summary>
    private static VisualGuideObject AddBaker(BakerStage stage, Vector2 at, float size, Vector2? bubbleAt = null) =>
        VisualGuideObject.Add<VisualGuideObject>(stage.Node, Guests.Get("baker"), at, size, order: 5, bubbleAt ?? new(-235, 440));

    /// <summary>
    /// The dough, the flour, the pin and the arrow are placed from one middle, so they move
    /// together when it changes. Biscuits and cutters are children of the dough's node, and their
    /// places count from there.
    /// </summary>
    private static void AddDough(C0264_IntroStage stage)
    {
        var middle = new Vector2(0, -215);
        Bakery(stage, BigTable, new(-420, -80));
        stage.Node.Picture(Bakeware.Flour, middle, order: 12);
        var paste = new Node("dough", stage.Node) { LocalPosition = new(middle, 0) };
        paste.Area(new(900, 400));
        stage.paste = paste.Add<C0264_IntroPaste>(dough =>
        {
            dough.sheet = paste.Picture(Bakeware.Sheet, default, order: 15);
            // Biscuit i lies at place i from the start, and cutter i has its form but waits in the
            // middle of the dough. The two lists must keep the same order, or a star would be cut
            // with a heart.
            var places = Arrange.Rows(Biscuits.Count, 2, new(205, 190));
            dough.biscuits = [.. places.Select((at, i) => paste.Picture(Biscuits.Raw(i), at, 150, order: 17).Node)];
            dough.cutters = [.. places.Select((_, i) => paste.Picture(Bakeware.Cutter(Biscuits.FormOf(i)), default, 172, order: 20).Node)];
        });
        // The pin starts 220 below the middle of the dough, near its lower edge, and has an area
        // as large as its picture.
        var pin = stage.Node.Picture(Bakeware.RollingPin, middle - new Vector2(0, 220), order: 30).Node;
        pin.Area(new(760, 130));
        stage.stick = pin.Add<C0264_IntroStick>(stick => (stick.middle, stick.grain) = (middle.Y, pin.Picture(Bakeware.Grain, default, order: 31)));
        stage.arrow = stage.Node.Picture(Bakeware.WayToRoll, middle + new Vector2(590, 0), order: 25);
        // The rubbing is given the pin's own component, so the pin has to be made first.
        stage.rolling = Rubbing.Add(paste, 8, stage.stick);
        stage.rolling.isUpright = true;
        stage.rollingNoise = stage.Node.Add<Noise>();
        stage.completeParticle = stage.Node.Effect(Particles.Clear);
    }

    /// <summary>
    /// It starts closed, with the state set at once, so that a stage can open it later.
    /// </summary>
    private static SkeletonRenderer AddOven(Node parent)
    {
        var oven = parent.Figure(Rigs.Opener(Things.Oven(), Things.Oven(isOpen: true), 470), new(60, -130), order: 8);
        oven.State.Set(0, "closed", loop: true);
        return oven;
    }

    /// <summary>
    /// The caller's function says how biscuit i looks, raw before the oven and baked after it.
    /// Places and sizes are the same for both, so the tray comes back as it went in. The biscuits
    /// are its children and travel with it.
    /// </summary>
    private static Node AddTray(Node parent, Func<int, Picture> look)
    {
        var tray = parent.Picture(Things.BakingTray(), new(60, -330), order: 20).Node;
        foreach (var (i, at) in Arrange.Rows(Biscuits.Count, 2, new(150, 108)).Index())
            tray.Picture(look(i), at, 116, order: 22);
        return tray;
    }

    /// <summary>Four stars, three hearts and two bowls, each kind in a row of its own: a chart to hang things on.</summary>
    private static void AddTools(C0264_Stage01 stage)
    {
        Bakery(stage, SmallTable - 70, new(-560, -160));
        (EItemType Kind, Picture Look, float Height, Color Color, int Count, string Where)[] kinds =
        [
            (EItemType.Bowl, Things.Bowl(Colors.Blue), 84, Colors.Blue, 2, C0264_SoundKey.NotThereBowl),
            (EItemType.Heart, Bakeware.Cutter(Form.Heart), 128, Colors.Pink, 3, C0264_SoundKey.NotThereHeart),
            (EItemType.Star, Bakeware.Cutter(Form.Star), 128, Colors.Yellow, 4, C0264_SoundKey.NotThereStar),
        ];
        // For three kinds the board is 3 * 140 + 40 = 460 high, and its middle lies on the second
        // row, at 340 - 140 = 200. Another number of kinds would need another middle.
        stage.Node.Picture(Things.Board(740, (kinds.Length * RowStep) + 40), new(130, RowTop - RowStep), order: 6);
        // One place for each of the 2 + 3 + 4 = 9 tools, shuffled. Every tool takes one from the
        // queue, so no two lie on the same spot and the kinds are mixed.
        var table = new Queue<Vector2>(Game.Current.Random.Shuffle(Arrange.Rows(kinds.Sum(static kind => kind.Count), 2, new(210, 165))));
        var (rows, tools) = (new List<DropPlace>(), new List<C0264_Stage01Item>());
        foreach (var (i, kind) in kinds.Index())
        {
            var row = new Node($"row of {kind.Kind}", stage.Node) { LocalPosition = new(130, RowTop - (i * RowStep), 0) };
            row.Area(new(700, RowStep - 6));
            // From the left: place 0 is at -240 and place 3 at 240. Outlines and hung tools use
            // the same function, so a tool comes to lie on its outline.
            Vector2 Spot(int place) => new((place * 160) - 240, 0);
            for (var place = 0; place < kind.Count; place++)
                row.Picture(kind.Look.Silhouette(kind.Color.Lighter(0.4f)), Spot(place), kind.Height, order: 8);
            // A row has room for as many as there are of its kind, and takes a tool only if the
            // kinds match.
            rows.Add(row.Add<DropPlace>(own => (own.Room, own.Spot, own.Takes) = (kind.Count, Spot, piece => piece is C0264_Stage01Item tool && tool.itemType == kind.Kind)));
            for (var one = 0; one < kind.Count; one++)
            {
                var tool = stage.Node.Picture(kind.Look, table.Dequeue() + new Vector2(0, -300), kind.Height, order: 22).Node;
                tool.Area(new(150));
                tools.Add(tool.Add<C0264_Stage01Item>(own => (own.itemType, own.whereItHangs, own.highlight) = (kind.Kind, kind.Where, tool.Picture(s_glow, default, 150, order: 21))));
            }
        }
        (stage.rows, stage.items) = (rows, tools);
    }

    private static void AddBowl(C0264_Stage02 stage, Cream cream, params (Picture Look, Color Color, int Count)[] kinds)
    {
        var bowl = new Vector2(-380, -250);
        Bakery(stage, SmallTable, new(-430, -160));
        // The third kind gets smaller cells, 72 instead of 82, and the chart moves up by 25. The
        // kinds keep their order, because the bars are found by that index below.
        stage.graph = Graph.Add(stage.Node, new(265, kinds.Length > 2 ? 230 : 205), new(Cells: 5, Cell: kinds.Length > 2 ? 72 : 82, Lies: true, HasPictures: true), [.. kinds.Select(static kind => new GraphKind(kind.Look, kind.Color, kind.Count))], order: 6);
        stage.graph.Node.Get<SpriteRenderer>()!.OnPostsFrom(SmallTable - 20);
        stage.Node.Picture(Bakeware.Bowl, bowl, order: 12);
        stage.batter = stage.Node.Picture(Bakeware.Batter(cream.Color), bowl, order: 14);
        var inside = new Node("bowl", stage.Node) { LocalPosition = new(bowl, 0) };
        inside.Add<CircleCollider>(static area => (area.Radius, area.IsTrigger) = (Bakeware.BowlRadius, true));
        // Spreads the kinds into single things that remember their kind's index: three dollops
        // with 0, then five strawberries with 1.
        var ingredients = kinds.SelectMany(static (kind, i) => Enumerable.Repeat((kind.Look, Kind: i), kind.Count)).ToArray();
        // The first thing lands in the middle and the rest on a ring of 135 around it. With eight
        // things the ring has seven places, 360 / 7 or about 51 degrees apart.
        stage.bawl = inside.Add<DropPlace>(place => (place.Room, place.TakesAlong, place.Spot) = (ingredients.Length, true, i => i == 0 ? default : Angles.Towards(i * 360f / (ingredients.Length - 1)) * 135));
        var table = Game.Current.Random.Shuffle(Arrange.Rows(ingredients.Length, 2, new(172, 200)));
        stage.stage02DragItems = [.. ingredients.Zip(table, (ingredient, at) =>
        {
            var node = new Node(ingredient.Look.Name, stage.Node) { LocalPosition = new(at + new Vector2(330, -260), 0) };
            node.Area(new(140));
            // Each thing carries its bar of the chart along, and the look it takes on without
            // glass or paper.
            return node.Add<C0264_Stage02DragItem>(item => (item.look, item.unpacked, item.bar) = (node.Picture(ingredient.Look, default, 118, order: 20), Bakeware.Unpacked(ingredient.Look), stage.graph.Bars[ingredient.Kind]));
        })];
        stage.stirring = stage.Node.TurnRing(bowl, 185, cream.Sign);
        (stage.stirring.goal, stage.stirring.sound) = (3 * 360, "");
        // The whisk hangs on the ring's node, 150 above the middle. Its wires reach 156 down, so
        // they end close to the middle of the bowl.
        stage.stirring.Node.Picture(Bakeware.Whisk, new(0, 150), order: 39);
        stage.arrow = stage.Node.Picture(Bakeware.WayToStir, bowl, order: 38);
    }

    private static void AddDecorating(C0264_InteractionStage stage)
    {
        // What belongs to one half of the stage hangs on its own node, so that it can be switched
        // as a whole. Backdrop and baker hang on the stage and stay through both halves.
        var (kitchen, table) = (stage.phase1 = new Node("kitchen", stage.Node), stage.phase2 = new Node("table", stage.Node));
        Backdrops.Kitchen.AddTo(stage.Node);
        stage.baker = AddBaker(stage, new(-520, -100), BakerSize);
        kitchen.AddTabletop(s_table, order: 10, SmallTable - 120);
        stage.oven = AddOven(kitchen);
        stage.pan = AddTray(kitchen, Biscuits.Baked);
        stage.steam = kitchen.Effect(Particles.Smoke, at: new(60, 180));
        table.AddTabletop(s_table, order: 10, BigTable);
        stage.plates = new Node("plates", table) { LocalPosition = new(0, -110, 0) };
        Cream[] creams = [Cream.Strawberry, Cream.Chocolate];
        // The plates stand in a line, at 0, 540, 1080 and so on, under one node that slides. Both
        // icings are made for each biscuit, so the stage has nothing to draw after a choice: it
        // shows one of them. The list's index is the biscuit's number.
        stage.icings = [.. Enumerable.Range(0, Biscuits.Count).Select(i =>
        {
            var plate = AddPlate(stage.plates, i, new(i * C0264_InteractionStage.Apart, 0), 290);
            return creams.ToDictionary(static cream => cream, cream => plate.Picture(Biscuits.Icing(i, cream), default, 230, order: 33).Node);
        })];
        // Chance decides which cream is on the left. Both bags wait at the same place above the
        // first plate, where the biscuit in turn stands.
        stage.choices = creams.Zip(Game.Current.Random.Shuffle([-210f, 210f])).ToDictionary(static choice => choice.First, choice =>
        {
            var bowl = table.Picture(Bakeware.Full(choice.First), new(choice.Second, -395), 240, order: 40).Node;
            bowl.Area(new(230));
            return (bowl, table.Picture(Bakeware.PipingBag(choice.First.Color), new(0, 90), order: 50).Node);
        });
        stage.completeParticle = stage.Node.Effect(Particles.Clear);
    }

    /// <summary>A plate with a biscuit.</summary>
    private static Node AddPlate(Node parent, int biscuit, Vector2 at, float size)
    {
        // The biscuit is the plate's child and takes 0.8 of its size: 232 on a plate of 290, and
        // 168 on one of 210.
        var plate = parent.Picture(Bakeware.Plate, at, size, order: 30).Node;
        plate.Picture(Biscuits.Baked(biscuit), default, size * 0.8f, order: 32);
        return plate;
    }

    private static void AddParty(C0264_Stage04 stage)
    {
        Backdrops.Park.AddTo(stage.Node);
        stage.baker = AddBaker(stage, new(-590, -160), 1.05f, bubbleAt: new(20, 605));
        stage.guests = [.. new[] { (Cast.Dozo, 590f), (Cast.Vezo, 830), (Cast.Bimo, -840) }.Select(guest => stage.Node.Figure(guest.Item1, new(guest.Item2, -70), order: 6))];
        stage.Node.AddTabletop(Colors.Blue.Lighter(0.5f), order: 10, SmallTable - 40, ShapePattern.Dots);
        // The stage gets the number on each board, found by its cream, and not the board itself.
        stage.counters = new[] { (Cream.Strawberry, -345f), (Cream.Chocolate, 345) }.ToDictionary(static one => one.Item1, one =>
        {
            var board = stage.Node.Picture(Things.Board(170, 300), new(one.Item2, 190), order: 3).OnPosts().Node;
            board.Picture(one.Item1.Topping, new(0, 70), 120, order: 4);
            return board.Words("0", new(0, -70), 120, Colors.Ink, order: 4);
        });
        var places = Game.Current.Random.Shuffle(Arrange.Rows(Biscuits.Count, 2, new(330, 205)));
        // The places are shuffled and the biscuits are not: cookie i keeps its number and so its
        // form, wherever it lies. The stage can match it with what was chosen for biscuit i.
        stage.cookies = [.. places.Select((at, i) =>
        {
            var plate = AddPlate(stage.Node, i, at + new Vector2(0, -265), OnPlate + 40);
            plate.LocalAngles = new(0, 0, Game.Current.Random.Range(-10f, 10f));
            plate.Area(new(OnPlate + 40));
            // The glow is 240 wide behind a plate of 210 and has order 29 against 30, so it shows
            // as a rim.
            return plate.Add<C0264_Stage04Cookie>(cookie => cookie.highlightImage = plate.Picture(s_glow, default, OnPlate + 70, order: 29));
        })];
        (stage.pieShowPos, stage.pieHidePos) = (new(0, 200), new(0, -420));
    }
}
