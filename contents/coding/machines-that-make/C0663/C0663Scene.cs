/*
 * Builds the lecture: one intro stage and then one play stage for each round. A round's program is
 * the source of everything else: FloorData.For turns it into the floors' first and wanted states,
 * and it is also the answer and the number of slots. House and plan are made from the same floors
 * and roof colour, so they agree. The Add methods create the nodes and pictures and hang the
 * controllers on them, which the stages then drive.
 */
using Do = Tovana.Contents.Coding.C0663.EPrinterAction;

namespace Tovana.Contents.Coding.C0663;

/// <summary>A machine prints houses, floor by floor and wherever somebody wants to live.</summary>
public sealed class C0663Scene : CodingScene
{
    /// <summary>
    /// Posts stand 256 to either side of the house, at 44 and 556, which leaves the owner at -98
    /// and the plan at -470 outside the printer. House and Printer are drawing orders: the parts of
    /// the house use 9 to 18, the owner 20, the printer starts from 30 and the smoke is at 60.
    /// </summary>
    private const float HouseX = 300, Ground = -205, PostFromHouse = 256, PrinterRest = 392, PlanX = -470, PlanY = 26, PlanHeight = 350, OwnerX = -98;
    private const int Posts = 4, House = 10, Printer = 30;

    /// <summary>
    /// One look for each action, shared by the bubbles, the printer's heads and the blocks, so that
    /// a child recognises the tool.
    /// </summary>
    private static readonly IReadOnlyDictionary<EPrinterAction, (Picture Look, Color Color)> s_blocks = new Dictionary<EPrinterAction, (Picture, Color)>
    {
        [Do.Cement] = (Things.Nozzle(Things.Cement), Colors.Blue),
        [Do.Paint] = (Things.WideBrush(), Colors.Green),
        [Do.MoveUp] = (Things.Button(Symbol.Up, Colors.Orange), Colors.Yellow),
    };

