using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.WebGL;
using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Exp.E1263;

/// <summary>The child helps the tiger to blow out the candles: into the microphone, or, where it may not be used, by rubbing over the cake.</summary>
public sealed class E1263Stage10 : StageBase, IKnowsNextMoves
{
    private const float EchoSeconds = 0.4f, BlowSeconds = 1, Near = 1.33f, ComeNearSeconds = 1, WalkSeconds = 3, BeforeWind = 1.5f, FirstSeconds = 1, SecondsToSee = 2.5f, Breath = 0.5f;

    /// <summary>Where the cake and both friends are seen from near.</summary>
    private static readonly Vector2 s_middle = new(60, -95);

    /// <summary>All that one sees of the party.</summary>
    public Node party = null!;

    public E1263Record record = null!;
    public BirthdayCake cake = null!;
    public Rubbing dragContents = null!;
    public SkeletonRenderer tiger = null!, bimo = null!;

    /// <summary>Where the tiger stands by his cake.</summary>
    public Vector2 tigerPlace;

    /// <summary>Shows that the child may blow.</summary>
    public Node wind = null!;
    public ParticleSystem clearEffect = null!;

    private bool _permission, _complete;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => record.IsListening ? [new Move.Speak(1)] : [];

    protected override bool IsBegun => dragContents.Progress > 0;

    protected override void OnCreate()
    {
        wind.IsSwitchedOn = false;
        record.Blown += Complete;
    }

    protected override async Task Run()
    {
        await Task.WhenAll(Come(), ShowCake());
        _permission = MicrophoneWrapper.devices.Count > 0 && await APIManager.Instance.CheckForAudioRecordPermission().FirstAsync();
        dragContents.Enabled = !_permission;
        if (!_permission)
            dragContents.Finished += Complete;
        party.ScaleTo(Near, ComeNearSeconds).Ease(Ease.Linear);
        await party.MoveLocalTo(-s_middle * Near, ComeNearSeconds).Ease(Ease.Linear).Finished(Visit);
        await Pause(Breath);
        GiveTask(Request);
        Listen(Visit).Forget();
        await Wait.Until(() => _complete, Visit);
        await BlowOut();
        CompleteStage();
    }

    /// <summary>No hand can show how one blows.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (!_permission)
            HandGuideUtils.Show(shareData?.HandGuide, new Move.Scrub(cake.Node));
    }

    private async Task Come()
    {
        await tiger.Go(new(tigerPlace, 0), Gait.Walk, Visit, WalkSeconds);
        tiger.State.PlayOnce("turn");
    }

    private async Task ShowCake()
    {
        await Pause(FirstSeconds);
        await Task.WhenAll(Say(E1263_SoundKey.Con1), Pause(SecondsToSee));
    }

    private string Request => _permission ? E1263_SoundKey.Bimo2 : E1263_SoundKey.Wave;

    private async Task Listen(CancellationToken token)
    {
        if (!_permission)
            return;
        if (SoundManager.Instance.IsPlayingNar)
            await Wait.Seconds(BeforeWind, token);
        if (_complete)
            return;
        wind.IsSwitchedOn = true;
        wind.Appear(0.7f, duration: 1);
        await Wait.While(() => SoundManager.Instance.IsPlayingNar && !_complete, token);
        if (_complete)
            return;
        SoundManager.Instance.PauseBGM();
        await Wait.Seconds(EchoSeconds, token);
        if (_complete)
            return;
        record.StartRecord();
    }

    private void Complete() => _complete = true;

    private async Task BlowOut()
    {
        record.StopRecord();
        CloseTurn();
        Hit();
        wind.IsSwitchedOn = false;
        tiger.State.PlayOnce("blow");
        await Pause(BlowSeconds);
        SoundLoader.PlaySfxFromKey(E1263_SoundKey.Candle);
        await cake.GoOut(Visit);
        SoundManager.Instance.UnPauseBGM();
        SoundLoader.PlaySfxFromKey(E1263_SoundKey.GameClear);
        clearEffect.PlayOnce(cake.Node.Position + new Vector3(0, 200, 0));
        await Pause(Breath);
        tiger.State.Set(0, "clear", loop: true);
        bimo.State.PlayOnce("clap");
        await Pause(Breath);
        foreach (var line in new[] { E1263_SoundKey.Bimo1, E1263_SoundKey.Tiger1 })
        {
            await Say(line);
            await Pause(Breath);
        }
    }
}
