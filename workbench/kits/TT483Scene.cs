/*
 * Puts two friends on the table, each with a block script made from the moves of
 * DanceStage.EDance. Figures and scripts are given to the inactive stage before Play starts it,
 * and each button below toggles the lock of the script with its own index.
 */
using Tovana.SchoolDebug.Pieces;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT483Scene : KitScene
{
    private const float Aside = 280, AboveScripts = 400;

    public override string Title => "Coding: two scripts side by side";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("Drisso_PlavoMultiStreamCodingController", ShowScripts),
    ];

    private static void ShowScripts(KitStage stage)
    {
        var dance = new Node("dance", stage.Table, active: false).Add<DanceStage>();
        // (2 * i) - 1 turns index 0 into -1 and index 1 into 1, so the friends stand at x = -280
        // and x = 280.
        dance.friends = [.. new[] { Cast.Bimo, Cast.Vezo }.Select((friend, i) => dance.Node.Figure(friend, new(((2 * i) - 1) * Aside, -60), 0.9f))];
        dance.scripts = dance.AddTwoScripts([.. Enum.GetValues<DanceStage.EDance>().Select(static move => new BlockKind(move, BlockPictures.Pose(Cast.Bimo, $"{move}".ToLowerInvariant(), 0.5f), Colors.Green))]);
        stage.Play(dance).Forget();
        stage.Text = "Each friend has a script. A locked one stays as it is.";
        for (var i = 0; i < dance.friends.Count; i++)
        {
            // A for loop has a single i, so handlers that captured it would both see 2 after the
            // loop.
            var script = i;
            stage.Board.ToolButton(i == 0 ? "lock the left one" : "lock the right one", () => dance.scripts.SetLockStream(script, !dance.scripts.IsLockStream(script)), 1.5f)
                .Place(Corner.Bottom, new(((2 * i) - 1) * Aside, AboveScripts));
        }
    }
}
