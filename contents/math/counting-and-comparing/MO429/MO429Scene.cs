namespace Tovana.Contents.Math.MO429;

/// <summary>Six bee houses. Every hive has some honey, every bee brings some, and together they make four or five.</summary>
public sealed class MO429Scene : Lecture
{
    private const float HouseAt = 350, HivesApart = 360, ShelfY = -308, HiveHeight = 290, RoofY = 40, LandingY = 40;

    /// <summary>Up to the roof, for whoever drops a bee where it will land.</summary>
    private static readonly Vector2 s_hiveArea = new(360, 620);

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Meadow, Colors.Red, 4, MO429_SoundKey.kr_mo429_na2_03, (1, MO429_SoundKey.kr_mo425_na2_03)),
        new(Backdrops.Orchard.In(Season.Spring), Colors.Blue, 4, MO429_SoundKey.Four_1, (1, MO429_SoundKey.kr_mo425_na2_03), (2, MO429_SoundKey.kr_mo425_na2_02)),
        new(Backdrops.Garden, Colors.Purple, 4, MO429_SoundKey.Four_2, (2, MO429_SoundKey.kr_mo425_na2_02), (3, MO429_SoundKey.kr_mo425_na2_04)),
        new(Backdrops.FairyLand, Colors.Pink, 5, MO429_SoundKey.Five_1, (1, MO429_SoundKey.kr_mo425_na2_06), (2, MO429_SoundKey.kr_mo425_na2_05)),
        new(Backdrops.FarmYard.In(Season.Autumn), Colors.Orange, 5, MO429_SoundKey.Five_2, (1, MO429_SoundKey.kr_mo425_na2_06), (3, MO429_SoundKey.kr_mo425_na2_07)),
        new(Backdrops.Park.In(Season.Summer).At(Daytime.Evening), Colors.Green, 5, MO429_SoundKey.Five_3, (3, MO429_SoundKey.kr_mo425_na2_07), (4, MO429_SoundKey.kr_mo429_na2_01)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MO429_ShareData, StageBase>(Code);
        DirectedPieces.ScreenCover(Color.Rgb(0xFFD97A));
        scene.Share.partices = [scene.Share.Node.Effect(Particles.Sparkle), scene.Share.Node.Effect(Particles.Stars)];
        foreach (var planned in s_rounds)
            scene.Stage<MO429_Stage>(stage =>
            {
                var round = planned with { Bees = [.. Game.Current.Random.Shuffle(planned.Bees)] };
                round.Where.AddTo(stage.Node);
                (stage.task, stage.whole) = (round.Task, round.Whole);
                BuildHives(stage, round);
                BuildBees(stage, round);
            });
    }

    private static void BuildHives(MO429_Stage stage, Round round)
    {
        var house = new Node("house", stage.Node) { LocalPosition = new(HouseAt, 0, 0) };
        house.Picture(BeeThings.House(HivesApart * 2, round.Roof), new(0, RoofY), 960, order: 1);
        stage.sign = house.Picture(BeeThings.Sign(round.Whole), new(0, RoofY + 332), 190, order: 3).Node;
        stage.hives = [.. round.Bees.Select((bee, i) => house.Slot(new((i - ((round.Bees.Length - 1) / 2f)) * HivesApart, ShelfY + (HiveHeight / 2)), s_hiveArea, bee.Drops, i))];
        foreach (var hive in stage.hives)
            hive.Node.Picture(Things.Hive(round.Roof), default, HiveHeight, order: 4);
        stage.hiveNums = [.. stage.hives.Select(hive => Plate(hive, round.Whole - hive.PairNum))];
        stage.answerNums = [.. stage.hives.Select(hive => Plate(hive, round.Whole))];
        foreach (var answer in stage.answerNums)
            answer.IsSwitchedOn = false;
        stage.answers = [.. round.Bees.Select(static bee => bee.Answer)];
        stage.endGoals = [.. stage.hives.Select(static hive => new Vector3(hive.Node.Position.X, LandingY, 0))];
    }

    private static Node Plate(Trovik_Slot hive, int drops) => hive.Node.Picture(BeeThings.Plate(drops), new(0, 14), 158, order: 5).Node;

    private static void BuildBees(MO429_Stage stage, Round round)
    {
        var last = round.Bees.Length - 1;
        stage.bees = [.. round.Bees.Select((bee, i) => stage.Node.Figure(Animals.Get("bee"), new(-1300, 300 - (i * 200)), order: 20 + (i * 5)).Item(bee.Drops, i, "bee"))];
        stage.beeSpeeches = [.. stage.bees.Select(static bee =>
        {
            var pot = bee.Node.Picture(BeeThings.Pot(bee.PairNum), default, 180, order: 19 + (bee.Index * 5));
            BrightEdge.Add(bee.Node, isSeenInHand: false, look: pot);
            return pot.Node;
        })];
        stage.startGoals = [.. Game.Current.Random.Shuffle(stage.bees).Select(bee => new Vector3(-590 + ((last - bee.Index) * 330), 120 - ((last - bee.Index) * 190), 0))];
    }

    /// <param name="Whole">How many drops each hive shall have.</param>
    /// <param name="Bees">How many each bee brings, and what is said when they are in its hive.</param>
    private sealed record Round(Backdrop Where, Color Roof, int Whole, string Task, params (int Drops, string Answer)[] Bees);
}
