using Tovana.Contents.Exp.E1861.Scripts;

namespace Tovana.Contents.Exp.E1861;

/// <summary>A farmer has more ripe fruit than she can pick. The child helps her with the apples, and then with the persimmons.</summary>
public sealed class E1861Scene : MissionScene
{
    private const float TreeSize = 1.85f, Ripe = 126, Unripe = 92, InBasket = 96, Ground = -350;
    private const int RipeCount = 5;

    private static readonly Vector2 s_tree = new(-170, Ground);

    /// <summary>What others have picked stands on the left and on the right, in both orchards.</summary>
    private static readonly Vector2[] s_crates = [new(-700, -275), new(780, -265)];
    private static readonly Vector2 s_crate = new(190, 120);

    /// <summary>What one sees of the other trees that bear fruit, in both orchards.</summary>
    private static readonly Rect[] s_farTrees =
    [
        Rect.Around(new(-830, 120), new(320, 240)), Rect.Around(new(-610, 35), new(120, 180)),
        Rect.Around(new(280, 0), new(145, 120)), Rect.Around(new(850, 120), new(220, 240)),
    ];

    /// <summary>Where fruit hangs in the tree, seen from its foot.</summary>
    private static readonly Vector2[] s_twigs = [new(-285, 410), new(-100, 380), new(95, 375), new(285, 415), new(-185, 555), new(5, 540), new(190, 565), new(0, 700)];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        FruitHarvest.Calls, FruitHarvest.Welcomes, FruitHarvest.HasPersimmonsToo, FruitHarvest.IsGrateful, FruitHarvest.HasAnIdea,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF6C177), steps: 3);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(620, 280), new(480, 360)));
        scene.Stage<E1861_Calling>(static stage =>
        {
            Backdrops.Room.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-660, -330), size: 1.3f);
            stage.callRoot = IncomingCall.Add(stage.Node, Guests.Get("farmer"), Color.Rgb(0xCFE8A9));
            stage.basket = FilmButton.Add(stage.Node.OverFilm(), Things.Basket(Colors.Wood), new(0, -300), 300, E1861_SoundKey.d0262_04_smalldown);
        });
        scene.Stage<E1861_FruitStage>(static stage => Pick(
            stage, Backdrops.Orchard, Pictures.Get("red apple"), Pictures.Get("green apple"), E1861_SoundKey.kr_E1861_bi_05, E1861_SoundKey.kr_E1861_bi_06,
            [E1861_SoundKey.kr_E1861_own_01, E1861_SoundKey.kr_E1861_own_02, E1861_SoundKey.kr_E1861_own_03], [E1861_SoundKey.kr_E1861_own_06, E1861_SoundKey.kr_E1861_own_07]));
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.PersimmonOrchard.AddTo(stage.Node);
            (stage.films, stage.music) = ([FruitHarvest.HasPersimmonsToo], E1861_SoundKey.BGM001);
        });
        scene.Stage<E1861_FruitStage>(static stage => Pick(
            stage, Backdrops.PersimmonOrchard, Things.Persimmon(), Things.Persimmon(isRipe: false), E1861_SoundKey.kr_E1861_bi_07, E1861_SoundKey.kr_E1861_bi_08,
            [E1861_SoundKey.kr_E1861_own_08, E1861_SoundKey.kr_E1861_own_09, E1861_SoundKey.kr_E1861_own_10], [E1861_SoundKey.kr_E1861_own_13, E1861_SoundKey.kr_E1861_own_14]));
        scene.Stage<FarewellStage>(static stage =>
        {
            Backdrops.PersimmonOrchard.AddTo(stage.Node);
            stage.films = [FruitHarvest.IsGrateful];
            stage.AskForHighFive(Color.Rgb(0x6EC1F2), new(330, -40), E1861_SoundKey.HighFive, then: FruitHarvest.HasAnIdea, goesOnAtOnce: true);
            stage.LastWords(Cast.Bimo, Color.Rgb(0xCFE8A9), E1861_SoundKey.Goodbye);
        });
    }

    /// <summary>A tree with five ripe fruits and three unripe ones, and a basket beside the farmer.</summary>
    /// <param name="praises">What the farmer says about a ripe one.</param>
    /// <param name="hints">What she says about an unripe one.</param>
    private static void Pick(E1861_FruitStage stage, Backdrop where, Picture ripe, Picture unripe, string task, string end, string[] praises, string[] hints)
    {
        stage.Node.Add<NextMark>();
        where.AddTo(stage.Node);
        var tree = Trees.Fruit.Picture;
        stage.Node.Picture(tree, s_tree + new Vector2(0, tree.Size.Y * TreeSize / 2), tree.Size.Y * TreeSize, order: 2);
        stage.Node.Figure(Cast.Bimo, new(-620, Ground), order: 12, height: 300);
        stage.hero = stage.Node.Figure(Guests.Get("farmer"), new(580, Ground + 30), order: 8, height: 480);
        var basket = SortBox.Add(stage.Node, Vessels.Basket(Colors.Wood), new(300, Ground + 90), 300, (Ripe, InBasket), order: 20);
        foreach (var at in s_crates)
            Refuse("crate", at, s_crate, E1861_SoundKey.InCrate);
        foreach (var far in s_farTrees)
            Refuse("far tree", far.Center, far.Size, E1861_SoundKey.FarTrees);
        var fruits = s_twigs.Select((at, i) => stage.Node.Picture((i < RipeCount ? ripe : unripe).Sticker(Color.White), s_tree + at, i < RipeCount ? Ripe : Unripe, order: 30).Node).ToArray();
        stage.AddPlace(basket, wrong: "", fruits[..RipeCount]);
        stage.choices.AddRange(fruits[RipeCount..]);
        foreach (var (i, fruit) in fruits[..RipeCount].Index())
            stage.remarks[fruit] = praises[i % praises.Length];
        (stage.hints, stage.question, stage.smile) = (hints, task, end);

        void Refuse(string name, Vector2 at, Vector2 size, string why)
        {
            var drawn = new Node(name, stage.Node) { LocalPosition = new(at, 0) };
            drawn.Area(size);
            OnlyShown.Add(drawn, why);
        }
    }
}
