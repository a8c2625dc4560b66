using static Tovana.Contents.Math.MO576.Scripts.MO576_SoundKey;

namespace Tovana.Contents.Math.MO576;

/// <summary>Ten plants in three beds: they grow there, are sorted, and are woken by mowers that drive between them.</summary>
public sealed class MO576Scene : RoutesScene
{
    private const int Whole = 10, Room = 8, FrontOrder = 80;
    private const float BedsApart = 440, PieceHeight = 118;

    private static readonly string[] s_flowers = ["tulip", "sunflower", "rose"], s_vegetables = ["carrot", "ear-of-corn", "eggplant"], s_magic = ["cactus", "four-leaf-clover", "hibiscus"];

    private static readonly (string[] Kinds, string[] Reasons, int[] Counts, Backdrop Where, SkeletonData Gardener, string Grow, string Sort)[] s_gardens =
    [
        (s_flowers, [Tulips, Sunflowers, Roses], [5, 3, 2], Backdrops.Meadow.In(Season.Spring), Cast.Ziri, narr_0, narr_3),
        (s_vegetables, [Carrots, Corn, Aubergines], [4, 4, 2], Backdrops.FarmYard, Guests.Get("grandfather"), narr_6, narr_9),
        (s_magic, [Cactuses, Clover, Hibiscus], [3, 1, 6], Backdrops.FairyLand, Guests.Get("fairy"), narr_11, narr_13),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Room);

