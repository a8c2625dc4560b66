namespace Tovana.SchoolDebug.Kits;

public sealed class TT455Scene : KitScene
{
    private const float Ground = -300;

    public override string Title => "Figures that remember what comes next";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("DrissoMonoSpineController", ShowStates),
        ("SpineAnimationPlayer", ShowPlayer),
        ("PlavoSpineAnimator", ShowRequests),
        ("UlviSpinePlayer", ShowIdle),
    ];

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
        stage.Button("greet, walk, cheer", () => player.PlayStartLoopEnd(new("greeting", "walk", "clear"), 2));
        stage.Button("as a jump begins", () => player.SetFirstFrame("jump", 0.2f));
    }

    private static void ShowRequests(KitStage stage)
    {
        var animator = Figure(stage).Add<PlavoSpineAnimator>();
        stage.Button("greet", () => animator.SetAnimation("greeting"));
        stage.Button("dance", () => animator.SetAnimation("dance"));
        stage.Button("rest", () => animator.ClearAnimation());
    }

    private static void ShowIdle(KitStage stage)
    {
        var figure = Figure(stage).Get<ISkeletonView>()!;
        var player = stage.Table.Add<UlviSpinePlayer>();
        stage.Button("this and that", () => player.PlayIdleLoop(figure, ["greeting", "clear", "clap"], 0.5f, neverShowRelay: true, callback: name => stage.Text = name));
        stage.Button("something else", () => player.SetAnimation(figure, "idle", loop: true));
    }

    private static Node Figure(KitStage stage) => stage.Table.Figure(Cast.Bimo, new(0, Ground), size: 1.3f).Node;
}
