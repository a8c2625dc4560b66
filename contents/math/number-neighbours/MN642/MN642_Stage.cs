using Tovana.Modules.Islands;

namespace Tovana.Contents.Math.MN642.Scripts;

/// <summary>Each push of the button is one hop, and so is each moment that it is held. The hops are counted until the flag is reached.</summary>
public sealed class MN642_Stage : HoppingStage, IKnowsNextMoves
{
    public PushButton button = null!;

    /// <summary>Stands on the island to which the child hops.</summary>
    public Node flag = null!;
    public ParticleSystem fireWork = null!;

    public int answer;
    public bool isFoggy;

    private bool _isHopping;

    private string Task => $"HopTo{answer}";

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        button.Pushed += () => PressButton().Forget();
        Begin().Forget();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } && !_isHopping ? [new Move.Tap(button.Node)] : [];

    protected override void OnCreate()
    {
        base.OnCreate();
        button.Node.IsSwitchedOn = false;
        Line.Words = _ => $"{Line.At}";
        var camera = Game.Screen.MainCamera!.Node;
        camera.Position = camera.Position with { X = flag.Position.X };
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        hero.Figure.State.PlayOnce("curious");
        SoundLoader.PlayFromKey(Task);
        await ShowNextMove(token);
    }

    private async Task Begin()
    {
        flag.Pulse(1.3f, 0.8f);
        if (IsFirstStage)
            await Say(MN642_SoundKey.kr_mn642_na2_01);
        if (isFoggy)
            await ComeFog();
        LookAt(0, 2);
        await Pause(2);
        button.Node.IsSwitchedOn = true;
        button.Node.Pulse(1.1f, 0.5f, 2);
        await Say(Task);
        OpenTurn();
    }

    private async Task ComeFog()
    {
        SoundLoader.PlaySfxFromKey(MN642_SoundKey.mn642_smog2);
        for (var number = MN642Scene.First + 1; number <= MN642Scene.Last; number++)
            islands[number].Cover().Forget();
        await Say(Index == 2 ? MN642_SoundKey.kr_mn642_na2_06 : MN642_SoundKey.kr_mn642_na2_10);
    }

    private async Task PressButton()
    {
        SoundLoader.PlaySfxFromKey(MN642_SoundKey.mn502_01_button);
        if (_isHopping)
            return;
        _isHopping = true;
        do
        {
            // Whoever holds the button is busy all the time.
            Interact!.ClickInteraction();
            if (AreaNumber + 1 == answer)
                Interact.CanInteract = false;
            await Hop(Line.At + 1);
        }
        while (button.IsHeld && AreaNumber < answer);
        _isHopping = false;
        if (AreaNumber == answer)
            await ClearStage();
    }

    private async Task ClearStage()
    {
        Hit();
        button.Node.IsSwitchedOn = false;
        foreach (var island in islands.Islands.Where(static island => island.IsCovered))
            island.Cover(isCovered: false).Forget();
        hero.Figure.State.PlayOnce("correct");
        await Explain($"Reached{answer}", hero.Node, islands[answer].Number.Node);
        hero.Figure.State.Set(0, "clear", loop: true);
        fireWork.PlayOnce(hero.Node.Position);
        await Say(MN642_SoundKey.mn607_03_stageclear_02);
        CompleteStage();
    }
}
