using Tovana.Contents.Exp.E1361.Scripts;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E1361;

/// <summary>The child finds one of the poles on the globe.</summary>
public abstract class E1361_EarthPart : FennikExpStage, IKnowsNextMoves
{
    private const float ShowSeconds = 0.9f;

    public Earth earth = null!;

    /// <summary>Who asks.</summary>
    public SkeletonRenderer dodu = null!;

    private bool _isFound;

    /// <summary>The pole that is looked for, and the keys of the question and of what is said to whoever touches the other one.</summary>
    protected abstract Node Pole { get; }
    protected abstract string Task { get; }
    protected abstract string OtherPole { get; }

    private Node Other => Pole == earth.NorthPole ? earth.SouthPole : earth.NorthPole;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => !_isFound && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(Pole)] : [];

    protected override void OnCreate()
    {
        WhenTapped(earth.NorthPole, () => Judge(earth.NorthPole).Forget());
        WhenTapped(earth.SouthPole, () => Judge(earth.SouthPole).Forget());
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        if (!SoundManager.Instance.IsPlayingBGM)
            SoundLoader.PlayBgm(E1361_SoundKey.BGM003);
        dodu.State.PlayOnce("talk");
        await Say(Task);
        foreach (var pole in new[] { earth.NorthPole, earth.SouthPole })
            pole.Pulse(1.12f, 0.6f, 2);
        OpenTurn();
        ShowHow();
        await Wait.Until(() => _isFound, Visit);
        dodu.State.Set(0, "cheer", loop: true);
        await Pause(ShowSeconds);
        CompleteStage();
    }

    private async Task Judge(Node touched)
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(E1361_SoundKey.pop);
        if (touched == Pole)
        {
            Hit();
            Pole.Pulse(1.25f, 0.6f);
            _isFound = true;
            return;
        }
        Other.SayNo();
        var needsHelp = Miss();
        await Reply(() => Say(OtherPole));
        if (needsHelp)
            await ShowNextMove(Visit);
    }
}
