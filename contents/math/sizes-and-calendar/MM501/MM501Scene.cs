/*
 * Sets up six stages one after another: trains, plants, fish, a train race, baskets, and fish once
 * more. Each stage goes through a Lay method that adds scenery and pieces and, except for the
 * baskets, the two sides to compare. The Lay methods also set values such as doneKey and pieces,
 * so whatever a stage changes in these must follow the call. The sides hold functions instead of
 * numbers, and so they follow what the child does.
 */
using Tovana.Contents.Math.MM501.Scripts;

namespace Tovana.Contents.Math.MM501;

/// <summary>Trains, vegetables and fish: which is longer, and which is more?</summary>
[SoundsOf(typeof(GardenHelp), typeof(FishingStage))]
public sealed class MM501Scene : Lecture
{
    private const float UpperRails = 75, LowerRails = -205, PlantAt = 330, Field = -290, HarvestAt = 490, Meadow = -170, FarAway = 0.78f;

    /// <summary>None is as red or as blue as the engines, by which one tells the trains apart.</summary>
    private static readonly Color[] s_cars = [Colors.Yellow, Colors.Green, Colors.Purple, Colors.Orange, Colors.Pink, Color.Rgb(0x5CCFC0), Colors.Brown, Color.Rgb(0xF6EBD6), Color.Rgb(0xA8DB4F)];

