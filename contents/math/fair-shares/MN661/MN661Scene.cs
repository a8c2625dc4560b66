using static Tovana.Contents.Math.MN661.Scripts.MN661_SoundKey;

namespace Tovana.Contents.Math.MN661;

/// <summary>Sharing among five, in the snow: seats of ice, houses and sleds for penguins, and a party in a castle.</summary>
public sealed class MN661Scene : FairSharesScene
{
    private static readonly SkeletonData s_penguin = Animals.Get("penguin");

    private static readonly string[] s_counts = [kr_mn661_na7_23, kr_mn661_na7_24, kr_mn661_na7_25, kr_mn661_na7_26, kr_mn661_na7_27, kr_mn661_na7_28];

    protected override int Size => 5;

    protected override bool DealsInSilence => true;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFE6F7));
        scene.Stage<CutStage>(stage =>
        {
            Backdrops.IceFloes.AddTo(stage.Node);
            AddFloe(stage, Color.White);
            stage.friends = Row(stage, Penguins(5), new(0, -505), 270, 270, order: 50);
            (stage.friendsCome, stage.spot) = (true, new(0, 30));
            Cut(stage, Treats.Ice, CutPlan.Grid(new(1300, 300), 5), CutTools.Saw, small: 0.8f, board: new(0, -120), wood: Color.Rgb(0x6FBCE8));
            (stage.who, stage.what, stage.task, stage.parted, stage.give) = (kr_mn661_na7_01, kr_mn661_na7_02, kr_mn661_na7_03, kr_mn661_na7_04, kr_mn661_na7_05);
        });
        scene.Stage<MN661_HomesStage>(stage =>
        {
            Backdrops.PolarLand.At(Daytime.Evening).AddTo(stage.Node);
            stage.hosts = AtTable(stage, SnowHouses.Cave(isLit: false), 5, 205);
            stage.lit = SnowHouses.Cave(isLit: true);
            Deal(stage, Pictures.Get("penguin"), 3, Colors.Blue, Color.Rgb(0xCFEBFA));
            (stage.who, stage.task, stage.ending) = (kr_mn661_na7_06, kr_mn661_na7_07, kr_mn661_na7_08);
        });
        scene.Stage<DealGroupsStage>(stage =>
        {
            Backdrops.Mountainside.In(Season.Winter).AddTo(stage.Node);
            stage.hosts = AtTable(stage, Pictures.Get("triangular-flag"), 5, 190);
            Deal(stage, Pictures.Get("penguin"), 7, Colors.Purple, Colors.Wood);
            (stage.departure, stage.leaves) = (new(2000, -200), mm410_06_snowdrag);
            (stage.who, stage.task, stage.ending) = (kr_mn661_na7_09, kr_mn661_na7_11, kr_mn661_na7_12);
        });
        scene.Stage<GatherStage>(stage =>
        {
            Backdrops.SnowField.At(Daytime.Night).AddTo(stage.Node);
            stage.goal = stage.Node.Picture(SnowHouses.Castle, new(0, 90), 560, order: 10).Node;
            stage.friends = [Friend(stage, Guests.Get("snowman"), new(-450, -190), 380)];
            stage.goal.Area(new(720, 620));
            stage.place = stage.goal.Add<DropPlace>();
            stage.where = IntoCastle;
            (stage.mouth, stage.cheer) = (new(0, -210), mn509_02_laugh);
            Count(stage, Pictures.Get("penguin"), 8, Pictures.Get("castle"), Colors.Blue);
            (stage.who, stage.what, stage.task, stage.ending) = (kr_mn661_na7_13, kr_mn661_na7_14, kr_mn661_na7_16, kr_mn661_na7_17);
            (stage.first, stage.goesOnAtOnce) = (OneGroup, true);
        });
        Line(scene, Backdrops.IceFloes.At(Daytime.Evening), "fish", Penguins(5), SnowHouses.Cave(isLit: true), Colors.Orange, kr_mn661_na7_19, kr_mn661_na7_20, FirstAtCave, kr_mn661_na7_33);
        Line(scene, Backdrops.SnowField, "candy", [.. new[] { "polar bear", "rabbit", "bear", "mouse", "wolf", "cat" }.Select(Guests.Get)], SnowHouses.Castle, Colors.Pink, kr_mn661_na7_09, kr_mn661_na7_21, FirstAtCastle, kr_mn661_na7_34);
    }

    protected override Picture Tray(Color color) => ServingPlaces.Snow(color);

    /// <summary>What is made of wood is a sled.</summary>
    protected override Picture Plate(Vector2 size, Color color, int index) => color == Colors.Wood ? SnowHouses.Sled(size) : base.Plate(size, color, index);

    protected override float BetweenPlates => 30;

    private static void AddFloe(StageBase stage, Color light) => stage.Node.Picture(SnowHouses.Floe(light), new(0, -370), 400, order: 2);

    private static SkeletonData[] Penguins(int count) => [.. Enumerable.Repeat(s_penguin, count)];

    private void Line(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string thing, SkeletonData[] friends, Picture home, Color color, string who, string what, string first, string ending) =>
        scene.Stage<QueueStage>(stage =>
        {
            where.AddTo(stage.Node);
            // The place has only small ones.
            if (where.Name.StartsWith("ice", StringComparison.Ordinal))
                AddFloe(stage, Color.Rgb(0xFFD9C9));
            Queue(stage, friends, home, 350);
            Count(stage, Pictures.Get(thing), friends.Length, Pictures.Get("grinning-face"), color);
            (stage.who, stage.what, stage.task, stage.ending, stage.counts, stage.first, stage.leaves) = (who, what, kr_mn661_na7_22, ending, s_counts, first, mm404_10_insnow);
        });
}
