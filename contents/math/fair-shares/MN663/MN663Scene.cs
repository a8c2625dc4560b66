using static Tovana.Contents.Math.MN663.Scripts.MN663_SoundKey;

namespace Tovana.Contents.Math.MN663;

/// <summary>Sharing among seven, on the water: sailors in a harbour, their boats, and a ship to load.</summary>
public sealed class MN663Scene : FairSharesScene
{
    private static readonly SkeletonData[] s_sailors = [Cast.Komi, Cast.Dodu, Cast.Bimo, Cast.Zoder, Cast.Veziz, Cast.Vezez, Cast.Vovev];

    private static readonly Color[] s_paints = [Colors.Red, Colors.Yellow, Colors.Green, Colors.Orange, Colors.Purple, Colors.Pink];

    private static readonly string[] s_counts = [kr_mn663_na7_25, kr_mn663_na7_26, kr_mn663_na7_27, kr_mn663_na7_28, kr_mn663_na7_29, kr_mn663_na7_30];

    protected override int Size => 7;

    protected override bool DealsInSilence => true;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3FA7D6));
        scene.Stage<MN663_HarbourStage>(stage =>
        {
            Backdrops.Sea.AddTo(stage.Node);
            stage.Node.Picture(Pier.Picture, new(0, -430), 260, order: 5);
            stage.friends = [.. Row(stage, s_sailors, new(0, -390), 198, 300).Select(static sailor => sailor.WearLifeJacket())];
            Cut(stage, Treats.Sandwich, CutPlan.Grid(new(1302, 300), 7), CutTools.Knife, small: 0.62f, board: new(0, 170), wood: Color.Rgb(0xE4F1F8));
            (stage.spot, stage.held) = (new(0, 62), 0.7f);
            (stage.who, stage.what, stage.task, stage.parted, stage.give) = (kr_mn663_na7_01, kr_mn663_na7_02, kr_mn663_na7_03, kr_mn663_na7_04, kr_mn663_na7_05);
        });
        Boats(scene, Backdrops.Sea.At(Daytime.Evening), "ring-buoy", 2, Colors.Red, ld409_05_shiphorn_02, kr_mn663_na7_06, kr_mn663_na7_07, kr_mn663_na7_08);
        Boats(scene, Backdrops.Sea, "crab", 3, Colors.Orange, ld409_05_shiphorn_02, kr_mn663_na7_09, kr_mn663_na7_11, kr_mn663_na7_12);
        scene.Stage<MN663_ShipStage>(stage =>
        {
            Backdrops.Sea.At(Daytime.Evening).AddTo(stage.Node);
            stage.goal = Friend(stage, Vehicles.Get("ship"), new(0, -190), 560, order: 10).Node;
            stage.goal.Area(new(840, 620), new(0, 300));
            stage.place = stage.goal.Add<DropPlace>();
            stage.where = OntoShip;
            (stage.mouth, stage.cheer) = (new(0, 260), ld409_05_shiphorn_02);
            Count(stage, Pictures.Get("package"), 6, Vehicles.Get("ship").ToPicture(), Colors.Brown);
            (stage.who, stage.what, stage.task, stage.ending) = (kr_mn663_na7_13, kr_mn663_na7_14, kr_mn663_na7_16, kr_mn663_na7_17);
        });
        Fleet(scene, Backdrops.Sea, "banana", 5, Colors.Green, kr_mn663_na7_19, kr_mn663_na7_20, kr_mn663_na7_23);
        Fleet(scene, Backdrops.Sea.At(Daytime.Night), "red-paper-lantern", 6, Colors.Purple, kr_mn663_na7_09, kr_mn663_na7_21, kr_mn663_na7_24);
    }

    protected override float BetweenPlates => 38;

    /// <summary>They sit in boats.</summary>
    protected override Color? Table => null;

    protected override Picture Tray(Color color) => ServingPlaces.Raft;

    protected override Picture Plate(Vector2 size, Color color, int index) => ServingPlaces.Boat(size, s_paints[index % s_paints.Length]);

    private void Boats(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string thing, int each, Color color, string horn, string who, string task, string ending) =>
        scene.Stage<DealGroupsStage>(stage =>
        {
            where.AddTo(stage.Node);
            stage.friends = [.. AtTable(stage, s_sailors, 290, sunk: 60).Select(static sailor => sailor.WearLifeJacket())];
            Deal(stage, Pictures.Get(thing), each, Colors.Blue, color);
            (stage.departure, stage.leaves) = (new(-2200, 0), horn);
            (stage.who, stage.task, stage.ending) = (who, task, ending);
        });

    private void Fleet(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string load, int boats, Color color, string who, string what, string ending) =>
        scene.Stage<QueueStage>(stage =>
        {
            where.AddTo(stage.Node);
            Queue(stage, s_sailors[..boats], static i => OpenVehicles.Boat(1, s_paints[i]), 0.64f, new(0, 50));
            Count(stage, Pictures.Get(load), boats, Pictures.Get("canoe"), color);
            (stage.who, stage.what, stage.task, stage.ending, stage.counts, stage.first, stage.loaded, stage.leaves) = (who, what, kr_mn663_na7_22, ending, s_counts, First, mn608_11_horn, c0661_dieselon_3);
        });
}
