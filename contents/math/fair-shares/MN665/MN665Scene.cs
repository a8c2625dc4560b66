using static Tovana.Contents.Math.MN665.Scripts.MN665_SoundKey;

namespace Tovana.Contents.Math.MN665;

/// <summary>Sharing among nine, at the bottom of the sea: a cracker, shells and jewels, a chest that sinks into the mud, and food for a cave.</summary>
public sealed class MN665Scene : FairSharesScene
{
    private static readonly SkeletonData[] s_divers = [Cast.Vezo, Cast.Komi, Cast.Dozo, Cast.Zerodavi, Cast.Bimo, Cast.Dodu, Cast.Vovev, Cast.Veziz, Cast.Vezez];

    private static readonly string[] s_counts = [OneHas, TwoHave, ThreeHave, FourHave, FiveHave, SixHave];

    protected override int Size => 9;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x2C86B8));
        scene.Stage<CutStage>(stage =>
        {
            Backdrops.UnderWater.AddTo(stage.Node);
            stage.friends = Masked(Row(stage, s_divers, new(0, -490), 152, 250, order: 50));
            (stage.friendsCome, stage.held) = (true, 0.8f);
            Cut(stage, Treats.Cracker, CutPlan.Grid(new(636, 636), 3, 3), CutTools.Knife, 0.75f, small: 0.7f, wood: Color.Rgb(0x8FD3C8), seats: Seats(9));
            (stage.who, stage.what, stage.task, stage.parted, stage.give) = (kr_mn665_na7_01, kr_mn665_na7_02, kr_mn665_na7_03, kr_mn665_na7_04, kr_mn665_na7_05);
        });
        Finds(scene, Backdrops.UnderWater, "spiral-shell", 3, Colors.Yellow, kr_mn665_na7_06, kr_mn665_na7_07, kr_mn665_na7_09);
        Finds(scene, Backdrops.UnderWater.At(Daytime.Night), "gem-stone", 6, Colors.Purple, kr_mn665_na7_10, kr_mn665_na7_12, kr_mn665_na7_13);
        scene.Stage<MN665_ChestStage>(stage =>
        {
            Backdrops.UnderWater.At(Daytime.Evening).AddTo(stage.Node);
            stage.Node.Picture(SeaFloor.Ground(Color.Rgb(0xE8B293)), new(0, -350), 380, order: 2);
            stage.goal = new Node("chest", stage.Node) { LocalPosition = new(0, 10, 0) };
            stage.goal.Picture(SeaFloor.ChestBack, default, 440, order: 8);
            stage.goal.Picture(SeaFloor.ChestFront, default, 440, order: 10);
            stage.gold = new Node("gold", stage.goal);
            foreach (var at in Arrange.Rows(15, 3, new(72, 44)))
                stage.gold.Picture(Pictures.Get("coin"), at + new Vector2(0, 10), 96, order: 9);
            stage.Node.Picture(SeaFloor.Mud, new(0, -245), 220, order: 12);
            stage.goal.Area(new(640, 600));
            stage.place = stage.goal.Add<DropPlace>();
            stage.where = IntoChest;
            stage.friends = Masked([Friend(stage, Cast.Zoder, new(-500, -200), 330), Friend(stage, Cast.Ziri, new(500, -200), 330)]);
            (stage.mouth, stage.cheer) = (new(0, 60), mm501_plop_1);
            Count(stage, Pictures.Get("coin"), 7, Things.MoneyBag, Colors.Yellow);
            (stage.who, stage.what, stage.task, stage.ending) = (kr_mn665_na7_14, kr_mn665_na7_15, kr_mn665_na7_17, kr_mn665_na7_18);
        });
        Line(scene, Backdrops.UnderWater, 0xF0DCB4, ["squid", "crab", "tropical-fish", "shrimp", "turtle"], Colors.Orange, kr_mn665_na7_20, kr_mn665_na7_22, kr_mn665_na7_25);
        Line(scene, Backdrops.UnderWater.At(Daytime.Night), 0x5C659C, ["squid", "blowfish", "lobster", "jellyfish", "octopus", "fish"], Colors.Blue, kr_mn665_na7_11, kr_mn665_na7_23, kr_mn665_na7_26);
    }

    protected override Color? Table => Color.Rgb(0xC9A97C);

    /// <summary>Whoever dives wears a mask.</summary>
    private static SkeletonRenderer[] Masked(SkeletonRenderer[] divers)
    {
        foreach (var diver in divers)
            diver.Put(Fit.Eyes, SeaFloor.Mask, 92);
        return divers;
    }

    private void Finds(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string thing, int each, Color color, string who, string task, string ending) =>
        scene.Stage<DealGroupsStage>(stage =>
        {
            where.AddTo(stage.Node);
            stage.friends = Masked(AtTable(stage, s_divers, 290, sunk: 20));
            Deal(stage, Pictures.Get(thing), each, color, Color.Rgb(0xE7F6F2));
            (stage.who, stage.task, stage.ending) = (who, task, ending);
        });

    private void Line(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, uint ground, string[] animals, Color color, string who, string what, string ending) =>
        scene.Stage<MN665_NetStage>(stage =>
        {
            where.AddTo(stage.Node);
            stage.Node.Picture(SeaFloor.Ground(Color.Rgb(ground)), new(0, -350), 380, order: 2);
            Queue(stage, s_divers[..animals.Length], SeaFloor.Cave, 440);
            Masked(stage.friends);
            Count(stage, [.. animals.Select(Pictures.Get)], SeaFloor.Animals, Pictures.Get("diving-mask"), color);
            stage.held = 0.65f;
            (stage.who, stage.what, stage.task, stage.ending, stage.counts, stage.first, stage.loaded, stage.leaves) = (who, what, kr_mn665_na7_24, ending, s_counts, First, mm501_plop_1, mm402_14_bubbles);
        });
}