    /// <summary>
    /// Each MoveUp divides the work of one floor from the next, and a house has three floors, so a
    /// program may hold two of them at most. Floors that a program doesn't reach are the lowest
    /// ones and are finished from the start. Paint, MoveUp, Cement has two pieces: the ground floor
    /// is already painted, the middle one goes from cement to paint, and the top one from empty to
    /// cement.
    /// </summary>
    private static readonly Round[] s_rounds =
    [
        new([Do.Cement, Do.Paint], Cast.Dodu, Backdrops.ConstructionSite, C0663_SoundKey.NarStage1Start, C0663_SoundKey.C0663StageClear),
        new([Do.Paint, Do.MoveUp, Do.Cement], Cast.Rudov, Backdrops.Pasture.In(Season.Summer), C0663_SoundKey.NarStage2Start, C0663_SoundKey.C0663StageClear2Nd),
        new([Do.Cement, Do.MoveUp, Do.Cement, Do.Paint], Cast.Komi, Backdrops.Park.In(Season.Autumn), C0663_SoundKey.NarStage3Start, C0663_SoundKey.C0663StageClear3Rd),
        new([Do.Cement, Do.Paint, Do.MoveUp, Do.Cement, Do.Paint], Cast.Ziri, Backdrops.SnowField, C0663_SoundKey.NarStage4Start, C0663_SoundKey.C0663StageClear4Th),
        new([Do.Paint, Do.MoveUp, Do.Cement, Do.MoveUp, Do.Cement, Do.Paint], Cast.Vezo, Backdrops.Bay, C0663_SoundKey.NarStage5Start, C0663_SoundKey.NarLectureClear1St),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE6B8));
        scene.Stage<C0663LectureIntro>(static stage =>
        {
            Backdrops.ConstructionSite.AddTo(stage.Node);
            var (colors, roof) = Paints();
            // The same steps, in the same order, as C0663LectureIntro.Run carries out; change both
            // together.
            var floors = FloorData.For([Do.Cement, Do.MoveUp, Do.Cement, Do.Paint], colors);
            stage.house = AddHouse(stage.Node, floors, roof);
            stage.printer = AddPrinter(stage.Node);
            // The controller isn't kept, since nothing goes wrong in the intro; its OnCreate hides
            // the marks.
            AddPlan(stage.Node, floors, roof);
            stage.guide = Builder(stage.Node, new(-1150, Ground - 60), 1.1f, order: 40);
            stage.place = new(-110, Ground - 60);
            stage.bubbles = s_blocks.ToDictionary(static block => block.Key, block => stage.Node.Picture(block.Value.Look.InBubble(0), new(-110, 325), 200, order: 41).Node);
        });
        // Shuffled once, before the loop, so that the blocks keep their order through all the
        // rounds.
        var blocks = Game.Current.Random.Shuffle(s_blocks);
        foreach (var round in s_rounds)
            scene.Stage<C0663PlayStage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                var (colors, roof) = Paints();
                var floors = FloorData.For(round.Program, colors);
                stage.house = AddHouse(stage.Node, floors, roof);
                stage.printer = AddPrinter(stage.Node);
                stage.blueprint = AddPlan(stage.Node, floors, roof);
                stage.owner = stage.Node.Figure(round.Owner, new(OwnerX, Ground), height: 300, order: 20);
                if (round == s_rounds[0])
                    stage.owner.Wear(Things.HardHat(Colors.Blue));
                var builder = Builder(stage.Node, new(-560, -520), 1.2f, order: 600);
                stage.guide = builder.Node.Add<ProgrammingGuide>(guide => guide.figure = builder);
                (stage.task, stage.clear) = (round.Task, round.Clear);
                // Only the first round shows the hand and the answer in the slots.
                stage.showsHand = stage.showsAnswerInSlots = round == s_rounds[0];
                // With a goodbye the guide stays and says it; the empty default in the other
                // rounds makes Succeed send the guide away.
                if (round == s_rounds[^1])
                    stage.goodbye = C0663_SoundKey.NarPawnLectureClear1St;
                stage.answer = [.. round.Program.Select(static action => (ScriptStep)action)];
                // One slot for each step, so the slots are filled exactly by the program.
                stage.AddSlots(round.Program.Length, [.. blocks.Select(static block => new BlockKind(block.Key, block.Value.Look, block.Value.Color))]);
                stage.AddHint();
            });
    }

    /// <summary>Other colours in each house: one a floor, and one for the roof.</summary>
    private static (Color[] Floors, Color Roof) Paints()
    {
        // Four colours are taken from one shuffled list, so floors and roof don't share an entry.
        // A floor that stays grey still uses up its colour.
        var colors = Game.Current.Random.Shuffle(Colors.Eight.Where(static color => color != Colors.Brown));
        return (colors[..3], colors[3]);
    }

    private static SkeletonRenderer Builder(Node stage, Vector2 at, float size, int order)
    {
        var builder = stage.Figure(Cast.Vezez, at, size, order);
        builder.Wear(Things.HardHat());
        return builder;
    }

    private static C0663HouseController AddHouse(Node stage, FloorData[] floors, Color roof)
    {
        var node = new Node("house", stage) { LocalPosition = new(HouseX, Ground, 0) };
        // The smoke hangs on the stage and not on the house, because CollapseAsync places it by
        // the floor's Area, which is in world coordinates and not relative to the house.
        var smoke = new Node("smoke", stage);
        return node.Add<C0663HouseController>(house =>
        {
            // The index becomes floorNumber, which NextFloor uses to look up the floor above, so
            // the list has to run from the ground up. Each floor is placed by its middle: half a
            // storey up for the first, one and a half for the second.
            house.floors = [.. floors.Select((floor, i) => AddFloor(node, i, floor, new(0, (i + 0.5f) * Things.StoreyHeight)))];
            house.explosions = smoke.Add<PlavoParticleComponentPool>(pool => pool.prefab = smoke.Effect(Particles.Burst, order: 60));
            house.decoration = new Node("decoration", node);
            // Only the ground floor gets a door.
            for (var i = 0; i < floors.Length; i++)
                house.decoration.Picture(Things.StoreyOpenings(hasDoor: i == 0), new(0, (i + 0.5f) * Things.StoreyHeight), order: House + 5);
            house.decoration.Picture(Things.StoreyGable(roof), new(0, (floors.Length * Things.StoreyHeight) + (Things.StoreyRoof / 2)), order: House + 6);
        });
    }

    private static C0663HouseFloorController AddFloor(Node house, int number, FloorData data, Vector2 at)
    {
        var node = new Node("floor", house) { LocalPosition = new(at, 0) };
        var outline = node.Picture(Things.MissingStorey(), default, order: House - 1).Node;
        var (grey, paint) = (Things.Cement, data.PaintingColor);
        return node.Add<C0663HouseFloorController>(floor =>
        {
            (floor.data, floor.floorNumber, floor.outline) = (data, number, outline);
            // The key is the work and the status before it. The first two are the right coats, and
            // Renew finds them by equal enum numbers: Cement and Empty are both 0, Paint and
            // Cement both 1. A floor that starts as Paint therefore shows both. The other three
            // are spoilt coats and lie on top. Paint on an empty floor has no entry, so StartPrint
            // gives null. The entry for cement on an empty floor must stay, as Area reads its
            // bounds.
            floor.coats = new Dictionary<(EPrinterAction, EFloorStatus), SideFill>
            {
                [(Do.Cement, EFloorStatus.Empty)] = Coat(Things.Storey(), 0),
                [(Do.Paint, EFloorStatus.Cement)] = Coat(Things.Storey(paint), 1),
                [(Do.Cement, EFloorStatus.Cement)] = Coat(Things.SpoiltStorey(grey, grey.Darker(0.3f)), 2),
                [(Do.Cement, EFloorStatus.Paint)] = Coat(Things.SpoiltStorey(paint, grey), 2),
                [(Do.Paint, EFloorStatus.Paint)] = Coat(Things.SpoiltStorey(paint, paint.Darker(0.35f)), 2),
            };
            floor.incorrectMark = Mark(node, default, 110, House + 8);
        });

        SideFill Coat(Picture look, int above) => SideFill.Add(node, look, default, order: House + above);
    }

    private static C0663PrinterController AddPrinter(Node stage)
    {
        var area = Rect.FromEdges(HouseX - PostFromHouse, Ground - 14, HouseX + PostFromHouse, PrinterRest);
        var frame = PrinterFrame.Add(stage, area, Posts, Printer, Colors.Orange, (Do.Cement, s_blocks[Do.Cement].Look), (Do.Paint, s_blocks[Do.Paint].Look));
        // The rest lies the head's reach below the top of the frame; DoActionAsync also uses its
        // height as the limit for going up.
        return frame.Node.Add<C0663PrinterController>(printer => (printer.frame, printer.rest) = (frame, new(HouseX, PrinterRest - PrintingHead.Reach)));
    }

    /// <summary>The finished house on a blue sheet.</summary>
    private static C0663BlueprintController AddPlan(Node stage, FloorData[] floors, Color roof)
    {
        var plan = stage.Picture(Things.Blueprint(372, 404), new(PlanX, PlanY), order: House).OnPosts().Node;
        // TargetColor is grey for a floor that is to stay cement, so the plan tells which floors
        // need paint.
        var house = Things.House(roof, [.. floors.Select(static floor => floor.TargetColor)]);
        plan.Picture(house, default, PlanHeight, order: House + 1);
        // Scale from the house's own size to the plan, so that the marks land on the small
        // storeys.
        var size = PlanHeight / house.Size.Y;
        // The picture is centred on the plan, so its foot is at -175, and the middles of the
        // storeys are counted up from there. The order has to follow floorNumber, by which Fail
        // picks the mark.
        return plan.Add<C0663BlueprintController>(blueprint => blueprint.incorrectMarks =
            [.. floors.Select((_, i) => Mark(plan, new(0, (-PlanHeight / 2) + ((i + 0.5f) * Things.StoreyHeight * size)), 80, House + 2))]);
    }

    /// <summary>
    /// Serves both the floor itself, at 110, and the smaller plan, at 80.
    /// </summary>
    private static SpriteRenderer Mark(Node parent, Vector2 at, float height, int order) => parent.Picture(Things.Button(Symbol.Close, Colors.Red), at, height, order);

    /// <summary>What has to be programmed, and for whom.</summary>
    private sealed record Round(EPrinterAction[] Program, SkeletonData Owner, Backdrop Place, string Task, string Clear);
}
