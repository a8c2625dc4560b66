using static Tovana.Contents.Math.MN680.Scripts.MN680_SoundKey;

namespace Tovana.Contents.Math.MN680;

/// <summary>Sharing between two: an autumn day of hungry puppies, from their first biscuit to bedtime.</summary>
public sealed class MN680Scene : FairSharesScene
{
    private static readonly SkeletonData[] s_puppies = [Animals.Get("dog"), Animals.Spotted("dog")];

    /// <summary>Lies aslant, so that two fit side by side.</summary>
    private static readonly Picture s_biscuit = Picture.Draw("small dog biscuit", 860, 760, static p => p.At(Craft.Turned(0, 0, 35), Treats.Bone.Picture.Draw));

    private static readonly string[] s_counts = [kr_mn680_na7_22, kr_mn680_na7_23, kr_mn680_na7_24, kr_mn680_na7_25, kr_mn680_na7_26, kr_mn680_na7_27];

    protected override int Size => 2;

    protected override bool DealsInSilence => true;

    protected override bool GoesOnAtOnce => true;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF2B27E));
        scene.Stage<CutStage>(stage =>
        {
            Backdrops.Garden.In(Season.Autumn).AddTo(stage.Node);
            stage.friends = Puppies(Row(stage, s_puppies, new(0, -420), 640, 400));
            stage.areTouched = true;
            Cut(stage, Treats.Bone, CutPlan.Grid(new(880, 460), 2) with { Lines = [(new(0, 130), new(0, -130))] }, CutTools.Knife, 1.2f, small: 0.5f, board: new(0, 200), wood: Color.Rgb(0x8CC7E8));
            stage.spot = new(60, 70);
            (stage.who, stage.what, stage.task, stage.parted, stage.give) = (kr_mn680_na7_01, kr_mn680_na7_02, kr_mn680_na7_03, kr_mn680_na7_04, kr_mn680_na7_05);
        });
        Dinner(scene, Backdrops.FarmYard.In(Season.Autumn), "bone", 6, Colors.Blue, kr_mn680_na7_06, Bones, kr_mn680_na7_07, kr_mn680_na7_08);
        Dinner(scene, Backdrops.Kitchen, "cut-of-meat", 7, Colors.Red, kr_mn680_na7_09, Meat, kr_mn680_na7_11, kr_mn680_na7_12);
        scene.Stage<MN680_PapaStage>(stage =>
        {
            Backdrops.Room.AddTo(stage.Node);
            stage.friends = [Friend(stage, Animals.Get("dog"), new(-250, -190), 560)];
            stage.areTouched = true;
            stage.goal = new Node("bowl", stage.Node) { LocalPosition = new(260, -90, 0) };
            stage.goal.Picture(Things.Bowl(Colors.Blue, Depth.Back), default, 240, order: 30);
            stage.goal.Picture(Things.Bowl(Colors.Blue, Depth.Front), default, 240, order: 200);
            stage.goal.Area(new(560, 420), new(0, 60));
            stage.place = stage.goal.Add<DropPlace>();
            stage.where = IntoBowl;
            (stage.mouth, stage.cheer) = (new(0, 20), c0862_mediumdog);
            Count(stage, s_biscuit, 8, Things.Bowl(Colors.Blue), Colors.Orange);
            (stage.who, stage.what, stage.task, stage.ending) = (kr_mn680_na7_13, kr_mn680_na7_14, kr_mn680_na7_15, kr_mn680_na7_17);
        });
        Home(scene, Backdrops.Park.In(Season.Autumn), 5, Pictures.Get("softball"), Colors.Green, kr_mn680_na7_18, kr_mn680_na7_19, kr_mn680_na7_32);
        Home(scene, Backdrops.Meadow.In(Season.Autumn).At(Daytime.Night), 6, s_biscuit, Colors.Purple, kr_mn680_na7_09, kr_mn680_na7_20, kr_mn680_na7_33);
    }

    /// <summary>A floor of wood: the puppies stand on it, behind their bowls.</summary>
    protected override int TableOrder => 10;

    protected override Picture Plate(Vector2 size, Color color, int index) => ServingPlaces.DogBowl(size, color);

    private void Dinner(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string food, int each, Color color, string who, string what, string task, string ending) =>
        scene.Stage<DealOnesStage>(stage =>
        {
            where.AddTo(stage.Node);
            // A step back: no hand comes near hungry mouths.
            stage.friends = Puppies(AtTable(stage, s_puppies, 300, sunk: 0));
            stage.areTouched = stage.showsFirst = true;
            Deal(stage, Pictures.Get(food), each, Colors.Yellow, color);
            (stage.who, stage.what, stage.task, stage.ending) = (who, what, task, ending);
        });

    private void Home(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, int puppies, Picture gift, Color color, string who, string what, string ending) =>
        scene.Stage<QueueStage>(stage =>
        {
            where.AddTo(stage.Node);
            Queue(stage, [.. Enumerable.Range(0, puppies).Select(static i => s_puppies[i % 2])], Things.Kennel(), 400, height: 210, side: 1);
            Puppies(stage.friends);
            stage.areTouched = true;
            Count(stage, gift, puppies, Pictures.Get("dog-face"), color);
            (stage.who, stage.what, stage.task, stage.ending, stage.counts, stage.first, stage.leaves) = (who, what, kr_mn680_na7_21, ending, s_counts, First, c0862_mediumdog);
        });

    /// <summary>Gives those with a spotted coat as many spots as tell them apart.</summary>
    private static SkeletonRenderer[] Puppies(SkeletonRenderer[] puppies)
    {
        for (var i = 1; i < puppies.Length; i += 2)
            puppies[i].Skeleton.SetSkin($"pattern0{i + 3}");
        return puppies;
    }
}
