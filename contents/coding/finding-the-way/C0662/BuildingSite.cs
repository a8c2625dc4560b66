/*
 * Puts a complete building site onto a stage and returns the crane, through which the stages reach
 * all the machines. Add lays down the backdrop and tools, then makes the arm, lamp, truck, wood
 * stack, both buildings and the architect while it fills the crane's fields. Each call makes new
 * machines with their own progress. Materials stand left of the mast and each building at the
 * mirrored spot on its right, so a load can swing over without the trolley moving.
 */
namespace Tovana.Contents.Coding.C0662;

/// <summary>The site with its crane: on the left what it builds with, on the right what it builds.</summary>
internal static class BuildingSite
{
    private const float Ground = -195, CraneX = 25, JibY = 372, TruckSize = 0.46f, TowerSize = 0.8f, HutSize = 0.94f, Paper = 0.8f, Paleness = 0.22f;

    /// <summary>Where bricks and wood are taken. As far to the right of the crane something becomes of them.</summary>
    private const float BricksX = -480, WoodX = -195;

    /// <summary>
    /// From the truck's node to its load. AddTruck takes it off again, so that the load and not the
    /// node stands at BricksX: the node is at -480 + 52 = -428, the load at -428 - 52 = -480.
    /// </summary>
    private const float OnTruck = -52;
    /// <summary>
    /// The jib stays at 16, while what hangs on it changes between 17 and 13, to pass before or
    /// behind the mast at 14.
    /// </summary>
    private const int PlanOrder = 8, MastOrder = 14, JibOrder = 16, BuildingOrder = 18, TruckOrder = 22;

    /// <summary>
    /// Each colour gives a storey and also a level to build, so three colours and the roof take
    /// four loads of bricks.
    /// </summary>
    private static readonly Color[] s_floors = [Colors.Blue.Lighter(0.25f), Colors.Yellow, Colors.Green.Lighter(0.2f)];

    public static Backdrop Place { get; } = Backdrops.BuildingPlot.At(Daytime.Evening);

    public static C0662CraneController Add(Node stage)
    {
        Place.AddTo(stage);
        AddTools(stage);
        var node = new Node("crane", stage);
        var mast = CranePictures.Mast(JibY - Ground);
        node.Picture(mast, new(CraneX, (JibY + Ground) / 2), order: MastOrder);
        return node.Add<C0662CraneController>(crane =>
        {
            crane.arm = AddArm(node);
            crane.lamp = node.Picture(CranePictures.Light(JibY - Ground), new(CraneX, JibY), order: 50).Node;
            crane.lamp.IsSwitchedOn = false;
            crane.cargoTruck = AddTruck(stage);
            crane.woodStack = AddWoodStack(stage);
            crane.building = AddBuilding(stage, Things.House(Colors.Red, s_floors), BricksX, TowerSize, [.. s_floors.Select(static _ => Things.StoreyHeight), Things.StoreyRoof]);
            crane.house = AddBuilding(stage, SitePictures.Hut, WoodX, HutSize, 66, 78, 126);
            crane.architect = AddArchitect(stage);
        });
    }

    /// <summary>Lie where the blocks have been, for the photo; a script that runs covers them.</summary>
    private static void AddTools(Node stage)
    {
        // A picture is placed by its middle, so half its height is added to its feet: the bucket
        // goes to -500 + 60 = -440.
        foreach (var (name, x, feet, height) in new[] { ("bucket", -440f, -500f, 120f), ("toolbox", -290, -516, 150), ("brick", 260, -516, 80), ("brick", 340, -516, 80), ("brick", 300, -441, 80) })
            stage.Picture(Pictures.Get(name), new(x, feet + (height / 2)), height, TruckOrder);
    }

    private static CraneArm AddArm(Node crane)
    {
        // On the mast's axis at the height of the jib, since the crane measures reach and rope
        // from this node.
        var node = new Node("arm", crane) { LocalPosition = new(CraneX, JibY, 0) };
        return node.Add<CraneArm>(arm =>
        {
            arm.jib = node.Picture(CranePictures.Jib, default, order: JibOrder).Node;
            var hanging = new Node("hanging", node);
            arm.group = hanging.Add<SortingGroup>(static group => group.SortingLayer = SortingLayers.Object);
            (arm.orderBefore, arm.orderBehind) = (JibOrder + 1, MastOrder - 1);
            arm.rope = hanging.Picture(CranePictures.Rope, default).Node;
            arm.trolley = hanging.Picture(CranePictures.Trolley, default, order: 1).Node;
            // A carried load is put at this node's origin. Only the picture is raised by 12, which
            // leaves the load where it is.
            arm.hook = new Node("hook", hanging);
            arm.hook.Picture(CranePictures.Hook, new(0, 12), order: 3);
        });
    }

    private static C0662CargoTruckController AddTruck(Node stage)
    {
        var node = new Node("truck", stage) { LocalPosition = new(BricksX - OnTruck, Ground - 8, 0) };
        var figure = node.Figure(Vehicles.Get("truck"), default, TruckSize, TruckOrder);
        return node.Add<C0662CargoTruckController>(truck => (truck.figure, truck.cargoTemplate, truck.cargoAnchor) = (figure, SitePictures.Bricks, new(OnTruck, 66)));
    }

    private static C0662WoodStackController AddWoodStack(Node stage)
    {
        var stack = stage.Picture(SitePictures.WoodStack, new(WoodX, Ground + 38), order: TruckOrder - 2).Node;
        return stack.Add<C0662WoodStackController>(static own => (own.woodTemplate, own.top) = (SitePictures.Beams, new(0, 26)));
    }

    private static C0662BuildingController AddBuilding(Node stage, Picture whole, float materialX, float size, params IReadOnlyList<float> levels)
    {
        // For bricks 2 * 25 + 480 = 530, which is 505 from the mast, just like the truck's load.
        // The reach isn't changed during the swing, so at another distance the hook would miss the
        // building.
        var x = (2 * CraneX) - materialX;
        stage.Picture(SitePictures.Slab(whole.Size.X * size), new(x, Ground), order: PlanOrder - 1);
        // Pale, as it will be, like a plan on paper: else one sees the town through it.
        var (middle, height) = (new Vector2(x, Ground + 8 + (whole.Size.Y * size / 2)), whole.Size.Y * size);
        stage.Picture(whole.Silhouette(Color.White), middle, height, PlanOrder - 3).Color = Color.White.WithAlpha(Paper);
        stage.Picture(whole, middle, height, PlanOrder - 2).Color = Color.White.WithAlpha(Paleness);
        // Shares the plan's lower edge and scale, so that finished levels cover it. Levels are
        // given in the picture's units: the hut's 66 becomes 66 * 0.94 = 62.04 on the site.
        return C0662BuildingController.Add(stage, whole, new(x, Ground + 8), size, BuildingOrder, levels);
    }

    private static C0662ArchitectController AddArchitect(Node stage)
    {
        var figure = stage.Figure(Cast.Komi, new(-62, Ground - 8), order: TruckOrder + 2, height: 190);
        figure.Wear(Things.HardHat(Color.White));
        return figure.Node.Add<C0662ArchitectController>(own => own.figure = figure);
    }
}
