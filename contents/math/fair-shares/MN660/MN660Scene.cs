using static Tovana.Contents.Math.MN660.Scripts.MN660_SoundKey;

namespace Tovana.Contents.Math.MN660;

/// <summary>Sharing among four, at a castle in spring: a cake, sweets, teams of riders, and toys for all children.</summary>
public sealed class MN660Scene : FairSharesScene
{
    private static readonly SkeletonData[] s_friends = [Cast.Vovev, Cast.Bimo, Cast.Rudov, Cast.Ziri];

    private static readonly string[] s_counts = [kr_mn660_na7_23, kr_mn660_na7_24, kr_mn660_na7_25, kr_mn660_na7_26, kr_mn660_na7_27, kr_mn660_na7_28];

    protected override int Size => 4;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xC9B8F2));
        scene.Stage<CutStage>(stage =>
        {
            Backdrops.Castle.AddTo(stage.Node);
            stage.friends = Row(stage, s_friends, new(0, -430), 340, 400);
            Cut(stage, Treats.Cake, CutPlan.Grid(new(660, 580), 2, 2), CutTools.Knife, 0.85f, small: 0.55f, board: new(0, 175));
            stage.spot = new(0, 95);
            (stage.who, stage.what, stage.task, stage.parted, stage.give) = (kr_mn660_na7_01, kr_mn660_na7_02, kr_mn660_na7_03, kr_mn660_na7_04, kr_mn660_na7_05);
        });
        Sweets(scene, Backdrops.Meadow.In(Season.Spring), "red-apple", 4, Colors.Green, kr_mn660_na7_06, kr_mn660_na7_07, kr_mn660_na7_08);
        Sweets(scene, Backdrops.Garden.In(Season.Spring), "cupcake", 5, Colors.Pink, kr_mn660_na7_09, kr_mn660_na7_11, kr_mn660_na7_12);
        scene.Stage<HalvesStage>(stage =>
        {
            Backdrops.Mountainside.In(Season.Spring).AddTo(stage.Node);
            stage.goal = stage.Node.Picture(Pictures.Get("castle"), new(0, 60), 560, order: 10).Node;
            stage.friends = [Friend(stage, Guests.Get("princess"), new(-460, -245), 360)];
            stage.goal.Area(new(700, 620));
            stage.place = stage.goal.Add<DropPlace>();
            stage.where = IntoCastle;
            (stage.mouth, stage.cheer) = (new(0, -200), mn509_02_laugh);
            Count(stage, Pictures.Get("horse"), 8, Pictures.Get("castle"), Colors.Brown);
            (stage.who, stage.what, stage.task, stage.more, stage.ending) = (kr_mn660_na7_13, kr_mn660_na7_14, kr_mn660_na7_16, kr_mn660_na7_15, kr_mn660_na7_17);
            (stage.first, stage.comes) = (OneTeam, c0463_22_horsewhinny);
        });
        Toys(scene, Backdrops.Park.In(Season.Spring), "teddy-bear", [.. s_friends, Cast.Vuda], "house-with-garden", Colors.Orange, kr_mn660_na7_19, kr_mn660_na7_20, FairShares_SoundKey.FirstAtHouse, kr_mn660_na7_33);
        Toys(scene, Backdrops.FairyLand, "nesting-dolls", [Cast.Dodu, Cast.Komi, Cast.Vezo, Cast.Dozo, Cast.Veziz, Cast.Zerodavi], "circus-tent", Colors.Purple, kr_mn660_na7_09, kr_mn660_na7_21, FairShares_SoundKey.FirstAtTent, kr_mn660_na7_34);
    }

    private void Toys(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string toy, SkeletonData[] friends, string home, Color color, string who, string what, string first, string ending) =>
        scene.Stage<QueueStage>(stage =>
        {
            where.AddTo(stage.Node);
            Queue(stage, friends, Pictures.Get(home), 420);
            Count(stage, Pictures.Get(toy), friends.Length, Pictures.Get("grinning-face"), color);
            (stage.who, stage.what, stage.task, stage.ending, stage.counts, stage.first, stage.leaves) = (who, what, kr_mn660_na7_22, ending, s_counts, first, lm403_01_walking);
        });

    private void Sweets(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string thing, int each, Color color, string who, string task, string ending) =>
        scene.Stage<DealGroupsStage>(stage =>
        {
            where.AddTo(stage.Node);
            stage.friends = AtTable(stage, s_friends);
            Deal(stage, Pictures.Get(thing), each, color, Color.Rgb(0xFFE3A6));
            (stage.who, stage.task, stage.ending) = (who, task, ending);
        });
}
