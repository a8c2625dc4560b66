namespace Tovana.Contents.Logic.LD601;

/// <summary>A belt full of fruit runs through five places, and at each a hungry friend stands behind it.</summary>
public sealed class LD601Scene : Lecture
{
    private const float HeroX = -460, BeltY = -390, BeltWidth = 2500, FriendHeight = 560, Feet = -340, BubbleX = -150;

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Orchard, Colors.Red, Cast.Bimo, 1, LD601_SoundKey.intro_0, LD601_SoundKey.narration1, LD601_SoundKey.smile_0,
            ("red apple", ""), ("banana", LD601_SoundKey.banana_0), ("grapes", LD601_SoundKey.grapes_0)),
        new(Backdrops.Beach, Colors.Blue, Cast.Dozo, 2, LD601_SoundKey.intro_1, LD601_SoundKey.narration2, LD601_SoundKey.smile_1,
            ("watermelon", ""), ("melon", LD601_SoundKey.melon_1), ("strawberry", LD601_SoundKey.strawberry_1)),
        new(Backdrops.Kitchen, Colors.Green, Cast.Vezo, 3, LD601_SoundKey.intro_2, LD601_SoundKey.ask_2, LD601_SoundKey.smile_2,
            ("tangerine", ""), ("lemon", LD601_SoundKey.lemon_2), ("peach", LD601_SoundKey.peach_2)),
        new(Backdrops.FarmYard.In(Season.Autumn), Colors.Orange, Cast.Rudov, 4, LD601_SoundKey.intro_3, LD601_SoundKey.ask_3, LD601_SoundKey.smile_3,
            ("red apple", ""), ("green apple", LD601_SoundKey.green_3), ("pear", LD601_SoundKey.pear_3)),
        new(Backdrops.Garden.At(Daytime.Night), Colors.Purple, Cast.Vovev, 4, LD601_SoundKey.intro_4, LD601_SoundKey.ask_4, LD601_SoundKey.smile_4,
            ("watermelon", ""), ("kiwi fruit", LD601_SoundKey.kiwi_4), ("tomato", LD601_SoundKey.tomato_4)),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC2B0));
        foreach (var round in s_rounds)
            scene.Stage<LD601_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.hero = stage.Node.Figure(round.Friend, new(HeroX, Feet), height: FriendHeight, order: 20);
                stage.belt = stage.Node.Belt(new(0, BeltY), BeltWidth, round.Belt, order: 40);
                var housing = Housing(round.Belt);
                stage.Node.Picture(housing, new(0, BeltY - (housing.Size.Y / 2)), order: 39);
                var mouth = new Node("mouth", stage.Node) { LocalPosition = new(HeroX, Feet + (FriendHeight * 0.6f), 0) };
                mouth.Area(new(340, 420));
                stage.dropArea = mouth.Add<DropPlace>();
                stage.bubble = LD601_Bubble.Add(stage.Node, Pictures.Get(round.Wanted.Thing), round.Count, new(BubbleX + (round.Count * 68), 260), order: 50);
                stage.examples = [.. new[] { round.Wanted, round.Other, round.Third }.Select(static fruit => (Pictures.Get(fruit.Thing), fruit.Reply))];
                (stage.answerLength, stage.intro, stage.question, stage.smile) = (round.Count, round.Intro, round.Question, round.Smile);
            });
    }

    /// <summary>What the belt runs on, down to the ground.</summary>
    private static Picture Housing(Color color) => Picture.Draw($"housing of a belt {color}", BeltWidth, 170, p =>
    {
        p.Fill(Craft.Box(0, 0, BeltWidth, 170), color.Darker(0.32f));
        for (var x = (-BeltWidth / 2) + 100; x < BeltWidth / 2; x += 200)
            p.Solid(Craft.Box(x, -16, 172, 96, 16), color.Darker(0.2f), 6);
    });

    /// <param name="Where">The place.</param>
    /// <param name="Belt">The colour of the belt.</param>
    /// <param name="Friend">Who is hungry.</param>
    /// <param name="Count">How many pieces it eats.</param>
    /// <param name="Intro">Is said at first.</param>
    /// <param name="Question">The task.</param>
    /// <param name="Smile">Is said at the end.</param>
    /// <param name="Wanted">What it eats.</param>
    /// <param name="Other">What it doesn't want, and why.</param>
    /// <param name="Third">The same.</param>
    private sealed record Round(
        Backdrop Where, Color Belt, SkeletonData Friend, int Count, string Intro, string Question, string Smile,
        (string Thing, string Reply) Wanted, (string Thing, string Reply) Other, (string Thing, string Reply) Third);
}
