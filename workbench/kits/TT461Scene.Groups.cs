/*
 * Adds the pieces in which a group of stages runs by itself, plus two about skipping videos and
 * cancelling a hint. Play, ShowChoice and ShowWays follow one path: make an inactive node with the
 * group on it, fill in its settings and stages, then hand it to stage.Play without waiting. The
 * stages differ in their backdrop and in the things to touch, and the choice groups offer several
 * things that lead to different stages.
 */
using Tovana.SchoolDebug.Pieces;

namespace Tovana.SchoolDebug.Kits;

/// <content>Groups that play by themselves: each stage ends when its thing is touched.</content>
public sealed partial class TT461Scene
{
    private static IEnumerable<(string Name, Action<KitStage> Show)> Groups =>
    [
        ("FadeStageGroup", static stage => Play<FadeStageGroup>(stage, group => group.fader = Cover(stage))),
        ("SpineAnimationTransitionStageGroup", static stage => Play<SpineAnimationTransitionStageGroup>(
            stage, group => group.spineAnimationInfo = new(stage.Table.Figure(Cast.Bimo, new(500, -300), size: 1.3f, order: 900), "dance"))),
        ("GlobalVideoStageGroup", static stage =>
        {
            Play<GlobalVideoStageGroup>(stage, static _ => { });
            // Must come after Play, which writes its own text and would replace this one.
            stage.Text = "The park comes only in Korean.";
        }),
        ("PlavoSelectionStageGroup", ShowChoice),
        ("Option_StageGroup", ShowWays),
        ("Trovik_SelectionStageGroup", static stage =>
        {
            Play<Trovik_SelectionStageGroup>(stage, static _ => { });
            stage.Text = "What was there stays behind the next one.";
        }),
        ("VideoSkipDetermineTable", ShowSkipping),
        ("InteractCancellationTokenSource", ShowHint),
    ];

    private static void Play<T>(KitStage stage, Action<T> build) where T : StageGroupBase<StageBase>, new()
    {
        // The node is inactive so that the group doesn't start before its settings and stages are
        // in place.
        var group = new Node("group", stage.Table, active: false).Add<T>();
        build(group);
        group.stages = [DoorStage.Add<DoorStage>(group.Node, Backdrops.Park, "hibiscus"), DoorStage.Add<DoorStage>(group.Node, Backdrops.Beach, "spiral shell"), DoorStage.Add<DoorStage>(group.Node, Backdrops.Garden, "carrot")];
        stage.Text = "Touch the thing.";
        stage.Play(group).Forget();
    }

    private static void ShowChoice(KitStage stage)
    {
        var group = new Node("group", stage.Table, active: false).Add<PlavoSelectionStageGroup>();
        // The two things of the first stage stand in the same order as the stages after it: the
        // shell and the beach, the carrot and the garden.
        group.stages = [DoorStage.Add<ChoiceStage>(group.Node, Backdrops.Park, "spiral shell", "carrot"), DoorStage.Add<DoorStage>(group.Node, Backdrops.Beach, "crab"), DoorStage.Add<DoorStage>(group.Node, Backdrops.Garden, "rabbit")];
        stage.Text = "To the beach, or to the garden?";
        stage.Play(group).Forget();
    }

    private static void ShowWays(KitStage stage)
    {
        var group = new Node("group", stage.Table, active: false).Add<Option_StageGroup>();
        // Each number is the index of the goal in this array: 0 is the park, 1 the beach, 2 the
        // garden. The carrot in the park carries 2 and leads to the garden, where the tree carries
        // 0 and leads back. Moving a stage in the array means renumbering the ways.
        group.stages = [Add(Backdrops.Park, ("spiral shell", 1), ("carrot", 2)), Add(Backdrops.Beach, ("deciduous tree", 0), ("carrot", 2)), Add(Backdrops.Garden, ("deciduous tree", 0), ("spiral shell", 1))];
        stage.Text = "Go round and round: to the park, to the beach, to the garden.";
        stage.Play(group).Forget();

        StageBase Add(Backdrop place, params (string Name, int Way)[] doors)
        {
            // Names and ways are split into two lists with the same order, so a thing and its way
            // share one index.
            var own = DoorStage.Add<WayStage>(group.Node, place, [.. doors.Select(static door => door.Name)]);
            own.ways = [.. doors.Select(static door => door.Way)];
            return own;
        }
    }

    private static void ShowSkipping(KitStage stage)
    {
        // Only "greeting" is listed under Basic; "mission" is asked about as the name that is
        // missing.
        var table = new VideoSkipDetermineTable { videoNameListDict = { [VideoSkipDetermineTable.ESkipType.Basic] = new() { videoNames = ["greeting"] } } };
        foreach (var name in new[] { "greeting", "mission" })
            stage.Button($"may \"{name}\" be skipped?", () => stage.Text = table.CanSkipable(VideoSkipDetermineTable.ESkipType.Basic, name) ? "yes" : "no");
    }

    private static void ShowHint(KitStage stage)
    {
        var apple = stage.Thing("red apple", 200);
        var piece = apple.Add<DragObject>();
        // Begin and end must stay a pair: the count goes up when the apple is taken and down when
        // it is let go. The hint watches the same stage.Interact, and this is how taking the apple
        // ends it.
        piece.OnBeginDragEvent += (_, _) => stage.Interact!.AddInteractionCount();
        piece.OnEndDragEvent += (_, _) => stage.Interact!.RemoveInteractionCount();
        stage.Text = "The hint ends as soon as the apple is taken.";
        stage.Button("show the hint", () => Swell().Forget());

        async Task Swell()
        {
            // Each showing gets a source of its own, since a cancelled one can't be used again. It
            // is disposed when the swelling is over, and is also bound to the table in case that
            // goes first.
            using var hint = new InteractCancellationTokenSource(stage.Interact).AddTo(stage.Table);
            await apple.Pulse(1.3f, 6, 8).Finished(hint.Token);
        }
    }
}