    public override IEnumerable<string> Sums => [.. ThreeParts(Whole), .. Enumerable.Range(2, 5).Select(static left => Split([left, Whole - 2 - left, 2])), .. s_gardens.Select(static garden => Split(garden.Counts))];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xCFE8A8));
        foreach (var garden in s_gardens)
        {
            scene.Stage<AddStage>(stage => Grow(stage, garden.Where, garden.Kinds, garden.Counts, garden.Grow, narr_1));
            scene.Stage<KindStage>(stage =>
            {
                (stage.reasons, stage.showsHow, stage.secondsUntilBack) = (garden.Reasons, true, 0.5f);
                Sort(stage, garden.Where, garden.Kinds, garden.Counts, garden.Gardener, garden.Sort);
            });
        }
        scene.Stage<AddStage>(static stage => Grow(stage, Backdrops.Castle, s_flowers, [Room, Room, Room], narr_15, narr_16));
        scene.Stage<RouteStage>(static stage => Wake(stage, Color.Rgb(0x9BD07A), s_flowers, narr_18, "house-with-garden", "fountain", "tent"));
        scene.Stage<AddStage>(static stage => Grow(stage, Backdrops.Space, s_magic, [Room, Room, Room], narr_21, narr_16));
        scene.Stage<RouteStage>(static stage =>
        {
            stage.endsQuietly = true;
            Wake(stage, Color.Rgb(0xD9B27C), s_vegetables, Vegetables, "hut", "tractor", "house");
        });
    }

    private static string Split(int[] counts) => $"{Whole} = {string.Join(" + ", counts)}";

    /// <summary>Each tap on a button lets a plant grow in its bed.</summary>
    private static void Grow(AddStage stage, Backdrop where, string[] kinds, int[] room, string story, string task)
    {
        (stage.whole, stage.room, stage.story, stage.task) = (Whole, room, story, task);
        (stage.givesFirst, stage.isNew, stage.marksFull) = (room.Sum() > Whole, room.Sum() == Whole, true);
        where.AddTo(stage.Node);
        var beds = Beds(stage.Node, 20, areRaised: true);
        var plants = kinds.Select(GrownPlants.Get).ToArray();
        var picked = kinds.Select(GrownPlants.Picked).ToArray();
        stage.total = CountTag.Add(stage.Node, null, new(0, 345), TrayOrder);
        stage.tags = [.. beds.Zip(picked, Sign)];
        stage.things = [.. beds.Select((bed, i) => Enumerable.Range(0, room[i]).Select(plant => Plant(bed, plants[i], plant)).ToArray())];
        stage.buttons = [.. beds.Select((bed, i) => AddButton(stage.Node, picked[i], PartColors[i], new(bed.LocalPosition.X, -385)))];
    }

    /// <summary>Plants of all kinds lie on a table, and each kind has its own bed.</summary>
    private static void Sort(KindStage stage, Backdrop where, string[] kinds, int[] counts, SkeletonData gardener, string story)
    {
        (stage.story, stage.task, stage.result, stage.isSplit, stage.showsPieces) = (story, narr_4, Split(counts), true, true);
        where.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(gardener, new(-540, -240), height: 500, order: FriendOrder);
        var total = CountTag.Add(stage.Node, null, new(530, 250), TrayOrder);
        total.Show(Whole);
        stage.whole = total.Node;
        var beds = Beds(stage.Node, -270, areRaised: false);
        var plants = kinds.Select(GrownPlants.Picked).ToArray();
        stage.tags = [.. beds.Zip(plants, Sign)];
        stage.places = [.. beds.Select((bed, kind) =>
        {
            bed.Area(new(BedsApart - 10, 330), new(0, 10));
            return bed.Add<DropPlace>(place => (place.Room, place.Spot, place.Takes) =
                (counts[kind], static plant => FlowerBed.Root(plant) + new Vector2(0, PieceHeight / 2), piece => piece is KindPiece one && one.kind == kind));
        })];
        stage.shelf = stage.Node.Picture(s_table, new(0, 215), order: TrayOrder).OnPosts().Node;
        // They lie about, no kind beside itself for long.
        var mixed = Enumerable.Range(0, counts.Max()).SelectMany(turn => Enumerable.Range(0, kinds.Length).Where(kind => turn < counts[kind]));
        stage.pieces = [.. mixed.Zip(Arrange.Rows(Whole, 2, new(132, 130)), (kind, at) =>
            stage.Node.Picture(plants[kind], at + new Vector2(0, 220), PieceHeight, TrayOrder + 5).Node.Add<KindPiece>(piece => piece.kind = kind))];
    }

    /// <summary>Plants that are still small are woken by mowers.</summary>
    private static void Wake(RouteStage stage, Color ground, string[] kinds, string story, params string[] sides)
    {
        (stage.story, stage.cut, stage.task) = (story, narr_19, narr_20);
        Route(stage, 2, ground, Pictures.Get("seedling"), [.. kinds.Select(GrownPlants.Picked)], (3, 3), Mower.Draw, mower, sides);
    }

    private static Node[] Beds(Node parent, float y, bool areRaised) => [.. Arrange.Row(3, BedsApart).Select(at => FlowerBed.Add(parent, at + new Vector2(0, y), PartOrder, FrontOrder, areRaised))];

    /// <summary>Says on a bed which plants grow there, and how many.</summary>
    private static CountTag Sign(Node bed, Picture plant)
    {
        var tag = CountTag.Add(bed, plant, new(0, -105), FrontOrder + 1);
        tag.Node.LocalScale = new(0.85f);
        return tag;
    }

    /// <summary>A plant that grows from its root, and sways.</summary>
    private static Node Plant(Node bed, Picture look, int index)
    {
        var plant = new Node(look.Name, bed) { LocalPosition = new(FlowerBed.Root(index), 0) };
        plant.Add<PabboSwing>(swing => (swing.fAngle, swing.fSpeed, swing.fLerp) = (4, 2.5f, index));
        plant.Picture(look, new(0, FlowerBed.PlantHeight / 2), FlowerBed.PlantHeight, index < 4 ? PartOrder + 2 : PartOrder + 1);
        return plant;
    }

    private static readonly Picture s_table = Picture.Draw("table of a gardener", 740, 310, static p =>
    {
        p.Solid(Craft.Box(0, 0, 730, 300, 40), Colors.Wood, 14);
        p.Fill(Craft.Box(0, 6, 694, 256, 28), Colors.Wood.Sunny(0.5f));
    });
}
