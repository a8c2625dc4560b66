/*
 * Demonstrates helpers for things that happen in time or by chance: queues, intervals, coroutines,
 * waits that can be cut short, and random picks. Each method builds its helper once, and the
 * buttons then start, stop or ask it, with the outcome mostly written to `stage.Text`. Helpers
 * that keep running or hold a subscription are tied to the table with `AddTo`, so they end with
 * it. Counters and running routines live in captured locals.
 */
using System.Collections;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT454Scene : KitScene
{
    /// <summary>
    /// Used by the looper and by both pickers. The first entry is also the one that `ShowPickers`
    /// promises as an apple, so the order matters.
    /// </summary>
    private static readonly string[] s_fruit = ["apple", "banana", "cherry", "grape"];

    public override string Title => "Timing: steps, intervals and picks by chance";

    /// <summary>
    /// The `Animatior` entry is short enough to stand inline. Its pairs hold a moment and a word,
    /// and the moments count from the start, not from the word before: "go" comes half a second
    /// after "steady".
    /// </summary>
    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("VaskTaskQueue", ShowQueue),
        ("VaskInterval", ShowInterval),
        ("VaskIntervalLooper", ShowLooper),
        ("Animatior", static stage => stage.Button("at 0, 1 and 1.5 seconds", () => Animatior.Play(stage, [(0, "ready"), (1, "steady"), (1.5f, "go")], (_, word) => stage.Text = word))),
        ("VaskRandomPicker", ShowPickers),
        ("UlviRepeater", ShowRepeater),
        ("CoroutineUtil", ShowRoutine),
        ("AsyncUtility", ShowWaits),
        ("PlavoEventDisposer", ShowListener),
    ];

    private static void ShowQueue(KitStage stage)
    {
        // One queue serves all three buttons. If "wash" and "cut" are pressed together, the text
        // reads "wash ...", a second later "wash: done", and only then "cut ...".
        var queue = new VaskTaskQueue().AddTo(stage.Table);
        stage.Text = "Each step waits for the one before.";
        foreach (var step in new[] { "wash", "cut", "eat" })
            stage.Button(step, () => queue.ThenSync(() => stage.Text = $"{step} ...").Delay(1).ThenSync(() => stage.Text = $"{step}: done"));
    }

    private static void ShowInterval(KitStage stage)
    {
        // Declared before it is built because its own callback reads it. The null is not seen as
        // long as the callback first runs after the assignment, and the counting starts only with
        // a button.
        VaskInterval interval = null!;
        interval = new VaskInterval(500, () => stage.Text = $"{interval.Count()}").AddTo(stage.Table);
        stage.Button("count", interval.StartNow);
        stage.Button("stop", () => interval.Stop());
    }

    private static void ShowLooper(KitStage stage)
    {
        var looper = new VaskIntervalLooper().AddTo(stage.Table);
        // The index counts from zero, hence the added one; the fourth fruit gives "4: grape, the
        // last one".
        stage.Button("one after the other", () => looper.Run(s_fruit, 0.5f, (fruit, i, isLast) => stage.Text = $"{i + 1}: {fruit}{(isLast ? ", the last one" : "")}"));
    }

    private static void ShowRepeater(KitStage stage)
    {
        var beats = 0;
        var repeater = new UlviRepeater(0.5f, () => stage.Text = $"{++beats}").AddTo(stage.Table);
        // The repeater has no clock of its own in this use: it moves on only through `Tick`,
        // called here at every frame. Without this line "begin" would show nothing.
        Observable.EveryUpdate().Subscribe(_ => repeater.Tick()).AddTo(stage.Table);
        stage.Button("begin", repeater.Start);
        stage.Button("hold", repeater.Pause);
        stage.Button("go on", repeater.UnPause);
        // The slider starts at 0.5 to agree with the constructor above. `beats` is not set back
        // here, so the count goes on after a change.
        stage.Slide("seconds", 0.1f, 2, 0.5f, repeater.Reset);
    }

    private static void ShowRoutine(KitStage stage)
    {
        // Remembers the last routine so that the next press can hand it over to be replaced. It is
        // null at the first press. Without it, two counts could write to the text in turn.
        Routine? counting = null;
        stage.Button("count to five", () => counting = CoroutineUtil.RestartCoroutine(stage, counting, Count()));

        IEnumerator Count()
        {
            for (var i = 1; i <= 5; i++)
            {
                stage.Text = $"{i}";
                yield return Yield.Seconds(0.5f);
            }
        }
    }

    private static void ShowWaits(KitStage stage)
    {
        // This first source only makes "wait no longer" harmless before any tick; `Tick` puts a
        // new one in its place.
        var source = new CancellationTokenSource();
        stage.Button("tick, and wait until it is over", () => Tick().Forget());
        stage.Button("wait no longer", () => source.Cancel());

        async Task Tick()
        {
            // A cancelled source cannot be used again, so each press makes its own. The other
            // button captures the variable and not its value, and so cancels the latest.
            source = new CancellationTokenSource().AddTo(stage.Table);
            stage.Text = "...";
            // `Quietly` turns the cancellation into a true result, so no exception has to be
            // caught here.
            var isCut = await AsyncUtility.PlayFromKeyAsync(Tool_SoundKey.fanfare, source).Quietly();
            stage.Text = isCut ? "Nobody waits any more." : "It is over.";
        }
    }

    private static void ShowListener(KitStage stage)
    {
        var bell = stage.Thing("bell").Add<ClickableObject>();
        // Both lambdas name the same method, which lets `-=` find what `+=` added. The listening
        // ends by the button or with the table, whichever comes first.
        var ear = new PlavoEventDisposer(() => bell.OnClick += Ring, () => bell.OnClick -= Ring).AddTo(stage.Table);
        stage.Text = "Touch the bell.";
        stage.Button("hear no more", ear.Dispose);

        void Ring(PointerEvent pointer, ClickableObject thing) => thing.Node.PunchTurn(20);
    }

    private static void ShowPickers(KitStage stage)
    {
        // The pickers are built outside the lambdas because they must remember earlier picks. This
        // one gives the apple by the fourth pick at the latest; the one below keeps back the last
        // pick, which leaves three of the four fruit.
        var sure = new VaskRandomPicker<string>(s_fruit, 3, s_fruit[0]);
        var varied = new VaskRandomPickerDoNotRepeat<string>(1, s_fruit);
        stage.Button("an apple at the latest after three others", () => stage.Text = sure.Pick());
        stage.Button("nothing twice in a row", () => stage.Text = varied.Pick());
    }
}
