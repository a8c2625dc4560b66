namespace Tovana.Contents.Logic.LR608;

/// <summary>Five parties in the open, and fruit sticks for all of them.</summary>
public sealed class LR608Scene : Lecture
{
    private const int Sticks = 4, GroupNum = 3;
    private const float Apart = 170, FruitApart = 127, FruitHeight = 116, LowestFruit = -50, BlockAt = -160, BowlsAt = -400, BowlsApart = 360, Feet = -190;

    /// <summary>
    /// The fruits A, B and C; their rule, from the first stick to the last and each from above; and the sticks that are ready where the child makes
    /// the others.
    /// </summary>
    private static readonly (Backdrop Where, SkeletonData Guest, string[] Fruits, string Rule, string Example)[] s_rounds =
    [
        (Backdrops.Garden, Cast.Veziz, ["strawberry", "lemon", "kiwi fruit"], "ABCABCABCABc", ""),
        (Backdrops.Beach, Cast.Dozo, ["mango", "red apple", "blueberries"], "ABCBCAABCBcA", ""),
        (Backdrops.Orchard.In(Season.Autumn), Cast.Rudov, ["tangerine", "grapes", "pear"], "BBAAABBBAAab", ""),
        (Backdrops.Park.In(Season.Spring), Cast.Vovev, ["cherries", "pineapple", "watermelon"], "AbcAbc", "CABCAB"),
        (Backdrops.Lido.At(Daytime.Evening), Cast.Zoder, ["peach", "green apple", "blueberries"], "abcabc", "BACBAC"),
    ];

    private static (string Told, string Task, string Fail, string Clear)[] Words =>
    [
        (LR608_SoundKey.told0, "", LR608_SoundKey.fail0, LR608_SoundKey.clear0),
        (LR608_SoundKey.told1, "", LR608_SoundKey.fail1, LR608_SoundKey.clear1),
        (LR608_SoundKey.told2, "", LR608_SoundKey.fail1, LR608_SoundKey.clear2),
        (LR608_SoundKey.told3, LR608_SoundKey.narr2, "", LR608_SoundKey.clear3),
        (LR608_SoundKey.told4, LR608_SoundKey.narr3, "", LR608_SoundKey.clear4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LR608_Share, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD6A8));
        scene.Share.host = scene.Share.Node.Figure(Cast.Vuda, new(-530, Feet), size: 1.2f, order: 5);
        scene.Share.Node.AddTabletop(Color.Rgb(0xF2E6CF), order: 10);
        (scene.Share.fx_particle, scene.Share.fx_color_paper) = (scene.Share.Node.Effect(Particles.Stars), scene.Share.Node.Effect(Particles.Confetti));
        foreach (var (i, (round, words)) in s_rounds.Zip(Words).Index())
            scene.Stage<LR608_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.guest = stage.Node.Figure(round.Guest, new(530, Feet), size: 1.1f, order: 5);
                AddSticks(stage.Node, inPairs: round.Example.Length > 0);
                stage.row = new(stage.Node, round.Rule, Places, Fruit, new(FruitApart - 4), order: 21);
                if (round.Example.Length > 0)
                    stage.example = new(stage.Node, round.Example, Places[(GroupNum * 2)..], Fruit, default);
                stage.choices = [.. Game.Current.Random.Shuffle("ABC").Zip(Arrange.Row(GroupNum, BowlsApart)).SelectMany(bowl => stage.row.Pile(bowl.First, bowl.Second + new Vector2(0, BowlsAt + 40), 100))];
                foreach (var at in Arrange.Row(GroupNum, BowlsApart))
                    stage.Node.Picture(Things.Plate(), at + new Vector2(0, BowlsAt - 20), 130, order: 12);
                stage.narrations = round.Example.Length > 0 ? [] : [LR608_SoundKey.narr1];
                stage.showHandGuideAtAppear = i == 0;
                (stage.told, stage.task, stage.fail, stage.clear) = words;

                Node Fruit(char kind, Vector2 at) => stage.Node.Picture(Pictures.Get(round.Fruits[kind - 'A']), at, FruitHeight, order: 22).Node;
            });
    }

    /// <summary>Where the fruits are, stick after stick from above.</summary>
    private static Vector2[] Places { get; } = [.. Arrange.Row(Sticks, Apart).SelectMany(static stick =>
        Enumerable.Range(0, GroupNum).Select(i => stick + new Vector2(0, LowestFruit + ((GroupNum - 1 - i) * FruitApart))))];

    private static void AddSticks(Node stage, bool inPairs)
    {
        foreach (var at in Arrange.Row(Sticks, Apart))
            stage.Picture(FruitStick.Stick, at + new Vector2(0, BlockAt + 10 + (FruitStick.Height / 2)), FruitStick.Height - 20, order: 18);
        foreach (var at in inPairs ? Arrange.Row(2, Apart * 2) : [default])
            stage.Picture(FruitStick.Stand((inPairs ? 2 : Sticks) * Apart * 0.98f), at + new Vector2(0, BlockAt + (FruitStick.Height / 2)), FruitStick.Height + FruitStick.BlockHeight, order: 17);
    }
}
