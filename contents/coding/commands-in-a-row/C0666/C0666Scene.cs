/*
 * Puts the lecture together: a film, then one coding stage for each of the five rounds in their
 * order, and another film. What differs between the stages is held in Rounds, and Lay turns one
 * round into a street with houses, fires, a drone, a routine and a guide. A new round needs only a
 * new entry there, as the stages and the last number follow from the list.
 */
using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Contents.Coding.C0666;

/// <summary>On a hot summer's day a drone flies over the roofs of a town, and at each fire it does what the child has written.</summary>
public sealed class C0666Scene : CodingScene
{
    private const string Opening = "C0666_opening", Ending = "C0666_ending";

    /// <summary>
    /// The film stages in Build ask for their films by these same names. The entries are methods,
    /// so no storyboard is made until somebody calls one.
    /// </summary>
    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Opening] = FireFilms.Opening, [Ending] = FireFilms.Ending };

    /// <summary>
    /// The routine of each round repeats what its way shows from a star on: "*↑↑" goes with Action,
    /// Up, Up. Whoever changes one has to change the other.
    /// </summary>
    private static Round[] Rounds =>
    [
        new("→→*→→→*→→", "potted plant", Daytime.Day, [Command.Action], C0666_SoundKey.kr_c0666_po_03, C0666_SoundKey.kr_c0666_po_04),
        new("→→*↑→→→*↑→→", "sunflower", Daytime.Day, [Command.Action, Command.Up], C0666_SoundKey.kr_c0666_po_09, C0666_SoundKey.kr_c0666_po_05),
        new("→*↓→→*↓→→*↓→", "evergreen tree", Daytime.Evening, [Command.Action, Command.Down], C0666_SoundKey.kr_c0666_po_10, C0666_SoundKey.kr_c0666_po_06),
        new("→→→*↑↑→→→→*↑↑→→", "tulip", Daytime.Evening, [Command.Action, Command.Up, Command.Up], C0666_SoundKey.kr_c0666_po_11, C0666_SoundKey.kr_c0666_po_07),
        new("→→*↓↓→→→→*↓↓→→→", "cactus", Daytime.Night, [Command.Action, Command.Down, Command.Down], C0666_SoundKey.kr_c0666_po_12, C0666_SoundKey.kr_c0666_po_08),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Opening));
        // The number goes along because Lay treats the first and the last round differently.
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<C0666_CodingStage>(stage => Lay(stage, round, i));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Ending));
    }

    private static void Lay(C0666_CodingStage stage, Round round, int number)
    {
        Grounds.Lawn.At(round.Time).AddTo(stage.Node);
        var houses = 0;
        stage.isAhead = stage.isLaid = stage.slidesSlowly = true;
        // The lambda shares the counter, so the houses of one stage get 0, 1, 2 and so on, and
        // each stage begins at 0 again. The second value is true in the evening and at night.
        stage.Road(new RoutineWay(round.Way), _ => TownPictures.House(houses++, round.Time != Daytime.Day));
        stage.AddDrone();
        stage.Put((_, at) => C0666_Fire.Add(stage, Pictures.Get(round.Plant), at));
        var town = stage.Around();
        town.Fill([(Pictures.Get("deciduous tree"), 190), (Pictures.Get("fountain"), 130), (Pictures.Get("deciduous tree"), 160), (Pictures.Get("umbrella on ground"), 120)]);
        town.Strew([(TownPictures.Bush, 64), (Pictures.Get("bicycle"), 70), (TownPictures.Bush, 80), (Pictures.Get("tulip"), 60)]);
        stage.AddRoutine(Pictures.Get("droplet"), round.Routine);
        stage.AddGuide(Cast.Vezez);
        stage.guide.figure.Wear(Things.HardHat(Colors.Red));
        // This holds for number 4 of the 5 rounds alone; in the others the guide keeps the
        // animations it has.
        if (number == Rounds.Length - 1)
            stage.guide.animOutroNarration = stage.guide.animClear = "clear";
        (stage.task, stage.clear, stage.showsHand) = (round.Task, round.Clear, number == 0);
    }

    private sealed record Round(string Way, string Plant, Daytime Time, Command[] Routine, string Task, string Clear);
}
