/*
 * Shows one skeleton figure under several controllers that queue, repeat or listen to its
 * animations. Each method calls `Figure` for a figure of its own, adds or creates a controller for
 * it, and lets buttons ask for animations by name. Some controllers take the node itself, while
 * others need the `ISkeletonView` found on it. The last two methods go the other way and react to
 * moments within an animation.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT455Scene : KitScene
{
    /// <summary>
    /// The height at which `Figure` sets every figure; nothing else reads it.
    /// </summary>
    private const float Ground = -300;

    public override string Title => "Figures that remember what comes next";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("DrissoMonoSpineController", ShowStates),
        ("SpineAnimationPlayer", ShowPlayer),
        ("PlavoSpineAnimator", ShowRequests),
        ("UlviSpinePlayer", ShowIdle),
        ("SpineEventHandler", ShowMoments),
        ("SoundPlayWithSpineAniEvent", ShowSounds),
    ];

    /// <summary>
    /// `SetState` names what the figure does by default and `SetAnimation` plays something over it.
    /// In state "walk", a greeting is shown once and the walk then goes on.
    /// </summary>
    private static void ShowStates(KitStage stage)
    {
        var figure = Figure(stage).Add<DrissoMonoSpineController>();
        stage.Text = "It goes back to its state after everything else.";
        stage.Button("state: idle", () => figure.SetState("idle"));
        stage.Button("state: walk", () => figure.SetState("walk"));
        stage.Button("greet once", () => figure.SetAnimation("greeting"));
        stage.Button("hold", () => figure.SetPauseAnimation(true));
        stage.Button("go on", () => figure.SetPauseAnimation(false));
    }

    private static void ShowPlayer(KitStage stage)
    {
        var player = SpineAnimationPlayer.CreatePlayer(Figure(stage));
        stage.Button("clap three times", () => player.PlayRepeat("clap", 3, () => stage.Text = "That was three times."));
        // The three names are the beginning, the part that is repeated and the end. The cheer of
        // the label is the animation called "clear".
        stage.Button("greet, walk, cheer", () => player.PlayStartLoopEnd(new("greeting", "walk", "clear"), 2));
        stage.Button("as a jump begins", () => player.SetFirstFrame("jump", 0.2f));
    }

    private static void ShowRequests(KitStage stage)
    {
        var animator = Figure(stage).Add<PlavoSpineAnimator>();
        stage.Button("greet", () => animator.SetAnimation("greeting"));
        stage.Button("dance", () => animator.SetAnimation("dance"));
        // No animation is named for the rest: clearing the request leaves the choice to the
        // animator.
        stage.Button("rest", () => animator.ClearAnimation());
    }

    private static void ShowIdle(KitStage stage)
    {
        // The `!` states that a figure's node carries a skeleton view. The player sits on the
        // table and not on the figure, so the view is passed with each call.
        var figure = Figure(stage).Get<ISkeletonView>()!;
        var player = stage.Table.Add<UlviSpinePlayer>();
        stage.Button("this and that", () => player.PlayIdleLoop(figure, ["greeting", "clear", "clap"], 0.5f, neverShowRelay: true, callback: name => stage.Text = name));
        stage.Button("something else", () => player.SetAnimation(figure, "idle", loop: true));
    }

    private static void ShowMoments(KitStage stage)
    {
        var (figure, jumps) = (Figure(stage).Get<ISkeletonView>()!, 0);
        var handler = SpineEventHandler.Create(figure.Node, figure.State);
        // One instance is kept for the whole stage, because adding and removing must speak of the
        // same object. It fires at 0.3 within "jump".
        var up = new SpineEventData("jump", 0.3f, loop: false, () => stage.Text = $"Up in the air: {++jumps}");
        stage.Button("jump", () => figure.State.PlayOnce("jump"));
        stage.Button("count jumps", () =>
        {
            // Removing first keeps a single registration however often the button is pressed;
            // otherwise one jump would be counted several times. At the first press there is
            // nothing to remove yet.
            handler.RemoveEventData(up);
            handler.AddEventData(up);
        });
        stage.Button("count no more", () => handler.RemoveEventData(up));
    }

    private static void ShowSounds(KitStage stage)
    {
        var figure = Figure(stage);
        // The pairs are set while the component is being added. For "clap" the sound comes at the
        // first event and then by a count of three; for "dance" it comes once only.
        var sounds = figure.Add<SoundPlayWithSpineAniEvent>(static own => own.pairEventWithSounds =
            [new("clap", 0.1f, Tool_SoundKey.laneChange) { checkCount = 3, forcePlayOnFirstEvent = true }, new("dance", 0.1f, Tool_SoundKey.fanfare) { checkEventMode = ECheckEventMode.Once }]);
        sounds.OnEventOccurred += pair => stage.Text = $"{pair.animationName} was heard.";
        stage.Text = "One hears the first clap and each third one, and only the first round of the dance.";
        // The animations loop because the counting needs round after round; a single clap would
        // never reach the third.
        foreach (var name in new[] { "clap", "dance" })
            stage.Button(name, () => figure.Get<ISkeletonView>()!.State.Set(0, name, loop: true));
        stage.Button("mute", () => sounds.Mute(true));
        stage.Button("aloud", () => sounds.Mute(false));
        stage.Button("count anew", sounds.ResetEventCheckCount);
    }

    /// <summary>
    /// Each call puts a new figure on the table, so a method calls it once and keeps the result.
    /// </summary>
    private static Node Figure(KitStage stage) => stage.Table.Figure(Cast.Bimo, new(0, Ground), size: 1.3f).Node;
}
