using Tovana.Common.Script.Manager.API;

namespace Tovana.Contents.Coding.C1262;

/// <summary>The child calls out a colour, and plays with what comes of it.</summary>
public sealed class C1262_Stage : CommandStage, IShowsOnCard
{
    private const float WordSeconds = 2, FadeSeconds = 0.3f, SmallRay = 0.55f;

    /// <summary>Whoever plays needs fewer hints than at first.</summary>
    private const float SecondsInWorld = 10, SecondsAfterwards = 20;

    /// <summary>Colours that Ray knows, but for which it has nothing.</summary>
    public static readonly string[] Missing = ["pink", "brown", "white", "grey", "gold", "silver", "turquoise"];

    /// <summary>Says that it wants a color, but not which one.</summary>
    public const string AnyColor = "color";

    public static readonly Vector2 RayHome = new(0, 40);

    /// <summary>Where it looks on while something else happens.</summary>
    private static readonly Vector2 s_corner = new(-560, 360);

    public Ray ray = null!;
    public Hue[] worlds = [];

    /// <summary>All its colours, to be seen while it first speaks of them.</summary>
    public IReadOnlyList<Node> colours = [];

    private bool _hasExplained;

    /// <summary>How often it was asked for a color without a name.</summary>
    private int _asks;

    Node IShowsOnCard.OnCard => ray.Node;

    /// <summary>Whoever waits hears of a colour that it hasn't called yet.</summary>
    protected override string Request => worlds.FirstOrDefault(world => !HasDone(world.Name))?.Question ?? C1262_SoundKey.kr_c1262_pc_01;

    protected override IReadOnlyList<string> Whats => [C1262_SoundKey.kr_c1262_na2_13, C1262_SoundKey.kr_c1262_na2_14, C1262_SoundKey.kr_c1262_na2_15];

    protected override string Silence => C1262_SoundKey.kr_c1262_na2_15;

    protected override string TouchCard => C1262_SoundKey.TouchColor;

    protected override string Tick => C1262_SoundKey.Tick;

    protected override async Task Begin()
    {
        await Explain(C1262_SoundKey.kr_c1262_na2_01, colours);
        foreach (var colour in colours)
            colour.ExFadeActive(false, FadeSeconds).OnComplete(colour.Destroy);
    }

    protected override bool IsWanted(string command) => command != AnyColor && !Missing.Contains(command);

    protected override async Task Refuse(string command)
    {
        ray.Figure.State.PlayOnce("wrong");
        await Say(command != AnyColor ? C1262_SoundKey.NoColor : _asks++ % 2 == 0 ? C1262_SoundKey.kr_c1262_na2_16 : C1262_SoundKey.kr_c1262_na2_17);
    }

    protected override async Task Obey(string command)
    {
        var (name, color, _, world) = worlds.First(world => world.Name == command);
        var word = Node.Picture(Things.Card($"{char.ToUpperInvariant(name[0])}{name[1..]}", color, 430, 170), RayHome - new Vector2(0, 300), order: 70).Node;
        word.PopUp();
        await Pause(WordSeconds);
        SoundLoader.PlayBgm(C1262_SoundKey.BGM003);
        word.ExFadeActive(false, FadeSeconds).OnComplete(word.Destroy);
        ray.Go(s_corner, SmallRay);
        await world.Play(() => Announce(world.Line), () => Open(world), CloseTurn, Visit);
        NoReactionGuide!.SetInterval(SecondsAfterwards);
        SoundLoader.StopBGM(1);
        ray.Go(RayHome, 1);
        await Pause(FadeSeconds);
        if (!_hasExplained)
            await TellHowItHears();
    }

    /// <summary>Nobody is invited to what is just ending.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) =>
        Array.Exists(worlds, static world => world.World.IsEnding) ? Task.CompletedTask : base.OnNoReactionGuideStart(token);

    protected override void Wonder() => ray.Figure.State.PlayOnce("curious");

    protected override void OnCreate()
    {
        base.OnCreate();
        APIManager.Instance.StartForObserveAcceleration();
    }

    protected override void OnDestroy()
    {
        APIManager.Instance.StopForObserveAcceleration();
        base.OnDestroy();
    }

    /// <summary>Once, when the child has seen that its word was understood.</summary>
    private async Task TellHowItHears()
    {
        _hasExplained = true;
        var steps = Hearing.Add(Node);
        await Explain(C1262_SoundKey.Hearing, steps);
        foreach (var step in steps)
            step.ExFadeActive(false, FadeSeconds).OnComplete(step.Destroy);
        await Pause(FadeSeconds);
    }

    private void Announce(string line)
    {
        if (!IsCompleted)
            SoundLoader.PlayFromKey(line);
    }

    private void Open(ColorWorld world)
    {
        // The child may have had enough while it came.
        if (IsCompleted)
            return;
        NoReactionGuide!.SetInterval(SecondsInWorld);
        OpenTurn(world.Line);
    }

    /// <summary>A colour, and what comes of it.</summary>
    /// <param name="Question">The key of what proposes it to a child who waits.</param>
    public sealed record Hue(string Name, Color Color, string Question, ColorWorld World);
}
