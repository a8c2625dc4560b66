namespace Tovana.Contents.Logic.LR405;

/// <summary>Five gardens side by side, and a little cloud that waters them.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LR405Scene : Lecture
{
    private const float Soil = -150, RowWidth = 1240, CloudHeight = 345, CardsAt = -400, SlideSeconds = 1.3f;

    /// <summary>For each garden the row with its last plant, what else could be taken for that, and why it is wrong.</summary>
    private static readonly (Backdrop Where, Plant[] Row, (Plant Look, string Reason)[] Others, string Told, string Done)[] s_gardens =
    [
        (Backdrops.Meadow.In(Season.Spring), [s_tulip, s_sunflower, s_tulip, s_sunflower, s_tulip, s_sunflower], [(s_tulip, LR405_SoundKey.fail0), (s_mushroom, LR405_SoundKey.stranger)], LR405_SoundKey.row0, LR405_SoundKey.done0),
        (Backdrops.Mountainside, [Plant.Stem(1), Plant.Stem(4), Plant.Stem(1), Plant.Stem(4), Plant.Stem(1), Plant.Stem(4)], [(Plant.Stem(1), LR405_SoundKey.fail1), (Plant.Stem(2), LR405_SoundKey.stranger)], LR405_SoundKey.row1, LR405_SoundKey.done1),
        (Backdrops.CropField.In(Season.Autumn), [s_mushroom, s_mushroom, s_rose, s_mushroom, s_mushroom, s_rose], [(s_mushroom, LR405_SoundKey.fail2), (s_sunflower, LR405_SoundKey.stranger)], LR405_SoundKey.row2, LR405_SoundKey.done2),
        (Backdrops.Park.In(Season.Winter), [Fir(130), Fir(210), Fir(300), Fir(130), Fir(210), Fir(300)], [(Fir(130), LR405_SoundKey.fail3), (Fir(210), LR405_SoundKey.fail3)], LR405_SoundKey.row3, LR405_SoundKey.done3),
        (Backdrops.Park.At(Daytime.Evening), [Plant.Bush(5), Plant.Bush(1), Plant.Bush(1), Plant.Bush(5), Plant.Bush(1), Plant.Bush(1)], [(Plant.Bush(5), LR405_SoundKey.fail4), (Plant.Bush(3), LR405_SoundKey.stranger)], LR405_SoundKey.row4, LR405_SoundKey.done4),
    ];

    private static Plant s_tulip => Plant.Get("tulip", 200);
    private static Plant s_sunflower => Plant.Get("sunflower", 250);
    private static Plant s_mushroom => Plant.Get("mushroom", 160);
    private static Plant s_rose => Plant.Get("rose", 220);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LR405_Main, StageBase>(Code);
        AddCloud(scene.Share);
        scene.Slides(SlideSeconds);
        foreach (var (i, garden) in s_gardens.Index())
            scene.Stage<LR405_UIStage>(stage =>
            {
                stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                garden.Where.AddTo(stage.Node);
                stage.Node.Picture(Garden.Bed(RowWidth + 40), new(0, Soil - 40), Garden.BedHeight + 30, order: 10);
                var places = Arrange.Row(garden.Row.Length, RowWidth / garden.Row.Length);
                stage.quizzes = [.. garden.Row.Zip(places, (plant, at) => Grown(stage.Node, plant, at))];
                stage.blink = stage.Node.Picture(Things.Gap(150, 150), places[^1] + new Vector2(0, Soil + 85), 150, order: 12).Node;
                var plants = garden.Others.Select(static other => other.Look).Prepend(garden.Row[^1]);
                stage.SetChoices([.. plants.Zip(Arrange.Row(3, 290), (plant, at) => Card(stage.Node, plant, at))], [.. garden.Others.Select(static other => other.Reason)]);
                stage.narrations = [LR405_SoundKey.intro1];
                (stage.row, stage.done) = (garden.Told, garden.Done);
            });
    }

    private static Plant Fir(float height) => Plant.Get("evergreen tree", height);

    private static void AddCloud(LR405_Main main)
    {
        main.hero = new Node("cloud", main.Node) { LocalPosition = new(-620, CloudHeight, 0) };
        main.hero.Picture(Garden.Cloud, default, 170, order: 60);
        main.rain = main.hero.Effect(new ParticleSettings { Looks = [Pictures.Get("droplet")], Rate = 26, Duration = 0.5f, Area = new(150, 10), Direction = -90, Spread = 0, Speed = 620, Life = 0.55f, Size = new(28, 38) }, "rain", new(0, -80));
        (main.fXCorrect, main.fxStageClear) = (main.Node.Effect(Particles.Stars, "correct"), main.Node.Effect(Particles.Confetti, "clear"));
    }

    /// <summary>It is held by its foot, from which it grows.</summary>
    private static Node Grown(Node stage, Plant plant, Vector2 at)
    {
        var node = new Node(plant.Picture.Name, stage) { LocalPosition = new(at.X, Soil, 0) };
        node.Picture(plant.Picture, new(0, plant.Height / 2), plant.Height, order: 11);
        return node;
    }

    private static Node Card(Node stage, Plant plant, Vector2 at)
    {
        const float Width = 250, Height = 236, Size = 0.66f;
        var card = stage.Picture(Things.Card("", Colors.Orange, Width, Height), new(at.X, CardsAt), Height + (2 * Things.ShadowMargin), order: 40).Node;
        card.Name = $"card {plant.Picture.Name}";
        card.Picture(plant.Picture, default, plant.Height * Size, order: 41);
        return card;
    }
}
