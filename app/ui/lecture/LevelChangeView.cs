using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>Tells a child that it has grown: friends run by, and behind them the old ages turn into the new ones.</summary>
internal static class LevelChangeView
{
    private const float RunSeconds = 4.8f, FriendsApart = 330, FriendsY = 120, Beyond = 1700;

    private static readonly Dictionary<string, (string Title, Color Ground, Color Text)> s_levels = new()
    {
        ["FOUR_TO_FIVE"] = ("4 – 5", Color.Parse("#f4fae3"), Color.Parse("#40bdba")),
        ["SIX_TO_SEVEN"] = ("6 – 7", Color.Parse("#ebecff"), Color.Parse("#6a5ad8")),
        ["SCHOOL_COURSE"] = ("1 2 3", Color.Parse("#f4fae3"), Color.Parse("#40bdba")),
    };

    /// <summary>Ends when the child has pressed the button.</summary>
    public static Task Show(Canvas canvas, LectureStateOption option)
    {
        var (before, after) = (s_levels[option.to!], s_levels[option.from!]);
        var done = new TaskCompletionSource();
        var ground = canvas.Panel(before.Ground, name: "BG").Fill();
        var title = canvas.Text(before.Title, 260, before.Text, "Title").Place(new(0.5f), new(0, 210), new(1200, 340));
        var runners = new Node("Runners", canvas.Node).Add<UiRect>();
        runners.Place(new(0.5f, 0), new(-Beyond, 0), Vector2.Zero);
        for (var i = 0; i < Cast.All.Count; i++)
            runners.Friend(Cast.All[i], "run", new(0.5f), new(-i * FriendsApart, FriendsY), 0.9f);
        canvas.Game.PlayEffect("run");
        var way = (2 * Beyond) + (Cast.All.Count * FriendsApart);
        runners.MoveXTo(way - Beyond, RunSeconds).Ease(Ease.Linear).OnComplete(() => runners.Node.Destroy());
        new Sequence(canvas.Node).Wait(RunSeconds / 2).Then(() =>
        {
            (ground.Color, title.Text, title.Style) = (after.Ground, after.Title, title.Style with { Color = after.Text });
            title.Node.PunchScale();
            Celebration.Begin(canvas, LectureStateCompleteTempType.Temp2.particleType);
            canvas.Game.PlayEffect("fanfare");
        }).Wait(RunSeconds / 2).Then(() => canvas.RoundButton(Icons.Confirm, Palette.Green, 200, () => done.TrySetResult()).Place(new(0.5f, 0), new(0, 180), new(200)));
        return done.Task;
    }
}
