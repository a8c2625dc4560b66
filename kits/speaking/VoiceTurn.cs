using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.SocialLectureDataCollector;
using Tovana.Common.Script.WebGL;

namespace Tovana.Modules.Speaking;

/// <summary>
/// The child says something in its own words while a ring fills, and then hears itself. Whoever stays silent is asked again. Nobody is held up
/// for long who has no microphone that works, or doesn't want to speak.
/// </summary>
public sealed class VoiceTurn : Component, IKnowsNextMoves
{
    /// <summary>So long a child may speak. It hears itself as long as it has spoken.</summary>
    public const int Seconds = 7;

    private const string Device = "", Rest = "default00", Running = "animation";
    private const float FadeSeconds = 0.5f, TouchedSize = 1.2f, HalfHeight = 80, SignHeight = 100;

    /// <summary>A microphone hears the signal to begin, too, and its echo for so much longer.</summary>
    private const float EchoSeconds = 0.3f;

    /// <summary>The music is silent while the child speaks, and soft while it hears itself.</summary>
    private const float Soft = 0.2f, SoftSeconds = 0.1f, Usual = 0.4f, UsualSeconds = 0.5f;

    /// <summary>How often the child may say nothing, before all goes on without its voice.</summary>
    public int tries = 4;

    private SkeletonRenderer _mark = null!;

    /// <summary>What the child does now.</summary>
    private Node _speak = null!, _listen = null!;
    private bool _isListening;

    /// <summary>Puts a speech bubble there, with a mark that shows how the recording goes. It is hidden until then.</summary>
    /// <param name="tail">Where the tail of the bubble is, from -1 at the left to 1: below it stands whoever says what the child has said.</param>
    public static VoiceTurn Add(Node parent, Vector2 at, float tail, int order)
    {
        var node = new Node("voice turn", parent) { LocalPosition = new(at, 0) };
        var bubble = Things.SpeechBubble(300, 230, tail);
        node.Picture(bubble, default, order: order);
        var mark = node.Figure(Things.RecordingFigure, new(0, -HalfHeight), order: order + 1);
        var speak = node.Picture(Pictures.Get("microphone"), default, SignHeight, order + 2).Node;
        var listen = node.Picture(Pictures.Get("ear"), default, SignHeight, order + 2).Node;
        node.IsSwitchedOn = listen.IsSwitchedOn = false;
        return node.Add<VoiceTurn>(turn => (turn._mark, turn._speak, turn._listen) = (mark, speak, listen));
    }

    /// <summary>Records what the child says; null when it can't or doesn't want to speak.</summary>
    /// <param name="script">The sentence that it was asked for.</param>
    /// <param name="askAgain">Helps a child who has said nothing.</param>
    public async Task<SoundClip?> Listen(int stageIndex, string script, Func<Task> askAgain, CancellationToken visit)
    {
        if (!await APIManager.Instance.CheckForAudioRecordPermission().FirstAsync())
            return null;
        SoundLoader.PlaySfxFromKey(VoiceTurn_SoundKey.mo523_01_smalldrop);
        Node.ExFadeActive(true, FadeSeconds);
        await Wait.Seconds(FadeSeconds, visit);
        var habit = SpeakingHabit.Of(Node);
        var triesLeft = habit.HasMicrophone ? tries : 1;
        while (true)
        {
            var recording = await Record(visit);
            habit.HasMicrophone = recording is not null;
            if (recording is not null)
            {
                RecordedVoiceDataCollector.Initialize();
                await RecordedVoiceDataCollector.Instance.CollectAsync(recording, stageIndex, script);
                return recording;
            }
            if (--triesLeft == 0)
            {
                SoundManager.Instance.SetLocalVolumeBGM(Usual, UsualSeconds);
                return null;
            }
            await askAgain();
        }
    }

    /// <summary>Lets the child hear what it has said, out of the mouth of a friend.</summary>
    public async Task PlayBack(SoundClip recording, Speaker friend, CancellationToken visit)
    {
        var sound = SoundManager.Instance;
        sound.SetLocalVolumeBGM(Soft, SoftSeconds);
        (_speak.IsSwitchedOn, _listen.IsSwitchedOn) = (false, true);
        sound.PlayNar(recording);
        SpokenLine.MoveLips(friend, recording);
        // The ring is full when all has been heard.
        _mark.State.Set(0, Running).TimeScale = Seconds / recording.Length;
        await Wait.Seconds(recording.Length, visit);
        sound.SetLocalVolumeBGM(Usual, UsualSeconds);
    }

    /// <summary>Takes the mark away.</summary>
    public void Hide() => Node.ExFadeActive(false, FadeSeconds);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _isListening ? [new Move.Speak(Seconds)] : [];

    /// <summary>Nobody talks into the recording, but whatever is touched, the microphone swells.</summary>
    protected override void OnUpdate()
    {
        if (_isListening && Game.Input.WentDown())
            Node.Pulse(TouchedSize, times: 2);
    }

    /// <summary>The child's turn lasts as long as the ring fills. Null when it says nothing.</summary>
    private async Task<SoundClip?> Record(CancellationToken visit)
    {
        float signal;
        var (interact, api) = (Interact.Above(Node), APIManager.Instance);
        SoundManager.Instance.SetLocalVolumeBGM(0);
        api.SwitchAudioMode("record");
        await Wait.EndOfNextFrame(visit);
        var recording = MicrophoneWrapper.Start(Device, loop: false, Seconds, SoundClip.StandardRate);
        try
        {
            signal = SoundLoader.PlaySfxFromKey(VoiceTurn_SoundKey.c0163_02_renotification_02);
            _mark.State.Set(0, Running);
            SetOpen(true);
            await Wait.Seconds(Seconds, visit);
        }
        finally
        {
            MicrophoneWrapper.End(Device);
            api.SwitchAudioMode("play");
            SetOpen(false);
        }
        _mark.State.Set(0, Rest);
        SoundManager.Instance.SetLocalVolumeBGM(Soft, SoftSeconds);
        return AudioUtils.EndOfVoice(recording, after: signal + EchoSeconds) is { } end ? AudioUtils.AdjustClipDuration(recording, end + EchoSeconds) : null;

        void SetOpen(bool isOpen)
        {
            _isListening = isOpen;
            if (interact is not null)
                interact.CanInteract = isOpen;
        }
    }
}