    /// <summary>From the shortest to the longest: its kind and length, and where it swims.</summary>
    private static readonly (string Kind, float Length, Vector2 At)[] s_fish =
    [
        ("pink fish", 130, new(-470, -110)), ("green fish", 175, new(480, -390)), ("fish", 220, new(-60, -250)),
        ("purple fish", 265, new(440, -130)), ("blue fish", 310, new(-420, -400)), ("green fish", 355, new(40, -450)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<GamesEntry, ShareData, StageBase>(Code);
        scene.Entry.musicOf = static stage => stage is MM501TrainStage ? MM501_SoundKey.BGM002 : MM501_SoundKey.BGM001;
        scene.CoversChanges(Color.Rgb(0xA9DDF3));
        scene.Stage<MM501TrainStage>(stage =>
        {
            stage.task = MM501_SoundKey.Stage1_Narration2;
            LayTrains(stage, Backdrops.Mountainside, [s_cars[0]], [s_cars[1]], s_cars[2..7]);
            // They would lie to the left and right of the others.
            var row = Board.Row(7);
            // Loose twins of the two cars that arrive coupled, in the same colours and in the
            // order of the trains. They stay switched off until Uncouple puts each where its
            // train's own car stood; the ends of a row of seven are their places on the board.
            stage.coupled = [MM501Train.AddCar(stage.Node, s_cars[0], row[0]), MM501Train.AddCar(stage.Node, s_cars[1], row[^1])];
            // LayTrains has set pieces to the five loose cars only, so the twins must be added
            // after it.
            stage.pieces = [.. stage.pieces, .. stage.coupled];
        });
        scene.Stage<MM501PlantStage>(LayPlants);
        scene.Stage<MM501FishStage>(stage =>
        {
            stage.task = MM501_SoundKey.Stage3_Narration1;
            LayFish(stage, static (_, _) => true);
        });
        scene.Stage<MM501TrainStage>(stage =>
        {
            (stage.task, stage.wrong, stage.isRace) = (MM501_SoundKey.Stage4_Narration2, MM501_SoundKey.Stage4_Wrong, true);
            // The upper train has no car, the lower one four, and five lie loose. The race ends
            // when the first number is greater, so it takes all five: 5 > 4.
            LayTrains(stage, Backdrops.Meadow.In(Season.Autumn), [], s_cars[..4], s_cars[4..]);
            // With one of the five on the lower train, the upper one could reach only four against
            // five.
            stage.places[1].Takes = static _ => false;
            stage.doneKey = MM501_SoundKey.Success;
        });
        scene.Stage<MM501BasketStage>(LayBaskets);
        scene.Stage<MM501FishStage>(stage =>
        {
            stage.task = MM501_SoundKey.Stage6_Narration1;
            // The example is read when the rule is asked, so it can be set after this call. Its
            // length is 220: on the first hook 265, 310 and 355 pass, but 130 and 175 don't.
            LayFish(stage, (fish, hook) => hook == stage.First && fish.length > stage.example!.length);
            stage.example = stage.fishList[2];
        });
    }

    private static void LayTrains(MM501TrainStage stage, Backdrop land, Color[] upper, Color[] lower, Color[] others)
    {
        land.AddTo(stage.Node);
        stage.board = Board.AddTo(stage.Node, Colors.Wood.Sunny(0.25f));
        stage.Node.Picture(s_bank, new(0, UpperRails - 20 - (s_bank.Size.Y / 2)), order: 4);
        foreach (var y in new[] { UpperRails, LowerRails })
            stage.Node.Picture(s_rails, new(0, y - 14), order: 5);
        // The upper train comes first here, and so in places and sides, too; the race counts on
        // that. The room is one more than the loose cars, 6 for 5, because a train's own car
        // becomes a piece when it is uncoupled.
        stage.trains = [MM501Train.Add(stage.Node, "train", Cast.Bimo, UpperRails, upper, others.Length + 1), MM501Train.Add(stage.Node, "blue train", Cast.Dozo, LowerRails, lower, others.Length + 1)];
        stage.places = [.. stage.trains.Select(static train => train.Place)];
        stage.pieces = [.. others.Zip(Board.Row(others.Length), (color, at) => MM501Train.AddCar(stage.Node, color, at))];
        stage.sides = new(stage.trains[0].Side, stage.trains[1].Side, MM501_SoundKey.Stage1_Narration4, MM501_SoundKey.Stage1_Narration5, MM501_SoundKey.Stage1_Narration7);
        (stage.takeKey, stage.backKey, stage.doneKey) = (MM501_SoundKey.DragTouch, MM501_SoundKey.ResetPosition, MM501_SoundKey.Marimba);
    }

    private static void LayPlants(MM501PlantStage stage)
    {
        Backdrops.Meadow.In(Season.Summer).AddTo(stage.Node);
        (stage.first, stage.second) = (Spot(GardenPlants.Cucumber, -PlantAt), Spot(GardenPlants.Eggplant, PlantAt));
        stage.cloud = RainCloud.Add(stage.Node, new(0, 380), Field, hidesSun: true);
        // One node carries the wood and the helps, so that Tidy can move them away together.
        stage.board = new("helps", stage.Node);
        Board.AddTo(stage.board, Colors.Wood.Sunny(0.25f));
        var kinds = new[] { (HelpKind.Water, 0), (HelpKind.Sun, 0), (HelpKind.PlantFood, 0), (HelpKind.Water, 1), (HelpKind.Sun, 1), (HelpKind.PlantFood, 1), (HelpKind.Water, 2), (HelpKind.Pest, 0), (HelpKind.Pest, 1) };
        stage.helps = [.. kinds.Zip(Board.Row(kinds.Length), (kind, at) => GardenHelp.Add(stage.board, kind.Item1, kind.Item2, at, Board.PieceOrder))];
        stage.sides = new(Side(stage.first), Side(stage.second), MM501_SoundKey.Stage2_Narration5, MM501_SoundKey.Stage2_Narration6, MM501_SoundKey.Stage2_Narration7) { Swellings = 2 };
        (stage.task, stage.firstEaten, stage.secondEaten, stage.doneKey) = (MM501_SoundKey.Stage2_Narration1, MM501_SoundKey.Stage2_Narration3, MM501_SoundKey.Stage2_Narration4, MM501_SoundKey.Marimba);

        // Height 1 and no fruit are only the beginning: the rain in Arrive brings the plant to 5
        // and one fruit. The spot is measured by fruits, not by height.
        PlantSpot Spot(PlantKind kind, float x) => PlantSpot.Add(stage.Node, AddPlant(stage.Node, kind, new(x, Field), height: 1), static plant => plant.Fruits.Count, new(560, 640));

        static ComparedSide Side(PlantSpot spot) => new(() => spot.Plant.Fruits.Count, () => spot.Plant.Fruits);
    }

    private static void LayBaskets(MM501BasketStage stage)
    {
        Backdrops.Meadow.In(Season.Summer).AddTo(stage.Node);
        stage.friend = stage.Node.Figure(Cast.Vezez, new(0, -130), 1.05f, order: 30);
        stage.baskets = new Node("baskets", stage.Node) { LocalPosition = new(0, -350, 0) }.Add<AnswerRow>();
        stage.harvests =
        [
            (AddPlant(stage.Node, GardenPlants.Cucumber, new(-HarvestAt, Meadow), MM501PlantStage.GrownByRain, fruits: 3, FarAway), MM501Basket.Add(stage.Node)),
            (AddPlant(stage.Node, GardenPlants.Eggplant, new(HarvestAt, Meadow), MM501PlantStage.GrownByRain, fruits: 6, FarAway), MM501Basket.Add(stage.Node)),
        ];
        // The test accepts the cucumbers' basket, which belongs to the plant with 3 fruits against
        // 6. It goes by the place in harvests, so another order or other counts there would change
        // what the answer means.
        stage.baskets.Set(stage.harvests.Select(static harvest => harvest.Basket.Node), 560, basket => basket == stage.harvests[0].Basket.Node);
    }

    /// <summary>A plant in its bed.</summary>
    private static GrowingPlant AddPlant(Node stage, PlantKind kind, Vector2 at, int height, int fruits = 0, float size = 1)
    {
        // Offsets and heights shrink with size, so that the plant stays rooted in its bed: at 0.78
        // the bed is 85.8 high instead of 110.
        stage.Picture(Things.GardenBed(460, 110), at + new Vector2(0, 22 * size), 110 * size, order: 5);
        return stage.Plant(kind, at + new Vector2(0, 28 * size), height, fruits, size: 1.25f * size, order: 10);
    }

    private static void LayFish(MM501FishStage stage, Func<MN407Fish, MN407Hook, bool> rule)
    {
        Backdrops.UnderWater.AddTo(stage.Node);
        stage.ropeList = [.. new[] { -170, 170 }.Select((x, i) => MN407Hook.Add(stage.Node, i + 1, new(x, 200), hasSign: false))];
        // In some plays they swim the other way round.
        var side = Game.Current.Random.Pick([-1, 1]);
        // A side of -1 mirrors the places only, so (-470, -110) becomes (470, -110). The list
        // stays in order from short to long, and the last stage needs that to find its example at
        // index 2.
        stage.fishList = [.. s_fish.Select((fish, i) => MN407Fish.Add(stage.Node, fish.Kind, fish.Length, i + 1, fish.At * new Vector2(side, 1), 120, (i % 2 == 0 ? 1 : -1) * (50 + (i * 8))))];
        foreach (var fish in stage.fishList)
            fish.keptFree = 300;
        foreach (var one in stage.fishList.Concat<MN407Catch>(stage.ropeList))
            one.rule = rule;
        // Each fish is 45 longer than the one before, so two hooked fish never tie, and the last
        // message can repeat the first.
        stage.sides = new(Side(stage.First), Side(stage.Second), MM501_SoundKey.Stage3_Narration2, MM501_SoundKey.Stage3_Narration3, MM501_SoundKey.Stage3_Narration2);

        // An empty hook counts as 0 and shows nothing. The hook is asked anew each time, so the
        // same two sides serve for one pair of fish after the other.
        static ComparedSide Side(MN407Hook hook) => new(() => (int)(hook.Fish?.length ?? 0), () => hook.Fish is { } fish ? [fish.Node] : []);
    }

    /// <summary>The upper rails lie on a bank, with the lower ones at its foot.</summary>
    private static readonly Picture s_bank = Picture.Draw("bank below rails", Backdrop.Width, 560, static p =>
    {
        var grass = Color.Rgb(0x8CCB6E);
        p.Fill(Craft.Box(0, 0, Backdrop.Width, 560), grass);
        p.Fill(Craft.Box(0, 272, Backdrop.Width, 16), Color.Rgb(0xC8B79C));
        p.Fill(Craft.Box(0, -140, Backdrop.Width, 280), grass.Darker(0.1f));
        // Scatters the strokes by arithmetic, so that the bank looks the same each time: i = 5
        // gives x = -895 and y = 150 - (265 % 230) = 115.
        for (var i = 0; i < 40; i++)
            p.Fill(Craft.Box((i * 61) - 1200, 150 - (i * 53 % 230), 26, 7, 3), grass.Darker(0.14f));
    });

    private static readonly Picture s_rails = Picture.Draw("rails", Backdrop.Width, 44, static p =>
    {
        for (var x = -Backdrop.Width / 2; x < Backdrop.Width / 2; x += 62)
            p.Fill(Craft.Box(x + 30, -8, 34, 24, 5), Color.Rgb(0x8A5F45));
        p.Fill(Craft.Box(0, 8, Backdrop.Width, 12), Color.Rgb(0x9AA3B5));
        p.Fill(Craft.Box(0, 12, Backdrop.Width, 4), Color.Rgb(0xD7DEE9));
    });
}
