namespace Tovana.Contents.Math.MS402;

/// <summary>Vezez has hidden six toys behind the tiles of a wall, and remembers only what they were next to.</summary>
public sealed class MS402Scene : Lecture
{
    private const float VezezX = -480, ToyHeight = 84, ToysApart = 92;

    /// <summary>The toy is right beside a picture, and each picture stays for the rounds that follow.</summary>
    private static readonly (string Sign, EDirection ToToy, string Question, string Find)[] s_near =
    [
        ("red-apple", EDirection.Up, MS402_SoundKey.kr_ms402_po_02, MS402_SoundKey.FindApple),
        ("tropical-fish", EDirection.Down, MS402_SoundKey.kr_ms402_po_04, MS402_SoundKey.FindFish),
        ("automobile", EDirection.Left, MS402_SoundKey.kr_ms402_po_06, MS402_SoundKey.FindCar),
        ("butterfly", EDirection.Right, MS402_SoundKey.kr_ms402_po_08, MS402_SoundKey.FindButterfly),
    ];

    /// <summary>Beside the first picture is only a small animal, and the toy is beside that.</summary>
    private static readonly (string[] Signs, string Opening, (string Animal, EDirection Way, string Question, string Find) First, (EDirection Way, string Question, string Find) Second)[] s_far =
    [
        (["banana", "bell"], MS402_SoundKey.kr_ms402_po_10, ("lady-beetle", EDirection.Right, MS402_SoundKey.kr_ms402_po_11, MS402_SoundKey.FindBanana), (EDirection.Up, MS402_SoundKey.kr_ms402_po_12, MS402_SoundKey.FindLadybird)),
        (["umbrella", "key", "crown", "strawberry"], MS402_SoundKey.kr_ms402_po_13, ("snail", EDirection.Down, MS402_SoundKey.kr_ms402_po_14, MS402_SoundKey.FindUmbrella), (EDirection.Left, MS402_SoundKey.kr_ms402_po_15, MS402_SoundKey.FindSnail)),
    ];

    private static readonly (string Toy, string Thanks)[] s_toys =
    [
        ("soccer-ball", MS402_SoundKey.Ball), ("drum", MS402_SoundKey.Drum), ("trumpet", MS402_SoundKey.Trumpet),
        ("kite", MS402_SoundKey.Kite), ("teddy-bear", MS402_SoundKey.Teddy), ("robot", MS402_SoundKey.Robot),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE6EE));
        var signs = new Dictionary<int, string>();
        foreach (var (i, round) in s_near.Index())
        {
            var way = TileWall.FindWay(signs.Keys, round.ToToy);
            signs[way[0]] = round.Sign;
            var seen = new Dictionary<int, string>(signs);
            scene.Stage<MS402_Type1>(stage =>
            {
                Furnish(stage, i, seen, new() { [way[1]] = s_toys[i].Toy });
                stage.opening = i == 0 ? [MS402_SoundKey.kr_ms402_na3_01, MS402_SoundKey.kr_ms402_na3_02] : [];
                stage.search = new(stage.tiles[way[0]], stage.tiles[way[1]], round.Question, Meaning(round.ToToy), round.Find);
            });
        }
        foreach (var (i, round) in s_far.Index())
            scene.Stage<MS402_Type2>(stage =>
            {
                var (first, second) = (round.First, round.Second);
                var way = TileWall.FindWay([], first.Way, second.Way);
                var others = Game.Current.Random.Shuffle(Enumerable.Range(0, TileWall.Count).Except(way));
                Furnish(stage, s_near.Length + i, round.Signs.Zip([way[0], .. others]).ToDictionary(static sign => sign.Second, static sign => sign.First),
                    new() { [way[1]] = first.Animal, [way[2]] = s_toys[s_near.Length + i].Toy });
                stage.recalls = round.Opening;
                stage.first = new(stage.tiles[way[0]], stage.tiles[way[1]], first.Question, Meaning(first.Way), first.Find);
                stage.second = new(stage.tiles[way[1]], stage.tiles[way[2]], second.Question, Meaning(second.Way), second.Find);
            });
    }

    private static string Meaning(EDirection way) => way switch
    {
        EDirection.Up => MS402_SoundKey.kr_ms402_po_03,
        EDirection.Down => MS402_SoundKey.kr_ms402_po_05,
        EDirection.Left => MS402_SoundKey.kr_ms402_po_07,
        _ => MS402_SoundKey.kr_ms402_po_09,
    };

    /// <summary>The wall, and Vezez with the toys that he has back already.</summary>
    private static void Furnish(TileStage stage, int round, Dictionary<int, string> signs, Dictionary<int, string> hidden)
    {
        var garden = Backdrops.Garden.In(Season.Summer).At(round < s_near.Length ? Daytime.Day : Daytime.Evening);
        garden.AddTo(stage.Node);
        var ground = garden.Where(Place.Ground).Bottom;
        TileWall.AddTo(stage.Node);
        stage.tiles = [.. Enumerable.Range(0, TileWall.Count).Select(i =>
            TileWall.AddTile(stage.Node, i, signs.GetValueOrDefault(i), hidden.TryGetValue(i, out var thing) ? Pictures.Get(thing) : null))];
        stage.vezez = stage.Node.Figure(Cast.Vezez, new(VezezX, ground), order: 20);
        foreach (var (i, (toy, _)) in s_toys.Take(round).Index())
            stage.Node.Picture(Pictures.Get(toy), new(VezezX + ((i - 2) * ToysApart), ground - 70), ToyHeight, order: 30);
        stage.toy = Pictures.Get(s_toys[round].Toy);
        stage.thanks = s_toys[round].Thanks;
        stage.thought = stage.Node.Picture(stage.toy.InBubble(), new(VezezX + 60, 250), 230, order: 40).Node;
        if (round < s_toys.Length - 1)
            stage.clearEffect = stage.Node.Effect(Particles.Clear, order: 70);
    }
}
