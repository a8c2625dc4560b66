using Tovana.Contents.Math.MS402.Scripts;

namespace Tovana.Contents.Math.MS402;

/// <summary>Vezez has hidden six toys behind the tiles of a wall, and remembers only what they were next to.</summary>
public sealed class MS402Scene : Lecture
{
    private const string Film = "MS402_MOV0";
    private const float VezezX = -480, ToyHeight = 84, ToysApart = 92;

    /// <summary>Each picture stays for the rounds that follow. Tiles are counted from the upper left one.</summary>
    private static readonly (string Sign, int Clue, int Wanted, string Question, string Reply)[] s_near =
    [
        ("red-apple", 5, 1, MS402_SoundKey.kr_ms402_po_02, MS402_SoundKey.kr_ms402_po_03),
        ("tropical-fish", 6, 10, MS402_SoundKey.kr_ms402_po_04, MS402_SoundKey.kr_ms402_po_05),
        ("automobile", 9, 8, MS402_SoundKey.kr_ms402_po_06, MS402_SoundKey.kr_ms402_po_07),
        ("butterfly", 2, 3, MS402_SoundKey.kr_ms402_po_08, MS402_SoundKey.kr_ms402_po_09),
    ];

    private static readonly (string Toy, string Thanks)[] s_toys =
    [
        ("soccer-ball", MS402_SoundKey.Ball), ("drum", MS402_SoundKey.Drum), ("trumpet", MS402_SoundKey.Trumpet),
        ("kite", MS402_SoundKey.Kite), ("teddy-bear", MS402_SoundKey.Teddy), ("robot", MS402_SoundKey.Robot),
    ];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = HiddenToys.Tell };

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE6EE));
        scene.Stage<VideoStage>(static film => (film.videoInfo, film.hasStar) = (new(Film), false));
        foreach (var (i, round) in s_near.Index())
            scene.Stage<MS402_Type1>(stage =>
            {
                Furnish(stage, i, s_near.Take(i + 1).ToDictionary(static near => near.Clue, static near => near.Sign), new() { [round.Wanted] = s_toys[i].Toy });
                stage.opening = i == 0 ? [MS402_SoundKey.kr_ms402_na3_01, MS402_SoundKey.kr_ms402_na3_02] : [];
                stage.search = new(stage.tiles[round.Clue], stage.tiles[round.Wanted], round.Question, round.Reply);
            });
        scene.Stage<MS402_Type2>(static stage =>
        {
            Furnish(stage, 4, new() { [6] = "banana", [8] = "bell" }, new() { [7] = "lady-beetle", [3] = "teddy-bear" });
            stage.opening = ["", MS402_SoundKey.kr_ms402_po_10];
            stage.first = new(stage.tiles[6], stage.tiles[7], MS402_SoundKey.kr_ms402_po_11, MS402_SoundKey.kr_ms402_po_09);
            stage.second = new(stage.tiles[7], stage.tiles[3], MS402_SoundKey.kr_ms402_po_12, MS402_SoundKey.kr_ms402_po_03);
        });
        scene.Stage<MS402_Type2>(static stage =>
        {
            Furnish(stage, 5, new() { [5] = "umbrella", [0] = "key", [2] = "crown", [11] = "strawberry" }, new() { [9] = "snail", [8] = "robot" });
            stage.opening = ["", MS402_SoundKey.kr_ms402_po_13];
            stage.first = new(stage.tiles[5], stage.tiles[9], MS402_SoundKey.kr_ms402_po_14, MS402_SoundKey.kr_ms402_po_05);
            stage.second = new(stage.tiles[9], stage.tiles[8], MS402_SoundKey.kr_ms402_po_15, MS402_SoundKey.kr_ms402_po_07);
        });
    }

    /// <summary>The wall, and Vezez with the toys that he has back already.</summary>
    private static void Furnish(TileStage stage, int round, Dictionary<int, string> signs, Dictionary<int, string> hidden)
    {
        var garden = Backdrops.Garden.In(Season.Summer).At(round < 4 ? Daytime.Day : Daytime.Evening);
        garden.AddTo(stage.Node);
        var ground = garden.Where(Place.Ground).Bottom;
        TileWall.AddTo(stage.Node);
        stage.tiles = [.. Enumerable.Range(0, TileWall.Columns * TileWall.Rows).Select(i =>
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
