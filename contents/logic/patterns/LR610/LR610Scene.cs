namespace Tovana.Contents.Logic.LR610;

/// <summary>Heaps that grow, first in number, then in size, and at last in both.</summary>
public class LR610Scene : Lecture
{
    private const float BenchWidth = 1080, BenchHeight = 270, BenchAt = 130, BenchTop = 20, CardsAt = -392, CardsApart = 470, HeroAt = -555, Ground = -340, HeroSize = 0.95f;

    /// <summary>What lies about, lies here.</summary>
    private const float FloorAt = -380, FloorWidth = 1000;

    protected virtual SkeletonData Hero => Cast.Veziz;

    /// <summary>The time after each sound that one hears of the friend while it works.</summary>
    protected virtual float[] Swings => [0.5f, 0.5f, 1, 0.5f, 1, 1, 0.5f, 0];

    /// <summary>What is heard with the right card, and when its things have come to their place.</summary>
    protected virtual (string Right, string Done) Cheers => ("", LR610_SoundKey.stageclear);

    /// <summary>What one hears of the friend while it waits.</summary>
    protected virtual string[] Sighs => [LR610_SoundKey.hero_idle2, LR610_SoundKey.hero_idle3];

    protected virtual IReadOnlyList<LR610_Round> Rounds =>
    [
        new(Backdrops.ToyRoom, "soccer ball", [new(1, 105), new(2, 105), new(3, 105)], new(1, 105), LR610_SoundKey.told0, LR610_SoundKey.fail0, LR610_SoundKey.outro0),
        new(Backdrops.Bay, "spiral shell", [new(1, 105), new(2, 105), new(3, 105)], new(2, 105), LR610_SoundKey.told1, LR610_SoundKey.fail1, LR610_SoundKey.outro1),
        new(Backdrops.Garden.In(Season.Autumn), "potted plant", [new(1, 75), new(1, 120), new(1, 165), new(1, 210)], new(1, 75), LR610_SoundKey.told2, LR610_SoundKey.fail2, LR610_SoundKey.outro2),
        new(Backdrops.SnowField, "snowman", [new(1, 75), new(1, 120), new(1, 165), new(1, 210)], new(1, 120), LR610_SoundKey.told3, LR610_SoundKey.fail3, LR610_SoundKey.outro3),
        new(Backdrops.FairyLand.At(Daytime.Evening), "brown mushroom", [new(1, 65), new(2, 92), new(3, 120)], new(3, 65), LR610_SoundKey.told4, LR610_SoundKey.fail4, LR610_SoundKey.outro4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LR610_Main, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3A8));
        var main = scene.Share;
        (main.fXStageClear, main.fXColorPaper) = (main.Node.Effect(Particles.Stars), main.Node.Effect(Particles.Confetti));
        main.fXBigDustBox = main.Node.Effect(Particles.Puff);
        main.fXMiniDustBox = main.Node.Effect(Particles.Puff with { Bursts = [], Loops = true, Rate = 9, Size = (60, 110) });
        foreach (var round in Rounds)
            scene.Stage<LR610_UIStage>(stage => Furnish(stage, round));
    }

    private void Furnish(LR610_UIStage stage, LR610_Round round)
    {
        round.Where.AddTo(stage.Node);
        var (look, count) = (Pictures.Get(round.Thing), round.Heaps.Length);
        stage.hero = stage.Node.Figure(Hero, new(HeroAt, Ground), HeroSize, order: 30);
        (stage.workplace, stage.swings, stage.cheers, stage.sighs) = (new(BenchAt, Ground), Swings, Cheers, Sighs);
        Bench.Add(stage.Node, new(BenchAt, BenchTop - Mats.Height - BenchHeight + 2), new(BenchWidth, BenchHeight), Colors.Wood, order: 10);
        stage.Node.Picture(Mats.Draw(BenchWidth, count), new(BenchAt, BenchTop - (Mats.Height / 2)), Mats.Height, order: 11);
        var places = Arrange.Row(count, BenchWidth / count).Select(static at => at + new Vector2(BenchAt, BenchTop - 4)).ToArray();
        stage.heaps = [.. round.Heaps.Zip(places, (heap, at) => LR610_Heap.Add(stage.Node, at, look, heap, order: 32, isMissing: at == places[^1]))];
        Scatter(stage.heaps);
        stage.blink = stage.Node.Picture(Things.Gap(150, 150), places[^1] + new Vector2(0, 75), 150, order: 12).Node;
        stage.choices = [.. new[] { round.Heaps[^1], round.Other }.Zip(Arrange.Row(2, CardsApart), (heap, at) => Card(stage.Node, look, heap, at + new Vector2(BenchAt, CardsAt)))];
        stage.answers = [stage.choices[0]];
        stage.useShuffle = true;
        stage.narrations = [LR610_SoundKey.intro1];
        (stage.told, stage.fail, stage.done) = (round.Told, round.Fail, round.Done);
    }

    /// <summary>Neighbours don't belong together, or it would be tidy already.</summary>
    private static void Scatter(LR610_Heap[] heaps)
    {
        var count = heaps.Sum(static heap => heap.Things.Length);
        var floor = Arrange.Row(count, FloorWidth / count).Select(static (at, i) => at + new Vector2(BenchAt, FloorAt - (i % 2 * 70)));
        var spots = new Queue<Vector2>(floor.Index().OrderBy(static spot => spot.Index % 2).Select(static spot => spot.Item));
        foreach (var heap in heaps)
            heap.Scatter([.. heap.Things.Select(_ => spots.Dequeue())]);
    }

    private static Node Card(Node stage, Picture look, Heap heap, Vector2 at)
    {
        const float Width = 420, Height = 262;
        var card = stage.Picture(Things.Card("", Colors.Purple, Width, Height), at, Height + (2 * Things.ShadowMargin), order: 40).Node;
        card.Name = $"card with {heap.Count} {look.Name}";
        LR610_Heap.Add(card, new(0, -heap.Height / 2), look, heap, order: 41);
        return card;
    }
}
