using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Speaking;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>A child is asked to say something to a friend.</summary>
public sealed class VoiceTurnTests : PlayedStage
{
    private readonly SpokenStage _stage;
    private readonly Room _room = new();

    public VoiceTurnTests()
    {
        SceneBasics.Add();
        Game.Services.Set<ISoundInput>(_room);
        _stage = Begin<SpokenStage>(static stage => stage.turn = VoiceTurn.Add(stage.Node, default, tail: 0, 10));
    }

    [Fact]
    public void AChildHearsWhatItHasSaid()
    {
        _room.Loudness = 0.3f;
        var listening = _stage.Listen();
        Step(2);
        Assert.IsType<Move.Speak>(((IKnowsNextMoves)_stage.turn).NextMoves().Single());
        // Nobody talks into it.
        Assert.False(_stage.Interact!.CanInteract);
        Step(6);
        End(listening);
        var recording = _stage.Heard!;
        Assert.Equal(VoiceTurn.Seconds, recording.Length, 0.1f);
        _stage.turn.PlayBack(recording, Speaker.Girl, default).Forget();
        Step(1);
        Assert.Same(recording, SoundManager.Instance.Line);
    }

    [Fact]
    public void WhoeverStaysSilentIsNotAskedAgain()
    {
        _room.Loudness = 0.002f;
        var listening = _stage.Listen();
        Step(9);
        End(listening);
        Assert.Equal(VoiceTurn.Seconds, _stage.Heard!.Length, 0.1f);
    }

    [Fact]
    public void NobodyWaitsWithoutAMicrophone()
    {
        Game.Services.Get<HostScript>().MayListen = false;
        End(_stage.Listen());
        Assert.Null(_stage.Heard);
    }

    private sealed class SpokenStage : StageBase
    {
        public VoiceTurn turn = null!;

        public SoundClip? Heard { get; private set; }

        public async Task Listen() => Heard = await turn.Listen(0, "It's okay.", default);
    }

    /// <summary>What a microphone hears there.</summary>
    private sealed class Room : ISoundInput
    {
        private bool _isRead;

        public float Loudness { get; set; }

        public IReadOnlyList<string> Devices => ["test"];

        public bool Start(string device, int rate) => true;

        public int Read(Span<float> samples)
        {
            // Each frame of the game is asked for until nothing is left of it.
            _isRead = !_isRead;
            if (!_isRead)
                return 0;
            var frame = samples[..(SoundClip.StandardRate / 60)];
            frame.Fill(Loudness);
            return frame.Length;
        }

        public void Stop() { }
    }
}
