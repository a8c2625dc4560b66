namespace Tovana.Contents.Logic.LS409;

/// <summary>A frame through which one looks into the country. The child puts the picture in it together, and what it shows comes alive.</summary>
public sealed class LS409Stage : UlviPuzzleQnAStage
{
    private const float LeaveSeconds = 4, SameRow = 100, LookSeconds = 3.5f, NextLookSeconds = 1.8f, WinkSeconds = 0.5f;

    /// <summary>Who or what is in the picture, in person, and the node that holds all of it.</summary>
    public SkeletonRenderer[] resultCharacter = [];

    public Node sight = null!;

    /// <summary>What they do when the picture is whole, what is heard then, and how far they go.</summary>
    public string animationName = "", effectKey = "";

    public Vector2 way;

    /// <summary>What is said when one sees the picture, and when it is whole again.</summary>
    public string lookKey = "", wholeKey = "";

    /// <summary>Why a piece doesn't fit, in the order of the pieces.</summary>
    public string[] reasons = [];

    /// <summary>Why one doesn't fit into the gap beside its own, where that is another reason.</summary>
    public Dictionary<string, string> reasonsBeside = [];

    /// <summary>The picture may break on the last words.</summary>
    protected override Task PostProcessBegin()
    {
        SoundLoader.PlayFromKey(lookKey);
        return Pause(IsFirstStage ? LookSeconds : NextLookSeconds);
    }

    protected override void OnSmokeAnimation() => SoundLoader.PlayFromKey(LS409_SoundKey.ls409_01_explode);

    protected override void OnInteractionObjectVisible() => SoundLoader.PlayFromKey(LS409_SoundKey.ls409_01_smalldrop);

    protected override void OnComplete(Node answerObject, Node questionObject, bool all) => SoundLoader.PlayFromKey(LS409_SoundKey.ls409_02_touch);

    protected override void OnCompleteBlockMoved() => SoundLoader.PlayFromKey(LS409_SoundKey.ls409_03_success);

    protected override void OnWrong(Node go)
    {
        SoundLoader.PlayFromKey(LS409_SoundKey.ls409_03_fail);
        var reason = reasons[NumberOf(go)];
        var isBeside = GapAt(go) is { } gap && MathF.Abs(gap.Node.Position.Y - go.Get<UlviObject>()!.dropCouple!.Node.Position.Y) < SameRow;
        SoundLoader.PlayFromKey(isBeside ? reasonsBeside.GetValueOrDefault(reason, reason) : reason);
    }

    protected override async Task OnCompleteAllBlockMoved()
    {
        SoundLoader.PlayFromKey(LS409_SoundKey.ls409_success02);
        // Behind it stands the same, and can move.
        puzzle.whole.IsSwitchedOn = puzzle.tray.IsSwitchedOn = false;
        Array.ForEach(puzzle.gaps, static gap => gap.Node.IsSwitchedOn = false);
        foreach (var somebody in resultCharacter)
            somebody.State.PlayOnce(animationName, then: animationName == "wink" ? "idle" : animationName);
        var leaving = way == default ? Task.CompletedTask : Leave();
        await Task.WhenAll(leaving, Say(wholeKey), Hear());
    }

    /// <summary>Who winks is heard after it.</summary>
    private async Task Hear()
    {
        if (animationName == "wink")
            await Pause(WinkSeconds);
        SoundLoader.PlayFromKey(effectKey);
    }

    private async Task Leave()
    {
        sight.MoveBy(way, LeaveSeconds).Ease(Ease.InQuad);
        await Pause(LeaveSeconds);
        // It would still be seen before the next picture. The last one stays in the sky.
        sight.IsSwitchedOn = IsLastStage;
    }
}
