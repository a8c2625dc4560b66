using Tovana.Modules.Common.Wendo;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>What comes of what a child says.</summary>
public sealed class SpokenCommandTests : RunningApp
{
    private readonly List<string> _told = [];
    private readonly DrissoRecoder _recorder;

    public SpokenCommandTests()
    {
        SceneBasics.Add();
        var node = new Node("microphone");
        var figure = node.Figure(Things.MicrophoneFigure, Vector2.Zero);
        var spine = figure.Node.Add<DrissoMonoSpineController>(static own => own.states = [new("Waiting", "waiting"), new("Processing", "processing")]);
        node.Area(new(220));
        _recorder = node.Add<DrissoRecoder>(own =>
        {
            own.spine = spine;
            own.reactions = [new(["jump", "hop"], () => _told.Add("jump")), new(["stop"], () => _told.Add("stop"))];
        });
        _recorder.onFail += () => _told.Add("what?");
        _recorder.onCancel += () => _told.Add("cancel");
        Step(0.2f);
    }

    [Fact]
    public void OnlyAWholeCommandIsUnderstood()
    {
        foreach (var words in new[] { "hop", "Hop", "stop it", "stop" })
            _recorder.OnRecordCallback(ERecordState.Complete, 0, words);
        Assert.Equal(["jump", "what?", "what?", "stop"], _told);
        Assert.Equal(ERecordState.Ready, _recorder.CurrentRecordState);
    }

    [Fact]
    public void AfterAnErrorTheMicrophoneWaitsAndThenListensAgain()
    {
        _recorder.OnRecordCallback(ERecordState.Error, 0, "");
        Step(4);
        Assert.False(_recorder.CanClick(new PointerEvent()));
        Step(3);
        Assert.Equal(ERecordState.Ready, _recorder.CurrentRecordState);
        Assert.True(_recorder.CanClick(new PointerEvent()));
    }

    [Fact]
    public void WhoBreaksOffCanBeginAgain()
    {
        _recorder.OnRecordCallback(ERecordState.Recording, 10, "");
        _recorder.OnRecordCallback(ERecordState.Recording, 30, "");
        _recorder.OnRecordCallback(ERecordState.Cancel, 0, "");
        Step(1);
        Assert.Equal(["cancel"], _told);
        Assert.True(_recorder.CanClick(new PointerEvent()));
    }
}
