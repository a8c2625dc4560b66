/*
 * Builds the lesson as an opening film, one coding stage for each entry in Rounds, and an ending
 * film. Lay turns a round into a stage: road, fairy, lamps, house, forest, then the routine and
 * the guide. Homes hands the same fairies and roof colours to NightFilms, so the films and the
 * stages show the same cast. Sizes in Lay are mostly shares of stage.Cell, so they follow the size
 * of the tiles.
 */
using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Contents.Coding.C0566;

/// <summary>On a night in spring fairies fly home through the forest, and at each lamp they do what the child has written.</summary>
public sealed class C0566Scene : CodingScene
{
    /// <summary>
    /// Each name is both a key in Videos and the video a stage asks for, so the two uses must
    /// agree.
    /// </summary>
    private const string Opening = "C0566_opening", Ending = "C0566_ending";
    private const float HouseShare = 1.12f;

    /// <summary>How each of them is frightened.</summary>
    private static readonly string[] s_voices = [C0566_SoundKey.c0562_surprise, C0566_SoundKey.LowSurprise, C0566_SoundKey.HighSurprise, C0566_SoundKey.LowSurprise, C0566_SoundKey.c0562_surprise];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Opening] = NightFilms.Opening, [Ending] = NightFilms.Ending };

    /// <summary>Who flies home, and to which roof.</summary>
    internal static IEnumerable<(string Fairy, Color Roof)> Homes => Rounds.Select(static round => (round.Fairy, round.Roof));

    /// <summary>
    /// The arrows right after each * repeat the moves in the routine, since one routine must serve
    /// both stops: "*↑↑" goes with Action, Up, Up. Each read builds a new array. The position of a
    /// round also picks its voice in s_voices, so a sixth round needs a sixth voice.
    /// </summary>
    private static Round[] Rounds =>
    [
        new("→→*→→→*→", "bee fairy", Colors.Yellow, [Command.Action], C0566_SoundKey.kr_c0566_mn_03, C0566_SoundKey.kr_c0566_mn_05),
        new("→→*↑→→*↑→→", "ant boy", Colors.Orange, [Command.Action, Command.Up], C0566_SoundKey.Up, C0566_SoundKey.kr_c0566_mn_06),
        new("→*↓→→*↓→→*↓→", "ladybird fairy", Colors.Red, [Command.Action, Command.Down], C0566_SoundKey.Down, C0566_SoundKey.kr_c0566_mn_07),
        new("→*↑↑→→→*↑↑→", "beetle boy", Color.Rgb(0x3F9C9A), [Command.Action, Command.Up, Command.Up], C0566_SoundKey.UpTwice, C0566_SoundKey.kr_c0566_mn_08),
        new("→→*↓↓→→→*↓↓→→", "snail fairy", Colors.Pink, [Command.Action, Command.Down, Command.Down], C0566_SoundKey.DownTwice, C0566_SoundKey.kr_c0566_mn_09_alt),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x3B3F78));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Opening));
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<C0566_CodingStage>(stage => Lay(stage, round, i));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Ending));
    }

    /// <summary>
    /// The road comes first, because the house is placed by the tiles it lays.
    /// </summary>
    private static void Lay(C0566_CodingStage stage, Round round, int number)
    {
        Grounds.Lawn.In(Season.Spring).At(Daytime.Night).AddTo(stage.Node);
        stage.slidesSlowly = true;
        stage.Road(new RoutineWay(round.Way), NightPictures.Stones);
        var fairy = stage.Node.Figure(Guests.Get(round.Fairy), default, order: 30, height: stage.Cell * 0.86f);
        stage.mainObject = fairy.Node.Add<RoutineVehicle>(own => (own.figure, own.movement, own.engine, own.skid) = (fairy, "fly", C0566_SoundKey.c0562_go_6, s_voices[number]));
        stage.positionOffsetMainObjectOnTileCenter = new(0, -stage.Cell * 0.36f);
        stage.Put((_, at) => C0566_Streetlamp.Add(stage, at));
        // These ways go only right, up or down and finish with a step right, so the rightmost tile
        // is the end. With a cell of 100 the house stands 106 to the right of it and 36 lower, the
        // same drop as the fairy's offset on a tile.
        var home = stage.tileMap.GetAllTile().MaxBy(static tile => tile.Node.Position.X)!.Node.Position.AsVector2() + (new Vector2(1.06f, -0.36f) * stage.Cell);
        (var house, stage.door) = MushroomHouse.Add(stage.Node, home, order: 8, round.Roof, Colors.Cream);
        // Makes the house 1.12 cells wide, whatever width it was drawn with.
        house.LocalScale = new(stage.Cell * HouseShare / MushroomHouse.Width);
        var forest = stage.Around();
        // Kept free before anything is planted. The strip is 1.2 cells wide around the house, a
        // little more than the house itself.
        forest.Keep(new(home.X - (stage.Cell * 0.6f), home.Y, stage.Cell * 1.2f, stage.Cell * 1.2f));
        forest.Fill([(Trees.Cherry.Picture, 230), (Pictures.Get("mushroom"), 110), (Trees.Magnolia.Picture, 210), (Pictures.Get("brown mushroom"), 100)]);
        forest.Strew([(Pictures.Get("tulip"), 64), (Pictures.Get("mushroom"), 56), (Pictures.Get("snail"), 50), (Pictures.Get("tulip"), 70)]);
        stage.AddRoutine(NightPictures.Light, round.Routine);
        stage.AddGuide(Cast.Vezo);
        (stage.guide.animClear, stage.guide.soundClear) = number == Rounds.Length - 1 ? ("dance", "") : ("clap", C0566_SoundKey.lm601_04_clap_01);
        (stage.task, stage.clear, stage.showsHand) = (round.Task, round.Clear, number == 0);
    }

    /// <summary>
    /// Way, Fairy and Roof shape the scene, Routine is what is given to AddRoutine, and Task and
    /// Clear are the sound keys for the request and the praise.
    /// </summary>
    private sealed record Round(string Way, string Fairy, Color Roof, Command[] Routine, string Task, string Clear);
}
