using Tovana.Contents.Logic.LR607.Scripts;
using Tovana.VaskLab;

namespace Tovana.Contents.Logic.LR607;

/// <summary>Two kinds of clothes take turns on a rail. The child fills the empty hangers.</summary>
public sealed class LR607_Stage : VaskStageBase<LR607_Share>
{
    private const float WalkSeconds = 1.5f, FarAway = 1150, FadeSeconds = 0.5f;

    /// <summary>What hangs there already.</summary>
    public Node[] examples = [];

    /// <summary>The numbers of the empty hangers, and what marks them.</summary>
    public int[] hideExample = [];
    public Node[] glows = [];

    /// <summary>How the row goes, and what the girl says when it is full.</summary>
    public string row = "", clear = "";

    /// <summary>Which kind hangs on the first hanger. On an empty rail the child decides it with its first piece.</summary>
    private int? _first;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        _first = examples.Length > 0 ? 0 : null;
        base.StartStage(completeCallback);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (i, place) in places.Index())
            place.Takes = piece => _first is null || _first == KindOfFirst(i, piece);
        foreach (var glow in glows)
            glow.IsSwitchedOn = false;
    }

    protected override async Task Appear()
    {
        if (IsFirstStage)
            await WalkIn();
        await Explain(row, examples);
        await Blink(LR607_SoundKey.blankOnOff, glows);
        await ShowChoices(LR607_SoundKey.createButton);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.fail);
        _share.Act("wrong");
        await Say(LR607_SoundKey.wrong);
    }

    protected override Task Correct(Node choice)
    {
        Hang(choice);
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.clap);
        _share.Act("clap");
        return Task.CompletedTask;
    }

    protected override async Task StageClear(Node choice)
    {
        Hang(choice);
        foreach (var other in choices.Where(static other => other.Get<LoosePiece>()!.Place is null))
            other.ExFadeActive(false, FadeSeconds);
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.clear);
        _share.Act("clear");
        await Say(clear);
    }

    private async Task WalkIn()
    {
        var (girl, place) = (_share.girl, _share.girl.Node.Position);
        girl.Skeleton.ScaleX = -1;
        girl.State.Set(0, "walk", loop: true);
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.walk);
        girl.Node.MoveTo(place, WalkSeconds).From(place with { X = FarAway }).Ease(Ease.Linear);
        await Pause(WalkSeconds);
        girl.Skeleton.ScaleX = 1;
        _share.Act("greeting");
        await Say(LR607_SoundKey.hello);
    }

    private void Hang(Node choice)
    {
        var piece = choice.Get<LoosePiece>()!;
        var i = places.IndexOf(piece.Place!);
        _first ??= KindOfFirst(i, piece);
        glows[i].IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.succ);
        _share.fx_clear.PlayOnce(places[i].Node.Position);
    }

    /// <summary>Which kind begins the row when this piece hangs there.</summary>
    private int KindOfFirst(int i, LoosePiece piece) => (hideExample[i] + ((LR607_Button)piece).type) % 2;
}
