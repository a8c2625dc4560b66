using R3;
using Tovana.Modules.VoiceRecognition;
using static Tovana.Modules.VoiceRecognition.VoiceRecognizer;
using static Tovana.Modules.VoiceRecognition.VoiceRecordButton;

namespace Tovana.Kits.Tests;

/// <summary>The figure of a microphone follows what is recorded.</summary>
public sealed class VoiceRecordButtonTests : RunningApp
{
    private readonly VoiceRecordButton _button;

    public VoiceRecordButtonTests()
    {
        SceneBasics.Add();
        _button = VoiceRecordButton.Add(new Node("stage"), Vector2.Zero, 0);
        Step(0.1f);
    }

    private string Playing => _button.ButtonSpine.AnimationState.Current()!.Name;

    /// <summary>Each row: what the host reports one after the other, what plays at once, what plays two seconds later, and the state.</summary>
    [Theory]
    [InlineData("Recording:0", "micToWaiting", "waiting", EAnimationState.Waiting)]
    [InlineData("Recording:5 Recording:0", "micToWaiting", "waiting", EAnimationState.Waiting)]
    [InlineData("Recording:0 Recording:1", "listening", "listening", EAnimationState.Listening)]
    [InlineData("Recording:0 Recording:1 Recording:0", "listening", "listening", EAnimationState.Listening)]
    [InlineData("Recording:0 Recording:1 Complete:0", "listening", "processing", EAnimationState.Processing)]
    [InlineData("Recording:0 Recording:1 Complete:0 Recording:9", "listening", "processing", EAnimationState.Processing)]
    [InlineData("Recording:0 Error:0", "error", "processing", EAnimationState.Processing)]
    [InlineData("Recording:0 Recording:1 Cancel:0", "completeToMic", "completeToMic", EAnimationState.Idle)]
    [InlineData("Recording:0 Cancel:0 Recording:0", "micToWaiting", "waiting", EAnimationState.Waiting)]
    public void ItShowsHowARecordingGoes(string reports, string atOnce, string later, EAnimationState state)
    {
        foreach (var report in reports.Split(' ').Select(static report => report.Split(':')))
            _button.OnRecordStateChange(new(Enum.Parse<ERecordState>(report[0]), "", int.Parse(report[1]), ""));
        Assert.Equal((atOnce, state), (Playing, _button.CurrentAnimationState));
        Step(2);
        Assert.Equal(later, Playing);

        var end = _button.PlayIdleAnimation();
        Assert.Equal(state == EAnimationState.Idle ? "mic" : "completeToMic", end.Name);
        Step(1);
        Assert.True(end.IsComplete);
        Assert.Equal(EAnimationState.Idle, _button.CurrentAnimationState);
    }

    [Fact]
    public void ATapArrivesAlsoWhenItLooksDisabled()
    {
        var taps = 0;
        _button.OnClickAsObservable.Subscribe(_ => taps++);
        _button.SetInteractable(false);
        Assert.Equal(_button.buttonDisableColor, _button.ButtonSpine.SkeletonAnimation!.Color);
        Tap(Middle);
        Assert.Equal(1, taps);
        _button.SetInteractable(true);
        Assert.Equal(Color.White, _button.ButtonSpine.SkeletonAnimation!.Color);
    }
}
