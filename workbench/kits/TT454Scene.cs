namespace Tovana.SchoolDebug.Kits;

public sealed class TT454Scene : KitScene
{
    private static readonly string[] s_fruit = ["apple", "banana", "cherry", "grape"];

    public override string Title => "Timing: steps, intervals and picks by chance";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("VaskTaskQueue", ShowQueue),
        ("VaskInterval", ShowInterval),
        ("VaskIntervalLooper", ShowLooper),
        ("Animatior", static stage => stage.Button("at 0, 1 and 1.5 seconds", () => Animatior.Play(stage, [(0, "ready"), (1, "steady"), (1.5f, "go")], (_, word) => stage.Text = word))),
        ("VaskRandomPicker", ShowPickers),
    ];

    private static void ShowQueue(KitStage stage)
    {
        var queue = new VaskTaskQueue().AddTo(stage.Table);
        stage.Text = "Each step waits for the one before.";
        foreach (var step in new[] { "wash", "cut", "eat" })
            stage.Button(step, () => queue.ThenSync(() => stage.Text = $"{step} ...").Delay(1).ThenSync(() => stage.Text = $"{step}: done"));
    }

    private static void ShowInterval(KitStage stage)
    {
        VaskInterval interval = null!;
        interval = new VaskInterval(500, () => stage.Text = $"{interval.Count()}").AddTo(stage.Table);
        stage.Button("count", interval.StartNow);
        stage.Button("stop", () => interval.Stop());
    }

    private static void ShowLooper(KitStage stage)
    {
        var looper = new VaskIntervalLooper().AddTo(stage.Table);
        stage.Button("one after the other", () => looper.Run(s_fruit, 0.5f, (fruit, i, isLast) => stage.Text = $"{i + 1}: {fruit}{(isLast ? ", the last one" : "")}"));
    }

    private static void ShowPickers(KitStage stage)
    {
        var sure = new VaskRandomPicker<string>(s_fruit, 3, s_fruit[0]);
        var varied = new VaskRandomPickerDoNotRepeat<string>(1, s_fruit);
        stage.Button("an apple at the latest after three others", () => stage.Text = sure.Pick());
        stage.Button("nothing twice in a row", () => stage.Text = varied.Pick());
    }
}
